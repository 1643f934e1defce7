import type { Props } from '../../src/engine/scene/builder';
import type { Label } from '../../src/engine/text/Label';
import { image, label, pale } from './frames';
import { upTo } from './hints';

// What the hall of the war for Sumeru shows of a clan.

const middle = { align: 'center', fit: true } as const;

/** A clan's flag, with name and server below it. */
export const clanFlag = (x: number, y: number, size: number, width = 200, look: Props<Label> = {}) => [
  image('', { name: 'imgFlag', x: x + (width - size) / 2, y, width: size, height: size }),
  upTo(
    '逍遥九天阁主',
    label('', {
      name: 'txtClan',
      x,
      y: y + size + 6,
      width,
      height: 30,
      fontSize: 24,
      color: pale.title,
      ...middle,
      ...look,
    }),
  ),
  upTo(
    '[三界一区]',
    label('', { name: 'txtTag', x, y: y + size + 36, width, height: 24, fontSize: 18, color: pale.faint, ...middle }),
  ),
];
