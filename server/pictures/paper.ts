/*
 * Writes a PDF by hand as plain text: six objects, a table of where each begins, and a trailer
 * that points to the table.
 */
import type { Picture } from './svg';

/** A handout of one page. Its letters are those that every reader of such files has built in. */
export function drawPaper(title: string): Picture {
  // NFD splits é into e and an accent, and the accent is then dropped. Brackets and backslashes
  // are escaped because they delimit text in a PDF.
  const plain = title
    .normalize('NFD')
    .replace(/[’‘]/g, "'")
    .replace(/[^ -~]/g, '')
    .replace(/[\\()]/g, '\\$&');
  const text = [
    'BT /F2 12 Tf 56 770 Td (Handout) Tj ET',
    `BT /F1 24 Tf 56 730 Td (${plain}) Tj ET`,
    ...[
      'Thank you for coming. The three things to remember:',
      '1.  Measure first. Most numbers were copied from somebody.',
      '2.  Ask the people who will have to live with it.',
      '3.  Write down what went wrong, and who found it.',
      'Questions are welcome in the app, or at the coffee bar.',
    ].map((line, at) => `BT /F2 13 Tf 56 ${680 - at * 26} Td (${line}) Tj ET`),
  ].join('\n');
  // Position plus one is the object's number, which references like `5 0 R` rely on.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R /F2 6 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica-Bold >>',
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  let body = '%PDF-1.4\n';
  const places = objects.map((object, at) => {
    // Offsets are in bytes. Counting characters works because the whole body is ASCII.
    const place = body.length;
    body += `${at + 1} 0 obj\n${object}\nendobj\n`;
    // The format demands exactly 20 bytes per entry, including the space before the line break.
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = body.length;
  body += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  body += `trailer << /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`;
  return { type: 'application/pdf', body };
}
