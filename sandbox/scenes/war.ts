import { box, label } from './frames';
import { upTo } from './hints';

/** The two things that a war is fought with, and how long the next of each takes. */
export const warItems = (y: number) =>
  [1, 2].flatMap((number) => {
    const x = 40 + (number - 1) * 200;
    return [
      box({ var: `num${number}`, runtime: 'module/comp/item/ItemNum', width: 151, height: 39, x: x + 70, y }),
      upTo(
        '恢复时间:59分59秒',
        label('', {
          ...{ var: `txtWait${number}`, x: x + 60, y: y + 44, width: 180, fontSize: 16, color: '#58c488' },
          ...{ stroke: 3, strokeColor: '#231a2a' },
        }),
      ),
    ];
  });
