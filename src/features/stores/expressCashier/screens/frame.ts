import type { ScreenFrame } from '@/components/screen/withBaseScreen';

const topBar = { visible: true, title: { text: 'express-cashier:header-title' } };

/** The screens before an appointment hide the app's tab bar. */
export const storeFrame: ScreenFrame = { reportsOpening: true, topBar };

export const appointmentFrame: ScreenFrame = { reportsOpening: true, topBar, layout: { hasTabBar: true } };
