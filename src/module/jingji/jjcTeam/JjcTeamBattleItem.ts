import { Area, all, onceAtATime, widget } from '../../../core/screen';
import { CombatType } from '../../../core/tables/CombatType';
import { txtNum } from '../../../core/text';
import { FloatTip } from '../../../core/ui/FloatTip';
import { set } from '../../../engine/set';
import { Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { TeamData } from '../../../net/wire/records';
import { challenge } from '../../comp/contest/challenge';
import { openPlayerCard } from '../../comp/head/openPlayerCard';
import { inOrder } from './JjcTeamState';
import { TeamHeads } from './TeamHeads';

const ON_FIELD = 2;
const HIDDEN = 2;

/** A team that can be challenged. */
export class JjcTeamBattleItem extends widget({
  scene: 'ui/panel/jingji/jjcTeam/JjcTeamBattleItem.scene',
  controls: { heads: TeamHeads, ...all(Label, 'txtName', 'txtPower', 'txtScore'), lblDone: Node, lblFight: Area },
}) {
  private team: TeamData | undefined;
  private skips = false;

  show(team: TeamData, skips: boolean) {
    this.team = team;
    this.skips = skips;
    this.redraw();
  }

  protected override init() {
    this.ui.lblFight.onClick = onceAtATime(this.ui.lblFight, () => this.fight());
  }

  protected override draw() {
    const { ui, team } = this;
    if (!team) return;
    const members = inOrder(team.simpleList);
    const onTap = (index: number) => {
      if (index === HIDDEN) FloatTip.add('已被天机屏蔽');
      else openPlayerCard(members[index]!.roleBase);
    };
    ui.heads.show(members, { onTap, hidesEmpty: true });
    set(ui.txtName, { raw: true, fit: true, text: team.teamName });
    ui.txtPower.text = txtNum(team.zhandouli);
    ui.txtScore.text = team.score;
    ui.lblDone.visible = team.isWin === 1;
    ui.lblFight.visible = team.isWin !== 1;
  }

  /** Whoever wants to see the fight sees first whom he will meet. */
  private fight() {
    const { identity } = this.team!;
    if (this.skips) challenge(this.parent ?? this, CombatType.COMBAT_TYPE56, `${identity}|1`, true);
    else MsgSender.CG_JJCTEAM_DETAIL(ON_FIELD, identity);
  }
}
