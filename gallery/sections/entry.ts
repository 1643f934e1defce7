/*
 * Puts text inputs with different limits on a page, then one whose events are written out as they
 * come. The helper returns both the framed owner and the input in it, because the page takes the
 * owner while listeners and focus need the input.
 */
import { Node } from '../../src/engine/node';
import { set } from '../../src/engine/set';
import { TextInput } from '../../src/engine/text/TextInput';
import { button, colors, picture, text } from '../looks';
import type { Page } from '../Page';

function field(width: number, height: number, props: Partial<TextInput>) {
  const owner = new Node().setSize(width, height);
  const ground = owner.addChild(picture('cm_frame_huobi')).setSize(width, height);
  ground.sizeGrid = '12,24,12,24';
  // The offset and the size below belong together: a field of 300 by 48 gets an input of 260 by
  // 32, with margins of 20 and 8 on both sides.
  const input = owner.addChild(new TextInput()).setPos(20, 8);
  set(input, { fontSize: 22, color: colors.text, prompt: '请输入', ...props });
  input.setSize(width - 40, height - 16);
  return { owner, input };
}

export function show(page: Page) {
  page.heading('Text entry');
  const name = field(300, 48, { maxChars: 6, prompt: '请输入名字' });
  name.input.name = 'name';
  page.add('6 characters', name.owner);
  page.add('digits', field(300, 48, { restrict: '0-9', prompt: '数量' }).owner);
  page.add('read only', field(300, 48, { editable: false, text: '不能修改' }).owner);
  page.add('in the middle', field(300, 48, { align: 'center', bold: true }).owner);
  page.add('several lines', field(640, 120, { multiline: true, maxChars: 100, prompt: '写点什么' }).owner);

  page.heading('Events');
  const heard = text('-', { color: colors.faint });
  const loud = field(300, 48, { prompt: 'made upper case' });
  for (const type of ['focus', 'blur', 'change']) {
    loud.input.on(type, () => {
      heard.text = `${type}: ${loud.input.text}`;
    });
  }
  // Hands back what was typed in capitals, so 'abc' turns into 'ABC' in the field itself.
  loud.input.on('change', (typed: string) => {
    loud.input.text = typed.toUpperCase();
  });
  page.add('its text can be rewritten', loud.owner);
  page.add('heard', heard);
  page.add(
    'by code',
    button('输入', () => {
      loud.input.focus = true;
    }),
  );
}
