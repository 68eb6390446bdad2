// The partner programme's design system. For looking a name up; code inside the app takes the file itself.
export { Text, type ITextProps } from './Text';
