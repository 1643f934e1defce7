import type { List } from '../../src/engine/controls/List';
import { element, type Props, script } from '../../src/engine/scene/builder';
import type { SceneEntry } from '../../src/engine/scene/format';
import { box, brush, frame, html, image, ink, label, list, pale } from './frames';
import { inOnePlace } from './hints';

// What shows items in a scene. A panel names the class in its `controls`.

/** An item slot of 110 x 110, for a `Grid`. */
export function slot(props: Props) {
  return box({ runtime: 'module/comp/grid/Grid', width: 110, height: 110, ...props });
}

/** Slots side by side, as many as there can be items, for `Grids`. */
export function slotRow(name: string, count: number, props: Props = {}) {
  const slots = Array.from({ length: count }, () => slot({ pivotX: 55, pivotY: 55, y: 55 }));
  return box({ var: name, height: 110, ...props }, ...inOnePlace(...slots), script('module/comp/grid/Grids'));
}

/** A list of slots that scrolls, for a `GridList`. Names below the items need slots that are 140 high. */
export function slotList(name: string, props: Props<List>, cell: Props = {}) {
  const look: Props<List> = { var: name, spaceX: 20, spaceY: 10 };
  return list({ ...look, ...props }, slot(cell), script('module/comp/grid/GridList'));
}

/** A row of costs, for a `NeedItem2`. */
export function costRow(name: string, props: Props = {}) {
  const text = { fontSize: 24, color: pale.text, valign: 'middle' } as const;
  return box(
    { var: name, height: 42, ...props },
    frame('field', { var: 'bg', height: 42, visible: false }),
    list(
      { var: 'list', height: 42, repeatY: 1, direction: 'horizontal' },
      box(
        { width: 135, height: 42 },
        frame('field', { var: 'bg', width: 129, x: 3, height: 42 }),
        image('', { var: 'item1', x: 4, y: -4, scaleX: 0.45, scaleY: 0.45 }),
        label('', { var: 'txtItem1', x: 54, height: 42, ...text }),
      ),
    ),
    script('module/comp/item/NeedItem2', { redColor: '#e0725f' }),
  );
}

/** At the head of a dialog about one item: its slot, what it is, and how many there are. The count ends at `right`. */
export function itemHead(right = 560, word = '拥有') {
  return [
    slot({ var: 'grid', x: 56, y: 104 }),
    label('', { var: 'txtName', x: 186, y: 106, font: brush, fontSize: 30, color: ink.title }),
    label('', { var: 'txtDes1', x: 186, y: 148, fontSize: 20, color: ink.faint }),
    html({ var: 'txtDes2', x: 186, y: 176, width: right - 186, fontSize: 20, lineHeight: 26 }),
    label(word, { var: 'lblCnt', x: right - 140, y: 112, color: ink.faint }),
    label('', { var: 'txtCnt', x: right - 68, y: 112 }),
  ];
}

/** A list of items with their names, four side by side, for dialogs that are 640 wide. */
export function itemCells(name: string, props: Props<List>) {
  const look: Props<List> = { var: name, x: 48, width: 544, spaceX: 8, spaceY: 8 };
  return list({ ...look, ...props }, box({ runtime: 'module/popup/ItemCell', width: 130, height: 194 }));
}

const numbers = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

/** The texts that tell an item's values and its description, all of them hidden at first. */
export function itemTexts(baseRows: number, extraRows: number, ...more: SceneEntry[]) {
  const title = (name: string, text: string) => label(text, { var: name, x: 28, color: pale.title, visible: false });
  const rows = (kind: string, count: number) =>
    numbers(count).flatMap((number) => [
      label('', { var: `txt${kind}${number}`, x: 44, color: pale.text, visible: false }),
      label('', { var: `txt${kind}V${number}`, x: 44, color: '#8fc99a', visible: false }),
    ]);
  return box(
    { var: 'container', width: 536 },
    title('txtBase', '基础属性'),
    ...rows('B', baseRows),
    title('txtRandom', '附加属性'),
    ...rows('R', extraRows),
    html({ var: 'txtInfo', x: 28, visible: false }),
    ...more,
  );
}

/** What an item is, within a panel on a dark ground, for an `ItemView`. */
export function itemView(name: string, props: Props) {
  const added = (number: number) => label('', { var: `txtR${number}`, x: 220, color: '#f0b861', visible: false });
  return box(
    { var: name, width: 380, ...props },
    slot({ var: 'grid' }),
    label('', { var: 'txtName', x: 128, y: 6, font: brush, fontSize: 30 }),
    label('', { var: 'txtType', x: 128, y: 46, color: pale.faint }),
    label('战力', { var: 'txt2', x: 128, y: 78, color: pale.faint, visible: false }),
    label('', { var: 'txtZDL', x: 180, y: 78, color: '#f0b861', visible: false }),
    element(
      'Panel',
      { var: 'attrSp', y: 130, width: 380, height: 140 },
      itemTexts(
        3,
        4,
        image('ui/com/common/cm_line_tips.png', { var: 'infoLine', x: 24, width: 330, height: 8, visible: false }),
        ...[15, 16, 17].map(added),
      ),
    ),
    script('module/comp/item/ItemView'),
  );
}
