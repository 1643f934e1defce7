import { button, image, ink, label, popup } from '../../../frames';
import { upTo } from '../../../hints';

const coin = (name: string, y: number) => image('', { var: name, x: 230, y, width: 36, height: 36 });
const small = { small: true, color: 'green' } as const;

export const scene = popup(
  { width: 600, height: 520, title: '竞猜' },
  label('', {
    var: 'txtName',
    y: 96,
    centerX: 0,
    width: 300,
    height: 34,
    align: 'center',
    fontSize: 28,
    color: ink.title,
  }),
  label('持有', { x: 140, y: 156 }),
  upTo('888888888', label('', { var: 'txtHeld', x: 280, y: 156, width: 160 })),
  label('投注', { x: 140, y: 206 }),
  coin('imgCoin1', 200),
  upTo('3500', label('', { var: 'txtStake', x: 280, y: 202, width: 160, fontSize: 28, color: ink.title })),
  label('预计收益', { x: 120, y: 256 }),
  coin('imgCoin2', 250),
  upTo('888888', label('', { var: 'txtGain', x: 280, y: 256, width: 160 })),
  button('btnMin', '最小', { x: 50, y: 310, width: 120 }, small),
  button('btnReduce', '-10', { x: 176, y: 310, width: 120 }, small),
  button('btnAdd', '+10', { x: 302, y: 310, width: 120 }, small),
  button('btnMax', '最大', { x: 428, y: 310, width: 120 }, small),
  button('btnNo', '取消', { x: 70, y: 396 }, { color: 'green' }),
  button('btnYes', '确定', { x: 324, y: 396 }),
);
