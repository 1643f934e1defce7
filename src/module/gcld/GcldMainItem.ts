import { attach } from '../../core/Attach';
import { ActionName } from '../../core/actor/ActionName';
import { addEff } from '../../core/actor/effects';
import { getBitBool } from '../../core/bits';
import { Global } from '../../core/Global';
import { urlHead, urlItem } from '../../core/Skins';
import { RoleData } from '../../data/RoleData';
import { Rect } from '../../engine/geometry';
import { set } from '../../engine/set';
import { timers } from '../../engine/timers';
import { tween, tweenChain, tweens } from '../../engine/tweens';
import { Image, Label, Node } from '../../engine/ui';
import type { CityConfInfo, CityInfo } from '../../net/wire/records';
import { campIcon, GcldData } from './GcldData';

const PICTURE = 500;
const FIRE = '$qingqiu_fire';
/** The bits of a city's flag. */
const [FIGHTING, STEADY] = [2, 4];
const PRESS_MS = 80;
const BOB = { height: 10, ms: 500 };
/** How far the player's mark reaches into the picture of his city, by level. */
const markDrops: Record<number, number> = { 1: 40, 2: 30, 3: 30 };

/** Lets something bob, for as long as it lives. */
export function bob(node: Node, y: number) {
  tweens.stop(node);
  node.y = y;
  const { height, ms } = BOB;
  tweenChain(node, [
    { to: { y: y - height }, ms },
    { to: { y }, ms, done: () => bob(node, y) },
  ]);
}

/** A city on the map of the war. Its position is its middle. */
export class GcldMainItem extends Node {
  private readonly building = this.addChild(new Image()).setSize(PICTURE, PICTURE).setAnchor(0.5);
  private readonly plate = this.addChild(new Image('client/com/gcld/frame_chengming.png'));
  private readonly title = this.plate.addChild(new Label());
  private readonly camp = this.plate.addChild(new Image());
  private readonly income = this.plate.addChild(new Image());
  private mark: Node | undefined;
  private look = '';

  constructor() {
    super();
    this.plate.setSize(190, 44).setAnchor(0.5, 0).sizeGrid = '12,24,12,24';
    set(this.title, { x: 36, width: 118, height: 44, align: 'center', valign: 'middle', fit: true, fontSize: 22 });
    this.title.font = Global.font2;
    this.camp.setSize(40, 40).setPos(-6, 2);
    this.income.setSize(40, 40).setPos(154, 2);
  }

  setData(city: CityConfInfo, state: CityInfo | undefined) {
    // What has not changed goes on burning and bobbing.
    const look = JSON.stringify([city, state, GcldData.targetCampList, GcldData.myId]);
    if (look === this.look) return;
    this.look = look;
    const { id, lv, name, x, y } = city;
    const { camp = 0, item = [], flag = 0, leftTime = 0 } = state ?? {};
    const scale = (city.scale || 1000) / 1000;
    const half = (PICTURE * scale) / 2;
    this.setPos(x, y);
    this.hitArea = new Rect(-half * 0.8, -half * 0.8, half * 1.6, half * 1.6 + 40);
    set(this.building, { skin: `res/image/com/gcld/${lv}_${camp}.png`, gray: !camp }).setScale(scale);
    this.plate.y = half - 50;
    this.title.text = name;
    this.title.color = !camp ? '#fefadd' : GcldData.isFriend(camp) ? '#5fdca6' : '#e5645d';
    this.camp.skin = campIcon(camp);
    this.income.skin = item.length ? urlItem(item[0].icon) : '';
    attach(this.income, 'gain', camp !== 0 && item.length > 0 && { effect: '$zljdt', action: ActionName.ANIMATION });
    this.showMark(id === GcldData.myId ? -half + (markDrops[lv] ?? 0) : undefined);
    this.burn(getBitBool(flag, FIGHTING), getBitBool(flag, STEADY), leftTime);
  }

  /** Gives way under the finger. */
  press() {
    const { building } = this;
    const scale = building.scaleX;
    const to = { scaleX: scale * 1.1, scaleY: scale * 1.1 };
    const back = () => tween(building, { scaleX: scale, scaleY: scale }, PRESS_MS);
    if (!tweens.has(building)) tween(building, to, PRESS_MS, { done: back });
  }

  private showMark(y: number | undefined) {
    this.mark?.destroy();
    this.mark = undefined;
    if (y === undefined) return;
    const mark = this.addChild(new Node());
    mark.addChild(new Image('client/com/gcld/frame_ziji.png')).setSize(84, 100).setPos(-42, -100);
    mark
      .addChild(new Image(urlHead(RoleData.data?.head ?? 0)))
      .setSize(52, 52)
      .setPos(-26, -97);
    const word = { text: '自己', x: -42, y: -45, width: 84, align: 'center', fontSize: 18, color: '#fff3d6' } as const;
    set(mark.addChild(new Label()), { ...word, stroke: 3, strokeColor: '#231a2a' });
    this.mark = mark;
    bob(mark, y);
  }

  /** A steady fire, or one blow after the other, for as long as the city is fought over. */
  private burn(isFighting: boolean, isSteady: boolean, seconds: number) {
    timers.clearAll(this);
    attach(this, 'fire', isFighting && isSteady && seconds > 0 && { effect: FIRE, x: 0, y: 40 });
    if (!isFighting) return;
    if (isSteady) timers.once(seconds * 1000, this, () => attach(this, 'fire', null));
    else this.strike();
  }

  private strike() {
    addEff(this, FIRE, Math.random() * 50 - 50, 40 + Math.random() * 40);
    timers.once(400 + Math.random() * 300, this, this.strike);
  }
}
