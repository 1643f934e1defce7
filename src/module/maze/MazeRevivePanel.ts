import { Area, panel, register } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { Button } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { HeroSimple } from '../../net/wire/records';
import { CampSelect } from '../comp/camp/CampSelect';
import { HeroHeadListBlood } from '../comp/head/HeroHeadListBlood';
import { type HeroEntry, heroOf } from '../comp/head/headLook';
import { Encounter } from './Encounter';

/** The dead come first, then the strongest. */
const byNeed = (hero: HeroSimple, other: HeroSimple) =>
  Number(hero.hp > 0) - Number(other.hp > 0) || other.zhandouli - hero.zhandouli;

/** A spring that heals one hero, or brings him back to life. */
export class MazeRevivePanel extends panel(
  {
    scene: 'ui/panel/maze/MazeRevivePanel.scene',
    controls: { list: HeroHeadListBlood, camps: CampSelect, txtHint: Area, btnOK: Button },
  },
  Encounter,
) {
  private heroes: readonly HeroSimple[] = [];
  private canChoose = false;
  private chosen: HeroEntry | undefined;

  GC_TJMAZE_RECOVER_QUERY(heroes: readonly HeroSimple[], type: number) {
    if (this.isToldAgain) return 'settled';
    this.heroes = heroes;
    this.canChoose = type === 1;
    this.chosen = undefined;
  }

  protected override init() {
    const { list, camps, btnOK } = this.ui;
    list.filterBy(camps);
    list.order = byNeed;
    list.marksOf = (hero) => ({ select: hero === this.chosen });
    list.onTap = (hero) => this.mark(hero);
    camps.setHandler(() => this.mark(undefined));
    btnOK.onClick = () => this.revive();
  }

  protected override onShow() {
    this.ui.camps.resetAll();
  }

  protected override draw() {
    this.ui.txtHint.visible = this.canChoose;
    this.ui.list.dataSource = this.heroes;
  }

  private mark(hero: HeroEntry | undefined) {
    this.chosen = hero;
    this.ui.list.refresh();
  }

  private revive() {
    if (!this.chosen) return FloatTip.add('请选择英雄');
    MsgSender.CG_TJMAZE_RECOVER_DO(heroOf(this.chosen).heroUuid);
    this.close();
  }
}

register({ MazeRevivePanel });
