import { box, brush, image, ink, label, part } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { roleHead, signButton } from '../../../people';

/** One of the two: his head at the row's edge, his texts beside it. */
function side(name: string, isRight: boolean) {
  const align = isRight ? 'right' : 'left';
  const x = isRight ? 0 : 92;
  return box(
    { var: name, x: isRight ? 334 : 12, y: 52, width: 214, height: 88 },
    roleHead('head', 88, { x: isRight ? 126 : 0 }),
    image('ui/com/common/img_gou.png', { name: 'imgBet', x: isRight ? 186 : 0, y: 0, width: 32, height: 32 }),
    upTo(
      '诸葛流云九',
      label('', { name: 'txtName', fit: true, x, y: 6, width: 122, height: 28, fontSize: 22, color: ink.title, align }),
    ),
    upTo('38600000', label('', { name: 'txtNote', x, y: 34, width: 122, fontSize: 20, align })),
    image('', { name: 'imgArrow', x: isRight ? 96 : 140, y: 61, width: 22, height: 22 }),
    upTo('1200', label('', { name: 'txtChange', x, y: 60, width: 122, fontSize: 20, align })),
  );
}

const stamp = (name: string, x: number) =>
  upTo('胜', label('', { var: name, x, y: 60, width: 40, fontSize: 38, font: brush, align: 'center', stroke: 3 }));

export const scene = part(
  560,
  148,
  image('ui/com/jjc/log/s_frame_dadi.png', { var: 'imgGround', width: 560, height: 148, sizeGrid: '24,24,24,24' }),
  upTo(
    '12小时前',
    label('', { var: 'txtTime', fit: true, x: 18, y: 14, width: 170, height: 26, fontSize: 20, color: ink.faint }),
  ),
  upTo(
    '小组赛第三轮',
    label('', { var: 'txtTitle', fit: true, x: 190, y: 12, width: 180, align: 'center', fontSize: 22 }),
  ),
  side('boxLeft', false),
  side('boxRight', true),
  ...inOnePlace(
    label('比赛中...', { var: 'txtOn', x: 230, y: 70, width: 100, align: 'center', fontSize: 22, color: ink.faint }),
    [stamp('txtLeft', 234), stamp('txtRight', 286)],
    [
      image('', { var: 'imgVerdict', x: 190, y: 112, width: 180, height: 30 }),
      upTo(
        '押注正确',
        label('', {
          var: 'txtVerdict',
          fit: true,
          x: 200,
          y: 115,
          width: 146,
          align: 'center',
          fontSize: 20,
          color: '#f6ecd2',
        }),
      ),
    ],
  ),
  signButton('btnPlay', 'ui/com/common/c_btn_huifang.png', 44, { x: 502, y: 6 }),
  signButton('btnShare', 'ui/com/common/c_btn_share.png', 44, { x: 450, y: 6 }),
);
