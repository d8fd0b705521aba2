/**
 * Writes a one-page PDF by hand: the text is escaped, wrapped in numbered objects and followed by
 * a table of where each object starts.
 */
const escaped = (text: string) => text.replace(/[\\()]/g, '\\$&');

/** One page in the viewer's own font: a title and lines of plain text. */
export function pdf(title: string, lines: string[]): Buffer {
  const text = [
    `BT /F1 20 Tf 60 760 Td (${escaped(title)}) Tj`,
    '/F1 12 Tf 0 -20 Td 20 TL',
    ...lines.map((line) => `T* (${escaped(line)}) Tj`),
    'ET',
  ].join('\n');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${Buffer.byteLength(text, 'latin1')} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ];

  let file = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    // A character count serves as a byte offset only because the file is written as latin1, one
    // byte for each character. The header must therefore be in the string before the first object.
    const offset = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  const index = `xref\n0 ${size}\n0000000000 65535 f \n${offsets.join('')}`;
  const end = `trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  return Buffer.from(file + index + end, 'latin1');
}
