import { element } from '../../../../../src/engine/scene/builder';
import { box, brush, button, frame, html, image, ink, label, view } from '../../../frames';
import { inOnePlace } from '../../../hints';

const written = { font: brush, color: '#F4EFD1', stroke: 3, strokeColor: '#344B52', align: 'center' } as const;

/** A badge with its level written on it. */
const badge = (name: string, level: string, x: number) =>
  element(
    'Image',
    { var: name, skin: 'ui/com/hero/faxiang/mh_image_minghun0.png', x, y: 12, width: 140, height: 140 },
    label('命魂', { y: 26, width: 140, fontSize: 24, ...written }),
    label('', { var: level, x: 20, y: 54, width: 66, fontSize: 46, ...written }),
    label('转', { x: 84, y: 68, fontSize: 28, ...written }),
  );

export const scene = view(
  box(
    { var: 'boxTop', width: 720, top: 0, bottom: 0, centerX: 0, mouseThrough: true },
    image('ui/com/hero/yxpy_frame_jichuxinxi2.png', { x: 555, y: 84, width: 110, height: 400 }),
    box({ var: 'nameBar', runtime: 'module/comp/role/RoleNameBar', x: 555, y: 84 }),
    box(
      { x: 20, width: 680, height: 548, bottom: 100 },
      frame('row', { left: 0, right: 0, top: 0, bottom: 0 }),
      badge('imgNow', 'txtNow', 90),
      image('ui/com/common/cm_btn_jiantou_you.png', { x: 264, y: 60, width: 44, height: 44 }),
      ...inOnePlace(
        badge('imgNext', 'txtNext', 342),
        element(
          'Image',
          {
            var: 'imgMax',
            skin: 'ui/com/common/cm_frame_huobi.png',
            sizeGrid: '12,24,12,24',
            x: 326,
            y: 56,
            width: 180,
            height: 52,
          },
          label('已参透天命', { width: 180, height: 52, fontSize: 28, valign: 'middle', ...written }),
        ),
      ),
      button('btnView', '查看', { x: 530, y: 58, width: 120, height: 50 }, { color: 'green', small: true }),
      label('', { var: 'txtTitle', y: 164, width: 680, fontSize: 26, align: 'center', color: ink.title }),
      html({ var: 'txtDesc', x: 142, y: 202, width: 395, height: 84, align: 'center' }),
    ),
  ),
  box(
    { var: 'boxBottom', x: 334, pivotX: 308, width: 668, height: 260, bottom: 108, mouseThrough: true },
    box(
      { var: 'boxCosts', width: 668, height: 180, mouseThrough: true },
      box({ var: 'costs', runtime: 'module/hero/starUp/HeroStarCostContainer', centerX: 0, height: 180 }),
    ),
    button('btnUp', '进阶', { centerX: 0, y: 184, width: 206, height: 74 }),
  ),
);
