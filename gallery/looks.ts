import { Button } from '../src/engine/controls/Button';
import { Image } from '../src/engine/Image';
import { Node } from '../src/engine/node';
import { set } from '../src/engine/set';
import { Label } from '../src/engine/text/Label';

/** The gallery's own colours; the pictures are the game's. */
export const colors = {
  ground: '#222a28',
  field: '#33403c',
  line: '#55665f',
  text: '#dcd8c8',
  faint: '#95a199',
  accent: '#d9b36a',
};

/** The path of one of the pictures that all screens share. */
export const common = (name: string) => `ui/com/common/${name}.png`;

export const picture = (name: string) => new Image(common(name));

export function text(content: string | number, props: Partial<Label> = {}): Label {
  return set(new Label(String(content)), { color: colors.text, fontSize: 22 }, props);
}

/** A small button of the game. */
export function button(label: string, click?: () => void, color = 'lv') {
  const made = new Button(common(`cm_btn_${color}2`));
  set(made, { labelFont: 'MyFont', labelSize: 26, labelColors: '#fff3d6' });
  set(made, { labelStroke: 2, labelStrokeColor: '#4a2c18', label });
  made.onClick = click;
  return made;
}

/** A plain field, for what shows its own size. */
export function box(width: number, height: number, color = colors.field) {
  const made = new Node();
  made.on('resize', () => made.graphics.clear().rect(0, 0, made.width, made.height, color));
  return made.setSize(width, height);
}
