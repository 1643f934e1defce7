import { getBitBool } from '../../../core/bits';
import { SoundManager } from '../../../core/SoundManager';
import { all, once, panel, panels, register } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { FloatTip } from '../../../core/ui/FloatTip';
import { Button, Image, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { PanelLinks } from '../../comp/PanelLinks';
import { currentHero } from '../currentHero';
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
  private pages!: TreasurePages;

  GC_FABAO_HERO_PUT_ON_QUICK(heroUuid: string) {
    if (this.inStage() && heroUuid === currentHero.seenUuid) this.pages.flashFilled();
  }

  /** The detail that follows tells the rest. */
  GC_FABAO_HERO_PUT_OFF(_heroUuid: string, _position: number) {}

  override onRefresh() {
    currentHero.ask(currentHero.heroUuid);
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
    const wear = () => {
      SoundManager.playSound(WEAR_SOUND);
      MsgSender.CG_HERO_EQUIP_PUTON_QUICK(currentHero.seenUuid);
    };
    const takeOff = () => MsgSender.CG_HERO_EQUIP_PUTOFF_QUICK(currentHero.seenUuid);
    once(ui.btnWear, wear, 'GC_HERO_EQUIP_PUTON_QUICK');
    once(ui.btnTakeOff, takeOff, 'GC_HERO_EQUIP_PUTOFF_QUICK');
    PanelLinks.bind(ui, {
      btnLoft: PanelLinks.toPanel(PanelId.PANEL_ID_1105),
      btnPreset: () => panels.FabaoPresetPanel.open(),
    });
  }

  protected override draw() {
    const { pages, ui } = this;
    const { detail, treasureReds, tabReds } = currentHero;
    if (!detail) return;
    pages.showHero(detail, { dots: treasureReds });
    ui.redWear.visible = isPageRed(treasureReds, pages.page);
    ui.redLoft.visible = getBitBool(tabReds, LOFT_BIT);
  }

  protected override onClose() {
    this.pages.turnTo(0);
  }

  private tap(place: number) {
    const { pages } = this;
    const { detail, treasureReds } = currentHero;
    if (!detail) return;
    panels.FabaoChangePanel.setPreData(place, pages.page);
    const position = positionAt(pages.page, place);
    const slot = detail.faBaos[position - 1];
    const lock = lockAt(detail, position);
    if (slot?.faBao) panels.FaBaoTip.open(slot, detail.heroSimple.heroUuid, canRise(treasureReds, place));
    else if (lock) FloatTip.add(lock);
    else panels.FabaoChangePanel.open();
  }
}

register({ HeroEquip });
