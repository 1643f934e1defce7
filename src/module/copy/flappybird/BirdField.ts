import { ActionName } from '../../../core/actor/ActionName';
import { addEff } from '../../../core/actor/effects';
import { SpineActor } from '../../../core/actor/SpineActor';
import { Cast } from '../../../core/games/Cast';
import { GameSteps } from '../../../core/games/GameSteps';
import { Rect } from '../../../engine/geometry';
import { pool } from '../../../engine/pool';
import { set } from '../../../engine/set';
import { timers } from '../../../engine/timers';
import { Image, Node } from '../../../engine/ui';
import type { ItemData } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';
import { type Coin, FlappyBirdModel, type GapPlace, ITEM, type Pipe } from './FlappyBirdModel';

const BIRD = 603054;
const START = 500201;
const START_MS = 1500;
const PIPE = { skin: 'client/com/copy/flappybird/img_zhuzi.png', width: 145, height: 906 };
const COIN = { width: 155, height: 151 };

export interface Flight {
  gaps: readonly GapPlace[];
  /** What can be caught beside the coins, and how much more of it today. */
  item?: ItemData;
  itemsLeft?: number;
  /** It has come further, or caught something. */
  score(model: FlappyBirdModel): void;
  over(model: FlappyBirdModel): void;
}

/** A coin, or the item of the event. */
class FlappyBirdCoin extends Node {
  private readonly image = this.addChild(new Image());
  private readonly grid = this.addChild(new Grid());

  constructor() {
    super();
    this.grid.showTip = false;
    this.grid.setPos((COIN.width - Grid.WIDTH) / 2, (COIN.height - Grid.WIDTH) / 2);
    this.image.setSize(COIN.width, COIN.height);
  }

  show(type: number, item: ItemData | undefined) {
    this.image.visible = type !== ITEM;
    this.image.skin = type === ITEM ? '' : `ui/com/copy/flappybird/${type}.png`;
    this.grid.visible = type === ITEM;
    this.grid.data = item ?? null;
    return this;
  }
}

/** Where the bird flies. A tap anywhere lifts it. */
export class BirdField extends Node {
  private readonly layer = this.addChild(new Node());
  private readonly bird = this.addChild(new SpineActor());
  private readonly steps = new GameSteps(
    this,
    () => this.draw(),
    () => this.callStart(),
  );
  private readonly pipes = new Cast<Pipe, Image>({
    enter: () =>
      this.layer.addChildAt(
        pool.take('FlappyBirdPipe', () => set(new Image(), PIPE)),
        0,
      ),
    follow: (image, { x, y }) => image.setPos(x, y),
    leave: (image) => pool.put('FlappyBirdPipe', image),
  });
  private readonly coins = new Cast<Coin, FlappyBirdCoin>({
    enter: ({ type }) => {
      const coin = pool.take('FlappyBirdCoin', () => new FlappyBirdCoin());
      return this.layer.addChild(coin.show(type, this.flight?.item));
    },
    follow: (coin, { x, y }) => coin.setPos(x, y),
    leave: (coin) => pool.put('FlappyBirdCoin', coin),
  });
  private flight: Flight | undefined;
  private model: FlappyBirdModel | undefined;
  private score = 0;

  constructor() {
    super();
    this.layer.mouseEnabled = false;
    this.bird.mouseEnabled = false;
    const flap = () => this.steps.isRunning && this.model?.flap();
    // Thumbs take turns, and one comes down before the other is up.
    this.on('down', flap).on('finger', flap);
  }

  /** The run that is going on, from the call to its start. */
  get run() {
    return this.model && !this.model.isOver ? this.model : undefined;
  }

  /** Also when it has ended, and is still looked at. */
  get hasRun() {
    return this.model !== undefined;
  }

  /** What the run that is seen has brought so far. */
  get points() {
    return this.model?.nowScore ?? 0;
  }

  begin(flight: Flight) {
    this.clear();
    const { gaps, itemsLeft = 0 } = flight;
    const { width, height } = this;
    this.flight = flight;
    this.score = 0;
    this.clip = new Rect(0, 0, width, height);
    this.model = new FlappyBirdModel({ gaps, itemsLeft, width, height }, { catch: () => {}, over: () => this.end() });
    this.bird.loadBody(BIRD);
    this.bird.setWay(1);
    this.bird.play(ActionName.STAND);
    this.bird.show();
    this.draw();
    this.callStart();
  }

  clear() {
    timers.clear(this, this.start);
    this.steps.end();
    this.model = undefined;
    this.flight = undefined;
    this.pipes.show([]);
    this.coins.show([]);
    this.bird.disable();
  }

  /** The bird waits until the start has been called. */
  private callStart() {
    this.steps.end();
    addEff(this, START, this.width / 2, this.height / 2);
    timers.once(START_MS, this, this.start);
  }

  private start() {
    if (this.run) this.steps.begin(this.run);
  }

  private draw() {
    const { model, bird } = this;
    if (!model) return;
    bird.setPos(model.x, model.y);
    const action = model.velocity < 0 ? 'up' : 'down';
    if (this.steps.isRunning && bird.action !== action) bird.play(action);
    this.pipes.show(model.pipes);
    this.coins.show(model.coins);
    if (model.nowScore === this.score) return;
    this.score = model.nowScore;
    this.flight?.score(model);
  }

  private end() {
    this.steps.end();
    const { model, flight } = this;
    if (model) flight?.over(model);
  }
}
