import { bettingPage, splitBar } from '../../../../contests';
import { box } from '../../../../frames';

const bouts = (side: number, x: number) =>
  box({ var: `bouts${side}`, runtime: 'module/jingji/zhutian/Bouts', x, y: 738, width: 136, height: 40 });

export const scene = bettingPage(splitBar, {}, bouts(1, 60), bouts(2, 524));
