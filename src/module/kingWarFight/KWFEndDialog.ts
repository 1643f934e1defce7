import { all, panel, register } from '../../core/screen';
import { RoleData } from '../../data/RoleData';
import { Label } from '../../engine/ui';
import { announce } from '../comp/contest/announce';
import { FigureView } from '../comp/role/FigureView';

/** How far the player has come in the tournament. */
export class KWFEndDialog extends panel({
  scene: 'ui/panel/kingWarFight/KWFEndDialog.scene',
  res: ['ui/com/kingWarFight.atlas'],
  mask: 0.5,
  dialog: true,
  queued: true,
  controls: { figure: FigureView, ...all(Label, 'txtRank', 'txtFights', 'txtWins') },
}) {
  private rank = 0;
  private fights = 0;
  private wins = 0;

  GC_KINGWAR_GOD_RANK_TIP(myRank: number, totalFight: number, winCnt: number) {
    announce(() => {
      this.rank = myRank;
      this.fights = totalFight;
      this.wins = winCnt;
      this.open();
    }, this);
  }

  protected override draw() {
    const { figure, txtRank, txtFights, txtWins } = this.ui;
    figure.show({ body: RoleData.data?.body ?? 0 });
    txtRank.text = String(this.rank);
    txtFights.text = String(this.fights);
    txtWins.text = String(this.wins);
  }
}

register({ KWFEndDialog });
