/*
 * Places nine system buttons over a full background, in three columns inside a centred 720 by 1280
 * box. Every entry of the table runs through two steps: the first builds the button, the second
 * adds caption, lock and red dot to its name plate. The outer box has a var of its own, while the
 * inner parts repeat the same names in every button.
 */
import { element, script } from '../../../../../src/engine/scene/builder';
import { box, brush, image, label, view } from '../../../frames';

/** Where each system stands, about the pavilion that rises at the foot of the mountains. */
const places: [button: string, icon: string, x: number, y: number][] = [
  ['btnPet', 'shouhu', 60, 880],
  ['btnYuFu', 'yufu', 285, 740],
  ['btnFaBao', 'fabao', 510, 880],
  ['btnGour', 'hulu', 510, 610],
  ['btnDragon', 'longhun', 60, 610],
  ['btnFL', 'lingling', 285, 470],
  ['btnShenBing', 'jian', 510, 340],
  ['btnTM', 'tianming', 60, 340],
  ['btnLG', 'linggen', 285, 200],
];

/**
 * The effect sprite sits at (75, 65), the middle of the 130-wide icon that starts at x 10.
 */
const system = ([name, icon, x, y]: (typeof places)[number]) =>
  box(
    { var: name, x, y, width: 150, height: 190 },
    image(`ui/com/assistan/icon_${icon}.png`, { width: 130, height: 130, x: 10 }),
    element('Sprite', { name: 'spFx', x: 75, y: 65 }),
    image('ui/com/assistan/zzrkyh_frame_wenzidi.png', { name: 'bg', y: 134, width: 150, height: 52 }),
    script('module/comp/base/ScaleButton'),
  );

/**
 * Changes the node it is given and hands the same node back, which is fine here because the step
 * before has just made it.
 */
const plate = (entry: ReturnType<typeof system>) => {
  // The plate is found by its name, so renaming 'bg' in the step before would leave the buttons
  // without captions, locks and dots, and raise no error.
  const bg = entry.child?.find(({ props }) => props?.name === 'bg');
  // These become children of the plate, so their places count from its corner and not from the
  // button's.
  bg?.child?.push(
    label('', { name: 'txt', width: 150, height: 52, align: 'center', valign: 'middle', fontSize: 30, font: brush }),
    image('ui/com/common/icon_lock.png', { name: 'spLock', x: 112, y: 8, width: 34, height: 34, visible: false }),
    image('ui/com/common/cm_icon_hongdian.png', { name: 'iconRed', x: 128, y: -10, visible: false }),
  );
  return entry;
};

/**
 * The background also goes by 'bg', but as a var, so it does not clash with the plates' names.
 */
export const scene = view(
  image('ui/com/assistan/bg_main.jpg', {
    var: 'bg',
    width: 720,
    height: 1680,
    centerX: 0,
    centerY: 0,
    anchorX: 0.5,
    anchorY: 0.5,
  }),
  element('Sprite', { var: 'spBgFx', width: 720, height: 1680, centerX: 0, centerY: 0 }),
  box({ var: 'box', width: 720, height: 1280, centerX: 0, centerY: 0 }, ...places.map(system).map(plate)),
);
