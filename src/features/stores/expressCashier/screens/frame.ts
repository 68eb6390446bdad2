import type { ScreenFrame } from '@/components/screen/withBaseScreen';

const topBar = { visible: true, title: { text: 'express-cashier:header-title' } };

/** The screens before there is an appointment reach down to the phone's edge. */
export const storeFrame: ScreenFrame = { reportsOpening: true, topBar };

export const appointmentFrame: ScreenFrame = { reportsOpening: true, topBar, layout: { hasTabBar: true } };
