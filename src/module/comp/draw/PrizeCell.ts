import { attach } from '../../../core/Attach';
import { getLang } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Label, Node } from '../../../engine/ui';
import type { PrizeEntry } from '../../../net/wire/records';
import { Grid } from '../grid/Grid';

const WIDTH = 120;

const FOLDER = 'ui/cn/huodong/huiCui/';
/** By `showFlag`: the greatest prize, and a rare one. */
const flags = ['', `${FOLDER}icon_dajiang.png`, `${FOLDER}icon_xiyou.png`];

/** A prize on a wheel: what it is, and how rare. */
export class PrizeCell extends Node {
  /** Whether it tells how many of the prize are left, where they run out. */
  protected readonly tellsLeft: boolean = false;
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
  setData(prize: PrizeEntry | undefined) {
    this.visible = prize !== undefined;
    if (!prize) return;
    const { item, showFlag, leftCnt } = prize;
    this.slot.data = item;
    const skin = this.flagOf(showFlag);
    attach(this, 'flag', skin && { skin, x: 0, y: -8 });
    this.count.text = this.tellsLeft && leftCnt !== -1 ? getLang('剩余：{1}次', [leftCnt]) : '';
  }

  protected flagOf(showFlag: number): string | undefined {
    return flags[showFlag];
  }
}

/** The prizes that lie on a wheel, in the order of their places. The others are only told of. */
export const onWheel = (prizes: readonly PrizeEntry[]) =>
  prizes.filter(({ index }) => index).sort((one, other) => one.index - other.index);

/** All of them, as they are told of. */
export const inOrder = (prizes: readonly PrizeEntry[]) =>
  [...prizes].sort((one, other) => one.order - other.order || one.item.id - other.item.id);
