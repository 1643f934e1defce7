import { attach } from '../../core/Attach';
import { ActionName } from '../../core/actor/ActionName';
import { countDown } from '../../core/Countdown';
import { setBarWidth } from '../../core/display/bar';
import { Global } from '../../core/Global';
import { Rect } from '../../engine/geometry';
import { set } from '../../engine/set';
import { Image, Label, Node } from '../../engine/ui';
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
const line = { x: 3, width: 200, align: 'center', stroke: 3, strokeColor: '#231a2a' } as const;
const areas: Record<number, [width: number, height: number]> = { [CAMP]: [235, 162], [LARGE]: [150, 150] };

/** Fires where a city is fought over, and guards where nobody gets in. */
export function stateEffect({ state, lv }: XmwarCityInfo) {
  if (XmWarState.STATE === DEPLOYMENT || state === CALM) return null;
  if (state === FIGHTING) return { effect: 602131, action: ActionName.ANIMATION, drop: 100 };
  return { effect: 602132, action: lv === LARGE ? '2' : '1', drop: 80 };
}

/** How full a city is: the bars of its garrison, each in its trough; `skin` names their pictures. */
export function showGarrison(bars: readonly Image[], city: XmwarCityInfo, skin: (look: string) => string) {
  const shares = city.lv === CAMP || city.lv === MINE ? [] : garrisonShares(city);
  for (const [index, bar] of bars.entries()) {
    const { x, y, width, height } = bar;
    bar.visible = index < shares.length;
    bar.skin = skin(isGrey(city) ? 'hui' : `jindu${city.pos}`);
    setBarWidth(bar, (shares[index] ?? 0) * width);
    const trough = { skin: 'client/com/common/cm_progressbg.png', x, y, width, height, above: 0 };
    if (bar.parent) attach(bar.parent, `trough${index}`, bar.visible && trough);
  }
}

/** A city on the map of the war. */
export class XmWarMapItem extends Node {
  private readonly building = this.addChild(new Image()).setAnchor(0.5).setPos(MIDDLE.x, MIDDLE.y);
  private readonly garrison = this.addChild(new Node()).setPos(47, 172);
  private readonly bars = [0, 1].map((row) =>
    this.garrison
      .addChild(new Image())
      .setSize(112, 11)
      .setPos(0, 14 * row),
  );
  private readonly title = this.addChild(
    set(new Label(), { ...line, y: 142, fit: true, fontSize: 22, color: '#fff3d6' }),
  );
  private readonly vacancy = this.addChild(set(new Label(), { ...line, y: -4, fontSize: 20, color: '#f7dc80' }));
  private readonly truce = this.addChild(set(new Label(), { ...line, y: -28, fontSize: 22, color: '#55a77e' }));
  /** Where the clan's call to arms shows. */
  private readonly rally = this.addChild(new Node());

  /** `truceEnd` is in ms, -1 for none. */
  setData(city: XmwarCityInfo, truceEnd: number) {
    const { x, y, lv, name, state, isGather } = city;
    const [width, height] = areas[lv] ?? [100, 110];
    this.setPos(x, y);
    this.hitArea = new Rect(MIDDLE.x - width / 2, MIDDLE.y - height / 2, width, height);
    set(this.building, { skin: cityPicture(city), gray: isGrey(city) });
    set(this.title, { font: Global.font2, text: name });
    const takesTeams = XmWarState.STATE === DEPLOYMENT || state > FIGHTING;
    this.vacancy.text = isOwn(city) && takesTeams && hasRoom(city) ? '可布防' : '';
    countDown(this.truce, truceEnd, { text: '免战：' });
    showGarrison(this.bars, city, (look) => `ui/com/xmwar/xxmzzm_progress_${look}.png`);
    const effect = stateEffect(city);
    // Name and garrison stay readable.
    attach(this, 'state', effect && { ...effect, x: MIDDLE.x, y: MIDDLE.y + effect.drop, above: 1 });
    this.rally.setPos(MIDDLE.x, lv === LARGE ? 110 : 100).scaleX = lv === LARGE ? 1.5 : 1;
    const call = { effect: 602133, action: ActionName.ANIMATION, x: 0, y: 0 };
    attach(this.rally, 'call', XmWarState.STATE !== DEPLOYMENT && isGather === 1 && call);
  }
}
