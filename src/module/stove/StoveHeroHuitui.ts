import { urlIcon } from '../../core/Skins';
import { all, getLang, once, panel, panels, register, rows } from '../../core/screen';
import { esc, font } from '../../core/text';
import { HeroData } from '../../data/HeroData';
import { set } from '../../engine/set';
import { timers } from '../../engine/timers';
import { Button, HtmlText, Image, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { HeroSimple, ItemData } from '../../net/wire/records';
import { EntryCell } from '../comp/feature/EntryCell';
import { Cost } from '../comp/item/Cost';
import type { Rollback } from './RollbackBench';

/** The furnace shows first that something has happened. */
const RESULT_MS = 1000;

/** Shows what a rollback gives and takes, and asks once more. */
export class StoveHeroHuitui extends panel({
  scene: 'ui/panel/stove/StoveHeroHuitui.scene',
  mask: 0.6,
  dialog: true,
  controls: {
    ...all(Label, 'txtTitle', 'txtPrice'),
    ...all(Button, 'btnYes', 'btnNo'),
    txtTip: HtmlText,
    list: rows(EntryCell),
    imgPrice: Image,
  },
}) {
  private preview: Rollback | undefined;

  override open(preview: Rollback) {
    this.preview = preview;
    super.open();
  }

  GC_HERO_HUITUI(heroUuid: string, _hero: HeroSimple, items: readonly ItemData[], heroes: readonly HeroSimple[]) {
    if (heroUuid === this.preview?.heroUuid) this.close();
    const back = [...heroes, ...items];
    timers.once(RESULT_MS, back, () => panels.StoveHeroHuituiResult.show(back));
  }

  protected override init() {
    const { txtTitle, txtTip, list, btnYes, btnNo } = this.ui;
    txtTitle.text = '英雄回退';
    set(txtTip, { fontSize: 20, color: '#9b4e41', align: 'center' });
    list.renderHandler = (cell, _, entry) => (cell as EntryCell).setData(entry as HeroSimple | ItemData);
    once(btnYes, () => this.preview && MsgSender.CG_HERO_HUITUI(this.preview.heroUuid), 'GC_HERO_HUITUI');
    btnNo.onClick = () => this.close();
  }

  protected override draw() {
    const { preview, ui } = this;
    if (!preview) return;
    const { heroUuid, before, cost, items, heroes } = preview;
    const name = font(esc(HeroData.getHeroByUuid(heroUuid)?.name ?? before.name), '#377465');
    ui.txtTip.html = getLang('{1}回退至5星1级，100%返还养成消耗', [name]);
    ui.list.array = [...heroes, ...items];
    ui.imgPrice.skin = urlIcon(cost.icon);
    Cost.price(ui.txtPrice, cost);
  }

  protected override onClose() {
    this.preview = undefined;
    this.ui.list.scrollValue = 0;
  }
}

register({ StoveHeroHuitui });
