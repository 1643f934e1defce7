import { Global } from '../../../core/Global';
import { controlsIn, getLang, type Ui } from '../../../core/screen';
import { CombatType } from '../../../core/tables/CombatType';
import { set } from '../../../engine/set';
import { Label, Node } from '../../../engine/ui';
import type { Outcome } from './Outcome';
import type { Shown } from './Shown';

const badgeParts = { txt: Label };

export const damageControls = {
  spSH: Node,
  spPutMax: badgeParts,
  txtHsh: Label,
  txtBsh: Label,
  txtClanHunt: Label,
};

type DamageUi = Ui<typeof damageControls>;

/** A word of praise beside the damage. */
function showBadge({ spPutMax }: DamageUi, text: string) {
  spPutMax.visible = text !== '';
  set(controlsIn(spPutMax, badgeParts).txt, { font: Global.font2, text });
}

const showDealt = ({ txtHsh }: DamageUi, text: string) => set(txtHsh, { font: Global.font2, text });

/** The damage of this fight, and the best or the sum of all. */
export function damage(ui: DamageUi, outcome: Outcome): Shown {
  const { combatType, fields } = outcome;
  const isHunt = combatType === CombatType.COMBAT_TYPE64;
  const isRecord = combatType === CombatType.COMBAT_TYPE60 && outcome.number(0) > outcome.number(1);
  const caption = combatType === CombatType.COMBAT_TYPE44 ? '总伤害:' : '最高伤害:';
  showDealt(ui, fields[0]);
  ui.txtBsh.text = fields[1] ? getLang(caption) + fields[1] : '';
  ui.txtClanHunt.visible = isHunt && outcome.number(2) > 0;
  showBadge(ui, isHunt && outcome.number(3) > 0 ? '计入统计' : isRecord ? '本期最高' : '');
  return { areas: [ui.spSH] };
}

/** The damage of this fight, and whom the last blow has felled. */
export function lastBlow(ui: DamageUi, { fields: [dealt, boss] }: Outcome): Shown {
  showDealt(ui, dealt);
  ui.txtBsh.text = boss ? getLang('恭喜你给予{1}最后一击', [boss]) : '';
  ui.txtClanHunt.visible = false;
  showBadge(ui, '');
  return { areas: [ui.spSH] };
}
