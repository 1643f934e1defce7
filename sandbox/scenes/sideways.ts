import { element, type Props } from '../../src/engine/scene/builder';
import type { SceneEntry } from '../../src/engine/scene/format';
import { box, closeHint, dialog, label, list, pale } from './frames';
import { upTo } from './hints';
import { slot, slotRow } from './items';

// What the screens of the beast spirits share. They are for a phone that is held sideways.

export const sideways = (...child: SceneEntry[]) => element('View', { width: 1280, height: 720 }, ...child);

/** A page beside the list of gear, 700 x 620. */
export const gearPage = (...child: SceneEntry[]) => element('View', { width: 700, height: 620 }, ...child);

/** A window with a list. */
export const sidewaysList = (title: string, cell: SceneEntry, columns: number, ...child: SceneEntry[]) =>
  sideways(
    closeHint(),
    dialog(
      { width: 1000, height: 640, title },
      list({ var: 'list', x: 60, y: 108, width: 880, height: 430, repeatX: columns, spaceX: 20, spaceY: 12 }, cell),
      ...child,
    ),
  );

export const row = (name: string, width: number, height: number) =>
  box({ runtime: `module/shouling/${name}`, width, height });

/** Costs with how many the player has, which are written below. */
export const costs = (props: Props) => slotRow('costs', 3, props);

export const gearHead = [
  slot({ var: 'grid', x: 30, y: 24 }),
  upTo('九转玄天兽灵', label('', { var: 'txtName', x: 160, y: 34, fontSize: 28, color: pale.title })),
];

export const powerBanner = (props: Props) =>
  box({ var: 'power', runtime: 'module/hero/prefab/ZhanliUpBox', width: 400, height: 60, ...props });
