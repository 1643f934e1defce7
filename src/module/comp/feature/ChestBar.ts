import { attach, type Extra } from '../../../core/Attach';
import { once, panels } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import type { Messages } from '../../../net/wire/messages';
import type { ItemData } from '../../../net/wire/records';
import { ScaleButton } from '../base/ScaleButton';
import { Grid } from '../grid/Grid';
import { type BarScale, chestPlaces, filledLength } from './chestPlaces';
import { claimSlot } from './claimSlot';
import { CLAIMED, OPEN, READY } from './claims';
import { Rail } from './Rail';

export interface Chest {
  /** What opens it. */
  need: number;
  /** As `claims.ts` names it. */
  state: number;
  items: readonly ItemData[];
  /** Where its middle lies, from the upper edge of a lying bar; above the bar unless set. */
  y?: number;
}

export interface ChestLook extends BarScale {
  /** The picture of each chest. Without one its first item stands on the bar, in a slot. */
  picture?: (isOpen: boolean, index: number) => string;
  /** What plays in the place of each picture, as the state is. */
  effect?: (state: number) => Extra;
  /** The picture of a bubble that each chest lies in, with its tail at the foot. */
  bubble?: string;
  /** How large the pictures or slots are; 72 unless set. */
  size?: number;
  /** What is written at each; what it needs unless set. */
  text?: (need: number, index: number) => string;
  /** The colours of that text: of what is still to come, and of what is reached. */
  colors?: readonly [open: string, reached: string];
  /** It stands, and fills upwards. */
  isUpright?: boolean;
}

export interface ChestActions {
  claim: (index: number) => void;
  answer?: keyof Messages | readonly (keyof Messages)[];
  /** Shows what a chest will bring, in place of the usual dialog. */
  preview?: (index: number) => void;
  /** Says in that dialog how it is earned. */
  hint?: string;
}

const SIZE = 72;
const GAP = 6;
const BUBBLE = { width: 82, height: 98 };
const IN_BUBBLE = { x: 12, y: 11, width: 58, height: 58 };
const TEXT_ROOM = 120;
const POINT = 9;
const lit = { color: '#fff0c4', point: '#f0b861' };
const dark = { color: '#d8d0bd', point: '#4a443c' };
const RED = { skin: 'ui/com/common/cm_icon_hongdian.png' };
const TICK = { skin: 'ui/com/common/cm_ico_gou.png', width: 36, height: 36 };

/** One chest, or slot, at its place on the bar. */
class Station extends Node {
  private readonly chest = this.addChild(new Image());
  private readonly slot = this.addChild(new Grid());
  private readonly text = this.addChild(new Label());

  constructor() {
    super();
    this.chest.addScript(new ScaleButton());
    set(this.text, { width: TEXT_ROOM, fontSize: 20, align: 'center', stroke: 3, strokeColor: '#3a2a1c', fit: true });
  }

  get pressed(): Node {
    return this.slot.visible ? this.slot : this.chest;
  }

  /** `thickness` is that of the bar, whose middle line runs through the station's own corner. */
  show(chest: Chest, index: number, thickness: number, look: ChestLook, actions: ChestActions) {
    const { need, state } = chest;
    const { picture, effect, size = SIZE, text = txtNum, colors, isUpright } = look;
    const { color, point } = state === OPEN ? dark : lit;
    const { width, height } = look.bubble ? BUBBLE : { width: size, height: size };
    const above = chest.y === undefined ? -thickness / 2 - GAP - height : chest.y - (thickness + height) / 2;
    const top = isUpright ? -height / 2 : above;
    const left = isUpright ? thickness / 2 + GAP : -width / 2;
    this.graphics
      .clear()
      .circle(0, 0, POINT + 2, '#2b2118')
      .circle(0, 0, POINT, point);
    set(this.text, { text: text(need, index), color: colors?.[state === OPEN ? 0 : 1] ?? color });
    this.text.setPos(left + (width - TEXT_ROOM) / 2, isUpright ? top + height : thickness / 2 + GAP);
    this.chest.visible = Boolean(picture ?? effect);
    this.slot.visible = false;
    attach(this.chest, 'effect', effect?.(state));
    const skin = picture?.(state === CLAIMED, index) ?? '';
    attach(this.chest, 'box', look.bubble && { skin, ...IN_BUBBLE });
    if (this.chest.visible) this.showChest(chest, look.bubble ?? skin, index, actions);
    else claimSlot(this.slot, chest.items[0], state, { ...actions, claim: () => actions.claim(index) });
    this.chest.setSize(width, height).setPos(left, top);
    this.slot.setScale(size / Grid.WIDTH).setPos(left, top);
  }

  private showChest({ state, items }: Chest, skin: string, index: number, actions: ChestActions) {
    const { claim, answer, preview, hint } = actions;
    const { chest } = this;
    chest.skin = skin;
    attach(chest, 'red', state === READY && { ...RED, x: 52, y: -6 });
    attach(chest, 'got', state === CLAIMED && TICK);
    const look = () => (preview ? preview(index) : panels.CommonRewardPreviewPanel.show(items, '宝箱预览', hint));
    once(chest, () => (state === READY ? claim(index) : look()), answer);
  }
}

/**
 * A bar with the rewards for coming so far: chests, or items in their slots. Its node is the bar alone, the rewards
 * stand on it. Without rewards it is empty.
 *
 *     bar.show(score, chests, { picture: (isOpen) => `ui/com/x/box${isOpen ? 2 : 1}.png`, inset: [113, 80] }, {
 *       claim: () => MsgSender.CG_MARBLE_DAILY_REWARD_GET(0),
 *       answer: 'GC_MARBLE_QUERY',
 *     });
 */
export class ChestBar extends Node {
  private readonly rail = this.addChild(new Rail());
  private readonly stations: Station[] = [];

  show(value: number, chests: readonly Chest[], look: ChestLook, actions: ChestActions) {
    const { rail, stations, width, height } = this;
    const { isUpright = false, inset = [0, 0] } = look;
    const [length, thickness] = isUpright ? [height, width] : [width, height];
    const places = chestPlaces(chests, length, look);
    rail.setSize(width, height);
    rail.show(filledLength(value, chests, places, inset[0]), isUpright ? 'up' : 'right');
    for (const station of stations.splice(chests.length)) station.destroy();
    chests.forEach((chest, index) => {
      stations[index] ??= this.addChild(new Station());
      const station = stations[index];
      if (isUpright) station.setPos(thickness / 2, length - places[index]);
      else station.setPos(places[index], thickness / 2);
      station.show(chest, index, thickness, look, actions);
    });
  }

  /** What the player presses for a reward. */
  chestAt(index: number): Node | undefined {
    return this.stations[index]?.pressed;
  }
}
