import type { ProtectedOperation, UseCode } from './Area';

/** Handlers for entered codes, by operation. Filled by the entry from all areas. */
export const codes: Partial<Record<ProtectedOperation, UseCode>> = {};
