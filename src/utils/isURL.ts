const address = new RegExp(
  [
    String.raw`^(https?:\/\/)?`,
    // Each label matches in one way only, so that a long text that is no address can't cause catastrophic backtracking.
    String.raw`(([a-z\d]+(-+[a-z\d]+)*\.)+[a-z]{2,}|\d{1,3}(\.\d{1,3}){3})`,
    String.raw`(:\d+)?(\/[-a-z\d%_.~+]*)*`,
    String.raw`(\?[;&a-z\d%_.~+=-]*)?(#[-a-z\d_]*)?$`,
  ].join(''),
  'i',
);

export const isURL = (text: string) => address.test(text);
