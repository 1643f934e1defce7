import { all, onceAtATime, panel, register } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { PanelId } from '../../../core/tables/PanelId';
import { SubPanel } from '../../../core/ui/BasePanel';
import { Button } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { LinggenInfo, LinggenPeidaiInfo } from '../../../net/wire/records';
import { PanelLinks } from '../../comp/PanelLinks';
import { FigureView } from '../../comp/role/FigureView';
import { carryHeroes } from './carryHeroes';
import { LinggenData } from './LinggenData';
import { LinggenPutonItem } from './LinggenPutonItem';
import { LinggenPutonPosItem } from './LinggenPutonPosItem';

const placeNames = ['place1', 'place2', 'place3', 'place4', 'place5', 'place6', 'place7', 'place8'] as const;
export const slotNames = ['slot1', 'slot2', 'slot3', 'slot4', 'slot5', 'slot6'] as const;

/** Where roots are worn, and whom of the line-up they reach. Heroes are dragged from place to place. */
export class LinggenPutonPanel extends panel(
  {
    scene: 'ui/panel/assistan/linggen/LinggenPutonPanel.scene',
    res: ['ui/com/assistan/linggen.atlas', 'ui/cn/assistan/linggen.atlas'],
    name: 'linggenPuton',
    controls: {
      ...all(LinggenPutonPosItem, ...placeNames),
      ...all(LinggenPutonItem, ...slotNames),
      ...all(Button, 'btnLineUp', 'btnRule'),
    },
  },
  SubPanel,
) {
  private places: readonly LinggenPeidaiInfo[] = [];
  private slots: readonly LinggenInfo[] = [];
  private needed: readonly number[] = [];
  private stage = 0;

  GC_LINGGEN_PEIDAI_QUERY(
    places: readonly LinggenPeidaiInfo[],
    slots: readonly LinggenInfo[],
    needed: readonly number[],
    stage: number,
  ) {
    this.places = places;
    this.slots = slots;
    this.needed = needed;
    this.stage = stage;
    this.redraw();
  }

  /** Heroes have changed places. The skills belong to the places, and stay. */
  GC_LINGGEN_PEIDAI_CHANGE_HERO(changes: readonly LinggenPeidaiInfo[]) {
    if (!this.inStage()) return;
    this.places = this.places.map((place) => {
      const change = changes.find(({ indexHero }) => indexHero === place.indexHero);
      return change ? { ...place, hero: change.hero } : place;
    });
    this.redraw();
  }

  protected override init() {
    this.redrawOn(() => LinggenData.version);
    const { ui } = this;
    const hand = this.addChild(new FigureView()).setScale(0.35);
    hand.mouseEnabled = false;
    // Places mean other heroes once the server has moved them: the next one waits for that.
    const move = (from: number, to: number) => {
      const send = () => MsgSender.CG_LINGGEN_PEIDAI_CHANGE_HERO(from, to);
      onceAtATime(this, send, 'GC_LINGGEN_PEIDAI_CHANGE_HERO')();
    };
    carryHeroes(
      placeNames.map((name) => ui[name]),
      hand,
      move,
    );
    PanelLinks.bind(ui, {
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE242),
      btnLineUp: PanelLinks.toPanel(PanelId.PANEL_ID_1011),
    });
  }

  protected override draw() {
    const { places, slots, needed, stage, ui } = this;
    placeNames.forEach((name, index) => {
      ui[name].show(places[index], slots);
    });
    slotNames.forEach((name, index) => {
      ui[name].show({ root: slots[index], needed: needed[index] ?? 0, stage, index }, LinggenData.reds.wear);
    });
  }
}

register({ LinggenPutonPanel });
