import { attach } from '../../../core/Attach';
import { enter } from '../../../core/Entrance';
import { all, type Ui } from '../../../core/screen';
import { CombatType } from '../../../core/tables/CombatType';
import { font } from '../../../core/text';
import { AttrSet } from '../../../data/AttrSet';
import { BagModel } from '../../../data/BagModel';
import { set } from '../../../engine/set';
import { HtmlText, Image, Label, Node } from '../../../engine/ui';
import { Grid } from '../../comp/grid/Grid';
import { Grids } from '../../comp/grid/Grids';
import type { Outcome } from './Outcome';
import type { Shown } from './Shown';

export const rewardControls = {
  ...all(Node, 'spReward', 'spChenghao', 'spFail'),
  reward: Grids,
  imgRewardTitle: Image,
  txtRewardTitle: Label,
  ...all(HtmlText, 'htmlRewardDes', 'txtTitleAttr1', 'txtTitleAttr2'),
};

type RewardUi = Ui<typeof rewardControls>;

const PLACE = 160;
const LOW_PLACE = 280;
/** The rewards stay within the screen, however many there are. */
const WIDEST = 690;
const ROW_HEIGHT = 120;
/** Two rows leave some air above the buttons. */
const SCALE_OF_TWO = 0.9;
/** Has buttons of its own where a second row would be. */
const WITH_BOSS = 15;

/** These results tell a defeat by themselves. */
const withoutFail = [12, 13, 14, 16];

/** Why there are no rewards, by kind of result and of fight. */
const reasons: Record<string, string> = {
  [`3 ${CombatType.COMBAT_TYPE64}`]: '每日前2次挑战才可获得挑战奖励',
  [`15 ${CombatType.COMBAT_TYPE60}`]: '挑战奖励次数已用完',
};

/** Shows what the fight has brought: a title, items or why there are none, and ways to get stronger. Gives the first. */
export function showRewards(ui: RewardUi, outcome: Outcome, shown: Shown): Node | undefined {
  const { data, hasWon, combatType } = outcome;
  const items = [...data.items].sort(BagModel.itemSort);
  const reason = items.length ? undefined : reasons[`${data.showType} ${combatType}`];
  const hasTitle = data.showType === 5 && combatType === CombatType.COMBAT_TYPE54 && hasWon;
  ui.spChenghao.visible = hasTitle;
  ui.spReward.visible = !hasTitle && (items.length > 0 || reason !== undefined || shown.hasReward === true);
  ui.spFail.visible = data.result === 0 && !items.length && !withoutFail.includes(data.showType);
  ui.spReward.y = shown.isTall ? LOW_PLACE : PLACE;
  if (hasTitle) showTitle(ui, outcome);
  else showItems(ui, outcome, items, shown.rewardDes ?? reason ?? '');
  arrange(ui.reward, items.length, !shown.isTall && data.showType !== WITH_BOSS);
  return [ui.spReward, ui.spChenghao, ui.spFail].find(({ visible }) => visible);
}

/** The items pop in one after the other. */
function showItems(ui: RewardUi, { hasWon, delay }: Outcome, items: Outcome['data']['items'], des: string) {
  const { reward, spReward, imgRewardTitle, txtRewardTitle, htmlRewardDes } = ui;
  imgRewardTitle.skin = `ui/com/combatEnd/slsb_line_shouhuo${hasWon ? '' : '2'}.png`;
  txtRewardTitle.color = hasWon ? '#db9e71' : '#d4dbcc';
  set(htmlRewardDes, { color: '#deb06e', align: 'center', width: spReward.width, x: 0, html: des });
  reward.data = items;
  for (const [index, slot] of reward.list.slice(0, items.length).entries()) {
    const wait = delay + 600 + 50 * index;
    enter(slot, { alpha: 0, scale: 0.8 }, { wait, ms: 50, alpha: 1, scale: 1.2 }, { ms: 50, scale: 1 });
  }
}

/** Side by side, or in two rows where there is room for them: tiny pictures are no reward. */
function arrange({ owner, list, spaceXX }: Grids, items: number, hasRoom: boolean) {
  const count = Math.min(items, list.length);
  if (!count) return;
  const step = Grid.WIDTH + spaceXX;
  const isLong = hasRoom && count * step - spaceXX > WIDEST;
  const inRow = isLong ? Math.ceil(count / 2) : count;
  const [{ x, y }] = list;
  for (const [index, slot] of list.slice(0, count).entries()) {
    const isSecond = index >= inRow;
    // The shorter row stands in the middle, too.
    const left = isSecond ? ((2 * inRow - count) * step) / 2 : 0;
    slot.setPos(x + left + (index % inRow) * step, y + (isSecond ? ROW_HEIGHT : 0));
  }
  owner.width = inRow * step - spaceXX;
  owner.setScale(Math.min(isLong ? SCALE_OF_TWO : 1, WIDEST / owner.width));
  owner.centerX = 0;
}

const TITLE_WIDTH = 515;
const FIRST_OF_TWO = 80;

/** A title that the player has won, and what it gives him. */
function showTitle({ spChenghao, txtTitleAttr1, txtTitleAttr2 }: RewardUi, outcome: Outcome) {
  const line = (index: number) => {
    const [id, value] = [outcome.number(index), outcome.number(index + 1)];
    const name = AttrSet.getKey(id);
    return name ? `${name}：${font(AttrSet.getValue(id, value), '#508769', 24)}` : '';
  };
  attach(spChenghao, 'title', { effect: outcome.fields[0], x: 258, y: 90, scale: 1.1 });
  txtTitleAttr1.html = line(1);
  txtTitleAttr2.html = line(3);
  if (txtTitleAttr2.html) set(txtTitleAttr1, { x: FIRST_OF_TWO, align: 'left' });
  else set(txtTitleAttr1, { x: 0, width: TITLE_WIDTH, align: 'center' });
}
