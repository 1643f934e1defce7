import { attach } from '../../../../core/Attach';
import { addEff } from '../../../../core/actor/effects';
import { setShakeY } from '../../../../core/display/shake';
import { set } from '../../../../engine/set';
import { tween, tweens } from '../../../../engine/tweens';
import { Image, Label, Node } from '../../../../engine/ui';
import type { ItemData } from '../../../../net/wire/records';
import { Grid } from '../../../comp/grid/Grid';

export const PIECE = { width: 100, height: 89 };
const FLIP_MS = 200;
const FADE_MS = 100;
const ARROW_Y = 20;
const TURNED = '601021';
const BIG_MARK = { skin: 'ui/cn/common/font_dajiang.png', x: 10, y: -6 };

/** A piece of the temple's board: face down, a reward, or the way to the next level. */
export class SMNode extends Node {
  readonly back = this.addChild(new Image());
  readonly next = this.addChild(new Node());
  private readonly slot = this.addChild(new Grid());
  private readonly arrow = this.next.addChild(new Image('client/com/common/cm_btn_jiantou_you.png'));

  constructor() {
    super();
    this.setSize(PIECE.width, PIECE.height);
    this.back
      .setSize(PIECE.width, PIECE.height)
      .setAnchor(0.5, 0)
      .setPos(PIECE.width / 2, 0);
    this.slot.setScale(0.76).setPos(8, 2);
    this.next.setSize(PIECE.width, PIECE.height);
    const look = {
      width: PIECE.width,
      y: 56,
      align: 'center',
      font: 'MyFont',
      fontSize: 26,
      color: '#ffe9a8',
    } as const;
    this.next.addChild(set(new Label('下一局'), look, { stroke: 4 }));
    this.arrow
      .setSize(44, 38)
      .setAnchor(0.5)
      .setPos(PIECE.width / 2, ARROW_Y);
  }

  show(back: string, item: ItemData | undefined, isBig: boolean, leadsOn: boolean) {
    tweens.stop(this.back);
    this.back.skin = back;
    set(this.back, { visible: !item, alpha: 1, scaleX: 1 });
    this.next.visible = leadsOn;
    this.slot.visible = item !== undefined && !leadsOn;
    this.slot.data = item ?? null;
    attach(this, 'big', isBig && !leadsOn && BIG_MARK);
    this.calm();
    if (leadsOn) this.beckon();
  }

  /** Turns over, and then asks for what lies there. */
  flip(done: () => void) {
    tween(this.back, { scaleX: -1 }, FLIP_MS, { replace: true, ease: 'cubicIn', done });
  }

  sparkle() {
    addEff(this, TURNED, PIECE.width / 2, PIECE.height / 2, 0, 1, 0.5);
  }

  /** Shows what lay there all the time. */
  reveal(item: ItemData) {
    this.sparkle();
    this.slot.data = item;
    const show = () => {
      this.slot.visible = true;
      this.back.visible = false;
    };
    tween(this.back, { alpha: 0 }, FADE_MS, { replace: true, done: show });
  }

  cover(back: string) {
    this.sparkle();
    this.slot.visible = false;
    this.next.visible = false;
    attach(this, 'big', false);
    set(this.back, { skin: back, visible: true, alpha: 0, scaleX: 1 });
    tween(this.back, { alpha: 1 }, FADE_MS, { replace: true });
  }

  protected override onLeave() {
    tweens.stop(this.back);
    this.calm();
  }

  /** The arrow shakes for as long as it is seen. */
  private beckon() {
    setShakeY(this.arrow, 20, 100, () => this.beckon());
  }

  private calm() {
    tweens.stop(this.arrow);
    this.arrow.y = ARROW_Y;
  }
}
