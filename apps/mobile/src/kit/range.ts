/** The whole numbers from 0 up to, not including, `length`. */
export const range = (length: number) => Array.from({ length }, (_, index) => index);
