import { banner } from '../../../../clans';
import { box, brush, frame, html, image, ink, label, list, popup } from '../../../../frames';
import { headRow } from '../../../../heroes';
import { inOnePlace, upTo } from '../../../../hints';
import { nobody, signButton } from '../../../../people';
import { windowTabs } from '../../../../rewards';

const side = (name: string, x: number) =>
  box(
    { name, x, y: 40, width: 230, height: 90 },
    banner('imgFlag', 56, { x: 4, y: 8 }),
    label('', { name: 'txtName', x: 68, y: 16, width: 160, height: 26, fontSize: 20, color: ink.title }),
    upTo('3860.25亿', label('', { name: 'txtHurt', x: 68, y: 50, width: 160, fontSize: 20 })),
  );

export const scene = popup(
  { title: '竞猎记录', width: 680, height: 900 },
  windowTabs('tab', ['今日挑战', '门派战绩'], { x: 160, y: 92 }),
  ...inOnePlace(
    list(
      { var: 'listOwn', x: 40, y: 164, width: 600, height: 630, spaceY: 8, repeatX: 1 },
      box(
        { width: 600, height: 150 },
        frame('row', { width: 600, height: 150 }),
        label('伤害', { x: 20, y: 14, color: ink.faint }),
        upTo('386.25亿', label('', { name: 'txtHurt', x: 76, y: 14, width: 130, color: '#9b4e41' })),
        label('计入统计', { name: 'imgCounted', x: 300, y: 16, fontSize: 20, color: '#48765f' }),
        label('新', { name: 'imgNew', x: 400, y: 16, fontSize: 20, color: '#ae3539' }),
        headRow('team', 6, { x: 16, y: 48, scaleX: 0.62, scaleY: 0.62 }),
        signButton('btnPlay', 'ui/com/combatDataStatice/sjtj_btn_huifang.png', 52, { x: 536, y: 20 }),
        signButton('btnShare', 'ui/com/clanHunt/btn_yaoqing.png', 52, { x: 536, y: 82 }),
      ),
    ),
    list(
      { var: 'listClan', x: 40, y: 164, width: 600, height: 630, spaceY: 8, repeatX: 1 },
      box(
        { width: 600, height: 140 },
        frame('row', { width: 600, height: 140 }),
        upTo('12/31 23:59:59', label('', { name: 'txtTime', centerX: 0, y: 12, fontSize: 20, color: ink.faint })),
        side('boxLeft', 14),
        image('', { name: 'imgResult', x: 268, y: 52, width: 64, height: 64 }),
        label('', {
          name: 'txtResult',
          x: 268,
          y: 62,
          width: 64,
          align: 'center',
          fontSize: 34,
          font: brush,
          color: '#f7dc80',
          stroke: 3,
        }),
        ...inOnePlace(
          side('boxRight', 356),
          label('轮空，自动获胜', { name: 'txtNobody', x: 356, y: 74, width: 230, align: 'center', fontSize: 20 }),
        ),
      ),
    ),
    nobody('', { y: 340 }, 'txtEmpty'),
  ),
  upTo(
    '今日造成伤害最高的2次挑战，会计入累积伤害',
    html({ var: 'txtTip', x: 60, y: 816, width: 560, align: 'center', color: '#66635e' }),
  ),
);
