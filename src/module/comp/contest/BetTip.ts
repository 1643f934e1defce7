import { once, panel } from '../../../core/screen';
import { BasePanel } from '../../../core/ui/BasePanel';
import { Button, HtmlText } from '../../../engine/ui';
import type { ItemData } from '../../../net/wire/records';
import { Grids } from '../grid/Grids';
import { FigureView } from '../role/FigureView';
import { announce } from './announce';

/** Who calls. */
const HERALD = 3014;

interface Call {
  /** Markup. */
  text: string;
  /** What can be won. */
  items: readonly ItemData[];
  go: () => void;
}

/** Calls the player to the bets of a contest that begin, after whatever he does at the moment. */
export abstract class BetTip extends panel(
  {
    scene: '',
    mask: 0.5,
    dialog: true,
    queued: true,
    controls: { figure: FigureView, grids: Grids, txtTalk: HtmlText, btnGo: Button },
  },
  BasePanel,
) {
  private call: Call | undefined;

  protected announce(call: Call) {
    announce(() => {
      this.call = call;
      this.open();
    }, this);
  }

  protected override init() {
    once(this.ui.btnGo, () => {
      this.call?.go();
      this.close();
    });
  }

  protected override draw() {
    this.ui.figure.show({ body: HERALD });
    this.ui.grids.data = this.call?.items ?? [];
    this.ui.txtTalk.html = this.call?.text ?? '';
  }
}
