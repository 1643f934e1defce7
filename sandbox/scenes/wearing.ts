import type { List } from '../../src/engine/controls/List';
import { element, type Props, script } from '../../src/engine/scene/builder';
import type { SceneEntry } from '../../src/engine/scene/format';
import { redDot } from './assistants';
import { box, brush, image, ink, label, tappable } from './frames';
import { inOnePlace } from './hints';

// What shows the treasures that heroes wear, and what is chosen for them.

type Place = readonly [x: number, y: number];

/** The eight slots of a page, `equip1` to `equip8`. */
export const treasureSlots = (places: readonly Place[], size = 110) =>
  places.map(([x, y], index) =>
    box({
      ...{ var: `equip${index + 1}`, runtime: 'module/comp/grid/FabaoGrid', width: 110, height: 110, x, y },
      ...(size !== 110 && { scaleX: size / 110, scaleY: size / 110 }),
    }),
  );

/** Slots side by side in equal distances. */
export const inRows = (x: number, y: number, stepX: number, stepY = 0, columns = 8) =>
  Array.from({ length: 8 }, (_, index): Place => {
    return [x + stepX * (index % columns), y + stepY * Math.floor(index / columns)];
  });

/** The tabs of the two pages. */
export const pageTabs = (props: Props, width = 90, height = 46) =>
  box(
    { var: 'tabPages', width: 2 * width, height, ...props },
    ...['阳', '阴'].map((text, index) =>
      element(
        'Button',
        { label: text, labelFont: brush, labelSize: 28, x: index * width, width, height },
        redDot('red', { x: width - 22, y: -8, scaleX: 0.8, scaleY: 0.8 }),
      ),
    ),
    script('module/comp/base/Tab'),
  );

/** Narrows a list of treasures down to a job. */
export const jobTabs = (props: Props) =>
  box(
    { var: 'tabJobs', width: 328, height: 46, ...props },
    ...[0, 1, 2, 3].map((job) =>
      element(
        'Button',
        { label: job ? '' : '全部', labelSize: 24, x: job * 82, width: 78, height: 46 },
        ...(job ? [image(`ui/com/fabao/icon_job${job}.png`, { x: 23, y: 7, width: 32, height: 32 })] : []),
      ),
    ),
    script('module/comp/base/Tab'),
  );

/** The name of a hero between the arrows that lead to others. */
export const heroStep = (width: number, y: number): SceneEntry[] => {
  const arrow = (name: string, x: number, way: 1 | -1) =>
    tappable({ var: name, skin: 'client/com/common/cm_btn_jiantou_you.png', x, y, width: 36, height: 48, scaleX: way });
  const middle = width / 2;
  return [
    arrow('btnLeft', middle - 150, -1),
    label('', {
      ...{ var: 'txtName', x: middle - 140, y, width: 280, height: 48, font: brush, fontSize: 32, color: ink.title },
      ...{ align: 'center', valign: 'middle', fit: true },
    }),
    arrow('btnRight', middle + 150, 1),
  ];
};

export const treasureRows = (props: Props<List>) =>
  element(
    'List',
    { var: 'list', width: 600, spaceY: 8, repeatX: 1, ...props },
    box({ runtime: 'module/hero/equip/TreasureRow', width: 600, height: 130 }),
  );

/** A list, and what stands there while it has nothing to show. */
export const orNothing = (list: SceneEntry, text: string, y: number) => {
  const none = box(
    { var: 'imgNone', width: 400, height: 130, centerX: 0, y },
    image('ui/com/common/icon_lianhua.png', { centerX: 0, width: 84, height: 84, alpha: 0.45 }),
    label(text, { centerX: 0, y: 96, fontSize: 24, color: ink.faint }),
  );
  return inOnePlace(list, none);
};

/** Skins side by side. */
export const skinRow = (y: number) =>
  element(
    'List',
    { var: 'list', x: 46, y, width: 608, height: 438, direction: 'horizontal', repeatY: 1, spaceX: 24 },
    box({ runtime: 'module/hero/skin/SkinCard', width: 280, height: 430 }),
  );
