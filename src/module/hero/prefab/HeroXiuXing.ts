import type { EffectActor } from '../../../core/actor/EffectActor';
import { addEffLoop } from '../../../core/actor/effects';
import type { Point } from '../../../engine/geometry';
import { set } from '../../../engine/set';
import { Label, type Node } from '../../../engine/ui';
import { BaseComp } from '../../comp/base/BaseComp';
import type { HeroStars } from '../../comp/star/HeroStars';

/** Round the circle. */
const lights: readonly Point[] = [
  { x: 60, y: 180 },
  { x: -100, y: 120 },
  { x: -96, y: -26 },
  { x: 40, y: -100 },
  { x: 180, y: -30 },
  { x: 176, y: 98 },
];

/** A hero's practice: points about a circle, and what the next step costs. */
export class HeroXiuXing extends BaseComp {
  /** Where the points stand at rest. */
  private places: readonly Point[] = [];
  private fullNote: Label | undefined;

  override onEnable() {
    this.places = this.getList('points').map(({ x, y }) => ({ x, y }));
    const note = this.getObject('txtNote');
    if (note instanceof Label) set(note, { fontSize: 24, color: '#545454' });
    const stars = this.getObject('stars') as HeroStars | null;
    if (stars) stars.align = 'center';
  }

  override onDisable() {
    this.getList('points').forEach((point, index) => {
      const place = this.places[index];
      if (place) point.setPos(place.x, place.y);
    });
  }

  /** There is nothing left to practise. */
  setMaxLvDes() {
    this.fullNote ??= set(this.owner.addChild(new Label('修行已圆满')).setPos(190, 562), {
      fontSize: 22,
      color: '#ff6f64',
    });
    const upNote = this.getObject('txtUpNote');
    if (upNote) upNote.visible = false;
  }

  addEff(parent: Node, body: number | string) {
    return set(addEffLoop(parent, body, 41, 41), { scaleX: 1.1, scaleY: 1.1 });
  }

  addEff1(parent: Node, body: number | string, index: number) {
    const { x, y } = lights[index];
    return addEffLoop(parent, body, x, y);
  }

  fxDisable(effect: EffectActor | null) {
    effect?.dispose();
  }
}
