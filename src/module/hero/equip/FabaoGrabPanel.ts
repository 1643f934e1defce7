import { all, controlsIn, getLang, once, panel, register, rows } from '../../../core/screen';
import { HeroData } from '../../../data/HeroData';
import { Button, HtmlText, Label, type Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { FabaoDetail, HeroDetailInfo, HeroSimple } from '../../../net/wire/records';
import { FabaoGrid } from '../../comp/grid/FabaoGrid';
import { HeroHead } from '../../comp/head/HeroHead';
import { knownTreasures } from './knownTreasures';
import { effectOf } from './treasurePlaces';

const rowParts = { head: HeroHead, txtHero: Label, btnGrab: Button };

/** As many heroes wear a treasure as may: one of them has to give it up. */
export class FabaoGrabPanel extends panel({
  scene: 'ui/panel/hero/equip/FabaoGrabPanel.scene',
  res: ['ui/com/hero.atlas'],
  mask: 0.5,
  dialog: true,
  controls: {
    slot: FabaoGrid,
    ...all(Label, 'txtName', 'txtCount'),
    txtDesc: HtmlText,
    list: rows(rowParts),
  },
}) {
  /** The treasure that was asked for last. */
  fabao: FabaoDetail | undefined;

  private hero: HeroSimple | undefined;
  /** What the server has told: the place, the treasure and those who wear it. */
  private position = 0;
  private treasure: FabaoDetail | undefined;
  private wearers: readonly HeroSimple[] = [];

  /** For whom it is to be taken. */
  setPreData({ heroSimple }: HeroDetailInfo, position: number) {
    this.hero = heroSimple;
    this.position = position;
  }

  /** Names the wearers by their uuids, with "|" between them. */
  GC_FABAO_HERO_PUT_ON_MAX(heroUuids: string, position: number, id: number) {
    const treasure = this.fabao?.faPaoBase.id === id ? this.fabao : knownTreasures.get(id);
    if (!this.hero || !treasure) return 'settled';
    this.treasure = treasure;
    this.position = position;
    this.wearers = heroUuids.split('|').flatMap((heroUuid) => HeroData.getHeroByUuid(heroUuid) ?? []);
  }

  protected override init() {
    this.ui.slot.lvVisible = false;
    this.ui.list.renderHandler = (row, _index, wearer) => this.drawWearer(row, wearer as HeroSimple);
  }

  protected override draw() {
    const { treasure, wearers, ui } = this;
    if (!treasure) return;
    ui.slot.data = treasure;
    ui.txtName.text = treasure.faPaoBase.name;
    ui.txtDesc.html = effectOf(treasure);
    const count = `${treasure.putOnCnt}/${treasure.putOnMax}`;
    ui.txtCount.text = getLang('穿戴人数：') + count + getLang('，已达上限');
    ui.list.array = wearers;
  }

  private drawWearer(row: Node, wearer: HeroSimple) {
    const { head, txtHero, btnGrab } = controlsIn(row, rowParts);
    head.data = wearer;
    txtHero.text = wearer.name;
    once(btnGrab, () => this.grabFrom(wearer), 'GC_FABAO_HERO_PUT_ON_MAX_DO');
  }

  private grabFrom({ heroUuid }: HeroSimple) {
    const { hero, position, treasure } = this;
    if (!hero || !treasure) return;
    MsgSender.CG_FABAO_HERO_PUT_ON_MAX_DO(hero.heroUuid, heroUuid, position, treasure.faPaoBase.id);
  }
}

register({ FabaoGrabPanel });
