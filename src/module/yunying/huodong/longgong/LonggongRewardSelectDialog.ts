import { getLang, panel, panels, register } from '../../../../core/screen';
import { font, txtNum } from '../../../../core/text';
import { set } from '../../../../engine/set';
import { HtmlText, Label, type Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { AbsEggInfo, ItemData } from '../../../../net/wire/records';
import { WishDialog, type WishRules } from '../../../comp/draw/WishDialog';
import type { Grid } from '../../../comp/grid/Grid';

const YES_NO = 2;
const inMiddle = { width: 684, align: 'center' } as const;

/** What is chosen from: things to double, of which the player must have enough, or treasures that become certain. */
type Offer =
  | { kind: 'double'; absID: number; owned: readonly number[] }
  | { kind: 'treasure'; absID: number; opened: number; rewards: readonly AbsEggInfo[] };

/** Lets the player choose what the shells of the dragon palace are to bring. */
export class LonggongRewardSelectDialog extends panel(
  {
    scene: 'ui/panel/yunying/huodong/longgong/LonggongRewardSelectDialog.scene',
    mask: 0.5,
    controls: { txtTitle: Label, txtNote: Label, txtSure: HtmlText },
  },
  WishDialog,
) {
  protected override readonly rules: WishRules = {
    lacks: '请选择其中一个奖励',
    count: (count) => `${getLang('已选择：')}${count}/1`,
    send: () => this.confirmChoice(),
    answer: 'GC_ABS_EGG_SELECT_DO',
  };
  private choice: Offer = { kind: 'double', absID: 0, owned: [] };
  /** What is chosen at first. */
  private current = 0;

  /** Offers the treasures; the id is that of the present one, 0 for none. */
  show(absID: number, itemID: number) {
    this.current = itemID;
    MsgSender.CG_ABS_EGG_SELECT_QUERY(absID);
  }

  GC_ABS_CAISHEN_DOUBLE_ADD_QUERY(absID: number, items: readonly ItemData[], owned: readonly number[]) {
    this.offerThings({ kind: 'double', absID, owned }, items);
  }

  GC_ABS_EGG_SELECT_QUERY(absID: number, opened: number, rewards: readonly AbsEggInfo[]) {
    const items = rewards.map(({ item }) => item);
    this.offerThings({ kind: 'treasure', absID, opened, rewards }, items);
  }

  GC_ABS_EGG_SELECT_DO() {
    if (this.inStage()) this.closeWithAnswer();
  }

  protected override showEntry(cell: Node, item: ItemData, isChosen: boolean) {
    super.showEntry(cell, item, isChosen);
    const { choice, offered } = this;
    const owned = choice.kind === 'double' ? (choice.owned[offered.indexOf(item)] ?? 0) : undefined;
    const color = (owned ?? 0) >= item.cnt ? '#4eb725' : '#ad2b45';
    (cell as Grid).setName(owned === undefined ? '' : `${txtNum(owned)}/${item.cnt}`, color);
  }

  protected override draw() {
    super.draw();
    const { ui, choice } = this;
    const isTreasure = choice.kind === 'treasure';
    ui.txtTitle.text = isTreasure ? '珍宝选择' : '奖励选择';
    const note = isTreasure
      ? `${getLang('选择后可随意更改')}\n${getLang('不同珍宝必得次数不同，更换珍宝次数保留')}`
      : getLang('需要有足够的道具数量才可选择');
    set(ui.txtNote, inMiddle, { text: note });
    const left = this.openingsLeft;
    const count = left !== undefined && font(left > 0 ? left : getLang('下次必得'), '#4eb725');
    set(ui.txtSure, inMiddle, { html: count ? `${getLang('探宝必得剩余次数：')}${count}` : '' });
  }

  protected override onClose() {
    this.current = 0;
  }

  /** Until the chosen treasure is certain. */
  private get openingsLeft() {
    const { choice, chosen } = this;
    const reward = choice.kind === 'treasure' && choice.rewards.find(({ item }) => item.id === chosen[0]?.id);
    return reward && choice.kind === 'treasure' ? reward.baodiCnt - choice.opened : undefined;
  }

  /** Whoever has chosen already keeps his choice, wherever it lies now. */
  private offerThings(choice: Offer, items: readonly ItemData[]) {
    const isSame = this.isOpen && this.choice.kind === choice.kind;
    const first = choice.kind === 'treasure' ? this.current : 0;
    const id = isSame ? (this.chosen[0]?.id ?? 0) : first;
    const place = items.findIndex((item) => item.id === id);
    this.choice = choice;
    this.offer(items, place >= 0 ? [place] : first && !isSame && items.length ? [0] : []);
  }

  private confirmChoice() {
    const { choice, chosen, openingsLeft = 1 } = this;
    const [item] = chosen;
    if (choice.kind === 'double') {
      panels.Alert.open(YES_NO, '确认后今日不可修改', () => {
        MsgSender.CG_ABS_CAISHEN_DOUBLE_ADD_DO(choice.absID, item.id);
        this.close();
      });
      return;
    }
    const select = () => MsgSender.CG_ABS_EGG_SELECT_DO(choice.absID, item.id);
    if (openingsLeft > 0) select();
    else panels.LonggongCheckDialog.open(item, select);
  }
}

register({ LonggongRewardSelectDialog });
