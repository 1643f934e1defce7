import { getBitBool } from '../../../core/bits';
import { SoundManager } from '../../../core/SoundManager';
import { all, once, panel, panels, register } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { FloatTip } from '../../../core/ui/FloatTip';
import { Button, Image, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroDetailInfo } from '../../../net/wire/records';
import { PanelLinks } from '../../comp/PanelLinks';
import { HeroPage, heroFiles } from '../HeroPage';
import { pageControls, TreasurePages } from './TreasurePages';
import { canRise, isPageRed, lockAt, positionAt } from './treasurePlaces';

const WEAR_SOUND = 151;
const LOFT_BIT = 3;

/** What a hero wears: his treasures, on two pages. */
export class HeroEquip extends panel(
  {
    scene: 'ui/panel/hero/equip/HeroEquip.scene',
    res: heroFiles,
    name: 'heroEquip',
    mask: 0.1,
    controls: {
      ...pageControls,
      ...all(Node, 'boxMain', 'boxBottom'),
      ...all(Button, 'btnWear', 'btnTakeOff', 'btnLoft', 'btnPreset'),
      ...all(Image, 'redWear', 'redLoft'),
    },
  },
  HeroPage,
) {
  /** The red dots of the treasures, bit by bit; told before every detail. */
  faBaoDot = 0;
  /** Those of the hero screen's tabs. The collection has one, too. */
  faBaogeDot = 0;

  private pages!: TreasurePages;

  reflushDetail(detail: HeroDetailInfo, redDot: number) {
    this.faBaogeDot = redDot;
    if (!this.inStage() || !this.isAbout(detail.heroSimple.heroUuid)) return;
    this.detailData = detail;
    this.redraw();
  }

  GC_FABAO_HERO_PUT_ON_QUICK(heroUuid: string) {
    if (this.inStage() && this.isAbout(heroUuid)) this.pages.flashFilled();
  }

  /** The detail that follows tells the rest. */
  GC_FABAO_HERO_PUT_OFF(_heroUuid: string, _position: number) {}

  override onRefresh() {
    if (this.detailData) MsgSender.CG_HERO_DETAIL(this.detailData.heroSimple.heroUuid);
  }

  protected override get slides() {
    const parts = [this.ui.boxMain, this.ui.boxBottom].map((node) => {
      return { node, along: 'centerX', rest: 0, from: -500, to: -500, fadeOutMs: 200 } as const;
    });
    return { parts, inMs: 400, outMs: 500 };
  }

  protected override init() {
    const { ui } = this;
    this.pages = new TreasurePages(ui, { onTap: (place) => this.tap(place), onTurn: () => this.redraw() });
    const ask = (send: (heroUuid: string) => void) => () =>
      this.detailData && send(this.detailData.heroSimple.heroUuid);
    const wear = ask((heroUuid) => {
      SoundManager.playSound(WEAR_SOUND);
      MsgSender.CG_HERO_EQUIP_PUTON_QUICK(heroUuid);
    });
    once(ui.btnWear, wear, 'GC_HERO_EQUIP_PUTON_QUICK');
    const takeOff = ask((heroUuid) => MsgSender.CG_HERO_EQUIP_PUTOFF_QUICK(heroUuid));
    once(ui.btnTakeOff, takeOff, 'GC_HERO_EQUIP_PUTOFF_QUICK');
    PanelLinks.bind(ui, {
      btnLoft: PanelLinks.toPanel(PanelId.PANEL_ID_1105),
      btnPreset: () => this.detailData && panels.FabaoPresetPanel.open(this.detailData),
    });
  }

  protected override draw() {
    const { detailData, faBaoDot, faBaogeDot, pages, ui } = this;
    if (!detailData) return;
    pages.showHero(detailData, { dots: faBaoDot });
    ui.redWear.visible = isPageRed(faBaoDot, pages.page);
    ui.redLoft.visible = getBitBool(faBaogeDot, LOFT_BIT);
  }

  protected override onClose() {
    this.pages.turnTo(0);
  }

  private tap(place: number) {
    const { detailData: detail, faBaoDot, pages } = this;
    if (!detail) return;
    panels.FabaoChangePanel.setPreData(detail, place, faBaoDot, pages.page);
    const position = positionAt(pages.page, place);
    const slot = detail.faBaos[position - 1];
    const lock = lockAt(detail, position);
    if (slot?.faBao) panels.FaBaoTip.open(slot, detail.heroSimple.heroUuid, canRise(faBaoDot, place));
    else if (lock) FloatTip.add(lock);
    else panels.FabaoChangePanel.open();
  }
}

register({ HeroEquip });
