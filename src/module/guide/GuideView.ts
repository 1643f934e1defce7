import { Global } from '../../core/Global';
import { follow, panels } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { Hole, Rect } from '../../engine/geometry';
import type { Press } from '../../engine/input';
import { stage } from '../../engine/stage';
import { timers } from '../../engine/timers';
import { Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { GuideStep } from '../../net/wire/records';
import { GuideFinger } from './GuideFinger';
import { GuideTip } from './GuideTip';
import { aimIn, findPlace, isCovered, isSeen, type Place, targetIn, wayOut } from './places';
import { StoryScript } from './StoryScript';
import { isClosing, pointsAt, StepType } from './stepRules';
import { Voice } from './Voice';

/** How often it looks for what a step is about, and where that is by now. */
const LOOK_MS = 100;
/** Whoever could press nothing for so long is let go. */
const PATIENCE_MS = 8000;
/** So is he to whom the finger has pointed for so long, in case that a press there leads nowhere. */
const LONGEST_MS = 60_000;
const OPENED_MS = 200;
/** A step that is over after a while, whatever is open. */
const PAUSE = { id: 999, ms: 1500 };
/** The button in a fight that ends it. */
const SKIP = 'spButton/btnBack';
/** The campaign stands still from this step on. */
const STORY_BEGINS = 103;

/** Lies above all panels, points at what the player is to press, and keeps him from everything else. */
export class GuideView extends Node {
  /** The step that it shows. */
  data: GuideStep | null = null;
  /** The step whose end it has seen for itself, before the panel told of it. */
  last: GuideStep | undefined;
  isOpen = false;

  private readonly area = new Rect();
  private readonly finger = this.addChild(new GuideFinger());
  private readonly tip = this.addChild(new GuideTip());
  private readonly voice = new Voice();
  /** Owns the ends that are still to be told: a new step leaves them alone. */
  private readonly ends = {};
  /** What is shown again when the place of this step has gone. */
  private next: GuideStep | undefined;
  /** What the player has last pressed for the tutorial. */
  private pressed: GuideStep | undefined;
  /** Where the target has been found; "" as long as it is missing. */
  private spot = '';
  /** The place has been found before. */
  private isThere = false;
  private isReported = false;
  /** Its scene has been asked for. Whoever waits for the end in vain is let go, and stays free. */
  private isTold = false;

  constructor() {
    super();
    this.name = 'guide';
    this.onClick = (press: Press) => this.explain(press);
    // Whoever has lost his login finds his way back by himself.
    follow(
      this,
      () => panels.LoginPanel.isOpen,
      (isOut) => {
        this.visible = !isOut;
      },
    );
  }

  /** With `next` the step is only for as long as its panel is there. */
  open(step: GuideStep, next?: GuideStep) {
    if (!this.isOpen) {
      this.isOpen = true;
      // What is urgent, like a lost connection, comes above it.
      stage.addChildAt(this, stage.childIndex(Global.uiroot) + 1);
      stage.on('screen', this.onResize, this);
      this.onResize();
    }
    this.data = step;
    this.next = next;
    this.last = undefined;
    this.isThere = false;
    this.isReported = false;
    this.isTold = false;
    StoryScript.end();
    this.block();
    this.voice.say(step.sound);
    if (step.type === StepType.FREE) this.letGo();
    else this.watch();
  }

  close() {
    if (!this.isOpen) return;
    this.isOpen = false;
    this.data = null;
    this.last = undefined;
    this.pressed = undefined;
    this.clear();
    this.voice.stop();
    StoryScript.leave();
    timers.clearAll(this);
    timers.clearAll(this.ends);
    stage.off('screen', this.onResize, this);
    this.removeSelf();
  }

  /** The player has done what a step wants. */
  end(step: GuideStep) {
    if (pointsAt(step.type)) this.pressed = step;
    this.block();
  }

  /** Nothing can be pressed until the next step comes, or until that takes too long. */
  private block() {
    this.clear();
    timers.clear(this, this.look);
    timers.once(PATIENCE_MS, this, this.letGo);
  }

  /** The player may go on by himself. It still looks, and points again when it can. */
  private letGo() {
    timers.clear(this, this.letGo);
    this.mouseEnabled = false;
    this.last = undefined;
    this.isThere = false;
    this.watch();
  }

  /** Something else lies over the place. The player is free to close it; the finger shows him how, and then comes back. */
  private giveWay(place: Place) {
    if (this.mouseEnabled !== false || this.spot) {
      this.clear();
      this.mouseEnabled = false;
      timers.clear(this, this.letGo);
    }
    const out = wayOut(place);
    this.finger.lead(out && this.fromStage(out));
  }

  /**
   * What the last press should have opened doesn't come: the connection was lost with it. The finger shows that press once
   * more. Where nothing is left to press, what was to be closed has been so.
   */
  private leadBack(step: GuideStep) {
    const { pressed } = this;
    const place = pressed && findPlace(pressed.panelName);
    const aim = pressed && aimIn(this, pressed, place);
    if (place && (!isSeen(place) || (aim && isCovered(place, this.toStage(aim.middle))))) return this.giveWay(place);
    this.finger.lead(aim?.middle);
    if (!(pressed && targetIn(place, pressed)) && isClosing(step.code)) this.finish(step);
  }

  /** A fight of the tutorial can't be skipped: whoever tries hears why nothing happens. */
  private explain(press: Press) {
    const skip = this.next && findPlace(this.data!.panelName)?.getObject?.(SKIP);
    if (!skip || !isSeen(skip)) return;
    const { x, y } = press.at(skip);
    if (new Rect(0, 0, skip.width, skip.height).contains(x, y)) FloatTip.add('新手引导期间不能执行此操作');
  }

  private clear() {
    this.finger.rest();
    this.tip.visible = false;
    this.spot = '';
    this.mouseEnabled = true;
    this.hitArea = this.area;
  }

  private onResize() {
    this.setSize(stage.width, stage.height);
    this.area.width = stage.width;
    this.area.height = stage.height;
  }

  private watch() {
    timers.loop(LOOK_MS, this, this.look, { now: true });
  }

  /** Panels may come late, slide in, and go. */
  private look() {
    const step = this.data!;
    const place = findPlace(step.panelName);
    if (place && !this.isThere) this.arrive(step, place);
    if (this.next && this.isThere && !(place && isSeen(place))) return this.open(this.next);
    this.isThere = Boolean(place);
    const isFree = this.mouseEnabled === false;
    if (!place && isFree && step.type !== StepType.FREE) this.leadBack(step);
    else if (!pointsAt(step.type) && step.type !== StepType.STORY) this.checkOpen(step, place);
    else if (place && !isSeen(place)) this.giveWay(place);
    else if (step.type === StepType.STORY) this.tell(step, place);
    else this.point(step, place);
  }

  private arrive({ id }: GuideStep, place: Place) {
    place.onEnterGuide?.();
    if (id === STORY_BEGINS && place === panels.YouliPanel) StoryScript.stop(panels.YouliPanel);
  }

  // Pointing

  private point(step: GuideStep, place: Place | null | undefined) {
    const aim = aimIn(this, step, place);
    if (!aim) return this.miss(place ? '>>>>没找到 target' : '>>>>没找到 panel');
    const { at, box, hole, middle, finger } = aim;
    // The end of a fight comes over it, and has a step of its own.
    if (!this.next && isCovered(place!, this.toStage(middle))) return this.giveWay(place!);
    const spot = [at.x, at.y, box.width, box.height].map((value) => value.toFixed()).join();
    if (spot === this.spot) return;
    const isNew = !this.spot;
    this.spot = spot;
    if (this.next) timers.clear(this, this.letGo);
    else timers.once(LONGEST_MS, this, this.letGo);
    this.mouseEnabled = true;
    this.hitArea = new Hole(this.area, hole);
    if (finger) this.finger.pointAt(step, finger, isNew);
    if (!step.talk) return;
    this.tip.setPos(at.x + step.talk.px, at.y + step.talk.py);
    if (isNew) this.tip.show(step.talk);
  }

  private miss(complaint: string) {
    if (Global.debugGuide && !this.isReported) console.log(complaint);
    this.isReported = true;
    if (!this.spot) return;
    this.block();
    timers.loop(LOOK_MS, this, this.look);
  }

  // Steps that end by themselves

  private tell(step: GuideStep, place: Place | null | undefined) {
    if (!place?.isReady || this.isTold) return;
    this.isTold = true;
    this.block();
    StoryScript.check(step, place);
  }

  private checkOpen(step: GuideStep, place: Place | null | undefined) {
    const { id, type, panelName } = step;
    const isLevelUp = panelName === 'leaderUp';
    if (type !== StepType.OPENING && !(type === StepType.FREE && isLevelUp)) return timers.clear(this, this.look);
    if (isLevelUp) return place ? undefined : this.finish(step);
    if (id === PAUSE.id) return this.finish(step, PAUSE.ms);
    if (panelName === 'tiangong' && place) {
      this.finish(step);
    } else if (panelName === 'menu') {
      const menu: Place | null | undefined = place?.childByName('__menu__');
      if (place?.isReady && menu?.isReady) this.finish(step);
    } else if (place?.isReady && !place.isTween) this.finish(step, OPENED_MS);
  }

  private finish(step: GuideStep, wait = 0) {
    const { id } = step;
    timers.clear(this, this.look);
    // The panel itself may tell of the same end.
    this.last = step;
    if (!wait) MsgSender.CG_GUIDE_STEP_FINISH(id);
    else timers.once(wait, this.ends, () => MsgSender.CG_GUIDE_STEP_FINISH(id), { key: String(id) });
  }
}
