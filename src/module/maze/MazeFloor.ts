import { ActionName } from '../../core/actor/ActionName';
import { SpineActor } from '../../core/actor/SpineActor';
import { onceAtATime } from '../../core/screen';
import { RoleData } from '../../data/RoleData';
import { frame } from '../../engine/frame';
import { tween, tweens } from '../../engine/tweens';
import { Image } from '../../engine/ui';
import type { TjMazeInfo, TjMazePoint } from '../../net/wire/records';
import { PanView } from '../places/PanView';
import { PointLayer } from '../places/PointLayer';
import { MazePoint } from './MazePoint';

const SIZE = { width: 720, height: 2048 };
const CHANGE_DELAY = 500;
const WALK_MS = 400;
const FOG_GAP = 300;
const FIGURE_SCALE = 0.35;
const BOB = { height: 5, frames: 200 };

/** What a touch leads to: a walk, another floor, the end of the maze, or whatever the player meets. */
const met = [
  'GC_TJMAZE_UPDATE',
  'GC_TJMAZE_QUERY',
  'GC_TJMAZE_FINISH',
  'GC_TJMAZE_DIFF_SELECT_QUERY',
  'GC_TJMAZE_MONSTER_QUERY',
  'GC_TJMAZE_HELP_QUERY',
  'GC_TJMAZE_RECOVER_QUERY',
  'GC_TJMAZE_HULU_QUERY',
  'GC_TJMAZE_SHOP_QUERY',
  'GC_TJMAZE_BUFF_SELECT_LIST',
] as const;

/** What has happened on the way to a place; it shows once the player has got there. */
interface Change {
  nowID: number;
  points: readonly TjMazePoint[];
  due: number;
}

/** A floor of the maze, on which the player's figure walks from place to place. */
export class MazeFloor extends PanView {
  private readonly ground = this.addChild(new Image());
  private readonly points: PointLayer<TjMazePoint, MazePoint>;
  private readonly figure = this.addChild(new SpineActor());
  private changes: Change[] = [];
  private isWalking = false;
  private info: TjMazeInfo | undefined;
  private nowID = 0;
  private fogs = 0;
  private frames = 0;

  constructor(onTouch: (id: number) => void) {
    super(SIZE.width, SIZE.height);
    const waitForFog = () => FOG_GAP * this.fogs++;
    this.points = new PointLayer({
      key: ({ id }) => id,
      make: ({ id }) => {
        const point = new MazePoint(this.info!.bg);
        point.onClick = onceAtATime(point, () => onTouch(id), met);
        return point;
      },
      draw: (point, data, before) => {
        const isHere = data.id === this.nowID;
        if (before) point.change(data, isHere, waitForFog);
        else point.show(data, isHere);
      },
    });
    this.addChildAt(this.points, 1);
    this.ground.setSize(SIZE.width, SIZE.height);
    this.figure.mouseEnabled = false;
  }

  /** Shows a floor as it is; one that shows already only goes on. */
  show(info: TjMazeInfo) {
    if (info === this.info) return;
    const isSame = info.nowIndex === this.info?.nowIndex && info.nowID === this.nowID;
    this.clear();
    this.info = info;
    this.nowID = info.nowID;
    this.ground.skin = `res/image/com/maze/${info.bg}.jpg`;
    // The first ones lie in front.
    this.points.show([...info.points].reverse());
    this.figure.loadBodySmall(RoleData.data?.body ?? 0);
    this.figure.setScale(FIGURE_SCALE);
    this.figure.play(ActionName.STAND);
    this.figure.show();
    const here = this.points.get(info.nowID);
    if (here) this.figure.setPos(here.x, here.y);
    if (!isSame) this.follow();
  }

  /** Changes come one after the other, each a little after it was told. */
  change(nowID: number, points: readonly TjMazePoint[]) {
    this.changes.push({ nowID, points, due: frame.now + CHANGE_DELAY });
  }

  /** What has been told until now belongs to a former floor. */
  forget() {
    this.changes = [];
  }

  /** To be called every frame while the player sees it: what happens meanwhile waits for him. */
  step() {
    this.frames = (this.frames + 1) % BOB.frames;
    const offset = BOB.height * Math.sin((2 * Math.PI * this.frames) / BOB.frames);
    for (const point of this.points.children) (point as MazePoint).lift(offset);
    if (this.isWalking || !this.changes.length || this.changes[0].due > frame.now) return;
    const { nowID, points } = this.changes.shift()!;
    const target = nowID === this.nowID ? undefined : this.points.get(nowID);
    if (!target) return this.apply(points);
    this.nowID = nowID;
    this.walk(target, () => this.apply(points));
  }

  /** Keeps the player's figure in the middle. */
  follow() {
    this.lookAt({ x: SIZE.width / 2, y: this.figure.y });
  }

  clear() {
    tweens.stop(this.figure);
    this.figure.disable();
    this.points.clear();
    this.info = undefined;
    this.isWalking = false;
  }

  private apply(points: readonly TjMazePoint[]) {
    this.fogs = 0;
    for (const point of points) this.points.update(point);
  }

  private walk({ x, y }: MazePoint, onArrive: () => void) {
    const { figure } = this;
    this.isWalking = true;
    figure.setWay(x > figure.x ? 1 : -1);
    figure.play(ActionName.MOVE);
    const done = () => {
      this.isWalking = false;
      figure.play(ActionName.STAND);
      onArrive();
    };
    tween(figure, { x, y }, WALK_MS, { update: () => this.follow(), done });
  }
}
