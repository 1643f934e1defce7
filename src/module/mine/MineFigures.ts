import { ActionName } from '../../core/actor/ActionName';
import { tweenChain, tweens } from '../../engine/tweens';
import { Node } from '../../engine/ui';
import { FigureView } from '../comp/role/FigureView';

const SCALE = 0.55;

function add(parent: Node, body: number, x: number, y: number, mirrored: boolean, first?: string) {
  const figure = parent.addChild(new FigureView());
  figure.setPos(x, y).setScale(SCALE);
  figure.show({ body, mirrored, first });
  return figure;
}

/** Those who live among the furnaces: one jumps, one dozes off, one walks to and fro. */
export class MineFigures extends Node {
  private readonly dozer: FigureView;
  private readonly walker: FigureView;

  constructor() {
    super();
    this.mouseEnabled = false;
    add(this, 1004, 640, 515, false, ActionName.JUMP);
    this.dozer = add(this, 2003, 170, 620, true);
    this.walker = add(this, 2009, 70, 510, true);
  }

  protected override onEnter() {
    this.dozer.rotation = -45;
    this.doze();
    this.walker.x = -20;
    this.walk();
  }

  protected override onLeave() {
    tweens.stop(this.dozer);
    tweens.stop(this.walker);
  }

  private doze() {
    const awake = { to: { rotation: 0 }, ms: 500, delay: 3500 };
    tweenChain(this.dozer, [awake, { to: { rotation: -45 }, ms: 750, delay: 1000, done: () => this.doze() }]);
  }

  private walk() {
    const { walker } = this;
    const go = (x: number, ms: number, delay: number, done?: () => void) => ({ to: { x }, ms, delay, done });
    tweenChain(walker, [go(50, 1200, 5000), go(-20, 1500, 1000, () => this.walk())]);
  }
}
