import { getBitBool } from '../../../core/bits';
import { Area, all, panel, panels, register } from '../../../core/screen';
import { CopyStyle } from '../../../core/tables/CopyStyle';
import { HelpType } from '../../../core/tables/HelpType';
import { BagModel } from '../../../data/BagModel';
import { Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { Messages } from '../../../net/wire/messages';
import type { ItemData, LongtengseaInfo } from '../../../net/wire/records';
import { DrawPage, type DrawRules, type DrawState } from '../../comp/draw/DrawPage';
import { Grid } from '../../comp/grid/Grid';
import { PanelLinks } from '../../comp/PanelLinks';
import { RedDots } from '../../comp/RedDots';

const PASS = 1;
const TEN = 10;
/** A prize that is shown by itself before the others. */
const SPECIAL = 2;

interface Sea extends DrawState {
  shown: readonly ItemData[];
  redPass: boolean;
  /** So many draws from now a fine soul is certain. */
  left: number;
}

/** The sea of dragons, whose souls answer the player's call. */
export class DragonSoulDrawPanel extends panel(
  {
    scene: 'ui/panel/assistan/dragonSoul/DragonSoulDrawPanel.scene',
    res: ['ui/com/assistan/dragonSoul.atlas', 'ui/cn/assistan/dragonSoul.atlas'],
    name: 'dragonSoulDraw',
    controls: {
      ...{ txtLeft: Label, btnPass: Area, redPass: Node },
      ...all(Grid, 'item1', 'item2', 'item3', 'item4', 'item5', 'item6', 'item7', 'item8'),
    },
  },
  DrawPage,
) {
  protected override readonly rules: DrawRules = {
    help: HelpType.HELP_TYPE235,
    draws: [() => MsgSender.CG_LONGTENGSEA_DO(1), () => MsgSender.CG_LONGTENGSEA_DO(2)],
    answer: 'GC_LONGTENGSEA_DO',
    packs: () => MsgSender.CG_LONGTENGSEA_LIBAO_QUERY(),
  };
  private sea: Sea | undefined;

  GC_LONGTENGSEA_QUERY(...state: Messages['GC_LONGTENGSEA_QUERY']) {
    const [shown, isRed, drawCnt1, drawCnt2, cost, , left] = state;
    this.sea = {
      ...{ shown, left, cost, redPass: getBitBool(isRed, PASS) },
      counts: [drawCnt1, drawCnt2],
      get redDraw() {
        return BagModel.getCountByID(cost.id) >= TEN;
      },
      redPacks: false,
    };
    this.redraw();
  }

  GC_LONGTENGSEA_DO(_unused: number, results: readonly LongtengseaInfo[]) {
    const items = results.map(({ item }) => item).sort((a, b) => b.color - a.color);
    const special = results.flatMap(({ type, item }) => (type === SPECIAL ? item : []));
    if (special.length) this.showRewards(items, () => panels.DragonSoulDrawReward.open(special, items));
    else this.showRewards(items);
  }

  protected override get state() {
    return this.sea;
  }

  protected override init() {
    super.init();
    const { ui } = this;
    // The packs come by themselves.
    ui.btnPacks.visible = false;
    PanelLinks.bind(ui, { btnPass: PanelLinks.toPass(CopyStyle.TYPE_LONGTENGSEA) });
    RedDots.bind(ui.redPass, () => this.sea?.redPass ?? false);
  }

  protected override draw() {
    super.draw();
    const { sea, ui } = this;
    if (!sea) return;
    ui.txtLeft.text = sea.left;
    const { item1, item2, item3, item4, item5, item6, item7, item8 } = ui;
    [item1, item2, item3, item4, item5, item6, item7, item8].forEach((slot, index) => {
      const item = sea.shown[index];
      slot.visible = item !== undefined;
      slot.data = item ?? null;
    });
  }
}

register({ DragonSoulDrawPanel });
