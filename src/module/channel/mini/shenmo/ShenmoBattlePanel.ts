import { addEff } from '../../../../core/actor/effects';
import { Area, panel, panels, register } from '../../../../core/screen';
import { onDrag } from '../../../../engine/drag';
import type { Point } from '../../../../engine/geometry';
import type { Press } from '../../../../engine/input';
import { timers } from '../../../../engine/timers';
import { tween } from '../../../../engine/tweens';
import { Button, Image, Node } from '../../../../engine/ui';
import { type Floor, ShenmoLevels } from './ShenmoLevels';
import { OWN, TowerDuel } from './TowerDuel';
import { makeEnemy, makePickup, TowerHero } from './towerFigures';

const GROWTH = 601001;
const [OWN_X, ENEMY_X] = [49, 410];
const FLOOR = { width: 262, height: 102 };
/** So near must he come to a floor, and so far from where he was. */
const NEAR = 80;
const [SLIDE_MS, FALL_MS, FIGHT_MS] = [200, 500, 800];
const [WON, LOST] = [1, 2];

interface Place {
  side: number;
  slot: number;
  x: number;
  y: number;
}

const distance = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y);

/** Two towers: the hero is dragged to whom he is to beat. */
export class ShenmoBattlePanel extends panel({
  scene: 'ui/panel/channel/mini/shenmohuanjing/ShenmoBattlePanel.scene',
  res: ['ui/com/copy/shenmo.atlas'],
  full: true,
  loading: true,
  controls: { boxTowers: Area, btnBack: Button },
}) {
  private level = 1;
  private duel = new TowerDuel(ShenmoLevels.dataList[1]);
  private hero!: TowerHero;
  /** Floors with whoever stands on them, in one piece. */
  private readonly floors = new Map<Floor, Node>();
  private readonly figures = new Map<Floor, Node>();
  private start: Point = { x: 0, y: 0 };
  /** Where the finger holds the hero. */
  private grip: Point = { x: 0, y: 0 };

  show(level: number) {
    this.level = level;
    this.open();
  }

  /** The hero acts on the floor that he has come to. */
  GC_SHENMOHUANJING_COPY_FIGHT(side: number, gidID: number) {
    const floor = ShenmoLevels.dataList[this.level][side - 1].nowGridList[gidID - 1];
    if (this.duel.isEmpty(floor)) return this.letMove(true);
    this.hero.attack();
    timers.once(FIGHT_MS, this, () => this.end(side, floor), { key: 'fight' });
  }

  protected override init() {
    this.ui.btnBack.onClick = () => this.close();
  }

  protected override onShow() {
    const { boxTowers } = this.ui;
    const towers = ShenmoLevels.dataList[this.level];
    this.clear();
    this.duel = new TowerDuel(towers);
    this.hero = new TowerHero(this.duel.power);
    for (const { side, nowGridList } of towers) {
      for (const [slot, floor] of nowGridList.entries()) this.build(side, slot, floor);
    }
    boxTowers.addChild(this.hero);
    this.hero.on('down', (press: Press) => {
      this.grip = press.at(this.hero);
    });
    onDrag(this.hero, {
      begin: () => {
        this.start = { x: this.hero.x, y: this.hero.y };
      },
      move: (press) => {
        const { x, y } = press.at(boxTowers);
        this.hero.setPos(x - this.grip.x, y - this.grip.y);
      },
      end: (press) => (press ? this.drop() : this.goBack()),
    });
  }

  protected override onClose() {
    this.clear();
  }

  private clear() {
    timers.clearAll(this);
    this.floors.clear();
    this.figures.clear();
    for (const child of [...this.ui.boxTowers.children]) child.destroy();
  }

  private topOf(slot: number) {
    return this.height - (this.height / 6) * (slot + 1);
  }

  private build(side: number, slot: number, floor: Floor) {
    // Whoever stands on a floor is seen before the one above it.
    const box = this.ui.boxTowers.addChildAt(new Node(), 0).setPos(side === OWN ? OWN_X : ENEMY_X, this.topOf(slot));
    box.addChild(new Image(`ui/com/copy/shenmo/image_dizuo${side}.png`)).setSize(FLOOR.width, FLOOR.height);
    this.floors.set(floor, box);
    if (side === OWN && !floor.body) {
      this.hero.setPos(160, this.topOf(slot) + 40);
      return;
    }
    const figure = side === OWN ? makePickup(floor.body, floor.zhandouli) : makeEnemy(floor.zhandouli);
    if (side === OWN) figure.setPos(188 - OWN_X, -20);
    else figure.setPos(586 - ENEMY_X, 40);
    this.figures.set(floor, box.addChild(figure));
  }

  /** Where the hero can be let go. */
  private get places(): Place[] {
    const [own, enemy] = ShenmoLevels.dataList[this.level];
    return [enemy, own].flatMap(({ side, nowGridList }) =>
      nowGridList.map((_, slot) => {
        const x = (side === OWN ? OWN_X : ENEMY_X) + FLOOR.width / 2;
        return { side, slot, x, y: this.topOf(slot) + FLOOR.height / 2 };
      }),
    );
  }

  private drop() {
    const { hero, duel } = this;
    const nearest = this.places.reduce((one, other) => (distance(other, hero) < distance(one, hero) ? other : one));
    const isMeant = distance(hero, this.start) > NEAR && distance(hero, nearest) <= NEAR;
    const move = isMeant ? duel.drop(nearest.side, nearest.slot) : undefined;
    if (!move) return this.goBack();
    this.letMove(false);
    hero.setPos(nearest.x - 40, nearest.y - 24);
    if (move.left) this.takeAway(move.left);
    const act = () => this.GC_SHENMOHUANJING_COPY_FIGHT(move.side, move.floor.gidID);
    if (move.sinks) tween(hero, { y: hero.y + this.height / 6 }, FALL_MS, { done: act });
    else act();
  }

  private goBack() {
    this.hero.setPos(this.start.x, this.start.y);
  }

  /** The beaten floor slides out, and those above it come down. The uppermost only goes. */
  private takeAway(left: Floor) {
    const box = this.floors.get(left);
    const above = this.duel.enemies.filter((floor) => floor.gidID > left.gidID);
    this.floors.delete(left);
    if (above.length && box) tween(box, { x: 720 }, SLIDE_MS, { done: () => box.destroy() });
    else box?.destroy();
    for (const floor of above) {
      tween(this.floors.get(floor)!, { y: this.topOf(this.duel.enemies.indexOf(floor)) }, FALL_MS);
    }
  }

  private end(side: number, floor: Floor) {
    const { duel, hero, level } = this;
    const outcome = duel.fight(side, floor);
    this.figures.get(floor)?.destroy();
    this.figures.delete(floor);
    if (outcome === 'lost') return this.finish(LOST);
    hero.power = duel.power;
    addEff(hero, GROWTH, side === OWN ? 0 : 30, side === OWN ? 15 : 30);
    if (outcome !== 'won') return this.letMove(true);
    if (level === ShenmoLevels.nowIndex) ShenmoLevels.nowIndex++;
    this.finish(WON);
  }

  private finish(result: number) {
    panels.ShenmoEnd.open(result);
    this.close();
  }

  private letMove(can: boolean) {
    this.hero.mouseEnabled = can;
  }
}

register({ ShenmoBattlePanel });
