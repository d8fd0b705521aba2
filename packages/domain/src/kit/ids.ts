/** A list of ids, written as words: ids`wifeName wifeAge`. */
export const ids = ({ raw: [text = ''] }: TemplateStringsArray) => text.trim().split(/\s+/);
