/** Height divided by width of the code reader's frame: square for QR codes, two thirds for barcodes. */
export const ZOVAspectRatio = {
  '1:1': 1,
  '3:2': 0.6666666666666666,
} as const;
