// "System" stands for the system's fonts in React Native Web.
export const fontStack = (name: string) => `${name}, System`;
