import { all, getLang, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Image, Label } from '../../../engine/ui';
import type { TeamData } from '../../../net/wire/records';
import { RankNum } from '../../comp/rank/RankNum';
import { TeamHeads } from './TeamHeads';

/** From here on all ranks look alike. */
const PLAIN = 4;

/** A team on the board. */
export class JjcTeamRankItem extends widget({
  scene: 'ui/panel/jingji/jjcTeam/JjcTeamRankItem.scene',
  controls: { imgBg: Image, rank: RankNum, heads: TeamHeads, ...all(Label, 'txtName', 'txtPower', 'txtScore') },
}) {
  private team: TeamData | undefined;
  private isOwn = false;

  show(team: TeamData, isOwn = false) {
    this.team = team;
    this.isOwn = isOwn;
    this.redraw();
  }

  protected override draw() {
    const { ui, team } = this;
    if (!team) return;
    const { rank, teamName, zhandouli, score, simpleList, detailList } = team;
    ui.imgBg.skin = `ui/com/billboard/qy_frame_${rank ? Math.min(rank, PLAIN) : PLAIN}.png`;
    ui.rank.isOwn = this.isOwn;
    ui.rank.setRank(rank);
    ui.heads.show(simpleList.length ? simpleList : detailList, { hidesEmpty: true });
    set(ui.txtName, { raw: true, fit: true, text: teamName });
    ui.txtPower.text = getLang('队伍战力：{1}', [zhandouli]);
    ui.txtScore.text = score;
  }
}
