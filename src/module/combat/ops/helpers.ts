import { ActionName } from '../../../core/actor/ActionName';
import { timers } from '../../../engine/timers';
import type { SkillConfig } from '../../../net/wire/records';
import { BODY_SCALE } from '../Buff';
import { CombatObj } from '../CombatObj';
import { CombatPlayer } from '../CombatPlayer';
import { RoleActor } from '../RoleActor';
import { addEffect, addSceneEffect, addUIEffect, delUIEffect } from './effects';
import type { FieldOp } from './Op';
import { addFireEffects } from './strikes';

/** A skill with a scene of its own, `contentType`. */
const PET_SCENE = 3;
const INTRO = { x: 160, y: 480, ms: 500 };
/** Where the pets' heads are, from one to the next. */
const HEAD = { x: 55, y: 65 };

/** Shows where a helper enters. */
const ENTRANCE = 500202;

/** A pet casts: it appears over the fight, on the player's side only. */
export const petFire: FieldOp = ({ args: [, side, slot, body] }, skill) => {
  if (side !== 1 || skill?.contentType !== PET_SCENE || CombatPlayer.skipFlag) return;
  addSceneEffect(skill);
  showIntro(skill);
  showPet(skill, body);
  const place = HEAD.x + HEAD.x * slot;
  addUIEffect(skill.contentArgs[2], place, HEAD.y, { action: ActionName.ANIMATION, index: 0 })?.setScale(BODY_SCALE);
};

function showIntro({ contentArgs: [body, hold] }: SkillConfig) {
  const intro = addUIEffect(body, INTRO.x, INTRO.y, { action: ActionName.JUMP, onEnd: () => intro?.play('idle') });
  if (!intro) return;
  intro.setScale(BODY_SCALE);
  const leave = () => intro.play(ActionName.DEAD, false, () => delUIEffect(intro));
  timers.once(hold || INTRO.ms, CombatPlayer, leave, { replace: false });
}

function showPet(skill: SkillConfig, body: number) {
  const action = ActionName.getActionByID(skill.action) ?? ActionName.STAND;
  const pet = new RoleActor();
  if (!addUIEffect(body, INTRO.x, INTRO.y, { action, actor: pet })) return;
  pet.setScale(BODY_SCALE);
  pet.way = 1;
  addFireEffects(pet, skill);
}

export const petOffset: FieldOp = ({ args: [side, ms] }) => CombatPlayer.ui?.speedPetBar(side, ms / 1000);

/** A helper who has waited beside the field enters it. */
export const backup: FieldOp = ({ args: [id, , x, y] }) => {
  const helper = CombatObj.getObjByID(id);
  if (!helper) return;
  helper.setPos(x, y);
  helper.visible = true;
  addEffect(ENTRANCE, x, y, helper.bodyScale);
  CombatPlayer.ui?.refreshBackUp(helper);
};
