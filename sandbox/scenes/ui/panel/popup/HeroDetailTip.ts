import { box, button, closeHint, frame, label, list, pale, view } from '../../../frames';
import { upTo } from '../../../hints';
import { skill, spirit } from '../../../spirits';
import { inRows, pageTabs, treasureSlots } from '../../../wearing';

const WIDTH = 660;
const value = (name: string, text: string, index: number) => [
  label(text, { x: 262, y: 92 + 34 * index, width: 94, color: pale.faint, fit: true }),
  upTo('12345678', label('', { var: name, x: 360, y: 92 + 34 * index, width: 140, color: pale.text })),
];
const title = (text: string, x = 10) => label(text, { x, color: pale.title, fontSize: 24 });

export const scene = view(
  closeHint(),
  box(
    { var: 'box', width: WIDTH, height: 1060, centerX: 0, centerY: -20 },
    frame('tip', { left: 0, right: 0, top: 0, bottom: 0 }),
    box({ var: 'card', runtime: 'module/comp/card/HeroCard', x: 30, y: 34, width: 200, height: 366 }),
    label('战力', { x: 262, width: 56, fit: true, y: 40, fontSize: 26, color: pale.title }),
    upTo('1234567890', label('', { var: 'txtPower', x: 322, y: 36, width: 200, fontSize: 32, color: '#f0b861' })),
    ...value('txtHP', '气血', 0),
    ...value('txtATK', '攻击', 1),
    ...value('txtPhyDef', '物防', 2),
    ...value('txtMagicDef', '法防', 3),
    button('btnAttr', '属性', { x: 508, y: 130, width: 120, height: 50 }, { color: 'green', small: true }),
    box(
      { x: 242, y: 290, width: 400, height: 80 },
      box(
        {
          var: 'skills',
          runtime: 'module/comp/skill/Skills',
          width: 480,
          height: 80,
          centerX: 0,
          scaleX: 0.68,
          scaleY: 0.68,
        },
        ...[0, 1, 2, 3, 4].map((index) => skill(`skill${index + 1}`, { x: 100 * index })),
      ),
    ),
    box(
      { var: 'boxTreasures', x: 20, y: 420, width: 620, height: 296 },
      title('法宝'),
      pageTabs({ x: 220, y: -4 }),
      ...treasureSlots(inRows(60, 54, 130, 122, 4)),
    ),
    box(
      { var: 'boxSpirits', x: 10, y: 738, width: 641, height: 132 },
      title('灵石', 20),
      list(
        { var: 'listSpirits', x: 10, y: 34, width: 621, height: 94, direction: 'horizontal', repeatY: 1, spaceX: 1 },
        box({ width: 85, height: 92 }, spirit({ scaleX: 0.65, scaleY: 0.65 })),
      ),
    ),
    box(
      { var: 'boxSkin', x: 20, y: 892, width: 620, height: 150 },
      title('幻化'),
      box({ var: 'skinGrid', runtime: 'module/hero/skin/SkinGrid', x: 245, width: 130, height: 140 }),
    ),
  ),
);
