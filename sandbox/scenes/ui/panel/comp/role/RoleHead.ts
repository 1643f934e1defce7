import { box, image, label, part } from '../../../../frames';

export const scene = part(
  160,
  160,
  box(
    { var: 'boxHead', x: 19, y: 19, width: 122, height: 122 },
    image('', { var: 'imgHead', width: 122, height: 122 }),
  ),
  image('', { var: 'imgFrame', width: 160, height: 160 }),
  image('ui/com/common/frame_dengjidi.png', { var: 'imgLv', x: 53, y: 128, width: 54, height: 26 }),
  label('', {
    var: 'txtLv',
    x: 53,
    y: 128,
    width: 54,
    height: 26,
    fontSize: 20,
    color: '#efede4',
    align: 'center',
    valign: 'middle',
  }),
);
