import { attach } from '../../../core/Attach';
import { enter } from '../../../core/Entrance';
import { all, getLang, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { timers } from '../../../engine/timers';
import { Label, Node } from '../../../engine/ui';
import type { ThroneInfo } from '../../../net/wire/records';
import { FigureView } from '../../comp/role/FigureView';
import { sizeOf } from './throneRules';
import { ZddHufaItem } from './ZddHufaItem';

/** A holder jumps onto his seat for so long, in ms. */
const JUMP_MS = 900;

/** One of the six seats: its holder and title, and the places of his protectors. */
export class ZddSeat extends widget({
  scene: 'client/jingji/zdd/ZddSeat.scene',
  controls: {
    figure: FigureView,
    ...all(Node, 'boxTitle', 'imgFight'),
    txtName: Label,
    ...all(ZddHufaItem, 'slot1', 'slot2', 'slot3'),
  },
}) {
  /** The sizes of the first seat, and how high its title floats. */
  private first = { figure: 1, title: 1, height: 0 };
  private slotX: readonly number[] = [];
  private seat: ThroneInfo | undefined;
  private canFight = false;
  private drawSlot: ((item: ZddHufaItem, slot: number) => void) | undefined;

  show(seat: ThroneInfo | undefined, canFight: boolean, drawSlot: (item: ZddHufaItem, slot: number) => void) {
    this.seat = seat;
    this.canFight = canFight;
    this.drawSlot = drawSlot;
    this.redraw();
  }

  /** The holder comes after a while; then his title and the mark of a challenge show, also where nobody came. */
  playEntrance(wait: number) {
    const { figure, boxTitle, imgFight } = this.ui;
    figure.visible = false;
    timers.once(wait, figure, () => {
      figure.visible = true;
      figure.play('jump1');
    });
    for (const part of [boxTitle, imgFight]) enter(part, { alpha: 0 }, { wait: wait + JUMP_MS, ms: 100, alpha: 1 });
  }

  protected override init() {
    const { figure, boxTitle, slot1, slot2, slot3 } = this.ui;
    this.first = { figure: figure.scaleX, title: boxTitle.scaleX, height: figure.y - boxTitle.y };
    this.slotX = [slot1.x, slot2.x, slot3.x];
  }

  protected override draw() {
    const { ui, seat, first } = this;
    const size = sizeOf(seat?.id ?? 0);
    ui.figure.setScale(first.figure * size.figure);
    ui.boxTitle.setScale(first.title * size.title).y = ui.figure.y - first.height * size.figure;
    const {
      body = 0,
      name = '',
      chenghaoIcon = 0,
      ownerUuid = '',
      tuTengBody: companion = 0,
      hufaCnt = 0,
    } = seat ?? {};
    ui.figure.show(body ? { body, companion } : null);
    attach(ui.boxTitle, 'title', chenghaoIcon && { effect: chenghaoIcon });
    set(ui.txtName, { raw: true, fit: true, text: name || getLang('虚位以待') });
    ui.imgFight.visible = this.canFight;
    [ui.slot1, ui.slot2, ui.slot3].forEach((item, slot) => {
      item.visible = ownerUuid !== '' && slot < hufaCnt;
      // Fewer than three lie in the middle, too.
      item.x = this.slotX[slot] + (this.slotX[2] - (this.slotX[hufaCnt - 1] ?? this.slotX[2])) / 2;
      if (item.visible) this.drawSlot?.(item, slot);
    });
  }
}
