import { getLang, panel, register } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { Button, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { CampSelect } from '../camp/CampSelect';
import type { HeroHead } from '../head/HeroHead';
import { HeroHeadList } from '../head/HeroHeadList';
import { type HeroEntry, heroOf } from '../head/headLook';
import { choose, isChosen } from './choose';

type Answer = (chosen: HeroEntry[]) => void;

/** Lets the player choose heroes. */
export class HeroSelectPanel extends panel({
  scene: 'ui/panel/comp/heroSelect/HeroSelectPanel.scene',
  mask: 0.6,
  dialog: true,
  controls: { camps: CampSelect, list: HeroHeadList, txtDesc: Label, txtCnt: Label, btnOK: Button },
}) {
  // For the next showing alone.

  hideCamp6 = true;
  /** Gets each head that has been drawn. */
  onRenderCallback: ((head: HeroHead, index: number) => void) | undefined;

  private heroes: readonly HeroEntry[] = [];
  private chosen: readonly HeroEntry[] = [];
  private most = 1;
  private onOK: Answer | undefined;
  private hint = '';
  private showsCamps = true;

  /** Offers these heroes; `onOK` gets those that the player has chosen, also none. */
  show(
    heroes: readonly HeroEntry[],
    chosen: readonly HeroEntry[] | null,
    most: number,
    onOK: Answer,
    hint = '',
    showsCamps = true,
  ) {
    this.heroes = heroes;
    this.chosen = chosen ?? [];
    this.most = most;
    this.onOK = onOK;
    this.hint = hint;
    this.showsCamps = showsCamps;
    this.open();
  }

  protected override init() {
    const { camps, list, btnOK } = this.ui;
    list.scroll = 'vertical';
    list.filterBy(camps);
    list.marksOf = (hero: HeroEntry) => ({ select: isChosen(hero, this.chosen) });
    list.onTap = (hero) => this.tap(hero);
    list.onHold = (hero) => this.askFor(hero);
    list.renderHandler = (cell, index) => {
      list.onRender(cell, index);
      this.onRenderCallback?.(cell as HeroHead, index);
    };
    btnOK.onClick = () => {
      this.onOK?.([...this.chosen]);
      this.close();
    };
  }

  protected override onShow() {
    const { camps, list, txtDesc } = this.ui;
    camps.hideCamp6(this.hideCamp6);
    camps.reset();
    camps.visible = this.showsCamps;
    txtDesc.text = this.hint;
    list.dataSource = this.heroes;
    this.showCount();
  }

  protected override onClose() {
    this.hideCamp6 = true;
    this.onRenderCallback = undefined;
  }

  private tap(entry: HeroEntry) {
    if (heroOf(entry).id <= 0) return;
    const chosen = choose(entry, this.chosen, this.most);
    if (chosen) this.chosen = chosen;
    else FloatTip.add('数量已达上限，请确认选择');
    this.showCount();
    this.ui.list.refresh();
  }

  private askFor(entry: HeroEntry) {
    const { id, star, lv } = heroOf(entry);
    if (id > 0) MsgSender.CG_HERO_VIEW(id, star, lv);
  }

  private showCount() {
    this.ui.txtCnt.text = getLang('已选择：{1}/{2}', [this.chosen.length, this.most]);
  }
}

register({ HeroSelectPanel });
