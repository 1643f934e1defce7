import { all, controlsIn, getLang, once } from '../../../core/screen';
import { font, txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, HtmlText, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { TeamData } from '../../../net/wire/records';
import { inOrder } from './JjcTeamState';
import { TeamHeads } from './TeamHeads';

const IN_HALL = 1;
/** In the list of teams the points say that the player has applied. */
const APPLIED = 1;
const TOO_WEAK = '#9b4e41';
const ENOUGH = '#508769';

export const joinParts = {
  heads: TeamHeads,
  ...all(Label, 'txtName', 'txtPower'),
  txtNeed: HtmlText,
  ...all(Button, 'btnJoin', 'btnApply'),
  imgApplied: Node,
};

/** A team that the player can join, at once or when its captain agrees. */
export function drawJoinable(row: Node, team: TeamData, ownPower: number) {
  const { identity, teamName, zhandouli, joinZdl, verify, score, simpleList } = team;
  const ui = controlsIn(row, joinParts);
  const hasApplied = verify !== 0 && score === APPLIED;
  ui.heads.show(inOrder(simpleList), { onTap: () => MsgSender.CG_JJCTEAM_DETAIL(IN_HALL, identity) });
  set(ui.txtName, { raw: true, fit: true, text: teamName });
  ui.txtPower.text = txtNum(zhandouli);
  const need = font(txtNum(joinZdl), joinZdl >= ownPower ? TOO_WEAK : ENOUGH);
  set(ui.txtNeed, { fontSize: 22, color: '#747372', align: 'right', html: getLang('战力要求：{1}', [need]) });
  ui.btnJoin.visible = verify === 0;
  ui.btnApply.visible = verify !== 0 && !hasApplied;
  ui.imgApplied.visible = hasApplied;
  for (const button of [ui.btnJoin, ui.btnApply]) once(button, () => MsgSender.CG_JJCTEAM_APPLY(identity));
}
