import { frame, image, label, part, tappable } from '../../../../frames';

export const scene = part(
  151,
  39,
  frame('field', { var: 'imgBg', x: 10, width: 139, height: 38 }),
  image('', { var: 'imgIcon', x: -15, y: -16, scaleX: 0.55, scaleY: 0.55 }),
  label('', {
    var: 'txtNum',
    x: 35,
    width: 113,
    height: 38,
    align: 'center',
    valign: 'middle',
    fontSize: 26,
    color: '#9d9a89',
  }),
  tappable({ var: 'btnAdd', skin: 'ui/com/common/cm_icon_huobijia.png', x: 17, y: 15, width: 34, height: 34 }),
);
