declare module '*.webp' {
  /** Source for an image component. The image loads when it is rendered. */
  const picture: import('react-native').ImageRequireSource;
  export default picture;
}
