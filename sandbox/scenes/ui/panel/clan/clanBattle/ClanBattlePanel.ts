import type { SceneEntry } from '../../../../../../src/engine/scene/format';
import { homeButton } from '../../../../assistants';
import { banner } from '../../../../clans';
import { box, brush, button, frame, html, image, ink, label, list, page, pale } from '../../../../frames';
import { inOnePlace, upTo } from '../../../../hints';
import { roleHead } from '../../../../people';
import { sideButton } from '../../../../rewards';

/** Between the two clans, seen from the right one. */
const versus = label('VS', {
  ...{ x: -76, y: 90, width: 120, align: 'center', fontSize: 64, font: brush },
  ...{ color: '#a8443a', stroke: 6, strokeColor: '#fff3d6' },
});

/** One of the two clans: what it is, and how it stands. */
const clan = (name: string, x: number, ...more: SceneEntry[]) => {
  const line = (text: string, most: string, y: number) =>
    upTo(most, label('', { name: text, x: 14, y, width: 272, align: 'center', fontSize: 20, fit: true }));
  return box(
    { var: name, x, y: 190, width: 300, height: 410 },
    frame('row', { width: 300, height: 410 }),
    banner('imgFlag', 110, { x: 95, y: 26 }),
    label('', {
      name: 'txtName',
      fit: true,
      x: 14,
      y: 176,
      width: 272,
      align: 'center',
      fontSize: 28,
      font: brush,
      color: ink.title,
    }),
    line('txtServer', '三界一区', 216),
    line('txtPower', '战力：96000000', 252),
    line('txtRank', '门派排名：12', 284),
    line('txtMembers', '成员：30', 316),
    line('txtScore', '点数：90', 348),
    image('', { name: 'imgResult', x: 216, y: 16, width: 70, height: 70 }),
    label('', { name: 'txtResult', x: 216, y: 26, width: 70, align: 'center', fontSize: 40, stroke: 4 }),
    ...more,
  );
};

const members = (name: string, x: number, hasFight = false) =>
  list(
    { var: name, x, width: 334, top: 250, bottom: 210, spaceY: 8, repeatX: 1 },
    box(
      { width: 334, height: 112 },
      frame('row', { width: 334, height: 112 }),
      roleHead('head', 88, { x: 8, y: 12 }),
      label('', { name: 'txtName', fit: true, x: 100, y: 14, width: 150, height: 28, color: ink.title }),
      upTo('3.86亿', label('', { name: 'txtPower', x: 100, y: 46, width: 120, fontSize: 20 })),
      ...[0, 1, 2].map((place) =>
        image('', { name: `star${place}`, x: 100 + place * 30, y: 76, width: 24, height: 24 }),
      ),
      ...inOnePlace(
        label('强', { name: 'spGood', x: 300, y: 8, color: '#9b4e41' }),
        label('推荐', { name: 'spRecommend', x: 278, y: 8, color: '#48765f' }),
      ),
      image('', { name: 'imgFight', x: 246, y: 50, width: 80, height: 44, visible: hasFight }),
      label('', {
        name: 'txtFight',
        x: 246,
        y: 58,
        width: 80,
        align: 'center',
        fontSize: 26,
        font: brush,
        stroke: 3,
        visible: hasFight,
      }),
    ),
  );

const head = (side: string, x: number) => [
  frame('strip', { x, y: 130, width: 334, height: 100 }),
  banner(`img${side}Flag`, 56, { x: x + 14, y: 142 }),
  label('', { var: `txt${side}Name`, x: x + 82, y: 146, width: 240, height: 28, color: pale.title }),
  label('点数', { x: x + 82, y: 186, color: pale.text }),
  upTo('90', label('', { var: `txt${side}Star`, x: x + 136, y: 182, fontSize: 28, color: '#f0b861' })),
];

const outlined = { stroke: 2, strokeColor: '#fff9e2' };

export const scene = page(
  { title: '门派争锋', back: 'btnBack', ground: 'res/image/com/main/youli/map/war.jpg' },
  ...inOnePlace(
    box(
      { var: 'boxInfo', left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true },
      ...inOnePlace(
        [clan('boxLeft', 44), clan('boxRight', 376, versus)],
        box(
          { var: 'boxState', x: 110, y: 240, width: 500, height: 280 },
          frame('row', { width: 500, height: 280 }),
          upTo(
            '门派争锋周二、四、六开启<br/><br/>门派活跃成员达到数量，<br/>可获得参赛资格（已获得）',
            html({
              ...{ var: 'txtState', x: 30, y: 10, width: 440, height: 260, align: 'center' },
              ...{ valign: 'middle', leading: 8 },
            }),
          ),
        ),
      ),
      box(
        { var: 'boxNote', x: 110, y: 626, width: 500, height: 96 },
        frame('row', { width: 500, height: 96 }),
        upTo(
          '本轮门派争锋已结束<br/>参与活动的门派成员别忘了领取战果宝箱',
          html({ var: 'txtNote', y: 8, width: 500, height: 80, align: 'center', valign: 'middle', leading: 6 }),
        ),
      ),
      button('btnFight', '挑战', { centerX: 0, y: 760 }),
      button('btnMatch', '对阵表', { centerX: 0, y: 850 }, { color: 'green' }),
    ),
    box(
      { var: 'boxLists', left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true, visible: false },
      ...head('Own', 20),
      ...head('Other', 366),
      members('listOwn', 20),
      members('listOther', 366, true),
    ),
  ),
  upTo('剩余次数：3/3', html({ var: 'txtAttempts', x: 60, y: 96, width: 280, fontSize: 22, ...outlined })),
  upTo('挑战剩余时间：08:59:59', label('', { var: 'txtTime', x: 380, y: 96, width: 300, align: 'right', ...outlined })),
  label('我的战力', { x: 120, bottom: 146, color: ink.text, ...outlined }),
  upTo('3.86亿', label('', { var: 'txtPower', x: 216, bottom: 142, fontSize: 26, color: ink.title })),
  sideButton('btnRule', '规则', 'ui/com/qingshi/btn_guize.png', { x: 636, bottom: 124 }),
  sideButton('btnBox', '宝箱', 'ui/com/clanBattle/btn_box.png', { x: 112, bottom: 38 }, 'redBox'),
  sideButton('btnGoals', '成就', 'ui/com/clanBattle/btn_renwu.png', { x: 212, bottom: 38 }, 'redGoals'),
  sideButton('btnLog', '战报', 'ui/com/clanBattle/btn_zhanbao_shu.png', { x: 312, bottom: 38 }),
  sideButton('btnRank', '排行', 'ui/com/clanBattle/btn_paihang.png', { x: 412, bottom: 38 }),
  sideButton('btnShop', '兑换', 'ui/com/clanBattle/btn_shop.png', { x: 512, bottom: 38 }),
  homeButton,
);
