import type { Props } from '../../src/engine/scene/builder';
import { box, image, ink, label } from './frames';
import { inOnePlace } from './hints';
import { roleHead } from './people';

/** What a line of a ranking board tells, 640 x 96; the player's own one, too. */
export const boardLine = (color = ink.title, faint = ink.text) => [
  ...inOnePlace(
    image('ui/com/billboard/p_icon_1.png', { var: 'imgFirst', x: 14, y: 12, width: 72, height: 72 }),
    image('ui/com/billboard/p_icon_4.png', { var: 'imgRank', x: 14, y: 12, width: 72, height: 72 }),
    label('', {
      ...{ var: 'txtRank', x: 4, y: 12, width: 92, height: 72, fit: true, align: 'center', valign: 'middle' },
      ...{ fontSize: 28, color },
    }),
  ),
  ...inOnePlace(roleHead('head', 88, { x: 100, y: 4 }), [
    image('', { var: 'imgClan', x: 106, y: 8, width: 76, height: 76 }),
    label('', {
      var: 'txtClanLv',
      x: 106,
      y: 64,
      width: 76,
      align: 'center',
      fontSize: 18,
      color: '#fff3d6',
      stroke: 3,
    }),
  ]),
  label('', { var: 'txtName', fit: true, x: 202, y: 34, width: 226, height: 32, fontSize: 24, color }),
  label('', {
    var: 'txtValue',
    fit: true,
    x: 436,
    y: 34,
    width: 188,
    height: 32,
    align: 'right',
    fontSize: 24,
    color: faint,
  }),
];

/** Boards side by side, for a `BillboardTab`. */
export const boardTabs = (props: Props) =>
  box({ var: 'tab', runtime: 'module/billboard/BillboardTab', height: 66, ...props });
