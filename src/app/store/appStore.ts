import { createAppStore } from './createAppStore';
import { hubs } from './hubs';

export const { appStore, persistor } = createAppStore(hubs);
