import { Global } from '../../core/Global';
import { all, getLang, panels, widget } from '../../core/screen';
import { CopyStyle } from '../../core/tables/CopyStyle';
import { FloatTip } from '../../core/ui/FloatTip';
import { set } from '../../engine/set';
import { Image, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { TowerKingTier } from '../../net/wire/records';
import { claimSlot } from '../comp/feature/claimSlot';
import { OPEN } from '../comp/feature/claims';
import { Grid } from '../comp/grid/Grid';

const FOLDER = 'ui/com/zhanling/style_';
const sayLocked = () => FloatTip.add('解锁即可领取高级奖励');

/** A tier of a progress pass. */
export class TowerKingItem extends widget({
  scene: 'ui/panel/tower/TowerKingItem.scene',
  controls: { imgMark: Image, txtValue: Label, ...all(Grid, 'free', 'paid1', 'paid2') },
}) {
  private tier: TowerKingTier | undefined;
  private nowValue = 0;
  private isLocked = false;
  private type = 0;
  /** Where the scene has the two paid rewards. */
  private places: readonly [number, number] = [0, 0];

  setData(tier: TowerKingTier, nowValue: number, isLocked: boolean, type: number) {
    this.tier = tier;
    this.nowValue = nowValue;
    this.isLocked = isLocked;
    this.type = type;
    this.redraw();
  }

  protected override init() {
    const { imgMark, paid1, paid2 } = this.ui;
    this.places = [paid1.x, paid2.x];
    imgMark.setAnchor(0.5, 0.5);
  }

  protected override draw() {
    const { tier, nowValue, type, ui } = this;
    if (!tier) return;
    const look = CopyStyle.getStyle(type);
    const isReached = tier.value <= nowValue;
    ui.imgMark.skin = `${FOLDER}${CopyStyle.groupOf(type)}_${isReached ? 'light' : 'unlight'}.png`;
    ui.imgMark.setPos(look.px, look.py);
    const number = tier.valueName ? `\n${getLang('第{1}卦', [tier.value])}` : tier.value;
    set(ui.txtValue, { text: `${tier.valueName}${number}`, y: look.txtY, fontSize: look.fontSize, font: Global.font1 });
    ui.txtValue.x = look.px - ui.txtValue.width / 2;
    ui.txtValue.color = isReached ? look.colorLight : look.color;
    ui.txtValue.strokeColor = isReached ? look.strokeColorLight : look.strokeColor;
    this.drawRewards(tier);
  }

  private drawRewards({ items, itemsBuy, state, stateBuy }: TowerKingTier) {
    const { ui, type, isLocked, places } = this;
    const claim = () => MsgSender.CG_TOWER_KING_GET(type);
    const how = { claim, answer: 'GC_TOWER_KING_QUERY', together: panels.TowerKingPanel } as const;
    claimSlot(ui.free, items[0], state, { ...how, lock: state === OPEN });
    const lock = isLocked ? sayLocked : state === OPEN;
    claimSlot(ui.paid1, itemsBuy[0], stateBuy, { ...how, lock });
    claimSlot(ui.paid2, itemsBuy[1], stateBuy, { ...how, lock });
    ui.paid1.x = itemsBuy.length > 1 ? places[0] : (places[0] + places[1]) / 2;
  }
}
