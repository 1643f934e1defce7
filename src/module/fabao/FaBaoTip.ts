import { float } from '../../core/display/float';
import { panel, panels, register, rows } from '../../core/screen';
import { Button, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { FabaoDetail, FabaoSlot, ItemData, ItemFabaoInfo } from '../../net/wire/records';
import { PanelLinks } from '../comp/PanelLinks';
import { TreasureLevelRow } from './TreasureLevelRow';
import { type Tip, tipOf } from './treasureRules';
import { showLevels, showTreasure, sway, treasureControls } from './treasureView';

const LIST_HEIGHT = 455;
/** Leaves room for two more buttons. */
const SHORT_LIST = 351;

/** Explains a treasure: what it gives at each level, and where to get it. */
export class FaBaoTip extends panel({
  scene: 'ui/panel/fabao/FaBaoTip.scene',
  rises: 'always',
  res: ['ui/com/fabao.atlas'],
  mask: 0.5,
  dialog: true,
  controls: {
    ...treasureControls,
    list: rows(TreasureLevelRow),
    btnGet: Button,
    btnChange: Button,
    btnUp: Button,
    redUp: Node,
  },
}) {
  private tip: Tip | undefined;
  private hasRed = false;

  /**
   * - an item: `open(item)`
   * - what a hero wears: `open(slot, heroUuid, hasRed)`; with the uuid it can be changed and strengthened from here
   * - one of the collection: `open(detail)`, or `open(detail, true)` to highlight the level that it has
   */
  override open(thing: ItemData | FabaoSlot | FabaoDetail, more?: string | boolean | number, hasRed = false) {
    const tip = tipOf(thing, more);
    if (!tip) return;
    this.tip = tip;
    this.hasRed = hasRed;
    super.open();
  }

  GC_ITEM_FABAO_QUERY(itemID: number, levels: readonly ItemFabaoInfo[]) {
    const { tip } = this;
    if (!this.inStage() || tip?.id !== itemID || tip.levels) return;
    tip.levels = levels;
    this.redraw();
  }

  protected override init() {
    float(this.ui.imgArt, sway);
    PanelLinks.bind(this.ui, {
      btnGet: () => this.tip && MsgSender.CG_ITEM_PATH(this.tip.id),
      btnChange: () => this.goOn(({ hero }) => hero && MsgSender.CG_FABAO_HERO_CHANGE_QUERY(hero)),
      btnUp: () => this.goOn(({ id }) => panels.FaBaoLoftPanel.show(id)),
    });
  }

  protected override onShow() {
    if (this.tip && !this.tip.levels) MsgSender.CG_ITEM_FABAO_QUERY(this.tip.id);
  }

  protected override draw() {
    const { tip, ui } = this;
    if (!tip) return;
    const isWorn = tip.hero !== undefined;
    showTreasure(ui, tip.look);
    ui.btnChange.visible = isWorn;
    ui.btnUp.visible = isWorn;
    ui.redUp.visible = isWorn && this.hasRed;
    ui.list.height = isWorn ? SHORT_LIST : LIST_HEIGHT;
    showLevels(ui.list, tip.levels, tip.look.color, tip.current);
  }

  private goOn(go: (tip: Tip) => void) {
    const { tip } = this;
    this.close();
    if (tip) go(tip);
  }
}

register({ FaBaoTip });
