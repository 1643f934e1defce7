import { Area, all, getLang, panel, register, several } from '../../../../core/screen';
import { Button, Label, Node } from '../../../../engine/ui';
import type { ShenmoHaoliInfo } from '../../../../net/wire/records';
import { ActivityPage } from '../../../comp/activity/ActivityPage';
import { PriceButton } from '../../../comp/feature/PriceButton';
import { Grids } from '../../../comp/grid/Grids';
import { FigureView } from '../../../comp/role/FigureView';
import { ShenmoHaoliItem } from './ShenmoHaoliItem';

/** A pack for each day of the event. */
export class ShenmoHaoliPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/wish/ShenmoHaoliPanel.scene',
    controls: {
      ...all(Label, 'txtTime', 'txtDay'),
      ...all(Button, 'btnLeft', 'btnRight'),
      days: several(1, Area, ShenmoHaoliItem),
      ...all(Node, 'imgGot'),
      figure: FigureView,
      items: Grids,
      price: PriceButton,
    },
  },
  ActivityPage<ShenmoHaoliInfo>,
) {
  private chosen = 0;

  GC_ABS_SHENMOHAOLI_QUERY(info: ShenmoHaoliInfo) {
    return this.take(info);
  }

  protected override init() {
    const { ui } = this;
    ui.btnLeft.onClick = () => this.choose(this.chosen - 1);
    ui.btnRight.onClick = () => this.choose(this.chosen + 1);
    ui.days.children.forEach((cell, index) => {
      cell.onClick = () => this.choose(index);
    });
  }

  /** Without a pack for today the first one is seen. */
  protected override onShow() {
    const { list, nowDay, heroID } = this.info;
    this.chosen = Math.max(
      0,
      list.findIndex(({ day }) => day === nowDay),
    );
    this.ui.figure.show(heroID ? { body: heroID, form: 'large', first: 'show' } : null);
  }

  protected override draw() {
    const { ui, info, chosen } = this;
    const { list, nowDay } = info;
    const pack = list[chosen];
    this.drawHeader({ time: ui.txtTime }, { text: '{1}后结束', stays: true });
    ui.days.children.forEach((cell, index) => {
      (cell as ShenmoHaoliItem).show(list[index], nowDay, index === chosen);
    });
    ui.txtDay.text = pack ? getLang('活动第{1}天可购买', [pack.day]) : '';
    ui.items.data = pack?.reward ?? [];
    ui.imgGot.visible = pack?.isBuy === 1;
    ui.price.visible = pack !== undefined && pack.isBuy === 0 && nowDay >= pack.day;
    if (pack) ui.price.show({ buyItem: pack.buyItem });
  }

  private choose(index: number) {
    if (!this.info.list[index]) return;
    this.chosen = index;
    this.redraw();
  }
}

register({ ShenmoHaoliPanel });
