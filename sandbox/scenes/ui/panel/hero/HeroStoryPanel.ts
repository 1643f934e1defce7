/*
 * Shows a hero's story over a full background: a figure area on the left, a framed column with
 * name and text on the right.
 */
import { box, brush, closeHint, html, image, ink, label, view } from '../../../frames';
import { upTo } from '../../../hints';

/**
 * The figure box reaches x 420 and the column starts at 392, so they overlap by 28; the column
 * comes later and is drawn on top. Inside it, margins are even: 20 + 264 + 20 and 24 + 256 + 24
 * both make 304.
 */
export const scene = view(
  image('ui/com/hero/yxpy_image_bg2.jpg', { width: 1129, height: 1680, centerX: 0, centerY: 0 }),
  closeHint(),
  box({ var: 'boxFigure', x: 0, width: 420, top: 0, bottom: 120, mouseThrough: true }),
  box(
    { x: 392, width: 304, top: 120, bottom: 160 },
    image('ui/com/common/cm_frame_rongqi3.png', { left: 0, right: 0, top: 0, bottom: 0, sizeGrid: '24,24,24,24' }),
    label('', {
      var: 'txtName',
      x: 20,
      y: 24,
      width: 264,
      align: 'center',
      font: brush,
      fontSize: 40,
      color: ink.title,
      fit: true,
    }),
    upTo(
      '天地未开之时，有神石居于东海之滨，受日月精华，遂有灵通之意。',
      html({ var: 'txtStory', x: 24, y: 92, width: 256, height: 880, fontSize: 24, lineHeight: 38, fit: true }),
    ),
  ),
);
