/*
 * Lays out a popup with the match time and a podium over a picture.
 */
import { podium } from '../../../../contests';
import { image, ink, label, popup } from '../../../../frames';
import { upTo } from '../../../../hints';

/**
 * The picture starts empty; code fills it by place number.
 */
const camp = (place: number, x: number, y: number) =>
  image('', { var: `imgCamp${place}`, x, y, width: 56, height: 56 });

/**
 * First place is in the middle, 60 above the other two.
 */
export const scene = popup(
  { width: 700, height: 760, title: '三界之巅' },
  upTo('斗法时间：2026-12-31 23:59:59', label('', { var: 'txtTime', y: 96, centerX: 0, color: ink.faint })),
  image('ui/com/sanjieTop/bg_guanjun_night.png', { x: 24, y: 136, width: 652, height: 596 }),
  ...podium(50, 150, undefined, 193),
  camp(2, 118, 670),
  camp(1, 322, 610),
  camp(3, 524, 670),
);
