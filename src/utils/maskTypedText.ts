/** Masks e-mail addresses, CPFs and phone numbers that customers may have typed into a search. Keeps barcodes. */
export const maskTypedText = (text: string) =>
  text.replace(/\S*(@|%40)\S*/g, '***').replace(/(?<!\d)\(?\d(?:[ .()-]*\d){7,10}(?!\d)/g, '***');
