import { arrowRight, attrSteps } from '../../../../assistants';
import { button, html, label, popup } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { slot } from '../../../../items';
import { box } from '../../../../roots';

const skill = (name: string, x: number, y: number) =>
  box(name, { runtime: 'module/comp/skill/Skill', width: 80, height: 80, x, y });
const longest = '战斗开始时，我方全体获得天命加持，造成伤害提升二十，持续两回合。';
const desc = (name: string, x: number, width: number) =>
  upTo(longest, html({ var: name, x, y: 100, width, height: 130, fit: true, fontSize: 20, leading: 6 }));

export const scene = popup(
  { width: 660, height: 760, title: '天命技能' },
  ...inOnePlace(
    box(
      'boxUp',
      { x: 40, y: 100, width: 580, height: 620, mouseThrough: true },
      skill('skillNow', 90, 0),
      arrowRight('', { x: 268, y: 22 }),
      skill('skillNext', 410, 0),
      desc('txtNow', 4, 260),
      desc('txtNext', 320, 256),
      box('attrUp', { runtime: 'module/comp/attrUp/AttrUp', x: 50, y: 244, width: 480, height: 124 }),
      slot({ var: 'grid', x: 235, y: 378 }),
      upTo('12345/12345', html({ var: 'txtCost', x: 356, y: 422, fontSize: 22 })),
      upTo('命格灵值≥1234可激活', label('', { var: 'txtNeed', y: 500, width: 580, align: 'center' })),
      button('btnUp', '激活', { x: 187, y: 538 }),
    ),
    box(
      'boxMax',
      { x: 40, y: 100, width: 580, height: 620 },
      skill('skillMax', 250, 0),
      desc('txtMax', 40, 500),
      attrSteps('attrs', { x: 130, y: 260, width: 420, height: 136 }),
      label('已满级', { y: 480, width: 580, align: 'center', fontSize: 34, color: '#9b4e41' }),
    ),
  ),
);
