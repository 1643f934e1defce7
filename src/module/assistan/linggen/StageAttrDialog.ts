import { panel, rows } from '../../../core/screen';
import { BasePanel } from '../../../core/ui/BasePanel';
import { Label } from '../../../engine/ui';
import { type MarkedLine, markedLine, showLines } from '../../comp/feature/markedLines';

const look = {
  marks: ['ui/com/assistan/linggen/icon_mark1.png', 'ui/com/assistan/linggen/icon_mark2.png'],
  colors: ['#508769', '#9f9c91'],
} as const;

/** Tells what every level of something gives; those that are reached stand out. */
export abstract class StageAttrDialog extends panel(
  {
    scene: 'ui/panel/assistan/linggen/LinggenGongmingAttrDialog.scene',
    res: ['ui/com/assistan/linggen.atlas'],
    dialog: true,
    controls: { txtTitle: Label, list: rows(markedLine) },
  },
  BasePanel,
) {
  private lines: readonly MarkedLine[] = [];

  protected abstract readonly title: string;

  protected showLines(lines: readonly MarkedLine[]) {
    this.lines = lines;
  }

  protected override draw() {
    const { txtTitle, list } = this.ui;
    txtTitle.text = this.title;
    showLines(list, this.lines, look);
  }
}
