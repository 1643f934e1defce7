import { getLang } from '../../../core/screen';
import { Rect } from '../../../engine/geometry';
import { Node } from '../../../engine/ui';
import type { SkillInfo } from '../../../net/wire/records';
import { Skill } from './Skill';

const PLACES = 4;
const SIZE = 80;
const STEP = 100;
/** Where rows are small, a thumb needs the room between the pictures, too. */
const touched = new Rect((SIZE - STEP) / 2, (SIZE - STEP) / 2, STEP, STEP);

type Tap = (index: number, skill: SkillInfo) => void;

/** A hero's skills, each in its own place. What is told of them goes when other skills come. */
export class Skills extends Node {
  private slots: readonly Skill[] | undefined;
  private list: readonly SkillInfo[] = [];
  private tap: Tap | null = null;

  get data() {
    return this.list;
  }
  set data(skills: readonly SkillInfo[]) {
    this.list = skills;
    this.places.forEach((place, index) => {
      place.data = skills.find(({ pos }) => pos === index + 1) ?? null;
      place.visible = place.data !== null;
    });
  }

  /** Gets the taps. The skills open no tips any more, also after it has gone. */
  get clickHandler() {
    return this.tap;
  }
  set clickHandler(handler: Tap | null) {
    this.tap = handler;
    this.places.forEach((place, index) => {
      if (handler) place.showTip = false;
      place.onClick = handler ? () => place.data && handler(index, place.data) : undefined;
    });
  }

  /** Locks the skills that wait for a level. */
  set lock(isShown: boolean) {
    for (const place of this.places) place.lock = isShown && this.waits(place);
  }

  /** Tells the level that a skill waits for. */
  set bottomText(isShown: boolean) {
    for (const place of this.places) {
      place.bottomText = isShown && this.waits(place) ? getLang('{1}级解锁', [place.data!.needLv]) : '';
    }
  }

  /** One text a place. */
  set bottomTextStr(texts: readonly string[]) {
    this.places.forEach((place, index) => {
      place.bottomText = texts[index] ?? '';
    });
  }

  /** Lays the skills one below the other. */
  setDirV() {
    this.places.forEach((place, index) => {
      place.setPos(0, index * STEP);
    });
  }

  private waits({ data }: Skill) {
    return data !== null && data.needLv !== 0;
  }

  private get places() {
    this.slots ??= this.findPlaces();
    return this.slots;
  }

  /** Scenes may have the places in them, as many as there are to be. */
  private findPlaces() {
    const own = this.children.filter((child) => child instanceof Skill);
    const places = own.length ? own : Array.from({ length: PLACES }, (_, index) => this.addPlace(index));
    for (const place of places) place.hitArea = touched;
    return places;
  }

  private addPlace(index: number) {
    return this.addChild(new Skill())
      .setSize(SIZE, SIZE)
      .setPos(index * STEP, 0);
  }
}
