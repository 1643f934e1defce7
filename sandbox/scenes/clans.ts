import { element, type Props } from '../../src/engine/scene/builder';
import type { SceneEntry } from '../../src/engine/scene/format';
import type { TextInput } from '../../src/engine/text/TextInput';
import { box, button, dialog, frame, image, ink, label, list } from './frames';

// What the screens of clans share.

/** A line that the player writes, in its frame. */
export function lineInput(name: string, width: number, props: Props, look: Props<TextInput> = {}) {
  return box(
    { width, height: 56, ...props },
    frame('row', { width, height: 56 }),
    element('TextInput', {
      ...{ var: name, x: 18, width: width - 36, height: 56, fontSize: 24, color: '#3f3a33' },
      ...{ maxChars: 14, promptColor: '#9a9386', ...look },
    }),
  );
}

/** A dialog in which a clan gets its name and its banner, for a price. */
export function flagDialog(title: string, height: number, ok: string, ...content: SceneEntry[]) {
  return dialog(
    { title, width: 620, height },
    frame('quietRow', { x: 44, y: 96, width: 170, height: 190 }),
    image('', { var: 'imgFlag', x: 69, y: 116, width: 120, height: 150 }),
    label('门派名称', { x: 236, y: 102, color: ink.title }),
    lineInput('input', 336, { x: 236, y: 134 }, { prompt: '请输入门派名称' }),
    label('选择门派旗帜', { x: 236, y: 214, color: ink.title }),
    list(
      { var: 'list', x: 44, y: 300, width: 532, height: 124, spaceX: 10, repeatY: 1, direction: 'horizontal' },
      box(
        { width: 98, height: 122 },
        frame('quietRow', { width: 98, height: 122 }),
        image('', { name: 'imgFlag', x: 14, y: 14, width: 70, height: 88 }),
        image('ui/com/common/cm_ico_gou.png', { name: 'imgChosen', x: 56, y: 78, width: 40, height: 40 }),
      ),
    ),
    ...content,
    image('', { var: 'imgCost', x: 232, bottom: 120, width: 44, height: 44 }),
    label('', { var: 'txtCost', x: 286, bottom: 128, fontSize: 26 }),
    button('btnOK', ok, { centerX: 0, bottom: 36 }),
  );
}

/** A clan's banner on its plate. */
export const banner = (name: string, size: number, props: Props) =>
  image('', { var: name, width: size, height: Math.round(size * 1.25), ...props });
