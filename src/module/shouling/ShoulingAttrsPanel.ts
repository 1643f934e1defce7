import { Global } from '../../core/Global';
import { getLang, panel, register, rows } from '../../core/screen';
import { Label } from '../../engine/ui';
import type { PerfectAttr } from './gear';
import { ShoulingAttrsItem } from './ShoulingAttrsItem';
import { SidewaysPanel } from './SidewaysPanel';

/** The perfect attributes that gear of a quality can have. */
export class ShoulingAttrsPanel extends panel(
  {
    scene: 'ui/panel/shouling/ShoulingAttrsPanel.scene',
    name: 'shoulingAttrs',
    mask: 0.6,
    dialog: true,
    controls: { list: rows(ShoulingAttrsItem), txtDesc: Label },
  },
  SidewaysPanel,
) {
  private color = 0;
  private entries: readonly PerfectAttr[] = [];

  /** Opens with the answer. */
  show(_id: number, color: number) {
    this.color = color;
  }

  GC_SHOULING_WASH_PERFECT_PREVIEW(entries: readonly PerfectAttr[]) {
    this.entries = entries;
    this.open();
  }

  protected override init() {
    this.ui.list.renderHandler = (row, _index, entry) => (row as ShoulingAttrsItem).setData(entry as PerfectAttr);
  }

  protected override draw() {
    this.ui.list.array = this.entries;
    this.ui.txtDesc.text = getLang('{1}兽灵可洗练出的完美属性', [Global.rareName[this.color] ?? '']);
  }
}

register({ ShoulingAttrsPanel });
