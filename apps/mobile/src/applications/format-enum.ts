/** An enumeration value as words: "APPEAL_PENDING" reads "Appeal Pending". */
export const formatEnum = (value?: string | null) =>
  (value ?? '')
    .split('_')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');
