import { urlIcon } from '../../core/Skins';
import { all, once, panels, type Ui } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { HeroData } from '../../data/HeroData';
import { Button, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { HeroSimple, ItemData } from '../../net/wire/records';
import { Cost } from '../comp/item/Cost';
import type { Bench } from './Bench';
import { rollbackHeroes } from './furnaceRules';

/** What a rollback would take and give. */
export interface Rollback {
  heroUuid: string;
  before: HeroSimple;
  cost: ItemData;
  items: readonly ItemData[];
  heroes: readonly HeroSimple[];
}

export const rollbackControls = {
  ...all(Node, 'boxBack', 'txtNote', 'boxPrice'),
  btnRollback: Button,
  imgPrice: Image,
  txtPrice: Label,
};

/** Takes a hero back to where he began, for all that he has cost. */
export class RollbackBench implements Bench {
  readonly words = {
    invite: '请放入要回退的英雄',
    proud: '返本气澄消,五内换重新~',
    none: '暂无可回退的英雄',
  };

  private heroUuid = '';
  private preview: Rollback | undefined;

  constructor(private readonly panel: { readonly ui: Ui<typeof rollbackControls> }) {}

  init() {
    once(this.panel.ui.btnRollback, () => this.press());
  }

  get hero() {
    return HeroData.getHeroByUuid(this.heroUuid);
  }

  get heroes() {
    return rollbackHeroes(HeroData.getMyHeros());
  }

  marksOf({ heroUuid, isLock }: HeroSimple) {
    return { select: heroUuid === this.heroUuid && !isLock };
  }

  choose({ heroUuid, isLock }: HeroSimple) {
    this.heroUuid = heroUuid;
    this.preview = undefined;
    if (isLock) panels.Alert.open(2, '是否将该英雄解锁？', () => MsgSender.CG_HERO_LOCK(heroUuid));
    else MsgSender.CG_HERO_HUITUI_QUERY(heroUuid);
  }

  clear() {
    this.heroUuid = '';
    this.preview = undefined;
  }

  awaits(heroUuid: string) {
    return heroUuid === this.heroUuid;
  }

  /** Also when the player has unlocked a hero: what he gives may have changed, or was never asked for. */
  enter() {
    this.preview = undefined;
    if (this.hero && !this.hero.isLock) MsgSender.CG_HERO_HUITUI_QUERY(this.heroUuid);
  }

  /** The answer may be about a hero whom the player has chosen before. */
  setPreview(preview: Rollback) {
    if (preview.heroUuid === this.heroUuid) this.preview = preview;
  }

  draw(isShown: boolean) {
    const { boxBack, txtNote, boxPrice, imgPrice, txtPrice } = this.panel.ui;
    const cost = this.preview?.cost;
    boxBack.visible = isShown;
    txtNote.visible = isShown;
    boxPrice.visible = isShown && cost !== undefined;
    if (!cost) return;
    imgPrice.skin = urlIcon(cost.icon);
    Cost.price(txtPrice, cost);
  }

  private press() {
    const { hero } = this;
    if (!hero) {
      FloatTip.add('请选择英雄');
      return;
    }
    const goOn = () => {
      if (this.preview?.heroUuid === hero.heroUuid) panels.StoveHeroHuitui.open(this.preview);
    };
    if (HeroData.combatList.has(hero.heroUuid)) panels.Alert.open(2, '是否要回退上阵英雄？', goOn);
    else goOn();
  }
}
