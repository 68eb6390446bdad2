declare module '*.png' {
  const source: import('react-native').ImageSourcePropType;
  export default source;
}
declare module '*.ttf' {
  /** A URL in a browser, the bundler's asset number on a phone. */
  const file: number | string;
  export default file;
}
