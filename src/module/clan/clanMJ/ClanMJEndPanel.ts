import { Area, all, panel, register } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { MsgSender } from '../../../net/MsgSender';

/** How the day's quiz has ended for the player. */
export class ClanMJEndPanel extends panel({
  scene: 'ui/panel/clan/clanMJ/ClanMJEndPanel.scene',
  name: 'clanMJEndPanel',
  mask: 0.6,
  dialog: true,
  controls: { ...all(Area, 'boxWin', 'boxFail'), imgFirst: Area },
}) {
  private hasWon = false;
  private isFirst = false;

  GC_UNION_WUXINGJING_FINISH(_number: number, isWin: number, _name: string, isFirst: number) {
    this.hasWon = isWin === 1;
    this.isFirst = isFirst === 1;
  }

  /** The quiz beneath shows what has come of it. */
  override onBgTouch() {
    super.onBgTouch();
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1015, '');
  }

  protected override draw() {
    const { boxWin, boxFail, imgFirst } = this.ui;
    boxWin.visible = this.hasWon;
    boxFail.visible = !this.hasWon;
    imgFirst.visible = this.isFirst;
  }
}

register({ ClanMJEndPanel });
