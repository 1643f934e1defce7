import { getLang, widget } from '../../../core/screen';
import { font } from '../../../core/text';
import { Image, Label, Node } from '../../../engine/ui';
import type { FruitNinjaInfo } from '../../../net/wire/records';

/** Whether the player wants to play with it, and pay for it. */
export function questionAbout({ weaponName, price }: FruitNinjaInfo) {
  const [name, cost] = [weaponName, getLang('{1}仙玉', [price])].map((text) => font(text, '#528769'));
  return price > 0 ? getLang('是否花费{1},选择{2}?', [cost, name]) : getLang('是否选择{1}?', [name]);
}

/** A weapon that the player can cut with. */
export class FruitNinjaWeapon extends widget({
  scene: 'ui/panel/copy/fruitninja/FruitNinjaWeapon.scene',
  controls: { imgWeapon: Image, txtRate: Label, boxPrice: Node, txtPrice: Label, txtFree: Label, imgChosen: Node },
}) {
  private weapon: FruitNinjaInfo | undefined;
  private isChosen = false;

  show(weapon: FruitNinjaInfo | undefined, isChosen: boolean) {
    this.weapon = weapon;
    this.isChosen = isChosen;
    this.visible = weapon !== undefined;
    this.redraw();
  }

  protected override draw() {
    const { ui, weapon } = this;
    if (!weapon) return;
    const { weaponIcon, pointRate, price } = weapon;
    ui.imgWeapon.skin = `res/image/com/copy/fruitninja/weapon/${weaponIcon}.png`;
    ui.txtRate.text = `x${pointRate / 10_000}`;
    ui.boxPrice.visible = price > 0;
    ui.txtPrice.text = price;
    ui.txtFree.visible = price <= 0;
    ui.imgChosen.visible = this.isChosen;
  }
}
