import { element } from '../../../../../../src/engine/scene/builder';
import { bar, box, brush, image, label, pale, part } from '../../../../frames';
import { head } from '../../../../heroes';
import { inOnePlace, upTo } from '../../../../hints';

const whole = { width: 280, height: 430 };
const onShade = { font: brush, color: '#f7ecd0', stroke: 3, strokeColor: '#3a2417', align: 'center' } as const;

export const scene = part(
  280,
  430,
  image('ui/com/hero/hero_card_di5.png', { ...whole, alpha: 0.35 }),
  box(
    { var: 'boxSkin', ...whole, mouseThrough: true },
    image('ui/com/hero/hero_card_di7.png', whole),
    image('', { var: 'imgCard', x: 10, y: 14, width: 260, height: 344 }),
    image('ui/com/hero/hero_card_7.png', whole),
    image('', { var: 'imgFlag', x: 14, y: 14, width: 76, height: 34 }),
    upTo('青莲剑歌', label('', { var: 'txtNick', y: 296, width: 280, fontSize: 22, ...onShade, fit: true })),
    upTo('混元圣尊', label('', { var: 'txtName', y: 324, width: 280, fontSize: 34, ...onShade, fit: true })),
    box({ var: 'stars', runtime: 'module/comp/star/HeroStars', x: 71, y: 366, scaleX: 0.77, scaleY: 0.77 }),
    box(
      { var: 'boxProgress', x: 63, y: 396, width: 154, height: 22 },
      ...bar('imgBar', { width: 154, height: 22 }),
      upTo(
        '100/100',
        label('', {
          ...{ var: 'txtBar', width: 154, height: 22, fontSize: 18, color: pale.title, stroke: 2, align: 'center' },
          ...{ valign: 'middle' },
        }),
      ),
    ),
    box(
      { var: 'boxMask', ...whole, mouseThrough: true },
      image('ui/com/hero/yxlb_mask_shengji.png', whole),
      ...inOnePlace(
        image('', { var: 'imgState', x: 80, y: 150, width: 120, height: 56 }),
        label('未获得', { var: 'txtMissing', y: 160, width: 280, fontSize: 36, ...onShade }),
      ),
    ),
    box(
      { var: 'boxWorn', x: 168, y: 8, width: 110, height: 150 },
      head({ var: 'head', scaleX: 0.8, scaleY: 0.8 }),
      label('幻化中', { var: 'txtWorn', y: 116, width: 104, fontSize: 24, ...onShade }),
    ),
    element('Button', { var: 'btnEye', skin: 'ui/com/common/icon_chakan.png', x: 14, y: 54, width: 52, height: 52 }),
  ),
  image('ui/com/common/cm_icon_hongdian.png', { var: 'red', x: 256, y: -8, visible: false }),
  element(
    'Image',
    {
      ...{ var: 'imgSelect', skin: 'ui/com/common/cm_select.png', ...whole, sizeGrid: '24,24,24,24' },
      ...{ visible: false, mouseEnabled: false },
    },
    image('ui/com/common/cm_select_wuping.png', { x: 85, y: 130, width: 110, height: 110 }),
  ),
);
