export const restartWhenRemovedElsewhere = () => {};

export const inOneWindow = <T>(_: string, task: () => Promise<T>) => task();
