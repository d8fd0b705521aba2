/**
 * Sorts a copy; of four values it takes the third.
 */
export const median = (values: number[]) =>
  values.toSorted((one, other) => one - other)[Math.floor(values.length / 2)]!;
