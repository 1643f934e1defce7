import { box, brush, button, frame, html, ink, label, list, popup } from '../../../../frames';
import { headRow } from '../../../../heroes';
import { inOnePlace, upTo } from '../../../../hints';
import { slotRow } from '../../../../items';
import { nobody } from '../../../../people';
import { windowTabs } from '../../../../rewards';

const diff = (place: number) =>
  box(
    { var: `diff${place}`, x: 30 + place * 184, y: 10, width: 176, height: 170 },
    frame('row', { width: 176, height: 170 }),
    box({ name: 'stars', runtime: 'module/comp/star/StarBar', x: 40, y: 22, width: 96, height: 24 }),
    upTo('80%', label('', { name: 'txtRate', x: 8, y: 62, width: 160, align: 'center', fontSize: 30 })),
    upTo('个人积分：30', label('', { name: 'txtPoints', x: 8, y: 112, width: 160, align: 'center', fontSize: 20 })),
    label('已选择', { name: 'imgChosen', x: 8, y: 140, width: 160, align: 'center', fontSize: 20, color: '#48765f' }),
  );

export const scene = popup(
  { title: '', titleName: 'txtTitle', width: 650, height: 900 },
  windowTabs('tab', ['挑战', '防守战绩'], { x: 140, y: 92, width: 186 }),
  frame('quietRow', { x: 36, y: 160, width: 578, height: 140 }),
  label('战力', { x: 56, width: 50, fit: true, y: 174, color: ink.title }),
  upTo('3.86亿', label('', { var: 'txtPower', x: 110, y: 174 })),
  headRow('team', 6, { x: 54, y: 206, scaleX: 0.62, scaleY: 0.62 }),
  label('', { var: 'txtCaption', x: 56, y: 316, fontSize: 26, font: brush, color: ink.title }),
  ...inOnePlace(
    box(
      { var: 'boxChallenge', x: 20, y: 350, width: 610, height: 520, mouseThrough: true },
      ...inOnePlace(
        [diff(0), diff(1), diff(2)],
        upTo(
          '当前对手已无力再战，挑战不再获得对战点数，只可获得30点个人积分和挑战奖励，建议挑战其他对手',
          html({ var: 'txtNote', x: 65, y: 30, width: 480, height: 130, leading: 15, color: '#646671' }),
        ),
      ),
      slotRow('grids', 4, { x: 100, y: 210, scaleX: 0.8, scaleY: 0.8 }),
      label('剩余次数', { x: 220, y: 340, color: ink.text }),
      label('', { var: 'txtCnt', x: 326, y: 340, color: '#9b4e41' }),
      button('btnFight', '战斗', { centerX: 0, y: 390 }),
    ),
    box(
      { var: 'boxDefence', x: 20, y: 350, width: 610, height: 510 },
      ...inOnePlace(
        list(
          { var: 'list', x: 25, width: 560, height: 500, spaceY: 8, repeatX: 1 },
          box({ runtime: 'module/clan/clanBattle/CBDefendLogItem', width: 560, height: 150 }),
        ),
        nobody('尚无记录', { y: 120 }),
      ),
    ),
  ),
);
