/** A field's id, with what is said when it is missing. */
export type Question = [id: string, needed: string];

export const PARTNERS = { woman: 'Woman', man: 'Man' };
