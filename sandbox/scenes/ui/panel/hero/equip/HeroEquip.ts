/*
 * Lays out a hero's treasure page: eight slots in a ring around a faint sign with page tabs in the
 * middle, two round buttons, and take-off and wear buttons at the foot.
 */
import { redDot } from '../../../../assistants';
import { box, button, frame, image, view } from '../../../../frames';
import { round } from '../../../../heroes';
import { pageTabs, treasureSlots } from '../../../../wearing';

/** A ring, as the eight signs lie round the two powers. */
const ring = [
  [118, 26],
  [285, 14],
  [452, 26],
  [512, 158],
  [452, 290],
  [285, 302],
  [118, 290],
  [58, 158],
] as const;

/**
 * The ring's places count from the inner 680 × 548 box, not from the screen, so the slots move
 * along with it. The sign's centre is 265 + 75 = 340, half that width. redWear is a sibling of
 * btnWear, so moving the button means moving its dot as well.
 */
export const scene = view(
  box(
    { var: 'boxMain', width: 720, top: 0, bottom: 0, centerX: 0, mouseThrough: true },
    round('btnLoft', '法宝阁', 'yxpy_icon_fabaoge', 560, 536, redDot('redLoft', { x: 42, y: -8 })),
    round('btnPreset', '预设', 'yxpy_icon_yushe', 632, 536),
    box(
      { x: 20, width: 680, height: 548, bottom: 100, mouseThrough: true },
      frame('row', { left: 0, right: 0, top: 0, bottom: 0 }),
      image('ui/com/hero/image_taiji.png', { x: 265, y: 136, width: 150, height: 150, alpha: 0.2 }),
      ...treasureSlots(ring),
      pageTabs({ x: 250, y: 190 }),
    ),
  ),
  box(
    { var: 'boxBottom', width: 720, height: 100, bottom: 112, centerX: 0, mouseThrough: true },
    button('btnTakeOff', '一键卸下', { x: 134, y: 12 }, { color: 'green' }),
    button('btnWear', '一键佩戴', { x: 380, y: 12 }),
    redDot('redWear', { x: 564, y: 6 }),
  ),
);
