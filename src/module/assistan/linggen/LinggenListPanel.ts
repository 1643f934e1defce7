import { attach } from '../../../core/Attach';
import { all, panel, panels, register } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { SubPanel } from '../../../core/ui/BasePanel';
import { tween, tweens } from '../../../engine/tweens';
import { Button, Image, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { PanelLinks } from '../../comp/PanelLinks';
import { RedDots } from '../../comp/RedDots';
import { LinggenData } from './LinggenData';
import { LinggenListItem } from './LinggenListItem';

const slotNames = ['slot1', 'slot2', 'slot3', 'slot4', 'slot5', 'slot6'] as const;
/** The order in which they unfold. */
const unfolding = ['slot1', 'slot3', 'slot2', 'slot5', 'slot4', 'slot6'] as const;
const FIRST_MS = 500;
const STEP_MS = 60;

const GROUND = 601141;

/** Their tab of the furnace, and their goods in the shop of the assistants. */
const ROOTS = 4;

/** The six roots about their master. */
export class LinggenListPanel extends panel(
  {
    scene: 'ui/panel/assistan/linggen/LinggenListPanel.scene',
    res: ['ui/com/assistan/linggen.atlas'],
    name: 'linggenList',
    controls: {
      boxFx: Node,
      ...all(LinggenListItem, ...slotNames),
      ...all(Button, 'btnResonance', 'btnConvert', 'btnShop', 'btnAttr', 'btnRule'),
      redResonance: Image,
    },
  },
  SubPanel,
) {
  /** The next showing begins with the entrance. */
  isTween = false;

  protected override init() {
    const { ui } = this;
    RedDots.bind(ui.redResonance, () => LinggenData.reds.resonance);
    this.redrawOn(() => LinggenData.version);
    PanelLinks.bind(ui, {
      btnResonance: () => MsgSender.CG_LINGGEN_GONGMING_QUERY(),
      btnConvert: () => panels.StovePanel.show(ROOTS),
      btnShop: () => panels.StovePetShopPanel.show(ROOTS),
      btnAttr: () => MsgSender.CG_LINGGEN_ATTR_ALL_QUERY(),
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE240),
    });
  }

  protected override onShow() {
    const first = this.isTween ? { first: 'show' } : {};
    attach(this.ui.boxFx, 'fx', { effect: GROUND, ...first, action: 'idle', x: 0, y: 0 });
    if (this.isTween) this.unfold();
    this.isTween = false;
  }

  protected override draw() {
    slotNames.forEach((name, index) => {
      this.ui[name].show(LinggenData.list[index]);
    });
  }

  protected override onClose() {
    for (const name of slotNames) {
      tweens.stop(this.ui[name]);
      this.ui[name].scaleY = 1;
    }
  }

  private unfold() {
    unfolding.forEach((name, order) => {
      const slot = this.ui[name];
      slot.scaleY = 0;
      tween(slot, { scaleY: 1 }, 150, { ease: 'quadOut', delay: FIRST_MS + STEP_MS * order, replace: true });
    });
  }
}

register({ LinggenListPanel });
