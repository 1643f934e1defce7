import { RATE, stepsIn } from '../../../core/games/GameSteps';
import { pickByWeight } from '../../../core/games/pickByWeight';

/** Where a gap may lie, seen from the middle of the field. */
export interface GapPlace {
  readonly weight: number;
  readonly y: number;
}

export interface Pipe {
  x: number;
  readonly y: number;
  isPassed: boolean;
  /** Only the upper one of a pair counts. */
  readonly isUpper: boolean;
}

export interface Coin {
  x: number;
  readonly y: number;
  /** 3 is the item of the event. */
  readonly type: number;
}

export interface BirdRules {
  gaps: readonly GapPlace[];
  /** How many items may still be caught today. */
  itemsLeft: number;
  width: number;
  height: number;
  random?: () => number;
}

export interface BirdWatcher {
  catch(coin: Coin): void;
  over(): void;
}

const BIRD = { width: 80, height: 150 };
const PIPE = { width: 145, height: 906 };
const COIN = { width: 155, height: 151 };

const gravity = 1000;
const jumpForce = -400;
/** In ms, and how long the first pair is waited for. */
const [pipeFrequency, FIRST_PIPE] = [3000, 1500];
/** Half of a gap. */
const pipeCapHeight = 200;
/** In pixels a ms. */
const xSpeed = 0.2;
/** In percent. */
const coinRate = 50;

const coinKinds = [
  { type: 1, score: 5, weight: 100 },
  { type: 2, score: 10, weight: 100 },
  { type: 3, score: 0, weight: 100 },
];
/** The type of a coin that is the item of the event. */
export const ITEM = 3;
const STRIDE = (xSpeed * 1000) / RATE;

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

const overlap = (one: Box, other: Box) =>
  one.x < other.x + other.width &&
  other.x < one.x + one.width &&
  one.y < other.y + other.height &&
  other.y < one.y + one.height;

/** A run of the bird between the pipes. Its place is the middle of its feet. */
export class FlappyBirdModel {
  readonly x: number;
  y: number;
  /** In pixels a second, downwards. */
  velocity = jumpForce;
  nowScore = 0;
  /** The items of the event that it has caught. */
  itemCnt = 0;
  isOver = false;
  readonly pipes: Pipe[] = [];
  readonly coins: Coin[] = [];

  private untilPipes = stepsIn(FIRST_PIPE);
  private readonly random: () => number;

  constructor(
    private readonly rules: BirdRules,
    private readonly watcher: BirdWatcher,
  ) {
    this.x = rules.width / 2 - 150;
    this.y = rules.height / 2;
    this.random = rules.random ?? Math.random;
  }

  flap() {
    this.velocity = jumpForce;
  }

  step() {
    if (this.isOver) return;
    if (--this.untilPipes <= 0) this.addPipes();
    this.fall();
    this.scroll(this.pipes, PIPE.width);
    this.scroll(this.coins, COIN.width);
    const bird = { ...BIRD, x: this.x - BIRD.width / 2, y: this.y - BIRD.height };
    this.isOver = this.pipes.some(({ x, y }) => overlap(bird, { ...PIPE, x, y }));
    if (this.isOver) return this.watcher.over();
    for (const coin of this.coins.slice()) if (overlap(bird, { ...COIN, x: coin.x, y: coin.y })) this.collect(coin);
    for (const pipe of this.pipes) if (!pipe.isPassed && this.x > pipe.x + PIPE.width) this.pass(pipe);
  }

  /** Neither the sky nor the ground ends a run, or the bird's fall. */
  private fall() {
    this.velocity += gravity / RATE;
    this.y = Math.min(Math.max(this.y + this.velocity / RATE, BIRD.height), this.rules.height);
  }

  private scroll(things: { x: number }[], width: number) {
    for (const thing of things) thing.x -= STRIDE;
    while (things.length && things[0].x <= -width) things.shift();
  }

  private collect(coin: Coin) {
    this.coins.splice(this.coins.indexOf(coin), 1);
    this.nowScore += coinKinds.find(({ type }) => type === coin.type)?.score ?? 0;
    if (coin.type === ITEM) this.itemCnt++;
    this.watcher.catch(coin);
  }

  private pass(pipe: Pipe) {
    pipe.isPassed = true;
    if (pipe.isUpper) this.nowScore++;
  }

  private addPipes() {
    this.untilPipes = stepsIn(pipeFrequency);
    const { width: x, height, gaps } = this.rules;
    const gap = height / 2 + (pickByWeight(gaps, this.random())?.y ?? 0);
    this.pipes.push({ x, y: gap - pipeCapHeight - PIPE.height, isPassed: false, isUpper: true });
    this.pipes.push({ x, y: gap + pipeCapHeight, isPassed: false, isUpper: false });
    if (this.random() * 100 > coinRate) return;
    const allowed = coinKinds.filter(({ type }) => type !== ITEM || this.itemCnt < this.rules.itemsLeft);
    const { type } = pickByWeight(allowed, this.random()) ?? allowed[0];
    this.coins.push({ x: x + (PIPE.width - COIN.width) / 2, y: gap - COIN.height / 2, type });
  }
}
