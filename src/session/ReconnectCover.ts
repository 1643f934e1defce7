import { frame } from '../engine/frame';
import { Rect } from '../engine/geometry';
import { Image } from '../engine/Image';
import { Node } from '../engine/node';
import { set } from '../engine/set';
import { stage } from '../engine/stage';
import { Label } from '../engine/text/Label';
import { timers } from '../engine/timers';

/** Short losses pass without a word. */
const QUIET_MS = 2000;
const TURN_MS = 10;

/** Dims the whole stage and turns two rings over it; nothing beneath takes a press. */
export class ReconnectCover extends Node {
  /** When it was last shown, in engine time. */
  private startTime = 0;
  private readonly outerRing = this.addRing('ui/com/common/cm_loading_quan1.png');
  private readonly innerRing = this.addRing('ui/com/common/cm_loading_quan2.png');
  private readonly txt = this.addChild(new Label('正在连接三界四洲'));

  constructor() {
    super();
    this.mouseEnabled = true;
    this.txt.width = 720;
    set(this.txt, { color: '#e8cf7b', fontSize: 20, align: 'center' });
    // It has to be read over whatever the player is looking at.
    set(this.txt, { stroke: 3, strokeColor: '#2b2318' });
  }

  show() {
    this.startTime = frame.now;
    this.outerRing.rotation = 0;
    this.innerRing.rotation = 0;
    stage.on('screen', this.onResize, this);
    this.onResize();
    timers.loop(TURN_MS, this, this.turn, { now: true, catchUp: true });
    stage.addChild(this);
  }

  hide() {
    timers.clearAll(this);
    stage.off('screen', this.onResize, this);
    this.removeSelf();
  }

  private turn() {
    this.outerRing.rotation += 1;
    this.innerRing.rotation += 0.5;
    this.txt.visible = frame.now - this.startTime >= QUIET_MS;
  }

  private onResize() {
    const { width, height } = stage;
    this.hitArea = new Rect(0, 0, width, height);
    this.graphics.clear().rect(0, 0, width, height, '#000000', 0.2);
    this.txt.setPos((width - this.txt.width) / 2, height / 2);
    this.outerRing.setPos(width / 2, height / 2 - 60);
    this.innerRing.setPos(width / 2, height / 2 - 60);
  }

  private addRing(skin: string) {
    return this.addChild(new Image(skin)).setSize(162, 162).setAnchor(0.5);
  }
}
