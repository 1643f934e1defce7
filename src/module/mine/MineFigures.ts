import { ActionName } from '../../core/actor/ActionName';
import { SpineActor } from '../../core/actor/SpineActor';
import { tweenChain, tweens } from '../../engine/tweens';
import { Node } from '../../engine/ui';
import { FigureView } from '../comp/role/FigureView';

const SCALE = 0.55;
const [INWARDS, OUTWARDS] = [1, -1];

function add(parent: Node, body: number, x: number, y: number, mirrored: boolean, first?: string) {
  const figure = parent.addChild(new FigureView());
  figure.setPos(x, y).setScale(SCALE);
  figure.show({ body, mirrored, first });
  return figure;
}

/** Those who live among the furnaces: one jumps, one dozes off, one walks to and fro. */
export class MineFigures extends Node {
  private readonly dozer: FigureView;
  private readonly walker = new SpineActor();

  constructor() {
    super();
    this.mouseEnabled = false;
    add(this, 1004, 640, 515, false, ActionName.JUMP);
    this.dozer = add(this, 2003, 170, 620, true);
    this.addChild(this.walker).setScale(SCALE);
  }

  protected override onEnter() {
    this.dozer.rotation = -45;
    this.doze();
    this.walker.loadBody(2009);
    this.walker.setPos(-20, 510).show();
    this.walk();
  }

  protected override onLeave() {
    tweens.stop(this.dozer);
    this.walker.disable();
  }

  private doze() {
    const awake = { to: { rotation: 0 }, ms: 500, delay: 3500 };
    tweenChain(this.dozer, [awake, { to: { rotation: -45 }, ms: 750, delay: 1000, done: () => this.doze() }]);
  }

  private walk() {
    const { STAND, MOVE } = ActionName;
    this.act(STAND);
    tweenChain(this.walker, [
      { to: {}, ms: 5000, done: () => this.act(MOVE) },
      { to: { x: 50 }, ms: 1200, done: () => this.act(STAND) },
      { to: {}, ms: 1000, done: () => this.act(MOVE, OUTWARDS) },
      { to: { x: -20 }, ms: 1500, done: () => this.walk() },
    ]);
  }

  private act(action: string, way = INWARDS) {
    this.walker.setWay(way);
    this.walker.play(action);
  }
}
