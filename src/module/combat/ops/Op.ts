import type { CombatFrame, SkillConfig } from '../../../net/wire/records';
import type { RoleActor } from '../RoleActor';

/** Does to a figure what a frame tells. What a skill looks like may be unknown: then only the deed itself is done. */
export type Op = (unit: RoleActor, frame: CombatFrame, skill: SkillConfig | undefined) => void;

/** The same for frames that concern no figure, or name it in a way of their own. */
export type FieldOp = (frame: CombatFrame, skill: SkillConfig | undefined) => void;
