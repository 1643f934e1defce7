import { attach } from '../../../core/Attach';
import { ActionName } from '../../../core/actor/ActionName';
import { ActionState } from '../../../core/actor/ActionState';
import { SpineActor } from '../../../core/actor/SpineActor';
import type { Action } from '../../../core/actor/SpineBody';
import { addLingshiObj } from '../../../core/display/lingshi';
import { urlFigure } from '../../../core/Skins';
import { Node } from '../../../engine/ui';

type Body = number | string;

export interface Figure {
  /** 0 is nobody. */
  body: Body;
  /** The form for pages, or the one for crowds. */
  form?: 'large' | 'small';
  /** What it does on and on; it stands without one. */
  action?: Action;
  /** What it does once before that. */
  first?: Action;
  /** He jumps in, and shows himself before he stands. His title comes once he has landed. */
  jumpsIn?: boolean;
  /** It looks the other way. */
  mirrored?: boolean;
  /** He falls, and lies there. */
  isDead?: boolean;
  /** Grey and motionless, like somebody who is yet to be won. */
  still?: boolean;
  /** The spirit that goes with a player; 0 for none. */
  companion?: Body;
  /** The effect of a player's title, over his head; 0 for none. */
  title?: Body;
}

const TITLE_GAP = 20;
/** So slow that nobody lives to see him move. */
const STILL = 1e-21;

/**
 * Somebody who stands on a page, on the node's own spot: `x` and `y` are where his feet are, and the node's scale is
 * his size. He is there as long as the node is on the stage; nobody has to dispose him.
 *
 *     this.ui.figure.show({ body: hero.body, form: 'large', first: 'show' });
 */
export class FigureView extends Node {
  /** He is still jumping in. */
  isInAir = false;
  private readonly actor = this.addChild(new SpineActor());
  private figure: Figure | null = null;

  constructor() {
    super();
    this.hitArea = { contains: (x, y) => this.actor.hitArea?.contains(x, y) ?? false };
    this.actor.on('resize', this.drawTitle, this);
  }

  /** Whoever is shown already goes on with what he does. */
  show(figure: Figure | null) {
    if (JSON.stringify(figure) === JSON.stringify(this.figure)) return;
    this.figure = figure;
    if (this.onStage) this.start();
  }

  /** Does something once. */
  play(action: Action, done?: () => void) {
    this.actor.play(action, false, done);
  }

  protected override onEnter() {
    this.start();
  }

  protected override onLeave() {
    this.actor.disable();
    addLingshiObj(this, 0);
  }

  private start() {
    const { actor, figure } = this;
    actor.disable();
    this.isInAir = Boolean(figure?.body && figure.jumpsIn);
    this.drawTitle();
    addLingshiObj(this, (figure?.body && figure.companion) || 0);
    if (!figure?.body) return;
    const { action = ActionName.STAND, mirrored, still = false, isDead } = figure;
    const first = isDead ? ActionName.DEAD : figure.first;
    actor.loadBody(bodyOf(figure));
    actor.setWay(mirrored ? 1 : -1);
    actor.defaultStandAction = action;
    actor.state = isDead ? ActionState.DEAD : ActionState.STAND;
    actor.play(first ?? action, first === undefined, undefined, 0, still ? STILL : 1);
    actor.gray = still;
    actor.show();
    if (this.isInAir) this.play(ActionName.JUMP, () => this.land());
  }

  private land() {
    this.isInAir = false;
    this.drawTitle();
    this.play(ActionName.SHOW);
  }

  private drawTitle() {
    const { actor, figure } = this;
    const effect = figure?.body && !this.isInAir && figure.title;
    attach(this, 'title', effect && { effect, x: 0, y: -actor.height - TITLE_GAP });
  }
}

function bodyOf({ body, form }: Figure) {
  if (form === 'large') return urlFigure(body);
  return form === 'small' ? `${body}s` : body;
}
