import { attach } from '../../../core/Attach';
import { getLang } from '../../../core/LangManager';
import { Node } from '../../../engine/node';
import { set } from '../../../engine/set';
import { Label } from '../../../engine/text/Label';
import type { PrizeEntry } from '../../../net/wire/records';
import { Grid } from '../grid/Grid';

const WIDTH = 120;

/** By `showFlag`: the greatest prize, and a rare one. */
const flags = ['', 'ui/cn/common/font_dajiang.png', 'ui/cn/common/font_xiyou.png'];

/** A prize on a wheel: what it is, how rare, and how many of it are left. */
export class PrizeCell extends Node {
  private readonly slot = this.addChild(new Grid());
  private readonly count = this.addChild(new Label());

  constructor() {
    super();
    this.setSize(WIDTH, WIDTH);
    this.slot.setPos(5, 5);
    set(this.count, { y: 112, width: WIDTH, align: 'center', fontSize: 18, color: '#f1e2bb', stroke: 3, fit: true });
    this.count.strokeColor = '#3a2a1c';
  }

  /** Nothing where there is no prize for it. */
  show(prize: PrizeEntry | undefined, tellsLeft = false) {
    this.visible = prize !== undefined;
    if (!prize) return;
    const { item, showFlag, leftCnt } = prize;
    this.slot.data = item;
    const skin = flags[showFlag];
    attach(this, 'flag', skin && { skin, x: 0, y: -8 });
    this.count.text = tellsLeft && leftCnt !== -1 ? getLang('剩余：{1}次', [leftCnt]) : '';
  }
}

/** The prizes that lie on a wheel, in the order of their places. The others are only told of. */
export const onWheel = (prizes: readonly PrizeEntry[]) =>
  prizes.filter(({ index }) => index).sort((one, other) => one.index - other.index);

/** All of them, as they are told of. */
export const inOrder = (prizes: readonly PrizeEntry[]) =>
  [...prizes].sort((one, other) => one.order - other.order || one.item.id - other.item.id);
