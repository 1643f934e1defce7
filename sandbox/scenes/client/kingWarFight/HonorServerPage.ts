import { box, brush, button, frame, image, label, pale, view } from '../../frames';
import { slotList } from '../../items';

const best = box(
  { var: 'boxBest', width: 720, height: 700 },
  box({ var: 'stand', runtime: 'module/comp/contest/PlayerStand', centerX: 0, y: 110, width: 360, height: 500 }),
  image('', { var: 'imgMedal', x: 172, y: 512, width: 64, height: 64 }),
  label('', { var: 'txtRank', x: 172, y: 530, width: 64, align: 'center', fontSize: 26, color: pale.title }),
  button('btnPrev', '＜', { x: 30, y: 340, width: 90 }, { small: true, color: 'green' }),
  button('btnNext', '＞', { x: 600, y: 340, width: 90 }, { small: true, color: 'green' }),
  button('btnGift', '荣耀礼包', { x: 24, y: 626, width: 200 }, { color: 'yellow' }),
  button('btnWorship', '膜拜', { x: 257, y: 626 }),
  button('btnFire', '燃放礼花', { x: 496, y: 626, width: 200 }, { color: 'red' }),
);

export const scene = view(
  best,
  box(
    { var: 'boxSide', width: 720, top: 0, bottom: 0, mouseThrough: true },
    box(
      { x: 30, top: 716, bottom: 262, width: 660 },
      frame('row', { left: 0, right: 0, top: 0, bottom: 0 }),
      box({ var: 'boxLog', x: 20, top: 16, bottom: 16, width: 620 }),
    ),
    label('奖池', { x: 40, bottom: 222, fontSize: 26, font: brush, color: pale.title }),
    slotList('listPool', {
      x: 110,
      bottom: 130,
      width: 580,
      height: 112,
      spaceX: 8,
      repeatY: 1,
      direction: 'horizontal',
    }),
  ),
);
