import { homeButton } from '../../../../assistants';
import { box, brush, frame, html, image, ink, label, page, pale } from '../../../../frames';
import { upTo } from '../../../../hints';

const plate = (number: number) =>
  box(
    { var: `plate${number}`, x: number % 2 ? 60 : 400, y: 150 + 110 * number, width: 260, height: 84 },
    image('res/image/com/skin/frame_titledi_1.png', { name: 'imgFrame', width: 260, height: 84 }),
    upTo(
      '龙宫宝藏',
      label('', { name: 'txtName', y: 22, width: 260, align: 'center', font: brush, fontSize: 38, color: pale.title }),
    ),
    image('ui/com/common/cm_icon_hongdian.png', { name: 'red', x: 224, y: -4 }),
  );

export const scene = page(
  { back: 'btnBack' },
  image('res/image/com/skin/bg_skin_1.jpg', { var: 'imgBg', width: 720, height: 1680, centerX: 0, centerY: 0 }),
  ...[1, 2, 3, 4, 5, 6, 7, 8].map(plate),
  box(
    { var: 'boxTime', centerX: 0, bottom: 40, width: 320, height: 52 },
    frame('row', { width: 320, height: 52 }),
    upTo('剩余时间：23时59分', html({ var: 'txtTime', y: 13, width: 320, align: 'center', color: ink.text })),
  ),
  box({ var: 'right', left: 0, right: 0, top: 0, bottom: 110 }),
  homeButton,
);
