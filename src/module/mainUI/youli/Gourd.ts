import { ActionName } from '../../../core/actor/ActionName';
import { EffectActor } from '../../../core/actor/EffectActor';
import type { Node } from '../../../engine/ui';
import type { BattleInfo } from '../../../net/wire/records';
import { isFull, isPlenty } from './campaignRules';

const BODY = 602001;
const OVERFLOW = 602002;
const PLACE = { x: 78, y: 150 };

/** Each action has a second form, for a gourd that is full. */
type Act = 'idle' | 'click' | 'gold';

/** The gourd in which everything collects that is won on the way. */
export class Gourd {
  private readonly body = makeEffect();
  private readonly overflow = makeEffect();
  private isFull = false;

  constructor(
    box: Node,
    private readonly onOpened: () => void,
  ) {
    box.addChildAt(this.body, 0);
    box.addChildAt(this.overflow, 1);
  }

  show(info: BattleInfo) {
    this.isFull = isFull(info);
    this.body.loadBody(BODY);
    if (!this.isOpening) this.rest();
    if (isPlenty(info)) {
      this.overflow.loadBody(OVERFLOW);
      this.overflow.play(ActionName.ANIMATION);
    } else this.overflow.disable();
  }

  /** The player has tapped it. Nothing that happens before it has opened may take that back. */
  click() {
    if (!this.isOpening) this.act('click', 2, this.open);
  }

  /** Something has fallen into it. */
  take() {
    if (!this.isOpening) this.act('gold', 1.5, this.rest);
  }

  hide() {
    this.body.disable();
    this.overflow.disable();
  }

  private readonly rest = () => this.body.play(this.formOf('idle'));

  private readonly open = () => {
    this.rest();
    this.onOpened();
  };

  private get isOpening() {
    return this.body.actionEndFun === this.open;
  }

  private act(act: Act, rate: number, done: () => void) {
    this.body.play(this.formOf(act), false, done, 0, rate);
  }

  private formOf(act: Act) {
    return this.isFull ? `${act}1` : act;
  }
}

function makeEffect() {
  const effect = new EffectActor();
  effect.mouseEnabled = false;
  return effect.setPos(PLACE.x, PLACE.y);
}
