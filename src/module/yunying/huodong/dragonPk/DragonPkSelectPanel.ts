import { getLang, once, panel, register } from '../../../../core/screen';
import { FloatTip } from '../../../../core/ui/FloatTip';
import { Button, Label } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { HerowarChooseHeroInfo } from '../../../../net/wire/records';
import { HeroHeadList } from '../../../comp/head/HeroHeadList';
import { inOrder, positionsOf, refusal, spent } from './pickRules';

/** Who may fight in the contest: as many heroes as the points for their aptitude allow. */
export class DragonPkSelectPanel extends panel({
  scene: 'ui/panel/yunying/huodong/dragonpk/DragonPkSelectPanel.scene',
  mask: 0.6,
  dialog: true,
  controls: { heads: HeroHeadList, txtPoints: Label, btnOK: Button },
}) {
  private offers: readonly HerowarChooseHeroInfo[] = [];
  private budget = 0;
  private picked: readonly HerowarChooseHeroInfo[] = [];

  GC_HEROWAR_CHOOSE_HERO_QUERY(offers: readonly HerowarChooseHeroInfo[], budget: number) {
    if (this.isToldAgain) return 'settled';
    this.offers = inOrder(offers);
    this.budget = budget;
    this.picked = [];
  }

  show() {
    MsgSender.CG_HEROWAR_CHOOSE_HERO_QUERY();
  }

  protected override init() {
    const { heads, btnOK } = this.ui;
    heads.marksOf = (_hero, index) => this.marksOf(this.offers[index]);
    heads.onTap = (_hero, index) => this.toggle(this.offers[index]);
    heads.onHold = (_hero, index) => {
      const { realHeroID, hero } = this.offers[index];
      MsgSender.CG_HERO_VIEW(realHeroID, hero.star, hero.lv);
    };
    const confirm = () => {
      const inList = this.offers.filter((offer) => this.picked.includes(offer));
      MsgSender.CG_HEROWAR_CHOOSE_HERO_DO(positionsOf(inList));
    };
    once(btnOK, confirm, 'GC_HEROWAR_BUZHEN');
  }

  protected override draw() {
    const { ui, offers, picked, budget } = this;
    ui.heads.dataSource = offers.map(({ hero }) => hero);
    ui.txtPoints.text = getLang('剩余资质点数：{1}/{2}', [spent(picked), budget]);
  }

  private marksOf(offer: HerowarChooseHeroInfo) {
    const select = this.picked.includes(offer);
    const isTooDear = !select && spent(this.picked) + offer.zizhi > this.budget;
    return { select, gray: isTooDear, text: getLang('{1}资质', [offer.zizhi]) };
  }

  private toggle(offer: HerowarChooseHeroInfo) {
    const { picked, budget } = this;
    const isPicked = picked.includes(offer);
    const reason = isPicked ? '' : refusal(picked, offer, budget);
    if (reason) return FloatTip.add(reason);
    this.picked = isPicked ? picked.filter((other) => other !== offer) : [...picked, offer];
    this.redraw();
  }
}

register({ DragonPkSelectPanel });
