/**
 * Packs pictures into sheets row by row. The width is settled first from the total area, then the
 * items go in by falling height, left to right, and a new row or sheet opens when the next one
 * doesn't fit. The result holds copies with their positions, and the gap surrounds each picture.
 */
export interface Item {
  name: string;
  width: number;
  height: number;
}

export interface Placed extends Item {
  x: number;
  y: number;
}

export interface Sheet {
  width: number;
  height: number;
  items: Placed[];
}

const GAP = 2;

/** Lays pictures out in rows, the tallest first, on as few sheets of at most `limit` pixels a side as hold them. */
export function layOut(items: readonly Item[], limit: number): Sheet[] {
  const area = items.reduce((sum, { width, height }) => sum + (width + GAP) * (height + GAP), 0);
  const widest = items.reduce((most, { width }) => Math.max(most, width), 0) + GAP * 2;
  // A roughly square sheet with a tenth to spare: four pictures of 98 by 98 count 40000 with their
  // gaps, which gives 210 and two to a row.
  const width = Math.min(limit, Math.max(widest, Math.ceil(Math.sqrt(area * 1.1))));
  const sheets: Sheet[] = [];
  let [x, y, rowHeight] = [GAP, GAP, 0];
  // Sorts a copy, as `sort` would reorder the caller's list.
  for (const item of [...items].sort((a, b) => b.height - a.height)) {
    if (x + item.width + GAP > width) [x, y, rowHeight] = [GAP, y + rowHeight + GAP, 0];
    let sheet = sheets.at(-1);
    if (!sheet || y + item.height + GAP > limit) {
      sheet = { width, height: 0, items: [] };
      sheets.push(sheet);
      [x, y, rowHeight] = [GAP, GAP, 0];
    }
    sheet.items.push({ ...item, x, y });
    x += item.width + GAP;
    rowHeight = Math.max(rowHeight, item.height);
    sheet.height = y + rowHeight + GAP;
  }
  return sheets;
}
