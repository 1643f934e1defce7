import { calendar } from '../../../../../days';
import { box, frame, label, pale } from '../../../../../frames';

export const scene = calendar(
  '签到',
  { var: 'txtDays', text: '每日签到奖励' },
  { var: 'txtRewards', text: '连续签到奖励' },
  box(
    { var: 'boxTopup', x: 290, y: 380, width: 380, height: 38 },
    frame('strip', { width: 380, height: 38 }),
    label('当日充值任意金额', {
      ...{ var: 'txtTopup', x: 20, y: 7, width: 200, align: 'right', fontSize: 20, color: '#f0b861', fit: true },
    }),
    label('可再领一次', { x: 226, y: 7, fontSize: 20, color: pale.text }),
  ),
);
