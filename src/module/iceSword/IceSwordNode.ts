import { ActionName } from '../../core/actor/ActionName';
import { EffectActor } from '../../core/actor/EffectActor';
import { SpineActor } from '../../core/actor/SpineActor';
import { Global } from '../../core/Global';
import { set } from '../../engine/set';
import { Image, Label, Node } from '../../engine/ui';
import type { IceSwordPointInfo } from '../../net/wire/records';

const SIZE = 100;
const ARROW_Y = -40;

/** A place on the icy path: a treasure or an enemy. */
export class IceSwordNode extends Node {
  private readonly arrow = this.addChild(new Image('ui/com/iceSword/l_image_jiantou1.png'));
  private readonly plate = this.addChild(new Image('ui/com/iceSword/l_frame_mingchengdi2.png'));
  private readonly title = this.plate.addChild(new Label());
  private body: SpineActor | undefined;
  private isBox = false;
  /** Who waits for the end of its last show. */
  private readonly waiting: (() => void)[] = [];

  constructor() {
    super();
    this.setSize(SIZE, SIZE);
    this.arrow.setAnchor(0.5, 0).setPos(SIZE / 2, ARROW_Y).visible = false;
    this.plate.x = SIZE;
    const column = { width: 22, height: 80, wordWrap: true, align: 'center', valign: 'middle' } as const;
    set(this.title, { ...column, font: Global.font2, fontSize: 22, color: '#2d2f30', centerX: 0, centerY: 0 });
  }

  setData({ x, y, name, boxBody, fightBody, rate }: IceSwordPointInfo) {
    this.setPos(x, y);
    this.body?.destroy();
    this.isBox = boxBody !== 0;
    this.plate.visible = !this.isBox && fightBody !== 0;
    this.title.text = name;
    this.body = this.isBox ? makeBox(boxBody) : fightBody ? makeEnemy(fightBody) : undefined;
    if (!this.body) return;
    this.body.setPos(SIZE / 2, SIZE).setScale(rate / 100);
    this.addChildAt(this.body, 0).on('resize', () => this.raiseArrow());
  }

  /** Shows where the player is to go on. */
  set isNext(isNext: boolean) {
    this.arrow.visible = isNext && this.plate.visible;
  }

  /** The last show: the enemy falls, the box opens. It comes once, whoever asks for it. */
  end(done: () => void) {
    this.onClick = undefined;
    this.plate.visible = false;
    this.arrow.visible = false;
    this.waiting.push(done);
    if (this.waiting.length > 1) return;
    const { body } = this;
    // Nobody waits for a figure that he hasn't seen yet.
    if (!body || body.isComing) this.clear();
    else body.play(this.isBox ? ActionName.SHOW : ActionName.DEAD, false, () => this.clear());
  }

  /** It points at the head of whoever stands there, however tall he is. */
  private raiseArrow() {
    const { arrow, body } = this;
    if (body) arrow.y = Math.min(ARROW_Y, SIZE - body.height * body.bodyScale - arrow.height);
  }

  private clear() {
    this.body?.destroy();
    this.body = undefined;
    for (const done of this.waiting.splice(0)) done();
  }
}

function makeBox(id: number) {
  const box = new EffectActor();
  box.loadBody(id);
  box.play(ActionName.STAND);
  return box;
}

function makeEnemy(id: number) {
  const enemy = new SpineActor();
  enemy.loadBodySmall(id);
  enemy.play(ActionName.SHOW, false);
  enemy.show();
  return enemy;
}
