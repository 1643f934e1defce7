import { all, getLang, widget } from '../../../../core/screen';
import { toChinesNum } from '../../../../core/text';
import { set } from '../../../../engine/set';
import { Image, Label, Node } from '../../../../engine/ui';
import type { ShenmoHaoliListInfo } from '../../../../net/wire/records';

const stages: Record<number, number> = { 2: 1, 3: 2, 5: 3, 6: 4, 7: 5 };
const pictures: Record<number, string> = { 2: 'day2', 3: 'day2', 5: 'day5', 6: 'day5' };

/** The picture of a day's pack. Those without a stage open when their day has come. */
export function packPicture(day: number, isOpen: boolean) {
  const chest = `day1_${isOpen ? 'open' : 'close'}`;
  const name = day === 1 || day === 4 ? chest : (pictures[day] ?? 'day7');
  return `ui/com/huodong/shenmoHaoli/hyhl_${name}.png`;
}

/** A day with its pack. */
export class ShenmoHaoliItem extends widget({
  scene: 'ui/panel/yunying/huodong/wish/ShenmoHaoliItem.scene',
  controls: { imgPack: Image, ...all(Label, 'txtDay', 'txtStage'), ...all(Node, 'imgGot', 'imgSelect') },
}) {
  private pack: ShenmoHaoliListInfo | undefined;
  private isOpen = false;
  private isChosen = false;

  show(pack: ShenmoHaoliListInfo | undefined, nowDay: number, isChosen: boolean) {
    this.visible = pack !== undefined;
    this.pack = pack;
    this.isOpen = pack !== undefined && nowDay >= pack.day;
    this.isChosen = isChosen;
    this.redraw();
  }

  protected override draw() {
    const { ui, pack, isOpen, isChosen } = this;
    if (!pack) return;
    const stage = stages[pack.day];
    ui.txtDay.text = getLang('第{1}天', [toChinesNum(pack.day)]);
    ui.imgPack.skin = packPicture(pack.day, isOpen);
    ui.imgGot.visible = pack.isBuy === 1;
    ui.imgSelect.visible = isChosen;
    set(ui.txtStage, { text: stage ? getLang('{1}转', [stage]) : '', color: isOpen ? '#f4f0d7' : '#b5b4a8' });
  }
}
