import { attach } from '../../../core/Attach';
import { getLang, panel, register, rows } from '../../../core/screen';
import { Label } from '../../../engine/ui';
import type { LiujindrawItem } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';
import { prizeMark } from './totemRules';

/** All prizes of the round on the summon board, and which of them the player has won. */
export class TotemDrawRewardPanel extends panel({
  scene: 'ui/panel/totemDraw/TotemDrawRewardPanel.scene',
  res: ['ui/cn/totemDraw.atlas'],
  name: 'totemDrawReward',
  mask: 0.6,
  dialog: true,
  controls: { list: rows(Grid), txtCnt: Label },
}) {
  private prizes: readonly LiujindrawItem[] = [];

  GC_LIUJINDRAW_ITEM_VIEW(prizes: readonly LiujindrawItem[]) {
    this.prizes = prizes;
  }

  protected override init() {
    this.ui.list.renderHandler = (cell, _index, prize) => {
      const { item, isGet, jiaoBiao } = prize as LiujindrawItem;
      const slot = cell as Grid;
      slot.data = item;
      slot.marks = { select: isGet !== 0 };
      const skin = prizeMark(jiaoBiao);
      attach(slot, 'prize', skin && { skin, x: -4, y: -6, width: 60, height: 30 });
    };
  }

  protected override draw() {
    const { prizes, ui } = this;
    ui.list.array = prizes;
    const won = prizes.filter(({ isGet }) => isGet !== 0).length;
    ui.txtCnt.text = getLang('本轮已抽中：{1}/{2}', [won, prizes.length]);
  }
}

register({ TotemDrawRewardPanel });
