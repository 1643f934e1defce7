import { box, brush, frame, html, image, ink, label, popup } from '../../../frames';
import { inOnePlace } from '../../../hints';
import { slotList } from '../../../items';

const heading = (text: string, y: number) =>
  label(text, { centerX: 0, y, font: brush, fontSize: 28, color: ink.title });

const items = (name: string, y: number) =>
  slotList(name, { x: 62, y, width: 520, height: 270, spaceX: 26, spaceY: 0 }, { height: 140 });

export const scene = popup(
  { width: 641, height: 980, title: '产出预览' },
  heading('当前产出', 96),
  frame('row', { x: 40, y: 136, width: 561, height: 300 }),
  items('listNow', 152),
  ...inOnePlace(
    box(
      { var: 'boxNext', width: 641, height: 430, y: 450 },
      heading('后续产出', 0),
      frame('row', { x: 40, y: 40, width: 561, height: 300 }),
      items('listNext', 56),
      html({ var: 'txtUnlock', y: 356, height: 30 }),
    ),
    box(
      { var: 'imgAll', width: 641, height: 430, y: 450 },
      image('ui/com/common/img_kongbai.png', { centerX: 0, y: 100 }),
      label('已解锁全部产出', { centerX: 0, y: 280, fontSize: 24, color: ink.faint }),
    ),
  ),
  html({ var: 'txtRule', x: 70, y: 882, width: 500, height: 30, align: 'center' }),
);
