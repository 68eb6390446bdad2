export const restartWhenRemovedElsewhere = () => {};
