/** Renders a contact sheet of the images on light and dark: `tsx tools/pictures/sheet.ts sheet.png [name …]`. */
import {readFileSync, readdirSync} from 'node:fs';
import path from 'node:path';
import {fileURLToPath} from 'node:url';
import sharp from 'sharp';

const imagesDir = path.join(path.dirname(fileURLToPath(import.meta.url)), '../../src/assets/images');
const [target = 'sheet.png', ...names] = process.argv.slice(2);

async function writeSheet() {
  const images = readdirSync(imagesDir)
    .filter(file => file.endsWith('@3x.png'))
    .map(file => ({name: file.slice(0, -'@3x.png'.length), data: readFileSync(path.join(imagesDir, file))}))
    .filter(({name}) => !names.length || names.includes(name))
    .map(({name, data}) => ({name, data, w: data.readUInt32BE(16) / 3, h: data.readUInt32BE(20) / 3})) // from the PNG header
    .sort((a, b) => a.h - b.h);
  const gap = 14;
  const pageWidth = 1000;
  const cells: string[] = [];
  let [x, y, rowHeight] = [gap, gap, 0];
  for (const {name, data, w, h} of images) {
    const cell = Math.max(w, 76);
    // Images up to 76 wide advance x by 166, so six fit: the sixth starts at 844 and ends at 996.
    // The extra 14 leaves room for the name under the row.
    if (x + 2 * cell > pageWidth) [x, y, rowHeight] = [gap, y + rowHeight + gap + 14, 0];
    const imageTag = (left: number) =>
      `<image x="${left + (cell - w) / 2}" y="${y}" width="${w}" height="${h}" href="data:image/png;base64,${data.toString('base64')}"/>`;
    cells.push(
      `<path d="M${x} ${y - 4}h${cell}v${h + 8}h-${cell}z" fill="#fff"/><path d="M${x + cell} ${y - 4}h${cell}v${h + 8}h-${cell}z" fill="#121212"/>`,
      imageTag(x) + imageTag(x + cell),
      `<text x="${x}" y="${y + h + 14}" font-size="9" font-family="sans-serif">${name}</text>`,
    );
    x += 2 * cell + gap;
    rowHeight = Math.max(rowHeight, h);
  }
  const height = y + rowHeight + 2 * gap;
  const page = `<svg xmlns="http://www.w3.org/2000/svg" width="${pageWidth * 2}" height="${height * 2}" viewBox="0 0 ${pageWidth} ${height}"><path d="M0 0h${pageWidth}v${height}H0z" fill="#D9DEE4"/>${cells.join('')}</svg>`;
  // The images are inlined as base64, so the SVG can outgrow the parser's default limits, which
  // `unlimited` lifts.
  await sharp(Buffer.from(page), {unlimited: true}).png().toFile(target);
}

void writeSheet();
