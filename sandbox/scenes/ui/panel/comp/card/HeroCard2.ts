import { element } from '../../../../../../src/engine/scene/builder';
import { box, brush, image, label, pale, part } from '../../../../frames';
import { inOnePlace } from '../../../../hints';

const whole = { width: 200, height: 366 };
const centred = { width: 200, align: 'center' } as const;
const onShade = { ...centred, font: brush, color: '#f7ecd0', stroke: 3, strokeColor: '#3a2417' };

export const scene = part(
  200,
  366,
  image('', { var: 'bg', ...whole }),
  image('', { var: 'iconBg', ...whole }),
  box({ var: 'spFX' }),
  image('', { var: 'icon', x: 5, y: 14, width: 190, height: 300 }),
  image('', { var: 'di', ...whole }),
  image('', { var: 'job', x: 8, y: 8, width: 46, height: 46 }),
  image('', { var: 'iconColor', x: 146, y: 10, width: 44, height: 44 }),
  element(
    'Image',
    { var: 'imgFaxiang', x: 8, y: 58, width: 46, height: 46 },
    image('', { var: 'imgFxlvBg', width: 46, height: 46 }),
    label('', {
      var: 'txtStage',
      width: 46,
      height: 46,
      fontSize: 30,
      color: '#ffffdb',
      stroke: 4,
      align: 'center',
      valign: 'middle',
    }),
  ),
  image('', { var: 'imgCore', x: 150, y: 60, scaleX: 0.8, scaleY: 0.8 }),
  element(
    'Image',
    { var: 'spFight', skin: 'client/com/common/cm_tag_hong.png', x: 124, y: 106, width: 68, height: 28 },
    label('出战', { y: 4, width: 68, align: 'center', fit: true, fontSize: 18, color: '#fff5d7' }),
  ),
  element(
    'Image',
    { var: 'paiming', skin: 'ui/com/common/cm_frame_titongtishi.png', y: 226, width: 200, height: 28 },
    label('', { var: 'txtHead', y: 3, ...centred, fontSize: 18, color: pale.title }),
  ),
  element(
    'Image',
    { var: 'imgLvBg', skin: 'ui/com/common/frame_dengjidi.png', x: 70, y: 258, width: 60, height: 26 },
    label('', { var: 'txtLV', width: 60, height: 26, fontSize: 20, stroke: 2, align: 'center', valign: 'middle' }),
  ),
  box({ var: 'stars', runtime: 'module/comp/star/HeroStars', x: 42, y: 290, scaleX: 0.64, scaleY: 0.64 }),
  label('', { var: 'txtName', y: 318, ...onShade, x: 24, width: 152, fontSize: 26, fit: true }),
  ...inOnePlace(
    [
      image('ui/com/hero/yxlb_mask_weihuode.png', { var: 'imgGrey', ...whole }),
      label('未获得', { var: 'lblNotGet', y: 170, ...onShade, fontSize: 32 }),
    ],
    element(
      'Image',
      { var: 'spAct', skin: 'ui/com/hero/yxlb_mask_shengji.png', ...whole },
      ...inOnePlace(
        label('升级', { var: 'spUpgrade', y: 164, ...onShade, fontSize: 40 }),
        box(
          { var: 'spActCnt', width: 200 },
          label('激活', { y: 140, ...onShade, fontSize: 40 }),
          image('', { var: 'iconActCost', x: 56, y: 194, width: 44, height: 44 }),
          label('', { var: 'txtActCostCnt', x: 104, y: 204, fontSize: 22, color: pale.title, stroke: 2 }),
        ),
      ),
    ),
  ),
  image('ui/com/common/cm_icon_hongdian.png', { var: 'spRed', x: 176, y: -6 }),
);
