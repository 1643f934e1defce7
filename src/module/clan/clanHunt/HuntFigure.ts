import { set } from '../../../engine/set';
import { timers } from '../../../engine/timers';
import { Label, Node } from '../../../engine/ui';
import type { RoleBase } from '../../../net/wire/records';
import { FigureView } from '../../comp/role/FigureView';

const SCALE = 0.4;
const NAME_Y = -196;
const NAME_WIDTH = 130;
const JUMP_MS = 700;

/** One of those who hunt: he stands on his spot, his name above him. */
export class HuntFigure extends Node {
  private readonly figure = this.addChild(new FigureView());
  private readonly nameText = this.addChild(new Label()).setPos(-NAME_WIDTH / 2, NAME_Y);

  /** His turn to jump in is still to come. */
  private isAwaited = false;

  constructor(isOwn: boolean, x: number, y: number) {
    super();
    this.setPos(x, y);
    this.mouseEnabled = false;
    // The own ones look to the right, and their companions stand behind them, too.
    set(this.figure, { scaleX: isOwn ? -SCALE : SCALE, scaleY: SCALE });
    const look = { width: NAME_WIDTH, align: 'center', fontSize: 16, stroke: 3, strokeColor: '#f3ead6' } as const;
    set(this.nameText, look, { raw: true, fit: true, color: isOwn ? '#b25e50' : '#5782a5' });
  }

  show(role: RoleBase | undefined) {
    this.visible = role !== undefined && !this.isAwaited;
    this.nameText.text = role?.name ?? '';
    const { body = 0, tuTengBody: companion = 0 } = role ?? {};
    this.figure.show(role ? { body, form: 'small', companion } : null);
  }

  /** Jumps in, so many ms from now. */
  jumpIn(delay: number) {
    if (!this.visible) return;
    this.isAwaited = true;
    this.visible = false;
    this.nameText.visible = false;
    const jump = () => {
      this.isAwaited = false;
      this.visible = true;
      this.figure.play('jump1');
    };
    timers.once(delay, this, jump, { key: 'jump' });
    timers.once(delay + JUMP_MS, this, () => set(this.nameText, { visible: true }), { key: 'name' });
  }

  protected override onLeave() {
    timers.clearAll(this);
    this.isAwaited = false;
    this.nameText.visible = true;
  }
}
