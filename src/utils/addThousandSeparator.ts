/** 1234567 becomes "1.234.567". */
export const addThousandSeparator = (value: string | number) => String(value).replace(/\d(?=(\d{3})+(?!\d))/g, '$&.');
