import { all, controlsIn, panel, register, rows } from '../../core/screen';
import { set } from '../../engine/set';
import { Label, Node } from '../../engine/ui';
import type { KingwarSaichengInfo } from '../../net/wire/records';

const rowControls = { imgToday: Node, ...all(Label, 'txtDay', 'txtDesc') };

/** What happens on each day of the tournament. */
export class KingWarFightStateDialog extends panel({
  scene: 'ui/panel/kingWarFight/KingWarFightStateDialog.scene',
  res: ['ui/com/kingWarFight.atlas'],
  mask: 0.5,
  dialog: true,
  controls: { list: rows(rowControls) },
}) {
  private days: readonly KingwarSaichengInfo[] = [];
  private today = 0;

  GC_KINGWAR_SAICHENG_QUERY(days: readonly KingwarSaichengInfo[], day: number) {
    this.days = days;
    this.today = day;
  }

  protected override init() {
    this.ui.list.renderHandler = (row, index, { desc1, desc2 }: KingwarSaichengInfo) => {
      const { imgToday, txtDay, txtDesc } = controlsIn(row, rowControls);
      imgToday.visible = index === this.today;
      txtDay.text = desc1;
      set(txtDesc, { text: desc2, wordWrap: true });
    };
  }

  protected override draw() {
    this.ui.list.array = this.days;
    this.ui.list.scrollTo(this.today);
  }
}

register({ KingWarFightStateDialog });
