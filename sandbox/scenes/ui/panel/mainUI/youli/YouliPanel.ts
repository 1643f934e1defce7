import type { SceneEntry } from '../../../../../../src/engine/scene/format';
import { redDot } from '../../../../assistants';
import { box, brush, frame, html, image, label, pale, view } from '../../../../frames';
import { upTo } from '../../../../hints';

/** Turns round its middle, far below the screen. */
const disc = (name: string) =>
  box({ var: name, x: 360, y: 1160, width: 2120, height: 2120, pivotX: 1060, pivotY: 1060 });

const entry = (name: string, picture: string, x: number, ...content: SceneEntry[]) =>
  box({ var: name, x, y: 104, width: 110, height: 100 }, image(picture, { x: 23, width: 64, height: 64 }), ...content);

export const scene = view(
  image('res/image/com/main/youli/map/1.jpg', { var: 'imgMap', width: 720, height: 1680, centerX: 0, centerY: 0 }),
  box(
    { var: 'box', width: 720, height: 464, bottom: 0, mouseThrough: true },
    disc('boxBack'),
    disc('boxMap'),
    box({ var: 'boxRole', width: 720, height: 464, mouseThrough: true }),
  ),
  box(
    { var: 'imgName', x: 452, top: 150, width: 260, height: 210 },
    image('ui/com/mainUI/youli/yl_frame_biaoti.png', { width: 260, height: 96 }),
    label('云栈洞', {
      var: 'txtName',
      x: 20,
      y: 12,
      width: 220,
      align: 'center',
      fontSize: 34,
      color: '#f2e9cb',
      fit: true,
    }),
    label('', { var: 'txtGuan', x: 20, y: 58, width: 220, align: 'center', fontSize: 20, color: pale.text, fit: true }),
    entry(
      'btnReward',
      'ui/com/mainUI/youli/yl_icon_jiangli.png',
      14,
      html({ var: 'htmlReward', width: 110, y: 66, visible: false }),
      redDot('imgPassRed', { x: 72, y: -4 }),
    ),
    entry(
      'btnQiyu',
      'ui/com/mainUI/youli/yl_icon_renwu.png',
      136,
      image('ui/com/common/sjtj_progressbg_shuju.png', { x: 1, y: 70, width: 108, height: 22 }),
      image('ui/com/common/sjtj_progress_shuju.png', { var: 'imgQiyuBar', x: 1, y: 70, width: 108, height: 22 }),
      upTo('1980/6000', html({ var: 'htmlQiyu', y: 70, width: 108, height: 22 })),
      redDot('imgQiyuRed', { x: 72, y: -4 }),
    ),
  ),
  box(
    { var: 'boxBottom', width: 720, height: 256, bottom: 57, mouseThrough: true },
    box(
      { var: 'boxLeft', width: 300, height: 204, mouseThrough: true },
      image('ui/com/mainUI/youli/yl_image_hulu.png', {
        var: 'imgHulu',
        x: 18,
        y: 0,
        width: 120,
        height: 140,
        visible: false,
      }),
      image('ui/com/stove/progress_bg.png', { x: 16, y: 150, width: 255, height: 24 }),
      image('ui/com/stove/progress.png', { var: 'imgBar', x: 16, y: 150, width: 255, height: 24 }),
      upTo(
        '100:59',
        label('', {
          var: 'txtRate',
          x: 16,
          y: 150,
          width: 255,
          height: 24,
          align: 'center',
          valign: 'middle',
          color: '#fff6dc',
          stroke: 3,
          strokeColor: '#3a2a1c',
        }),
      ),
      redDot('redBar', { x: 130, y: 4 }),
      box({ var: 'btnHang', x: -51, width: 258, height: 204 }),
    ),
    box(
      { var: 'boxRight', x: 331, width: 389, height: 204, mouseThrough: true },
      box(
        { var: 'btnFight', x: 190, y: 26, width: 150, height: 150 },
        image('ui/com/mainUI/youli/yl_btn_tiaozhan1.png', { var: 'imgFight', width: 150, height: 150 }),
        upTo(
          '敬请期待',
          label('挑战', { var: 'txtFight', y: 88, width: 150, align: 'center', font: brush, fontSize: 36, stroke: 4 }),
        ),
      ),
      box(
        { var: 'boxQipao', x: -80, y: 66, width: 260, height: 84, visible: false },
        frame('row', { width: 260, height: 84 }),
        upTo('88级解锁，还需<br/>挂机23小时59分', html({ var: 'htmlCond', x: 12, y: 12, width: 235, align: 'center' })),
      ),
    ),
  ),
  box({ var: 'taskBar', x: 588, centerY: 0, width: 132, height: 112, mouseThrough: true }),
);
