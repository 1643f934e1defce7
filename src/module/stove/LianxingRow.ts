import { all, widget } from '../../core/screen';
import { HeroData } from '../../data/HeroData';
import { CheckBox } from '../../engine/ui';
import type { HechengHeroOnekeyInfo } from '../../net/wire/records';
import { HeroHead } from '../comp/head/HeroHead';

/** One hero who can rise with one key: what he becomes, and who is given for it. */
export class LianxingRow extends widget({
  scene: 'client/stove/LianxingRow.scene',
  controls: { ckb: CheckBox, ...all(HeroHead, 'target', 'own', 'first', 'second') },
}) {
  private info: HechengHeroOnekeyInfo | undefined;
  private isTicked = false;

  /** `onTick` runs when the player ticks the row, or clears it. */
  setData(info: HechengHeroOnekeyInfo, isTicked: boolean, onTick: () => void) {
    this.info = info;
    this.isTicked = isTicked;
    this.onClick = onTick;
    this.redraw();
  }

  protected override init() {
    const { ckb, own, first, second } = this.ui;
    // The whole row is one large box to tick.
    ckb.displayOnly = true;
    for (const head of [own, first, second]) head.isLV = false;
  }

  protected override draw() {
    const { info, ui } = this;
    if (!info) return;
    const { targetHero, heroUuid, list1, list2 } = info;
    const find = (uuid = '') => HeroData.getHeroByUuid(uuid) ?? null;
    ui.ckb.selected = this.isTicked;
    ui.target.data = targetHero;
    ui.own.data = find(heroUuid);
    ui.first.data = find(list1[0]?.heroUuid);
    ui.second.data = find(list2[0]?.heroUuid);
  }
}
