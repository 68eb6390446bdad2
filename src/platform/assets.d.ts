declare module '*.png' {
  const source: import('react-native').ImageSourcePropType;
  export default source;
}
declare module '*.ttf' {
  /** An address in a browser, the bundler's number on a phone. */
  const file: number | string;
  export default file;
}
