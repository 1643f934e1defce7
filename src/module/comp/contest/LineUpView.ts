import { Node } from '../../../engine/node';
import type { HeroSimple, PetIcon } from '../../../net/wire/records';
import { HeroHead } from '../head/HeroHead';
import { FigureView } from '../role/FigureView';
import { PetRow } from './PetRow';

export interface LineUp {
  heroes: readonly { px: number; py: number; hero: HeroSimple }[];
  pets?: readonly PetIcon[];
  /** Those who come in later; two are shown. */
  helpers?: readonly HeroSimple[];
}

const WIDTH = 340;
const HEIGHT = 330;
const HERO_SCALE = 0.32;
/** The field is looked at from aslant. */
const SLANT = 0.9;

const HELPERS = 2;
const HELPER_SCALE = 0.42;
const FOOT_Y = 268;
const GAP = 4;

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
    const { heroes, pets = [], helpers = [] } = lineUp;
    for (const { px, py, hero } of [...heroes].sort((one, other) => one.py - other.py)) {
      const figure = this.field.addChild(new FigureView()).setPos(px, py * SLANT);
      figure.setScale(HERO_SCALE);
      figure.show({ body: hero.body, mirrored: looksRight });
    }
    this.showFoot(pets, helpers.slice(0, HELPERS));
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
