import { createAppStore } from './createAppStore';

export const { appStore, persistor } = createAppStore();
