import { AttrSet } from '../../../data/AttrSet';
import type { Label } from '../../../engine/ui';
import type { AttrPair } from '../../../net/wire/records';

/** The texts for one attribute. */
export type AttrRow = readonly [name: Label, value: Label];

export const ROW_HEIGHT = 30;

/** Shows attributes from `y` on, one below the other, as many as there are rows. Returns where they end. */
export function showAttrs(rows: readonly AttrRow[], pairs: readonly AttrPair[], y: number) {
  const shown = pairs.slice(0, rows.length);
  shown.forEach(({ key, value }, index) => {
    const [name, amount] = rows[index];
    const top = y + index * ROW_HEIGHT;
    name.text = AttrSet.getKey(key) ?? '';
    name.y = top;
    amount.text = `+${AttrSet.getValue(key, value)}`;
    amount.setPos(name.x + name.textWidth + 10, top);
    name.visible = true;
    amount.visible = true;
  });
  return y + shown.length * ROW_HEIGHT;
}

/** Shows a title at `y`. Returns where it ends. */
export function showTitle(title: Label, y: number, text = title.text) {
  title.text = text;
  title.y = y;
  title.visible = true;
  return y + ROW_HEIGHT;
}
