import { Area, panel, panels } from '../../../core/screen';
import { SubPanel } from '../../../core/ui/BasePanel';
import { set } from '../../../engine/set';
import { Button, Label, Node } from '../../../engine/ui';
import type { Messages } from '../../../net/wire/messages';
import type { ItemData } from '../../../net/wire/records';
import { Grid } from '../grid/Grid';
import { ItemNum } from '../item/ItemNum';
import { PanelLinks } from '../PanelLinks';
import { RedDots } from '../RedDots';
import { DrawRun } from './DrawRun';

/** How a draw page asks the server. */
export interface DrawRules {
  /** A `HelpType`. */
  help: number;
  /** What the two draw buttons send. */
  draws: readonly [first: () => void, second: () => void];
  /** The answer to both. */
  answer: keyof Messages;
  /** Asks for the packs, which open with the answer. */
  packs(): void;
}

/** What every draw shows of its last answer. */
export interface DrawState {
  /** What a draw is paid with. */
  cost: ItemData;
  /** How many things the buttons draw, where they have a label `txtCnt` for it. */
  counts: readonly [first: number, second: number];
  /** The second button calls the player. */
  redDraw: boolean;
  /** The packs do. */
  redPacks: boolean;
}

/**
 * A page on which the player draws things for an item, as a tab of a host. It keeps what the server has told, so that
 * the host can show it again before the next answer comes:
 *
 *     export class LinggenDrawPanel extends panel({ scene, res, controls: { wish: Grid, txtTime: Label } }, DrawPage) {
 *       protected override readonly rules: DrawRules = { help, draws: [...], answer: 'GC_LIUGEN_DRAW_DO', packs };
 *       protected override get state() { ... }
 *       GC_LIUGEN_DRAW_QUERY(...) { store; this.redraw(); }
 *       GC_LIUGEN_DRAW_DO(_kind: number, items: readonly ItemData[]) { this.showRewards(items); }
 *       protected override draw() { super.draw(); ...what only this one has }
 *     }
 *
 * Its scene is made with `drawPage`. A chooser of wishes is a `WishDialog`, packs are a `PackShop`, and the offer of a
 * limited time an `EventButton`.
 */
export abstract class DrawPage extends panel(
  {
    controls: {
      numCost: ItemNum,
      btnDraw1: Button,
      btnDraw2: Button,
      redDraw: Node,
      btnPacks: Area,
      redPacks: Node,
      btnRule: Button,
    },
  },
  SubPanel,
) {
  protected abstract readonly rules: DrawRules;
  /** None until the first answer. It is looked at before every frame: it searches nothing. */
  protected abstract get state(): DrawState | undefined;
  /** Both buttons share it: neither draws while the other one is at work. */
  private run!: DrawRun<() => void>;

  /** Those of a draw that the player has turned away from are in the bag, and not shown. */
  protected showRewards(items: readonly ItemData[], show = () => panels.CommonRewardPanel.show(items)) {
    this.run?.take(show);
  }

  protected override init() {
    const { ui, rules } = this;
    const { help, draws, answer, packs } = rules;
    this.run = new DrawRun(this, { show: (show) => show(), answer });
    [ui.btnDraw1, ui.btnDraw2].forEach((button, index) => {
      button.onClick = () => this.run.ask(draws[index]);
    });
    RedDots.bind(ui.redDraw, () => this.state?.redDraw ?? false);
    RedDots.bind(ui.redPacks, () => this.state?.redPacks ?? false);
    PanelLinks.bind(ui, { btnPacks: packs, btnRule: PanelLinks.toRules(help) });
  }

  protected override draw() {
    const { state, ui } = this;
    if (!state) return;
    const { cost, counts } = state;
    const openTip = () => Grid.onOpenTip(cost);
    set(ui.numCost, { iconTipShow: true, iconClickFun: openTip, bgClickFun: openTip, data: cost });
    [ui.btnDraw1, ui.btnDraw2].forEach((button, index) => {
      const label = button.childByName('txtCnt');
      if (label instanceof Label) label.text = counts[index];
    });
  }
}
