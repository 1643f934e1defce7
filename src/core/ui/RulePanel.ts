import { ScrollPanel } from '../../engine/controls/ScrollPanel';
import { Node } from '../../engine/node';
import { set } from '../../engine/set';
import { HtmlText } from '../../engine/text/HtmlText';
import { Label } from '../../engine/text/Label';
import { CG_HELP_MISC_QUERY } from '../../net/wire/senders/core';
import { panel, register } from '../panel';

/** The frame above and below the text, and how tall the whole may grow. */
const FRAME_HEIGHT = 105;
const MOST_HEIGHT = 438;

/** The rules of a feature, as the server tells them. */
export class RulePanel extends panel({
  scene: 'ui/panel/popup/RulePanel.scene',
  res: ['ui/com/tip.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { box: Node, txtTitle: Label, panel: ScrollPanel, txtHtml: HtmlText },
}) {
  private title = '';
  private content = '';

  /** Asks for the rules of a `HelpType`; the panel opens with the answer. */
  show(helpType: number) {
    CG_HELP_MISC_QUERY(helpType);
  }

  GC_HELP_MISC_QUERY(_helpType: number, title: string, content: string) {
    this.title = title;
    this.content = content;
  }

  protected override init() {
    this.ui.panel.elasticDistance = 100;
    set(this.ui.txtHtml, { fontSize: 24, color: '#868583', lineHeight: 30, width: 510 });
  }

  protected override draw() {
    const { box, txtTitle, panel, txtHtml } = this.ui;
    txtTitle.text = this.title;
    txtHtml.html = this.content;
    box.height = Math.min(txtHtml.contentHeight + FRAME_HEIGHT, MOST_HEIGHT);
    panel.scrollValue = 0;
  }
}

register({ RulePanel });
