export const restartWindow = () => {};

export const restartAfterChangeElsewhere = () => {};

export const inOneWindow = <T>(_: string, task: () => Promise<T>) => task();

export const STORAGE_LAG_MS = 0;
