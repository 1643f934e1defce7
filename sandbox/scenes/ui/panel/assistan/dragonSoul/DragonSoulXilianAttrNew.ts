/*
 * Compares the present attributes with new ones in a dialog, and offers to drop or take the
 * result. Two arrows and five dots allow for paging through several results.
 */
import type { Props } from '../../../../../../src/engine/scene/builder';
import { button, dialog, image, tappable, view } from '../../../../frames';
import { heading, soulLines } from '../../../../souls';

/**
 * The y of 440 is just a default, and both callers replace it with 400.
 */
const arrow = (name: string, props: Props) =>
  tappable({ var: name, skin: 'ui/com/common/cm_btn_jiantou_you.png', y: 440, width: 48, height: 56, ...props });

/**
 * The left arrow is the right one mirrored by scaleX -1, so it extends leftwards from its x: it
 * covers 52 to 100 and the other 616 to 664, both 52 from the dialog's edge.
 */
export const scene = view(
  dialog(
    { width: 716, height: 640, title: '淬魂结果' },
    heading('当前属性', { x: 46, y: 100, width: 300, align: 'center' }),
    heading('新属性', { x: 370, y: 100, width: 300, align: 'center' }),
    ...soulLines('now', 46, 146),
    ...soulLines('next', 370, 146),
    ...[0, 1, 2, 3, 4].map((index) =>
      image('ui/com/assistan/dragonSoul/icon_yuandian2.png', {
        ...{ var: `dot${index + 1}`, x: 282 + 34 * index, y: 420, width: 18, height: 18 },
      }),
    ),
    arrow('btnLeft', { x: 100, scaleX: -1, y: 400 }),
    arrow('btnRight', { x: 616, y: 400 }),
    button('btnCancel', '取消', { x: 112, y: 486 }, { color: 'green' }),
    button('btnReplace', '替换', { x: 398, y: 486 }),
  ),
);
