import { Global } from '../../../core/Global';
import { widget } from '../../../core/screen';
import { AttrSet } from '../../../data/AttrSet';
import { set } from '../../../engine/set';
import { Button, Image, Label } from '../../../engine/ui';
import type { XilianAttrZdl } from '../../../net/wire/records';
import type { Change } from './rerollRules';

const arrows = {
  up: 'ui/com/assistan/dragonSoul/cm_frame_jiantou2.png',
  down: 'ui/com/assistan/dragonSoul/cm_frame_jiantou.png',
  even: '',
} satisfies Record<Change, string>;

interface LineLook {
  /** Stands before the value. */
  sign?: string;
  /** How it differs from the line that it would replace. */
  change?: Change;
  /** Whether it is locked; unset, it can't be. */
  isLocked?: boolean;
}

/** One of the lines that rerolling gives to a dragon soul. */
export class SoulLine extends widget({
  scene: 'client/assistan/dragonSoul/SoulLine.scene',
  controls: { imgBg: Image, imgLock: Button, txtName: Label, txtValue: Label, imgMark: Image },
}) {
  /** A tap on the lock. */
  onLock: (() => void) | undefined;

  private attr: XilianAttrZdl | undefined;
  private look: LineLook = {};

  /** Without a line there is nothing to see. */
  show(attr: XilianAttrZdl | undefined, look: LineLook = {}) {
    this.attr = attr;
    this.look = look;
    this.visible = attr !== undefined;
    this.redraw();
  }

  protected override init() {
    this.ui.imgLock.onClick = () => this.onLock?.();
  }

  protected override draw() {
    const { attr, ui } = this;
    if (!attr) return;
    const { sign = '', change = 'even', isLocked } = this.look;
    const color = Global.color[attr.color] ?? '';
    set(ui.txtName, { text: AttrSet.getKey(attr.key) ?? '', color });
    set(ui.txtValue, { text: sign + AttrSet.getValue(attr.key, attr.value), color });
    set(ui.imgMark, { skin: arrows[change], visible: change !== 'even' });
    ui.imgLock.visible = isLocked !== undefined;
    ui.imgLock.skin = `ui/com/assistan/dragonSoul/l_icon_suo${isLocked ? 1 : 2}.png`;
  }
}

/** So many lines a dragon soul has at most. The scenes have them on one side or on two. */
export const nowLines = ['now1', 'now2', 'now3', 'now4', 'now5'] as const;
export const nextLines = ['next1', 'next2', 'next3', 'next4', 'next5'] as const;
