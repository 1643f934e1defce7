/*
 * Popup after a successful link: both heroes, their level and stars before and after, and the
 * attributes gained.
 */
import { box, brush, image, ink, label, popup } from '../../../../frames';
import { attrLines, head } from '../../../../heroes';

const arrow = (y: number) => image('ui/com/common/cm_btn_jiantou_you.png', { centerX: 0, y, width: 36, height: 36 });
const stars = (name: string, x: number) => box({ var: name, runtime: 'module/comp/star/HeroStars', x, y: 330 });
/**
 * Leaves out x, width and align, which differ between the two level labels; the rest keeps them on
 * one line.
 */
const level = { y: 276, height: 42, font: brush, fontSize: 34, valign: 'middle', color: ink.title } as const;

/**
 * txtLvAfter is right-aligned and ends at 480, so txtLvUp at 490 follows it closely with any
 * number of digits. The two arrows belong to the level and star rows.
 */
export const scene = popup(
  { width: 640, height: 590, title: '链接成功' },
  head({ var: 'headOwn', x: 104, y: 108 }),
  image('ui/com/hero/icon_lianjie.png', { centerX: 0, y: 144, width: 70, height: 70 }),
  head({ var: 'headCore', x: 406, y: 108 }),
  label('等级', { x: 60, y: 284, color: ink.faint }),
  label('', { var: 'txtLvBefore', x: 124, width: 100, align: 'center', ...level }),
  arrow(280),
  label('', { var: 'txtLvAfter', x: 390, width: 90, align: 'right', ...level }),
  label('', { var: 'txtLvUp', x: 490, y: 286, color: '#2d5f45' }),
  stars('starsBefore', 84),
  arrow(332),
  stars('starsAfter', 376),
  attrLines('attrs', { x: 90, y: 392, width: 460, height: 130 }),
);
