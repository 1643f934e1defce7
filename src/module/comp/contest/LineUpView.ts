import { ActionName } from '../../../core/actor/ActionName';
import { addEff } from '../../../core/actor/effects';
import { follow } from '../../../core/screen';
import { Node } from '../../../engine/ui';
import type { HeroSimple, PetIcon } from '../../../net/wire/records';
import { BloodBar } from '../../combat/BloodBar';
import { HeroHead } from '../head/HeroHead';
import { FigureView } from '../role/FigureView';
import { PetRow } from './PetRow';

export interface LineUp {
  heroes: readonly { px: number; py: number; hero: HeroSimple }[];
  pets?: readonly PetIcon[];
  /** Those who come in later; two are shown. */
  helpers?: readonly HeroSimple[];
  /** They enter as for a fight, with bars over their heads that tell level, job and health. */
  enters?: boolean;
}

const WIDTH = 340;
const HEIGHT = 330;
const HERO_SCALE = 0.32;
/** The field is looked at from aslant. */
const SLANT = 0.9;

/** A figure needs so much room beside it and above its feet. */
const SIDE = 40;
const ABOVE = 110;
const FEET_Y = 250;
const BAR_Y = -146;
const ENTRANCE = 'fx0001';

const HELPERS = 2;
const HELPER_SCALE = 0.42;
const FOOT_Y = 268;
const GAP = 4;

/**
 * Where the figures stand. A line-up comes in the coordinates of its own field: one that doesn't fit is moved, and drawn
 * together if need be.
 */
export function spotsIn(width: number, heroes: readonly { px: number; py: number }[]) {
  const spots = heroes.map(({ px, py }) => ({ x: px, y: py * SLANT }));
  const squeeze = (axis: 'x' | 'y', from: number, to: number) => {
    const values = spots.map((spot) => spot[axis]);
    const [least, most] = [Math.min(...values), Math.max(...values)];
    if (least >= from && most <= to) return;
    const scale = Math.min(1, (to - from) / (most - least || 1));
    const start = (from + to - (most - least) * scale) / 2;
    for (const spot of spots) spot[axis] = start + (spot[axis] - least) * scale;
  };
  squeeze('x', SIDE, width - SIDE);
  squeeze('y', ABOVE, FEET_Y);
  return spots;
}

/**
 * One side of a fight before it begins: the heroes in their places, those further down in front, and below them pets and
 * helpers. The left side looks to the right.
 *
 *     this.ui.lineUp1.show({ heroes: team.heroList, pets, helpers: team.backup }, true);
 */
export class LineUpView extends Node {
  private readonly field = this.addChild(new Node());
  private readonly foot = this.addChild(new Node()).setPos(0, FOOT_Y);
  private shown = '';

  constructor() {
    super();
    this.setSize(WIDTH, HEIGHT);
  }

  /** Whoever stands there already goes on with what he does. */
  show(lineUp: LineUp | undefined, looksRight = false) {
    const key = JSON.stringify([lineUp, looksRight]);
    if (key === this.shown) return;
    this.shown = key;
    for (const part of [...this.field.children, ...this.foot.children]) part.destroy();
    if (!lineUp) return;
    const { heroes, pets = [], helpers = [], enters = false } = lineUp;
    const sorted = [...heroes].sort((one, other) => one.py - other.py);
    for (const [index, { x, y }] of spotsIn(this.width, sorted).entries()) {
      const { hero } = sorted[index];
      const figure = this.field.addChild(new FigureView()).setPos(x, y);
      figure.setScale(HERO_SCALE);
      figure.show({ body: hero.body, mirrored: looksRight, first: enters ? ActionName.JUMP : undefined });
      if (!enters) continue;
      addEff(figure, ENTRANCE, 0, 0);
      this.addBar(hero, looksRight ? 1 : 2).setPos(x, y + BAR_Y);
    }
    this.showFoot(pets, helpers.slice(0, HELPERS));
  }

  private addBar(hero: HeroSimple, side: number) {
    const bar = this.field.addChild(new BloodBar(side)).setAnchor(0.5).setScale(0.6);
    bar.update2(hero.lv, hero.job);
    follow(
      bar,
      () => bar.isReady,
      () => bar.update(hero.hp, hero.hpMax, 0, 0, 0),
    );
    return bar;
  }

  private showFoot(pets: readonly PetIcon[], helpers: readonly HeroSimple[]) {
    const parts: [part: Node, width: number][] = [];
    if (pets.length) {
      const row = new PetRow();
      row.show(pets);
      parts.push([row, row.width]);
    }
    for (const hero of helpers) {
      const head = new HeroHead().setSize(HeroHead.WIDTH, HeroHead.HEIGHT).setScale(HELPER_SCALE);
      head.data = hero;
      parts.push([head, HeroHead.WIDTH * HELPER_SCALE]);
    }
    const width = parts.reduce((sum, [, each]) => sum + each + GAP, -GAP);
    let x = (this.width - width) / 2;
    for (const [part, each] of parts) {
      this.foot.addChild(part).setPos(x, 0);
      x += each + GAP;
    }
  }
}
