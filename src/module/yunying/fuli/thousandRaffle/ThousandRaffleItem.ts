import { hold, once, panels, widget } from '../../../../core/screen';
import { FloatTip } from '../../../../core/ui/FloatTip';
import { Button, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { HeroSimple, ThousandDrawInfo } from '../../../../net/wire/records';
import { HeroCard } from '../../../comp/card/HeroCard';

const YES_NO = 2;

/** What can be done with a group beside looking at it. */
export interface GroupUse {
  /** The player may keep one of the groups for good; unset, there is nothing to choose. */
  canChoose?: boolean;
  /** The group that he has kept; 0 for none. */
  claimedID?: number;
  replace?: (group: ThousandDrawInfo) => void;
}

/** A place for the best hero of ten who were drawn together. */
export class ThousandRaffleItem extends widget({
  scene: 'ui/panel/fuli/thousandRaffle/ThousandRaffleItem.scene',
  controls: { imgEmpty: Node, card: HeroCard, btnView: Button, btnChoose: Button, btnReplace: Button, imgChosen: Node },
}) {
  private hero: HeroSimple | null = null;
  private group: ThousandDrawInfo | undefined;
  private use: GroupUse = {};

  /** The hero alone, or an empty place. */
  setMiniData(hero: HeroSimple | null) {
    this.hero = hero;
    this.group = undefined;
    this.use = {};
    this.redraw();
  }

  /** The group behind the hero can be looked at, and chosen or replaced. */
  setData(group: ThousandDrawInfo | undefined, use: GroupUse = {}) {
    this.hero = group?.hero ?? null;
    this.group = group;
    this.use = use;
    this.redraw();
  }

  protected override init() {
    const { ui } = this;
    ui.card.hideLv = true;
    once(
      ui.btnView,
      () => this.group && MsgSender.CG_THOUSAND_DRAW_RESULT_QUERY(this.group.id),
      'GC_THOUSAND_DRAW_RESULT_LIST',
    );
    once(ui.btnChoose, () => this.choose());
    ui.btnReplace.onClick = () => this.group && this.use.replace?.(this.group);
  }

  protected override draw() {
    const { ui, hero, group, use } = this;
    const { canChoose, claimedID = 0, replace } = use;
    const hasGroup = hero !== null && group !== undefined;
    const isClaimed = claimedID > 0 && claimedID === group?.id;
    ui.imgEmpty.visible = hero === null;
    ui.card.visible = hero !== null;
    ui.card.data = hero;
    ui.card.gray = claimedID > 0 && !isClaimed;
    ui.btnView.visible = hasGroup;
    ui.btnChoose.visible = hasGroup && canChoose !== undefined && !claimedID;
    ui.btnChoose.gray = !canChoose;
    ui.btnReplace.visible = hasGroup && replace !== undefined;
    ui.imgChosen.visible = isClaimed;
  }

  private choose() {
    const { group, use } = this;
    if (!group) return;
    if (!use.canChoose) return FloatTip.add('请完成4次召唤后即可选择');
    panels.Alert.open(YES_NO, '领取后不可重新选择，确定要领取该组英雄', () => {
      MsgSender.CG_THOUSAND_DRAW_GET(group.id);
      hold(this.ui.btnChoose, 'GC_THOUSAND_DRAW_GET');
    });
  }
}
