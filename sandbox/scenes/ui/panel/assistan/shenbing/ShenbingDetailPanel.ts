import { brush, frame, image, ink, label, popup } from '../../../../frames';
import { upTo } from '../../../../hints';
import { markedList, weapons } from '../../../../roots';

export const scene = popup(
  { width: 680, height: 940, title: '升星详情' },
  image('', { var: 'imgIcon', x: 250, y: 84, width: 180, height: 180 }),
  label('', { var: 'txtName', y: 266, width: 680, align: 'center', font: brush, fontSize: 34 }),
  frame('row', { x: 48, y: 316, width: 584, height: 320 }),
  markedList(540, 44, { x: 70, y: 334, height: 284 }),
  label('神兵组合', { y: 654, width: 680, align: 'center', font: brush, fontSize: 30, color: ink.title }),
  ...weapons(70, 704, 136),
  image('', { var: 'imgSkill', x: 500, y: 710, width: 98, height: 98 }),
  upTo(
    '10',
    label('', {
      var: 'txtSkillLv',
      x: 500,
      y: 816,
      width: 98,
      align: 'center',
      fontSize: 28,
      color: ink.title,
    }),
  ),
);
