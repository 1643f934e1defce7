import { ActionName } from '../../../core/actor/ActionName';
import { EffectActor } from '../../../core/actor/EffectActor';
import type { Node } from '../../../engine/ui';
import { CENTRE } from './campaignRules';

const PLACE = { x: 360, y: 1160 };
/** Each layer is the same picture four times. */
const QUARTERS = [-90, 0, 90, 180];

/** The world that turns below the figures: what lies far off, and what they walk on. */
export class Discs {
  /** In degrees; the nodes themselves keep it less exactly. */
  turned = 0;
  private readonly backs: readonly EffectActor[];
  private readonly fronts: readonly EffectActor[];

  constructor(
    private readonly back: Node,
    private readonly front: Node,
  ) {
    this.backs = addQuarters(back);
    this.fronts = addQuarters(front);
  }

  /** What is far off moves more slowly. */
  turnTo(degrees: number) {
    this.turned = degrees;
    this.front.rotation = degrees;
    this.back.rotation = degrees / 2;
  }

  show({ back, front }: { back: number; front: number }) {
    this.back.setPos(PLACE.x, PLACE.y);
    this.front.setPos(PLACE.x, PLACE.y);
    play(this.backs, back);
    play(this.fronts, front);
  }

  clear() {
    for (const layer of [...this.backs, ...this.fronts]) layer.disable();
  }
}

function addQuarters(disc: Node) {
  return QUARTERS.map((rotation, index) => {
    const layer = disc.addChildAt(new EffectActor(), index).setPos(CENTRE, CENTRE);
    layer.rotation = rotation;
    return layer;
  });
}

function play(layers: readonly EffectActor[], body: number) {
  if (!body) return;
  for (const layer of layers) {
    layer.loadBody(body);
    layer.play(ActionName.ANIMATION);
  }
}
