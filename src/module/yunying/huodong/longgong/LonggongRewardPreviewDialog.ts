import { controlsIn, getLang, panel, register, rows } from '../../../../core/screen';
import { Label } from '../../../../engine/ui';
import type { AbsCaishenDoubleInfo } from '../../../../net/wire/records';
import { GridList } from '../../../comp/grid/GridList';

const rowParts = { txtDay: Label, items: GridList };

/** What can be doubled on which day, and what was. */
export class LonggongRewardPreviewDialog extends panel({
  scene: 'ui/panel/yunying/huodong/longgong/LonggongRewardPreviewDialog.scene',
  mask: 0.5,
  dialog: true,
  controls: { list: rows(rowParts) },
}) {
  private days: readonly AbsCaishenDoubleInfo[] = [];

  GC_ABS_CAISHEN_DOUBLE_VIEW(_absID: number, days: readonly AbsCaishenDoubleInfo[]) {
    this.days = days;
  }

  protected override init() {
    this.ui.list.renderHandler = (row, _index, { day, items, addItem }: AbsCaishenDoubleInfo) => {
      const { txtDay, items: slots } = controlsIn(row, rowParts);
      txtDay.text = getLang('第{1}天可选道具', [day]);
      slots.marksOf = ({ id }) => ({ select: id === addItem?.id });
      slots.data = items;
      slots.list.scrollValue = 0;
    };
  }

  protected override draw() {
    this.ui.list.array = this.days;
  }
}

register({ LonggongRewardPreviewDialog });
