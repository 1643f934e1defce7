import { Node } from '../../src/engine/node';
import { set } from '../../src/engine/set';
import type { Label } from '../../src/engine/text/Label';
import { box, colors, text } from '../looks';
import type { Page } from '../Page';

const POEM = '道可道，非常道；名可名，非常名。无名，天地之始；有名，万物之母。';

/** A text within a field that shows how large it is. */
function inField(width: number, height: number, content: string, props: Partial<Label>) {
  const field = box(width, height);
  field.addChild(text(content, props)).setSize(width, height);
  return field;
}

export function show(page: Page) {
  page.heading('Faces');
  page.add('text face', text('仙途漫漫 0123456789'));
  page.add('title face', text('仙途漫漫 0123456789', { font: 'MyFont', fontSize: 30 }));
  page.add('bold', text('战力提升', { bold: true }));
  page.add('underlined', text('用户协议', { underline: true }));
  page.add('with outline', text('大获全胜', { font: 'MyFont', fontSize: 44, stroke: 4, strokeColor: '#7a2f24' }));
  page.add('spaced', text('第三十六回', { letterSpacing: 10 }));
  for (const fontSize of [14, 18, 22, 30]) page.add(`${fontSize} px`, text('青云宗 Lv.36', { fontSize }));

  page.heading('Place in a given size');
  for (const align of ['left', 'center', 'right'] as const) {
    for (const valign of ['top', 'middle', 'bottom'] as const) {
      page.add(`${align}, ${valign}`, inField(200, 60, '灵石', { align, valign }));
    }
  }

  page.heading('Lines');
  page.add('wrapped at 300', inField(300, 120, POEM, { wordWrap: true, fontSize: 20 }));
  page.add('leading 12, centred', inField(300, 120, '三界\n六道\n众生', { leading: 12, align: 'center' }));
  page.add('wrapped words', inField(200, 110, 'Words stay whole where they can.', { wordWrap: true, fontSize: 20 }));

  page.heading('Downwards');
  const skill = { font: 'MyFont', fontSize: 52, wordWrap: true, stroke: 3, color: '#e6dabb' };
  page.add('a column of its size', set(text('九霄雷动', skill), { width: 52 }));
  page.add('by line breaks', text('第\n三\n局', { fontSize: 30 }));
  page.add('narrow, with signs', set(text('助战（仙）12', { fontSize: 24, wordWrap: true }), { width: 24 }));

  page.heading('A size that follows');
  const row = page.add('the dot stays behind the text', new Node());
  const name = row.addChild(text('点我'));
  const dot = row.addChild(box(14, 14, colors.accent));
  const follow = () => {
    dot.setPos(name.width + 6, 8);
    row.setSize(name.width + 20, name.height);
  };
  follow();
  name.onClick = () => {
    name.text = name.text.length > 12 ? '点我' : `${name.text}再长`;
    follow();
  };
}
