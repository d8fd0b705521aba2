/** A browser saves the file, and shows it when asked. */
export function openPdf(name: string, content: ArrayBuffer) {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(new Blob([content], { type: 'application/pdf' }));
  link.download = `${name}.pdf`;
  link.click();
  URL.revokeObjectURL(link.href);
}
