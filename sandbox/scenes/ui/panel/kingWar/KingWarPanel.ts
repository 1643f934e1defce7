import { podium } from '../../../contests';
import { bar, box, brush, button, frame, image, label, list, page, pale } from '../../../frames';
import { inOnePlace, upTo } from '../../../hints';
import { signButton } from '../../../people';

const sign = (name: string, text: string, picture: string, y: number) =>
  signButton(name, `ui/com/kingWar/${picture}.png`, 72, { label: text, x: 634, y });

const result = (number: number) =>
  image('', { var: `imgResult${number}`, x: 130 + 70 * number, y: 4, width: 50, height: 50 });

const step = (number: number) =>
  image('', { var: `imgStep${number}`, x: 170 + (number - 1) * 104, y: 118, width: 34, height: 34 });

/** The player's division: its sign, how full it is, or the matches for the next one. */
const division = box(
  { y: 606, x: 20, width: 680, height: 176 },
  frame('tip', { width: 680, height: 176 }),
  image('', { var: 'imgLv', x: 22, y: 18, width: 110, height: 110 }),
  upTo(
    '至尊王者',
    label('', {
      var: 'txtLv',
      x: 14,
      y: 132,
      width: 126,
      align: 'center',
      fontSize: 24,
      color: pale.title,
    }),
  ),
  ...inOnePlace(
    box(
      { var: 'boxScore', x: 160, y: 20, width: 500, height: 90 },
      upTo('9999/9999', label('', { var: 'txtScore', x: 0, y: 4, width: 220, color: pale.text })),
      upTo(
        '下一阶：至尊王者',
        label('', { var: 'txtNext', x: 230, y: 4, width: 228, align: 'right', color: pale.text }),
      ),
      ...bar('imgBar', { x: 0, y: 44, width: 458, height: 24 }),
    ),
    box(
      { var: 'boxPromotion', x: 160, y: 30, width: 500, height: 60 },
      label('晋级赛', { x: 0, y: 12, fontSize: 30, font: brush, color: pale.title }),
      ...[1, 2, 3].map(result),
    ),
  ),
  ...[1, 2, 3, 4, 5].map(step),
);

export const scene = page(
  { title: '王者争霸', back: 'btnBack', ground: 'ui/com/kingWar/bg_saichang_crimson.jpg' },
  signButton('btnRule', 'ui/com/common/cm_btn_wenhao.png', 56, { x: 648, y: 24 }),
  upTo('战斗阶段：23时59分', label('', { var: 'txtTime', x: 24, y: 100, width: 300, color: pale.text })),
  upTo('玄武赛场', label('', { var: 'txtArena', y: 96, centerX: 0, fontSize: 30, font: brush, color: pale.title })),
  ...podium(5, 110),
  sign('btnReward', '奖励', 'btn_jiangli', 110),
  sign('btnRank', '排行', 'btn_paihang', 200),
  sign('btnShop', '商店', 'btn_shangdian', 290),
  sign('btnLog', '战报', 'btn_zhanbao', 380),
  division,
  list(
    { var: 'list', centerX: 0, top: 796, bottom: 216, width: 640, spaceY: 6 },
    box({ runtime: 'module/comp/rank/RankRow', width: 640, height: 96 }),
  ),
  box(
    { bottom: 0, width: 720, height: 206 },
    frame('strip', { centerX: 0, y: 0, width: 620, height: 96 }),
    upTo('我的排名：1000', label('', { var: 'txtRank', x: 90, y: 34, width: 170, color: pale.title })),
    label('挑战次数', { x: 270, y: 14, fontSize: 20, color: pale.text }),
    upTo('10', label('', { var: 'txtCnt', x: 362, y: 12, width: 50, fontSize: 24, color: pale.title })),
    upTo(
      '剩余购买次数：10次',
      label('', { var: 'txtBuyCnt', x: 270, y: 50, width: 200, fontSize: 20, color: pale.faint }),
    ),
    button('btnBuy', '购买', { x: 490, y: 18, width: 140 }, { small: true, color: 'green' }),
    button('btnTeam', '布阵', { x: 130, y: 114 }, { color: 'green' }),
    button('btnMatch', '匹配', { x: 392, y: 114 }),
  ),
);
