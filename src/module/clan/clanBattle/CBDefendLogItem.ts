import { all, widget } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { UnionWarDeflogInfo } from '../../../net/wire/records';
import { CombatManager } from '../../combat/CombatManager';
import { HeroTeam } from '../../comp/head/HeroTeam';
import { StarBar } from '../../comp/star/StarBar';

const POINT = 'ui/com/clanBattle/icon_dianshu2.png';
const POINTS_X = 358;

const won = { text: '挑战成功', color: '#4e9a70' };
const lost = { text: '挑战失败', color: '#a45348' };

/** Somebody's challenge, as its target has it in his records. */
export class CBDefendLogItem extends widget({
  scene: 'ui/panel/clan/clanBattle/CBDefendLogItem.scene',
  controls: { team: HeroTeam, ...all(Label, 'txtName', 'txtPower', 'txtResult'), stars: StarBar, btnPlay: Button },
}) {
  private log: UnionWarDeflogInfo | undefined;

  setData(log: UnionWarDeflogInfo) {
    this.log = log;
    this.redraw();
  }

  protected override init() {
    const { stars, btnPlay } = this.ui;
    stars.setSkins(POINT, POINT);
    stars.setSpace(5);
    btnPlay.onClick = () => {
      const { videoUuid } = this.log ?? {};
      if (videoUuid) CombatManager.watch(() => MsgSender.CG_UNION_WAR_VIDEO(videoUuid));
    };
  }

  protected override draw() {
    const { ui, log } = this;
    if (!log) return;
    ui.team.data = log.heroList;
    set(ui.txtName, { raw: true, fit: true, text: log.name });
    ui.txtPower.text = txtNum(log.zhandouli);
    ui.stars.setCount(log.diff);
    ui.stars.setScale(0.8).setCenterX(POINTS_X);
    set(ui.txtResult, log.result === 1 ? won : lost);
  }
}
