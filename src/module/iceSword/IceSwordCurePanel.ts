import { urlItem } from '../../core/Skins';
import { once, panel, register, rows } from '../../core/screen';
import { font, greenColor, txtNum } from '../../core/text';
import { HeroData } from '../../data/HeroData';
import { Button, HtmlText, Image, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import { type HeroSimple, type IceswordCureInfo, ItemData } from '../../net/wire/records';
import { Cost } from '../comp/item/Cost';
import { IceSwordHealth } from './IceSwordHealth';

/** Wounded heroes are healed and fallen ones brought back, for jade. */
export class IceSwordCurePanel extends panel({
  scene: 'ui/panel/iceSword/IceSwordCurePanel.scene',
  res: ['ui/com/iceSword.atlas', 'ui/cn/iceSword.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { list: rows(IceSwordHealth), boxEmpty: Node, imgCost: Image, txtCost: HtmlText, btnCure: Button },
}) {
  /** What is left of each hero's health. */
  private health = new Map<string, number>();
  private forWounded = new ItemData();
  private forFallen = new ItemData();
  private readonly chosen = new Set<string>();

  GC_ICESWORD_CURE_QUERY(list: readonly IceswordCureInfo[], forWounded: ItemData, forFallen: ItemData) {
    const before = this.health;
    this.health = new Map(list.map(({ heroUuid, hpLeft }) => [heroUuid, hpLeft]));
    this.forWounded = forWounded;
    this.forFallen = forFallen;
    // Told again, those stay chosen who haven't been healed meanwhile.
    for (const uuid of this.chosen)
      if (!this.isToldAgain || this.health.get(uuid) !== before.get(uuid)) this.chosen.delete(uuid);
  }

  /** Those who were chosen are healed; how the others are is told anew. */
  GC_ICESWORD_CURE_DO() {
    if (!this.isOpen) return;
    this.chosen.clear();
    this.redraw();
    MsgSender.CG_ICESWORD_CURE_QUERY();
  }

  protected override init() {
    const { list, btnCure } = this.ui;
    list.renderHandler = (cell: IceSwordHealth, _index, hero: HeroSimple) =>
      cell.setData(hero, this.health.get(hero.heroUuid) ?? 0, this.chosen.has(hero.heroUuid));
    list.mouseHandler = (kind, index) => {
      if (kind === 'click') this.toggle((list.array[index] as HeroSimple).heroUuid);
    };
    // Until then the healed ones look as they did.
    once(btnCure, () => this.cure(), 'GC_ICESWORD_CURE_QUERY');
  }

  protected override draw() {
    const { ui, health, cost } = this;
    const heroes = HeroData.heros.filter(({ heroUuid }) => health.has(heroUuid));
    ui.list.array = heroes;
    ui.boxEmpty.visible = !heroes.length;
    ui.imgCost.skin = urlItem(cost.icon);
    Cost.follow(ui.txtCost, cost, {}, (count, isShort) => {
      ui.txtCost.html = `${font(txtNum(count), isShort ? '#9b4e41' : greenColor)}/${cost.cnt}`;
    });
  }

  /** Both prices are paid with the same item. */
  private get cost() {
    const prices = [...this.chosen].map((uuid) => (this.health.get(uuid) ? this.forWounded : this.forFallen).cnt);
    const cnt = prices.reduce((sum, price) => sum + price, 0);
    return Object.assign(new ItemData(), this.forWounded, { cnt });
  }

  private toggle(heroUuid: string) {
    if (!this.chosen.delete(heroUuid)) this.chosen.add(heroUuid);
    this.redraw();
  }

  private cure() {
    if (!this.chosen.size || !Cost.check(this.cost, { showsWay: true })) return;
    MsgSender.CG_ICESWORD_CURE_DO([...this.chosen].join('|'));
  }
}

register({ IceSwordCurePanel });
