import { RATE, stepsIn } from '../../../core/games/GameSteps';
import { pickByWeight } from '../../../core/games/pickByWeight';
import type { FruitNinjaGameInfo } from '../../../net/wire/records';
import { FruitNinjaConf } from './FruitNinjaConf';

/** Something that flies and spins: a whole fruit or a half of one. */
export interface Flying {
  x: number;
  y: number;
  velocityX: number;
  velocityY: number;
  /** In degrees, and how much of it at each step. */
  rotation: number;
  rotationSpeed: number;
  icon: number;
}

export interface Fruit extends Flying {
  kind: FruitNinjaGameInfo;
}

export interface FruitWatcher {
  wave(): void;
  /** `combo` counts the cuts of a quick chain; 0 for a fruit that one had better not cut. */
  cut(fruit: Fruit, points: number, combo: number): void;
  /** A second of the run is over. */
  second(): void;
  over(): void;
}

export interface FruitRules {
  kinds: readonly FruitNinjaGameInfo[];
  /** In ten-thousandths. */
  pointRate: number;
  /** What each further cut of a chain is worth beyond the one before it. */
  bonus: number;
  width: number;
  height: number;
  random?: () => number;
}

const SECOND = 1000;
/** After so long without a cut a chain is over. */
const COMBO_MS = 100;
/** How far below the field fruits begin and end. */
const [START, END] = [100, 200];
const WHOLE_RATE = 10_000;

/** How many fruits a wave has: at least so many, and by chance so many more, as long as more than these ms are left. */
const waves = [
  { above: 80_000, least: 1, more: 0 },
  { above: 30_000, least: 2, more: 3 },
  { above: 1, least: 3, more: 5 },
];

/** A run of the fruit slicing: what is thrown up, and what it is worth to whoever cuts it. */
export class FruitRun {
  score = 0;
  combo = 0;
  /** In ms. */
  leftTime = FruitNinjaConf.GAME_TIME;
  isOver = false;
  /** While it stands still, fruits hang in the air, but can be cut. */
  isFrozen = false;
  readonly fruits: Fruit[] = [];
  readonly halves: Flying[] = [];

  private sinceWave = stepsIn(FruitNinjaConf.FRUIT_CREATE_INTERVAL);
  private sinceSecond = 0;
  private sinceCut = 0;
  private readonly random: () => number;

  constructor(
    private readonly rules: FruitRules,
    private readonly watcher: FruitWatcher,
  ) {
    this.random = rules.random ?? Math.random;
  }

  step() {
    if (this.isOver) return;
    if (this.combo && ++this.sinceCut >= stepsIn(COMBO_MS)) this.combo = 0;
    if (this.isFrozen) return;
    const isDue = ++this.sinceWave > stepsIn(FruitNinjaConf.FRUIT_CREATE_INTERVAL);
    if (isDue && this.fruits.length < FruitNinjaConf.MAX_FRUITS) this.throwWave();
    this.fly(this.fruits);
    this.fly(this.halves);
    if (++this.sinceSecond >= RATE) this.countSecond();
  }

  /** The blade is at a point: it cuts one fruit at most. */
  cut(x: number, y: number) {
    if (this.isOver) return;
    const isHit = (fruit: Fruit) => Math.hypot(fruit.x - x, fruit.y - y) < fruit.kind.radius;
    // The last one lies on top.
    const fruit = this.fruits.filter(isHit).pop();
    if (!fruit) return;
    this.fruits.splice(this.fruits.indexOf(fruit), 1);
    const points = this.worthOf(fruit.kind);
    this.score = Math.max(0, this.score + points);
    if (points > 0) {
      this.combo++;
      this.sinceCut = 0;
    }
    for (const icon of [fruit.kind.icon1, fruit.kind.icon2]) this.halves.push(this.halfOf(fruit, icon));
    this.watcher.cut(fruit, points, points > 0 ? this.combo : 0);
  }

  private worthOf({ score }: FruitNinjaGameInfo) {
    if (score <= 0) return score;
    const bonus = this.combo > 1 ? this.rules.bonus * (this.combo - 1) : 0;
    return Math.ceil((score * this.rules.pointRate) / WHOLE_RATE + bonus);
  }

  private throwWave() {
    this.sinceWave = 0;
    const { least, more } = waves.find(({ above }) => this.leftTime > above) ?? waves[0];
    const count = least + Math.floor(this.random() * (more + 1));
    for (let fruit = 0; fruit < count; fruit++) this.throwFruit();
    this.watcher.wave();
  }

  private throwFruit() {
    const { kinds, width, height } = this.rules;
    const kind = pickByWeight(kinds, this.random());
    if (!kind) return;
    this.fruits.push({
      x: this.random() * width,
      y: height + START,
      velocityX: this.spread(6),
      velocityY: -(24 + this.random() * 10),
      rotation: this.random() * Math.PI,
      rotationSpeed: this.spread(FruitNinjaConf.ROTATION),
      icon: kind.icon,
      kind,
    });
  }

  private halfOf({ x, y }: Fruit, icon: number): Flying {
    const { random } = this;
    return {
      ...{ x, y, icon },
      velocityX: this.spread(4),
      velocityY: -(random() * 3 + 2),
      rotation: random() * Math.PI,
      rotationSpeed: this.spread(FruitNinjaConf.ROTATION),
    };
  }

  /** Around 0, so wide from end to end. */
  private spread(width: number) {
    return (this.random() - 0.5) * width;
  }

  private fly(all: Flying[]) {
    for (let index = all.length - 1; index >= 0; index--) {
      const one = all[index];
      one.velocityY += FruitNinjaConf.GRAVITY;
      one.x += one.velocityX;
      one.y += one.velocityY;
      one.rotation += one.rotationSpeed;
      if (one.y > this.rules.height + END) all.splice(index, 1);
    }
  }

  private countSecond() {
    this.sinceSecond = 0;
    this.leftTime -= SECOND;
    this.isOver = this.leftTime <= 0;
    if (this.isOver) this.watcher.over();
    else this.watcher.second();
  }
}
