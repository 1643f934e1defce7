import type { EffectActor } from '../../../core/actor/EffectActor';
import { addEffLoop } from '../../../core/actor/effects';
import { Global } from '../../../core/Global';
import { FloatTip } from '../../../core/ui/FloatTip';
import { RoleData } from '../../../data/RoleData';
import { set } from '../../../engine/set';
import type { Button } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { CombatPlayer } from '../CombatPlayer';
import { highestSpeed, isSpeedHinted, nextSpeed, type Standing } from './hudRules';

const HINT = 600030;
/** Has a speed of its own. */
const OVERVIEW_SCENE = 14;

export const player = (): Standing => ({ lv: RoleData.data?.lv ?? 0, vipLv: RoleData.vipLv });

/** Changes the speed of the fight; it shines while there is a higher one to try. */
export class SpeedButton {
  private hint: EffectActor | undefined;

  constructor(private readonly button: Button) {}

  press() {
    const { speed, tip } = nextSpeed(CombatPlayer.getSpeed(), player());
    if (tip) FloatTip.add(tip);
    CombatPlayer.setCombatSpeed(speed);
    MsgSender.CG_COMBAT_SPEED(speed);
    this.draw();
  }

  draw() {
    const { button } = this;
    const speed = CombatPlayer.getSpeed();
    const isHighest = speed === highestSpeed(player());
    set(button, { label: `X${speed}`, skin: `ui/com/combat/zd_btn_yuan${isHighest ? 1 : 2}.png` });
    button.visible = Global.sceneID !== OVERVIEW_SCENE;
    this.clear();
    if (!button.visible || !isSpeedHinted(speed, player())) return;
    this.hint = addEffLoop(button, HINT, button.width / 2, button.height / 2);
  }

  clear() {
    this.hint?.dispose();
    this.hint = undefined;
  }
}
