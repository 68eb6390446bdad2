/** Params of a route whose top bar shows the text with this key. */
export const titled = (text: string, topBar?: object) => ({ topBar: { title: { text }, ...topBar } });
