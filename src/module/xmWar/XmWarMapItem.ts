import { attach } from '../../core/Attach';
import { ActionName } from '../../core/actor/ActionName';
import { countDown } from '../../core/Countdown';
import { Global } from '../../core/Global';
import { Rect } from '../../engine/geometry';
import { Image } from '../../engine/Image';
import { Node } from '../../engine/node';
import { set } from '../../engine/set';
import { Label } from '../../engine/text/Label';
import type { XmwarCityInfo } from '../../net/wire/records';
import {
  CALM,
  CAMP,
  cityPicture,
  DEPLOYMENT,
  FIGHTING,
  garrisonShares,
  hasRoom,
  isGrey,
  isOwn,
  LARGE,
  MINE,
  XmWarState,
} from './XmWarState';

/** The middle of the picture. */
const MIDDLE = { x: 103, y: 96 };
const BAR = 112;
const line = { x: 3, width: 200, align: 'center', stroke: 3, strokeColor: '#231a2a' } as const;
const areas: Record<number, [width: number, height: number]> = { [CAMP]: [235, 162], [LARGE]: [150, 150] };

/** Fires where a city is fought over, and guards where nobody gets in. */
export function stateEffect({ state, lv }: XmwarCityInfo) {
  if (XmWarState.STATE === DEPLOYMENT || state === CALM) return null;
  if (state === FIGHTING) return { effect: 602131, action: ActionName.ANIMATION, drop: 100 };
  return { effect: 602132, action: lv === LARGE ? '2' : '1', drop: 80 };
}

/** A city on the map of the war. */
export class XmWarMapItem extends Node {
  private readonly building = this.addChild(new Image()).setAnchor(0.5).setPos(MIDDLE.x, MIDDLE.y);
  private readonly bars = [0, 1].map((index) => this.addChild(new Image()).setPos(47, 172 + 14 * index));
  private readonly title = this.addChild(
    set(new Label(), { ...line, y: 142, fit: true, fontSize: 22, color: '#fff3d6' }),
  );
  private readonly vacancy = this.addChild(set(new Label(), { ...line, y: -4, fontSize: 20, color: '#f7dc80' }));
  private readonly truce = this.addChild(set(new Label(), { ...line, y: -28, fontSize: 22, color: '#55a77e' }));
  /** Where the clan's call to arms shows. */
  private readonly rally = this.addChild(new Node());

  /** `truceEnd` is in ms, -1 for none. */
  setData(city: XmwarCityInfo, truceEnd: number) {
    const { x, y, lv, name, pos, state, isGather } = city;
    const [width, height] = areas[lv] ?? [100, 110];
    const gray = isGrey(city);
    this.setPos(x, y);
    this.hitArea = new Rect(MIDDLE.x - width / 2, MIDDLE.y - height / 2, width, height);
    set(this.building, { skin: cityPicture(city), gray });
    set(this.title, { font: Global.font2, text: name });
    const takesTeams = XmWarState.STATE === DEPLOYMENT || state > FIGHTING;
    this.vacancy.text = isOwn(city) && takesTeams && hasRoom(city) ? '可布防' : '';
    countDown(this.truce, truceEnd, { text: '免战：{1}' });
    const shares = lv === CAMP || lv === MINE ? [] : garrisonShares(city);
    for (const [index, bar] of this.bars.entries()) {
      bar.visible = index < shares.length;
      bar.skin = `ui/com/xmwar/xxmzzm_progress_jindu${gray ? 'hui' : pos}.png`;
      bar.setSize(Math.max(1, shares[index] * BAR || 0), 11);
    }
    const effect = stateEffect(city);
    // Name and garrison stay readable.
    attach(this, 'state', effect && { ...effect, x: MIDDLE.x, y: MIDDLE.y + effect.drop, above: 1 });
    this.rally.setPos(MIDDLE.x, lv === LARGE ? 110 : 100).scaleX = lv === LARGE ? 1.5 : 1;
    const call = { effect: 602133, action: ActionName.ANIMATION, x: 0, y: 0 };
    attach(this.rally, 'call', XmWarState.STATE !== DEPLOYMENT && isGather === 1 && call);
  }
}
