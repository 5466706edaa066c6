import {toJalaali} from 'jalaali-js';
import type {Movement} from './ledger';
import {toAmount, type Currency} from './money';

interface PrintedStatement {
  depositNumber: string;
  movements: readonly Movement[];
  currency: Currency;
  calendar: 'jalali' | 'gregorian';
}

const LINES_ON_A_PAGE = 48;

const printedDate = (time: number, calendar: PrintedStatement['calendar']): string => {
  const date = new Date(time);
  const {jy, jm, jd} = toJalaali(date);
  const parts =
    calendar === 'jalali' ? [jy, jm, jd] : [date.getFullYear(), date.getMonth() + 1, date.getDate()];
  return parts.map(part => String(part).padStart(2, '0')).join('/');
};

/** A text in the PDF's own writing. The built-in fonts have Latin letters only, so the statement is in English. */
const literal = (text: string): string =>
  `(${text.replace(/[^\x20-\x7e]/g, '?').replace(/[\\()]/g, character => `\\${character}`)})`;

const pageContent = (lines: readonly string[]): string =>
  ['BT /F1 9 Tf 15 TL 40 800 Td', ...lines.map(line => `${literal(line)} Tj T*`), 'ET'].join('\n');

/** A document of monospaced lines. */
const writePdf = (lines: readonly string[]): Buffer => {
  const pages = Array.from({length: Math.ceil(lines.length / LINES_ON_A_PAGE)}, (_page, index) =>
    pageContent(lines.slice(index * LINES_ON_A_PAGE, (index + 1) * LINES_ON_A_PAGE)),
  );
  const firstPage = 4;
  const kids = pages.map((_page, index) => `${firstPage + index * 2} 0 R`).join(' ');
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Kids[${kids}]/Count ${pages.length}>>`,
    '<</Type/Font/Subtype/Type1/BaseFont/Courier>>',
    ...pages.flatMap((content, index) => [
      `<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Resources<</Font<</F1 3 0 R>>>>/Contents ${firstPage + index * 2 + 1} 0 R>>`,
      `<</Length ${content.length}>>stream\n${content}\nendstream`,
    ]),
  ];
  let document = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = document.length;
    document += `${index + 1} 0 obj${object}endobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  document += `xref\n0 ${size}\n0000000000 65535 f \n${offsets.join('')}trailer<</Size ${size}/Root 1 0 R>>\nstartxref\n${document.length}\n%%EOF\n`;
  return Buffer.from(document, 'latin1');
};

export const statementPdf = ({depositNumber, movements, currency, calendar}: PrintedStatement): Buffer =>
  writePdf([
    `Statement of deposit ${depositNumber} (${currency})`,
    '',
    ...movements.map(({date, units, title, description}) => {
      const amount = toAmount(units, currency).toLocaleString('en-US').padStart(18);
      return `${printedDate(date, calendar)} ${amount}  ${title.en_us}: ${description.en_us}`;
    }),
  ]);
