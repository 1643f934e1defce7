/*
 * Describes the furnace page, which serves both raising stars and setting heroes back. The upper
 * part holds the furnace, the chosen head and two speech bubbles; the lower part holds the camps
 * and the list of heroes. Costs, the note about returns and the two sets of buttons are laid over
 * each other in pairs, so whoever drives the page has to show the half that suits the current tab.
 */
import { box, button, frame, image, label, page, pale } from '../../../frames';
import { bubble, furnaceList, said } from '../../../furnace';
import { camps, head, headList } from '../../../heroes';
import { inOnePlace, upTo } from '../../../hints';

/**
 * Order matters here: boxContent covers the whole page and starts empty, and the tab and the
 * bottom buttons come after it, so they stay above whatever is put into it. boxStar and boxBack
 * share x 220 and bottom 20, which puts btnStar and btnRollback on the same spot. txtNote names a
 * box with a fixed label inside, so it can be shown or hidden but has no text of its own to set.
 */
export const scene = page(
  { title: '阴阳炉', back: 'btnBack', ground: 'ui/com/stove/bg_yinyanglu.jpg' },
  box(
    { var: 'boxBg', width: 720, height: 780 },
    image('res/image/com/card/1004.png', { x: -16, y: 340, width: 246, height: 450 }),
    image('ui/com/stove/yyl_lu.png', { x: 210, y: 370, width: 300, height: 300 }),
  ),
  box({ var: 'num', runtime: 'module/comp/item/ItemNum', x: 548, y: 190 }),
  head({ var: 'head', x: 282, y: 258, scaleX: 1.2, scaleY: 1.2 }),
  bubble('boxInvite', { x: 444, y: 290, width: 264, height: 104 }, [label('', { var: 'txtInvite', ...said })]),
  bubble('boxTalk', { x: 14, y: 236, width: 264, height: 104 }, [
    upTo('嘿嘿嘿，炼金丹成真仙呐~', label('', { var: 'txtTalk', ...said })),
  ]),
  ...inOnePlace(
    box(
      { var: 'boxCosts', y: 566, x: 15, width: 690, height: 204 },
      frame('tip', { width: 690, height: 204 }),
      box({ var: 'costs', runtime: 'module/hero/starUp/HeroStarCostContainer', centerX: 0, y: 16 }),
    ),
    box(
      { var: 'txtNote', y: 694, centerX: 0, width: 620, height: 60 },
      frame('strip', { width: 620, height: 60 }),
      label('英雄回退至5星1级，养成消耗全部返还', { centerX: 0, y: 18, color: pale.title }),
    ),
  ),
  furnaceList(
    camps('camps', { y: -80, centerX: 0 }),
    ...inOnePlace(
      headList('list', { centerX: 0, width: 690, top: 96, bottom: 6, spaceX: 10 }),
      box(
        { var: 'boxEmpty', width: 400, height: 200, centerX: 0, y: 120 },
        image('ui/com/common/img_kongbai.png', { centerX: 0 }),
        upTo('暂无可回退的英雄', label('', { var: 'txtEmpty', centerX: 0, y: 176, fontSize: 24 })),
      ),
    ),
  ),
  box({ var: 'boxContent', left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true }),
  box({ var: 'tab', runtime: 'module/comp/TabExt', x: 15, y: 96, width: 690, height: 80 }),
  ...inOnePlace(
    box(
      { var: 'boxStar', x: 220, bottom: 20, width: 480, height: 76 },
      button('btnStarAll', '一键升星', { x: 30 }, { color: 'green' }),
      button('btnStar', '升星', { x: 260 }),
    ),
    box(
      { var: 'boxBack', x: 220, bottom: 20, width: 480, height: 76 },
      box(
        { var: 'boxPrice', x: 90, y: 10, width: 150, height: 54 },
        frame('row', { width: 150, height: 54 }),
        image('', { var: 'imgPrice', x: 6, y: 0, scaleX: 0.5, scaleY: 0.5 }),
        label('', { var: 'txtPrice', x: 62, height: 54, valign: 'middle', fontSize: 24 }),
      ),
      button('btnRollback', '回退', { x: 260 }),
    ),
  ),
);
