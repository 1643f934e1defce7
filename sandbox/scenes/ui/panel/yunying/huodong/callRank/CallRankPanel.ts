import { podium } from '../../../../../contests';
import { boardTiers, ownRank, ownTitle } from '../../../../../eventBoards';
import { box, button, frame, html, image, ink, label, view } from '../../../../../frames';
import { upTo } from '../../../../../hints';
import { signButton } from '../../../../../people';
import { windowTabs } from '../../../../../rewards';

export const scene = view(
  box(
    { centerX: 0, centerY: 0, width: 720, height: 1240 },
    frame('window', { width: 720, height: 1240 }),
    image('', { var: 'imgBg', x: 30, y: 30, width: 660, height: 520 }),
    box({ x: 44, y: 44, scaleX: 0.93, scaleY: 0.93 }, ...podium(0, 0)),
    upTo('结算时间：23时59分', label('', { var: 'txtTime', x: 40, y: 562, width: 330, color: ink.title })),
    button('btnList', '排行', { x: 520, y: 556 }, { small: true, color: 'green' }),
    html({ var: 'txtRules', x: 40, y: 598, width: 470, fontSize: 20 }),
    windowTabs('tab', ['个人奖励', '全服奖励'], { y: 634, centerX: 0 }),
    box(
      { x: 40, y: 0, width: 640, height: 1240, mouseThrough: true },
      boardTiers({ y: 702, height: 320 }),
      ownTitle(1110),
      ...ownRank(1110),
    ),
    signButton('btnBack', 'ui/com/common/cm_btn_guanbi.png', 64, { x: 646, y: 4 }),
  ),
);
