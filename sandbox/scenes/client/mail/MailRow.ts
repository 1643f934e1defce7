import { image, ink, label, part } from '../../frames';
import { inOnePlace } from '../../hints';

export const scene = part(
  632,
  112,
  image('ui/cn/mail/y_frame_weidu.png', { var: 'imgBg', width: 632, height: 112, sizeGrid: '24,24,24,24' }),
  image('client/com/common/icon_youjian.png', { x: 24, y: 24, width: 62, height: 62 }),
  ...inOnePlace(image('client/com/common/icon_liwu.png', { var: 'imgGifts', x: 58, y: 54, width: 42, height: 42 })),
  label('', { var: 'txtTitle', fit: true, x: 106, y: 24, width: 360, height: 34, fontSize: 26, color: ink.title }),
  label('', { var: 'txtDate', x: 106, y: 66, fontSize: 20, color: ink.faint }),
  image('ui/cn/common/img_geted.png', { var: 'imgClaimed', x: 488, y: 18, width: 120, height: 76 }),
);
