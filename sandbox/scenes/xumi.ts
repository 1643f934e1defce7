import type { Props } from '../../src/engine/scene/builder';
import { image, ink, label } from './frames';
import { upTo } from './hints';

/** A clan of the Xumi war: its flag, and its name over the tag of its server. */
export const clan = ({ x, y }: Required<Pick<Props, 'x' | 'y'>>) => [
  image('', { name: 'imgFlag', x, y, width: 64, height: 80 }),
  label('', { name: 'txtClan', x: x + 80, y: y + 6, width: 200, height: 30, fontSize: 24, color: ink.title }),
  upTo('[S1288]', label('', { name: 'txtTag', x: x + 80, y: y + 44, width: 120, fontSize: 20, color: ink.faint })),
];
