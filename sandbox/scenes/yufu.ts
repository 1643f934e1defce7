import type { SceneEntry } from '../../src/engine/scene/format';
import { brush, frame, html, ink, label, pale, part } from './frames';
import { upTo } from './hints';
import { slot } from './items';
import { box } from './roots';

// What the screens of yufu share.

export const item = (name: string, kind: string, props: object) =>
  box(name, { runtime: `module/assistan/yufu/${kind}`, ...props });

/** A dark card about one yufu. What lies below its texts is placed from their longest on. */
export const yufuCard = (width: number, height: number, ground: SceneEntry, ...content: SceneEntry[]) =>
  part(
    width,
    height,
    ground,
    slot({ var: 'grid', x: 24, y: 28 }),
    label('', {
      ...{ var: 'txtName', x: 146, y: 34, width: width - 160, height: 36, fit: true },
      ...{ font: brush, fontSize: 28 },
    }),
    label('', { var: 'txtType', x: 146, y: 74, width: width - 160, height: 28, fit: true, color: pale.faint }),
    upTo('炼制等级：100', label('', { var: 'txtLv', x: 146, y: 106, color: pale.text })),
    upTo('气血：123456', html({ var: 'txtBase', x: 26, y: 186, width: width - 50 })),
    label('', { var: 'txtTitle', x: 26, y: 326, height: 30, font: brush, fontSize: 26, color: pale.title }),
    upTo('物理防御+1234', html({ var: 'txtXilian', x: 26, y: 364, width: width - 50 })),
    ...content,
  );

export const window = (props: object) => frame('window', props);
export const title = (text: string, props: object) =>
  label(text, { font: brush, fontSize: 28, color: ink.title, ...props });
