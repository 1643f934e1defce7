import type { List } from '../../src/engine/controls/List';
import { element, type Props, script } from '../../src/engine/scene/builder';
import { frame, image, ink, label } from './frames';

// What shows items in a scene. A panel names the class in its `controls`.

/** An item slot of 110 x 110, for a `Grid`. */
export function slot(props: Props) {
  return element('Box', { runtime: 'module/comp/grid/Grid', width: 110, height: 110, ...props });
}

/** Slots side by side, as many as there can be items, for `Grids`. */
export function slotRow(name: string, count: number, props: Props = {}) {
  const slots = Array.from({ length: count }, () => slot({ pivotX: 55, pivotY: 55, y: 55 }));
  return element('Box', { var: name, height: 110, ...props }, ...slots, script('module/comp/grid/Grids'));
}

/** A list of slots that scrolls, for a `GridList`. With names below the items the cells are 140 high. */
export function slotList(name: string, props: Props<List>, cellHeight = 110) {
  const look: Props<List> = { var: name, spaceX: 20, spaceY: 10 };
  return element('List', { ...look, ...props }, slot({ height: cellHeight }), script('module/comp/grid/GridList'));
}

/** A row of costs, for a `NeedItem2`. */
export function costRow(name: string, props: Props = {}) {
  const text = { fontSize: 24, color: ink.text, valign: 'middle' } as const;
  return element(
    'Box',
    { var: name, height: 42, ...props },
    frame('field', { var: 'bg', height: 42, visible: false }),
    element(
      'List',
      { var: 'list', height: 42, repeatY: 1, direction: 'horizontal' },
      element(
        'Box',
        { width: 135, height: 42 },
        frame('field', { var: 'bg', width: 129, x: 3, height: 42 }),
        image('', { var: 'item1', x: 4, y: -4, scaleX: 0.45, scaleY: 0.45 }),
        label('', { var: 'txtItem1', x: 54, height: 42, ...text }),
      ),
    ),
    script('module/comp/item/NeedItem2'),
  );
}
