/** Height to width of a camera reader's window: square for QR codes, two thirds for bar codes. */
export const ZOVAspectRatio = {
  '1:1': 1,
  '3:2': 0.6666666666666666,
} as const;
