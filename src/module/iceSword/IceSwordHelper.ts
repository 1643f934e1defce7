import { all, getLang, widget } from '../../core/screen';
import { set } from '../../engine/set';
import { Button, Label } from '../../engine/ui';
import type { HeroSimple } from '../../net/wire/records';
import { HeroHead } from '../comp/head/HeroHead';

interface Look {
  /** The friend whose hero it is. */
  owner?: string;
  /** He is the one who helps. */
  isHelping: boolean;
  canLend?: boolean;
  disabled?: boolean;
}

/** A hero who can help a friend on the icy path. */
export class IceSwordHelper extends widget({
  scene: 'client/iceSword/IceSwordHelper.scene',
  controls: { head: HeroHead, ...all(Label, 'txtName', 'txtPower', 'txtOwner'), ...all(Button, 'btnHelp', 'btnMark') },
}) {
  private hero: HeroSimple | undefined;
  private look: Look = { isHelping: false };

  setData(hero: HeroSimple, look: Look) {
    this.hero = hero;
    this.look = look;
    this.redraw();
  }

  protected override draw() {
    const { ui, hero } = this;
    if (!hero) return;
    const { owner, isHelping, canLend = true, disabled = false } = this.look;
    ui.head.data = hero;
    ui.txtName.text = hero.name;
    ui.txtPower.text = getLang('战力：') + hero.zhandouli;
    // A player's name is no word of the game's, and stays as it is.
    const from = getLang('来自好友：{1}').replace('{1}', () => owner ?? '');
    set(ui.txtOwner, { raw: true, text: owner === undefined ? '' : from });
    ui.btnMark.visible = isHelping;
    ui.btnMark.disabled = disabled;
    ui.btnHelp.visible = canLend && !isHelping;
    ui.btnHelp.disabled = disabled;
  }
}
