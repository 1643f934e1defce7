import { element } from '../../../../../../src/engine/scene/builder';
import type { SceneEntry } from '../../../../../../src/engine/scene/format';
import { brush, button, frame, html, image, ink, label, popup } from '../../../../frames';
import { upTo } from '../../../../hints';
import { box } from '../../../../roots';

const choice = (number: number, name: string, picture: SceneEntry) =>
  element(
    'Box',
    { var: `choice${number}`, x: 50 + 190 * number, y: 100, width: 180, height: 180 },
    frame('quietRow', { width: 180, height: 180 }),
    box(`select${number}`, { width: 180, height: 180 }, frame('row', { width: 180, height: 180 })),
    picture,
    label('', {
      var: name,
      x: 6,
      y: 130,
      width: 168,
      height: 34,
      align: 'center',
      fit: true,
      font: brush,
      fontSize: 26,
      color: ink.title,
    }),
  );

const skill = (name: string) => box(name, { runtime: 'module/comp/skill/Skill', width: 80, height: 80, x: 50, y: 30 });

export const scene = popup(
  { width: 660, height: 640, title: '重置天命' },
  choice(0, 'txtName', image('', { var: 'imgIcon', x: 46, y: 24, width: 88, height: 88 })),
  choice(1, 'txtSkill1', skill('skill1')),
  choice(2, 'txtSkill2', skill('skill2')),
  upTo(
    '重置后本天命激活的命格组合和天命技能都会重置，将返还所有养成材料，是否确认重置？(重置天命有3小时冷却时间)',
    html({ var: 'txtDesc', x: 60, y: 316, width: 540, leading: 10 }),
  ),
  upTo('2小时59分', label('', { var: 'txtTime', y: 474, width: 660, align: 'center', color: '#9b4e41' })),
  button('btnOK', '确定', { x: 227, y: 518 }),
);
