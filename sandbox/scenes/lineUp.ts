import { element, type Props, script } from '../../src/engine/scene/builder';
import type { SceneEntry } from '../../src/engine/scene/format';
import { box, brush, image, label, list, pale } from './frames';
import { inOnePlace, upTo } from './hints';

// What all screens have on which heroes are placed.

export const outlined = { stroke: 3, strokeColor: '#2b1d14' } as const;

/** In a place where nobody is: that it is locked, or that somebody is wanted. */
export function emptyMarks(size: number) {
  const look = { width: size, height: size, centerX: 0, centerY: 0 };
  return inOnePlace(
    image('ui/com/common/icon_lock.png', { name: 'imgLock', ...look }),
    image('ui/com/common/cm_icon_huobijia.png', { name: 'imgAdd', ...look }),
  );
}

/** A place of 84 x 90 in a column: its ground, who is there, and what it lacks. */
export const place = (...who: SceneEntry[]) =>
  box(
    { width: 84, height: 90 },
    image('ui/com/common/cm_frame_touxiangkuangyuan.png', { y: 3, width: 84, height: 84 }),
    ...who,
    ...emptyMarks(42),
    upTo('4', label('', { name: 'txtNum', x: 4, y: 62, fontSize: 20, color: '#ffffff', ...outlined })),
  );

/** A button of 84 x 84 below a column of so many places that folds out of it. */
export function foldStrip(text: string, depth: number, cell: SceneEntry) {
  return box(
    { width: 84, height: depth + 88 },
    box(
      { var: 'boxBody', width: 84, height: depth },
      box(
        { var: 'boxColumn', width: 84, height: depth },
        list({ var: 'list', width: 84, height: depth, repeatX: 1, spaceY: 4 }, cell),
      ),
    ),
    element(
      'Button',
      { var: 'btnFold', y: depth + 4, skin: 'ui/com/combat/zd_btn_yuan2.png', width: 84, height: 84 },
      label(text, {
        x: 6,
        y: 28,
        width: 72,
        align: 'center',
        fit: true,
        font: brush,
        fontSize: 28,
        color: '#fff3d6',
        ...outlined,
      }),
      image('ui/com/common/cm_icon_hongdian.png', { var: 'imgRed', x: 60, y: 0, visible: false }),
      script('module/comp/base/ScaleButton'),
    ),
  );
}

export const petBar = (props: Props) =>
  box({ var: 'petBar', runtime: 'module/assistan/pet/PetMiniBar', width: 84, height: 468, ...props });

export const helperBar = (props: Props) =>
  box({ var: 'helperBar', runtime: 'module/hero/zhuZhen/ZhuZhenMinBar', width: 84, height: 268, ...props });

/** How strong the line-up is. */
export const power = (props: Props) =>
  box(
    { var: 'boxPower', width: 240, height: 40, ...props },
    label('战力', { y: 6, width: 60, fit: true, color: pale.title, ...outlined }),
    upTo(99999999, label('', { var: 'txtPower', x: 66, y: 0, fontSize: 28, color: '#ffdd2d', ...outlined })),
  );
