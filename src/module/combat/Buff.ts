import { ActionState } from '../../core/actor/ActionState';
import { Global } from '../../core/Global';
import { type ColorMatrix, grayMatrix } from '../../engine/looks';
import type { BuffConfig } from '../../net/wire/records';
import type { RoleActor } from './RoleActor';

/** The size of a body at a rate of 100. */
export const BODY_SCALE = 0.35;

/** How large a body of this rate stands on the present battle field. */
export const fieldScale = (bodyRate: number) => (bodyRate / 100) * BODY_SCALE * Global.sceneScale;

const FAINT = 0.4;
const GRAY: readonly ColorMatrix[] = [grayMatrix];

/** A buff that somebody has, and what the buffs of special kinds make of him. */
export class Buff {
  // Kinds that change the figure itself
  static readonly TYPE_FOSSILIZE = 9;
  static readonly TYPE_INVISIBLE = 27;
  static readonly TYPE_FURY = 28;
  static readonly TYPE_BODY = 46;

  // Where a buff shows
  static readonly POS_MID = 1;
  static readonly POS_SIDE = 2;
  static readonly POS_TOP = 3;
  static readonly POS_BOTTOM = 4;
  static readonly POS_SPECIAL = 5;
  static readonly POS_BODY = 6;

  static readonly redFilter: readonly ColorMatrix[] = [[1, 0, 0, 0, 100, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0]];

  /** The moment of the fight after which it is over. */
  stamp = 0;

  constructor(
    readonly id: number,
    readonly config: BuffConfig,
  ) {}

  static getFilter(buffType: number) {
    if (buffType === Buff.TYPE_FOSSILIZE) return GRAY;
    return buffType === Buff.TYPE_FURY ? Buff.redFilter : null;
  }

  /** The colours that a figure has from its buffs. */
  static filterOf(role: RoleActor) {
    return Buff.getFilter(specialOf(role));
  }

  /** How clearly a figure is seen. */
  static alphaOf(role: RoleActor) {
    return specialOf(role) === Buff.TYPE_INVISIBLE ? FAINT : 1;
  }

  /** Gives a figure the look of a buff, or without one its own. */
  static setSpecialEffect(role: RoleActor, config?: BuffConfig) {
    const isInvisible = config?.buffType === Buff.TYPE_INVISIBLE;
    role.filters = config ? Buff.getFilter(config.buffType) : null;
    role.alpha = isInvisible ? FAINT : 1;
    role.setBodyScaleTime(config && !isInvisible ? 0 : 1);
  }

  /** Gives a figure the body of a buff, or without one its own. */
  static changeBody(role: RoleActor, buffType: number, config?: BuffConfig) {
    if (config && buffType !== Buff.TYPE_BODY) return;
    const own = role.data && 'body' in role.data ? role.data : undefined;
    const [body, rate, width, height] = config
      ? config.replaceBody
      : [own?.body, own?.bodyRate ?? 0, own?.width ?? 0, own?.height ?? 0];
    if (!body) return;
    role.loadBodySmall(body);
    role.setSize(width, height);
    role.setScale(fieldScale(rate));
    if (role.state !== ActionState.DEAD) role.showBloodBar();
  }
}

/** The kind of the newest buff that changes a figure's look; 0 for none. */
function specialOf(role: RoleActor) {
  const place = role.findBuffFromPos(Buff.POS_SPECIAL);
  return place < 0 ? 0 : role.buffList[place].config.buffType;
}
