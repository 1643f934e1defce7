import { box, brush, frame, label, pale, view } from '../../../../frames';
import { healthList } from '../../../../heroes';
import { inOnePlace, upTo } from '../../../../hints';

const card = (name: string, x: number) =>
  box({ var: name, runtime: 'module/copy/qingshi/BigBattleBuffItem', x, y: 250, width: 169, height: 513 });

export const scene = view(
  box(
    { var: 'box', width: 731, height: 1100, centerX: 0, centerY: 40 },
    box(
      { var: 'boxRest', width: 731, height: 1100 },
      frame('strip', { width: 560, height: 64, centerX: 0, y: 168 }),
      label('选择一项增益', { centerX: 0, y: 178, font: brush, fontSize: 40, color: pale.title }),
      upTo(
        '20秒后自动选择增益',
        label('', { var: 'txtTime', y: 796, width: 731, align: 'center', fontSize: 24, color: '#8fc99a' }),
      ),
      healthList('heads', {
        x: 70,
        y: 860,
        height: 150,
        scaleX: 0.8,
        scaleY: 0.8,
        spaceX: 18.75,
        repeatY: 1,
        direction: 'horizontal',
        width: 900,
      }),
    ),
    ...inOnePlace(card('buff1', 58), card('buff2', 281), card('buff3', 504)),
  ),
);
