import { element, type Props } from '../../src/engine/scene/builder';
import { box, button, frame, image } from './frames';

// What the chat and the small talks beside contests have in common.

/** The line in which the player writes, 60 high, with the buttons for faces and for sending. */
export function talkLine(width: number) {
  return [
    frame('row', { x: 68, width: width - 232, height: 60 }),
    element('TextInput', {
      var: 'input',
      x: 88,
      width: width - 260,
      height: 60,
      fontSize: 24,
      color: '#3f3a33',
      prompt: '点击输入',
      promptColor: '#9a9386',
    }),
    element('Button', { var: 'btnEmoji', skin: 'ui/cn/emoji/00.png', width: 56, height: 56, y: 2 }),
    button('btnSend', '发送', { x: width - 154, y: 1 }, { small: true }),
  ];
}

/** A number on a red ground, at the corner of what calls the player. */
export function countBadge(name: string, textName: string, props: Props) {
  return box(
    { var: name, width: 44, height: 30, visible: false, ...props },
    image('ui/com/common/cm_icon_hongdian.png', { width: 44, height: 30, sizeGrid: '10,10,10,10' }),
    element('Label', {
      var: textName,
      width: 44,
      height: 30,
      fontSize: 18,
      color: '#fff3d6',
      align: 'center',
      valign: 'middle',
    }),
  );
}
