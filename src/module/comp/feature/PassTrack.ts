import { FloatTip } from '../../../core/ui/FloatTip';
import { set } from '../../../engine/set';
import { Image, Label, List, Node } from '../../../engine/ui';
import type { Messages } from '../../../net/wire/messages';
import type { ItemData } from '../../../net/wire/records';
import { Grid } from '../grid/Grid';
import { filledLength } from './chestPlaces';
import { claimSlot } from './claimSlot';
import { OPEN, READY } from './claims';
import { Rail } from './Rail';

interface PassSlot {
  item: ItemData;
  /** As `claims.ts` names it. */
  state: number;
}

export interface PassTier {
  /** What reaches it. */
  value: number;
  /** Written in its place. */
  label?: string;
  free: readonly PassSlot[];
  paid: readonly PassSlot[];
}

export interface Pass {
  tiers: readonly PassTier[];
  /** How far the player is. */
  value: number;
  /** The paid rewards have still to be unlocked. */
  isLocked: boolean;
}

export interface PassLook {
  /** The tiers stand side by side. */
  isLying?: boolean;
  /** From one tier to the next. */
  step?: number;
  /** How much of the bar is full, where the page reckons that itself. */
  filled?: number;
  /** The picture behind the value. */
  marker?: (isReached: boolean) => string;
  ground?: (isReached: boolean) => string;
  color?: string;
  /** The colour of what has been reached. */
  litColor?: string;
}

export interface PassActions {
  claim: (tier: PassTier, isPaid: boolean) => void;
  answer?: keyof Messages | readonly (keyof Messages)[];
  /** What one claim is for: the track where it takes whatever is owed. Unset, it is for a tier. */
  together?: Node;
  /** A tap on what is locked; `true` lets it tell what the item is. */
  unlock?: (() => void) | true;
}

const STEP = 149;
const SLOT = 92;
const GAP = 12;
const BAR = 14;
/** Across the track, as shares of it: the values, then the free rewards, then those that are paid for. */
const [MARKER, FREE, PAID] = [0.12, 0.36, 0.76];
const MARKER_SIZE = 76;
/** Behind values that have no picture of their own. */
const PLATE = { width: 104, height: 38 };

const groundOf = (isReached: boolean) => `ui/com/common/cm_frame_rongqi${isReached ? 3 : 4}.png`;
const sayLocked = () => FloatTip.add('解锁即可领取高级奖励');

/** One tier, made by the track. */
class Tier extends Node {
  private readonly ground = this.addChild(new Image());
  private readonly marker = this.addChild(new Image());
  private readonly text = this.addChild(new Label());
  private readonly slots: Grid[] = [];

  constructor() {
    super();
    this.ground.sizeGrid = '24,24,24,24';
    set(this.text, { width: PLATE.width - 16, height: MARKER_SIZE, align: 'center', valign: 'middle', fit: true });
    set(this.text, { fontSize: 26, stroke: 3, strokeColor: '#3a2a1c' });
  }

  show(tier: PassTier, { value, isLocked }: Pass, look: PassLook, actions: PassActions) {
    const { claim, answer, together = this, unlock = sayLocked } = actions;
    const { marker, ground = groundOf, color = '#d8d0bd', litColor = '#f5e8ab', isLying = false } = look;
    const isReached = tier.value <= value;
    const across = isLying ? this.height : this.width;
    const room = across * 0.22;
    this.ground.skin = ground(isReached);
    if (isLying) this.ground.setPos(GAP / 2, room).setSize(this.width - GAP, across - room);
    else this.ground.setPos(room, GAP / 2).setSize(across - room, this.height - GAP);
    this.marker.skin = marker?.(isReached) ?? 'ui/com/common/cm_frame_huobi.png';
    const { width, height } = marker ? { width: MARKER_SIZE, height: MARKER_SIZE } : PLATE;
    this.place(this.marker.setSize(width, height), MARKER * across, isLying);
    set(this.text, { text: tier.label ?? String(tier.value), color: isReached ? litColor : color });
    this.place(this.text, MARKER * across, isLying);

    const shown = [...tier.free, ...tier.paid];
    for (const slot of this.slots.splice(shown.length)) slot.destroy();
    shown.forEach(({ item, state }, index) => {
      const isPaid = index >= tier.free.length;
      const group = isPaid ? tier.paid : tier.free;
      const number = isPaid ? index - tier.free.length : index;
      this.slots[index] ??= this.addChild(new Grid().setScale(SLOT / Grid.WIDTH));
      const shift = (number - (group.length - 1) / 2) * (SLOT + GAP);
      this.place(this.slots[index], (isPaid ? PAID : FREE) * across + shift, isLying, SLOT);
      const lock = isPaid && isLocked && state !== READY && unlock;
      claimSlot(this.slots[index], item, state, { claim: () => claim(tier, isPaid), answer, together, lock });
    });
  }

  /** In the middle along the track. */
  private place(part: Node, middle: number, isLying: boolean, size?: number) {
    const [width, height] = [size ?? part.width, size ?? part.height];
    if (isLying) part.setPos((this.width - width) / 2, middle - height / 2);
    else part.setPos(middle - width / 2, (this.height - height) / 2);
  }
}

/**
 * The tiers of a pass with their free and their paid rewards, on a bar that tells how far the player is. It fills its
 * node and scrolls, which it tells with 'scroll'; the page says where it opens, with `scrollTo`.
 *
 *     track.show({ tiers, value: nowValue, isLocked: buyInfo !== null }, {}, {
 *       claim: () => MsgSender.CG_TOWER_KING_GET(type),
 *       answer: 'GC_TOWER_KING_QUERY',
 *     });
 */
export class PassTrack extends Node {
  private readonly list = this.addChild(new List());
  private readonly rail = this.list.content.addChildAt(new Rail(), 0);
  /** The size that the cells have; they stay as long as that does, and so does what they wait for. */
  private cellSize = { width: 0, height: 0 };

  constructor() {
    super();
    this.list.on('scroll', () => this.emit('scroll'));
  }

  get scrollValue() {
    return this.list.scrollValue;
  }

  show(pass: Pass, look: PassLook, actions: PassActions) {
    const { list, rail, width, height } = this;
    const { isLying = false, step = STEP, filled } = look;
    const { tiers, value } = pass;
    const across = isLying ? height : width;
    list.direction = isLying ? 'horizontal' : 'vertical';
    list.setSize(width, height);
    this.sizeCells(isLying ? step : width, isLying ? height : step);
    list.renderHandler = (cell: Tier, _index, tier: PassTier) => cell.show(tier, pass, look, actions);
    list.array = tiers;

    const places = tiers.map((_tier, index) => (index + 0.5) * step);
    const length = places.at(-1) ?? 0;
    const [x, y] = isLying ? [0, MARKER * across - BAR / 2] : [MARKER * across - BAR / 2, 0];
    rail.setPos(x, y).setSize(isLying ? length : BAR, isLying ? BAR : length);
    const milestones = tiers.map(({ value: need }) => ({ need, state: OPEN }));
    rail.show(filled ?? filledLength(value, milestones, places), isLying ? 'right' : 'down');
    rail.visible = tiers.length > 0;
  }

  scrollTo(index: number) {
    this.list.scrollTo(Math.max(0, index));
  }

  private sizeCells(width: number, height: number) {
    if (this.cellSize.width === width && this.cellSize.height === height) return;
    this.cellSize = { width, height };
    this.list.template = () => new Tier().setSize(width, height);
  }
}
