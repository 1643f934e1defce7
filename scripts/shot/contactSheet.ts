import { writeFile } from 'node:fs/promises';
import { createCanvas, loadImage } from '@napi-rs/canvas';

const COLUMNS = 8;
const CELL = { width: 240, height: 460 };
const TITLE = 28;

/** One picture of all the pictures in a folder, each with its name. */
export async function contactSheet(folder: string, names: readonly string[]) {
  const sheet = createCanvas(CELL.width * COLUMNS, CELL.height * Math.ceil(names.length / COLUMNS));
  const pen = sheet.getContext('2d');
  pen.fillStyle = '#222';
  pen.fillRect(0, 0, sheet.width, sheet.height);
  pen.fillStyle = '#fff';
  pen.font = '16px sans-serif';
  for (const [index, name] of names.entries()) {
    const picture = await loadImage(`${folder}/${name}.png`);
    const scale = Math.min((CELL.width - 8) / picture.width, (CELL.height - TITLE - 4) / picture.height);
    const [x, y] = [(index % COLUMNS) * CELL.width + 4, Math.floor(index / COLUMNS) * CELL.height];
    pen.fillText(name, x, y + TITLE - 8);
    pen.drawImage(picture, x, y + TITLE, picture.width * scale, picture.height * scale);
  }
  const path = `${folder}/all.png`;
  await writeFile(path, await sheet.encode('png'));
  return path;
}
