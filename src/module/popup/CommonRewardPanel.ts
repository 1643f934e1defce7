import { attach } from '../../core/Attach';
import { enter } from '../../core/Entrance';
import { urlIcon } from '../../core/Skins';
import { SoundManager } from '../../core/SoundManager';
import { all, getLang, panel, panels, register, seeFirst } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { txtNum } from '../../core/text';
import { PopupQueue } from '../../core/ui/PopupQueue';
import { BagModel } from '../../data/BagModel';
import type { Press } from '../../engine/input';
import { set } from '../../engine/set';
import { Button, HtmlText, Image, Label, Node } from '../../engine/ui';
import type { DrawResult, ItemData } from '../../net/wire/records';
import { GridList } from '../comp/grid/GridList';
import { listSize } from '../comp/grid/listSize';
import { Cost } from '../comp/item/Cost';
import { GuideManager } from '../guide/GuideManager';

/**
 * A second button, for what has brought the reward: its label, what it costs, what it does, and how many of the cost the
 * player has where that isn't in the bag.
 */
export type Again = [label: string, cost: ItemData, act: () => void, owned?: () => number];

/** One line begins here; more lines end where that one does. */
const TEXT_Y = 330;
const TEXT_END = 360;

/** What the player has won. */
export class CommonRewardPanel extends panel({
  scene: 'ui/panel/popup/CommonRewardPanel.scene',
  res: ['res/spine/600010.png', 'res/spine/600011.png'],
  name: 'commReward',
  mask: 0.8,
  queued: true,
  controls: {
    spFx: Node,
    gridList: GridList,
    txtDes: HtmlText,
    spBtn: Node,
    ...all(Button, 'btn1', 'btn2'),
    imgTen: Image,
    txtTen: Label,
  },
}) {
  /** Heroes who were won; they wait for the message that shows them. */
  listShowHero: readonly DrawResult[] = [];

  protected readonly sound: number | string = 104;
  protected order: (one: ItemData, other: ItemData) => number = BagModel.itemSort;
  private items: readonly ItemData[] = [];
  private text = '';
  private again: Again | null = null;

  /** While the panel shows another reward, this one takes its place. */
  show(
    items: readonly ItemData[],
    onClose: (() => void) | null = null,
    text = '',
    _leftTopIcon = false,
    again: Again | null = null,
  ) {
    this.items = [...items].sort(this.order);
    this.onceClosed(onClose);
    this.text = text;
    this.again = again;
    if (this.inStage()) this.showNext();
    else this.open();
    if (this.isCovered) this.comeForward();
    SoundManager.playSound(this.sound);
  }

  /** Presents each hero, one after the other, and then the items. Other popups wait for all of it. */
  showHero(heroes: readonly DrawResult[], items: readonly ItemData[]) {
    const isPresenting = panels.HeroTip.isOpen && PopupQueue.ins.isOpen;
    if (isPresenting) PopupQueue.ins.push(() => this.present(heroes, items));
    else this.present(heroes, items);
  }

  protected override init() {
    const { spFx, gridList, txtDes, btn1 } = this.ui;
    btn1.label = '确定';
    set(gridList, { showName: true, itemNameColor: '#644734', itemNameSize: 22 });
    set(txtDes, { x: 53, width: 400, align: 'center' });
    set(txtDes, { fontSize: 22, color: '#626470', stroke: 2, strokeColor: '#e3dcc3' });
    const middle = { x: 250, y: 1020 };
    attach(spFx, 'ground', { effect: 600010, first: 0, action: 'idle', rate: 1.5, ...middle });
    attach(spFx, 'title', { effect: 600011, first: 0, action: null, rate: 1.5, ...middle });
    attach(spFx, 'sparks', { effect: 600003, delay: 300, ...middle });
    this.onClick = () => this.close();
  }

  protected override onShow() {
    this.drawReward();
    this.drawAgain();
    this.playEntrance();
    GuideManager.check(GuideEvent.COMMREWARD_OPEN);
  }

  protected override onClose() {
    GuideManager.check(GuideEvent.COMMREWARD_CLOSE);
  }

  protected repeat(act: () => void) {
    this.close();
    act();
  }

  /** `turn` keeps the other popups waiting, whatever else shows and closes meanwhile. */
  private present([hero, ...others]: readonly DrawResult[], items: readonly ItemData[], turn = {}) {
    if (hero) {
      panels.HeroTip.open(hero, () => this.present(others, items, turn));
      if (panels.HeroTip.isOpen) PopupQueue.ins.setOpen(turn, panels.HeroTip);
      return;
    }
    if (items.length) this.show(items);
    PopupQueue.ins.shift(turn);
  }

  private drawReward() {
    // It may have come in place of another one.
    seeFirst(this, this.items);
    const { gridList, txtDes } = this.ui;
    const { width, height } = listSize(this.items.length);
    txtDes.html = this.text;
    txtDes.y = Math.min(TEXT_Y, TEXT_END - txtDes.contentHeight);
    gridList.list.setSize(width, height).setPos(250 - width / 2, 140 - height / 2);
    gridList.data = this.items;
  }

  private drawAgain() {
    const { spBtn, btn2, imgTen, txtTen } = this.ui;
    spBtn.visible = this.again !== null;
    if (!this.again) return;
    const [label, cost, act, owned] = this.again;
    btn2.label = getLang(label);
    btn2.onClick = (press: Press) => {
      press.stop();
      this.repeat(act);
    };
    imgTen.skin = urlIcon(cost.icon);
    Cost.follow(txtTen, cost, { owned }, (count, isShort) => {
      txtTen.text = `${txtNum(count)}/${txtNum(cost.cnt)}`;
      txtTen.color = isShort ? '#fd5e48' : '#e3d6a2';
    });
  }

  /** Another reward takes the place of the one that shows. */
  protected showNext() {
    this.drawReward();
    this.drawAgain();
  }

  protected playEntrance() {
    const { gridList, txtDes } = this.ui;
    enter(txtDes, { alpha: 0 }, { wait: 200, ms: 80, alpha: 1 });
    gridList.list.comeIn((cell, index) => {
      const start = { wait: 200 + 40 * index, ms: 0, alpha: 0.6 };
      enter(cell, { alpha: 0, scale: 0.4 }, start, { ms: 80, alpha: 1, scale: 1, ease: 'backInOut' });
    });
  }
}

register({ CommonRewardPanel });
