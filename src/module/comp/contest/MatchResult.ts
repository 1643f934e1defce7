import { countDown } from '../../../core/Countdown';
import { all, once, panel } from '../../../core/screen';
import { BasePanel } from '../../../core/ui/BasePanel';
import { set } from '../../../engine/set';
import { Button, HtmlText, Label } from '../../../engine/ui';
import { announce } from './announce';
import { type Duel, DuelRow } from './DuelRow';

/** Until it closes by itself, in ms: the last second counts, too. */
const STAYS = 5999;

export interface Result {
  /** Which match it was, and how it ended. */
  duel: Duel;
  /** Markup, such as what has become of a bet. */
  text?: string;
  score?: string;
  /** Leads on to the contest; without it there is only a way out. */
  go?: () => void;
}

/**
 * Tells how a match has ended, for some seconds, after whatever the player does at the moment. One that is shown stays
 * with its own match:
 *
 *     export class SanjieResultDialog extends panel({ scene: '...' }, MatchResult) {
 *       GC_SANJIETOP_COMBAT_FINISH(...) {
 *         this.announce({ duel });
 *       }
 *     }
 */
export abstract class MatchResult extends panel(
  {
    scene: '',
    mask: 0.5,
    dialog: true,
    queued: true,
    controls: {
      duel: DuelRow,
      txtText: HtmlText,
      ...all(Label, 'txtTitle', 'txtScore', 'txtTime'),
      ...all(Button, 'btnYes', 'btnGo'),
    },
  },
  BasePanel,
) {
  /** Counts the seconds that are left. */
  protected readonly closing: string = '{1}秒后自动关闭界面';
  protected readonly format: (seconds: number) => string = String;
  private result: Result | undefined;
  private end = -1;

  protected announce(result: Result) {
    announce(() => {
      this.result = result;
      this.open();
    });
  }

  protected override init() {
    const { btnYes, btnGo } = this.ui;
    btnYes.onClick = () => this.close();
    once(btnGo, () => {
      this.result?.go?.();
      this.close();
    });
  }

  /** Its seconds count from when it is seen: its files may come late. */
  protected override onShow() {
    this.end = Date.now() + STAYS;
  }

  protected override draw() {
    const { ui, result } = this;
    if (!result) return;
    const { duel, text = '', score = '', go } = result;
    ui.txtTitle.text = duel.title ?? '';
    ui.duel.show({ ...duel, title: '' });
    ui.txtText.html = text;
    ui.txtScore.text = score;
    set(ui.btnGo, { visible: go !== undefined });
    set(ui.btnYes, { centerX: go ? -120 : 0 });
    countDown(ui.txtTime, this.end, { text: this.closing, format: this.format, onEnd: () => this.close() });
  }
}
