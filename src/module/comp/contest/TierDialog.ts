import { getLang, panel, rows } from '../../../core/screen';
import { font, greenColor } from '../../../core/text';
import { BasePanel } from '../../../core/ui/BasePanel';
import { HtmlText } from '../../../engine/ui';
import { showTiers, type Tier, TierRow } from './TierRow';

/** A line in which {1} says that rewards come by mail. */
export const byMail = (line: string) => getLang(line, [font(getLang('邮件发送'), greenColor, 22)]);

/** What the ranks of a contest get when it is over, with a line that says how. Its messages store with `take`. */
export abstract class TierDialog extends panel(
  { scene: '', mask: 0.5, dialog: true, controls: { list: rows(TierRow), txtNote: HtmlText } },
  BasePanel,
) {
  private tiers: readonly Tier[] = [];
  private note = '';

  /** `note` is markup. */
  protected take(tiers: readonly Tier[], note: string) {
    this.tiers = tiers;
    this.note = note;
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    this.ui.txtNote.html = this.note;
    showTiers(this.ui.list, undefined, this.tiers, 0);
  }
}
