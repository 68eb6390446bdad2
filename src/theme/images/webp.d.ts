declare module '*.webp' {
  /** What image components take as a source. It loads when it is shown. */
  const picture: import('react-native').ImageRequireSource;
  export default picture;
}
