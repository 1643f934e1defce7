import { all, getLang, panel, register } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Button, Label } from '../../../engine/ui';
import { announce } from '../../comp/contest/announce';

/** What has become of the player's points while he was away. */
export class JjcAlert extends panel({
  scene: 'ui/panel/jingji/jjc/JjcAlert.scene',
  mask: 0.5,
  dialog: true,
  queued: true,
  controls: { ...all(Label, 'txtSum', 'txtWin', 'txtLose', 'txtScore'), btnOk: Button },
}) {
  private wins = 0;
  private losses = 0;
  private change = 0;

  /** Nobody has asked for it: it waits for the end of a fight. */
  GC_JJC_BEFIGHT_QUERY(wins: number, losses: number, change: number) {
    this.wins = wins;
    this.losses = losses;
    this.change = change;
    if (this.isOpen) this.redraw();
    else announce(() => this.open(), this);
  }

  protected override init() {
    this.ui.btnOk.onClick = () => this.close();
  }

  protected override draw() {
    const { ui, wins, losses, change } = this;
    ui.txtSum.text = wins + losses;
    ui.txtWin.text = wins;
    ui.txtLose.text = losses;
    if (!change) set(ui.txtScore, { text: getLang('积分不变'), color: '#747372' });
    else if (change > 0) set(ui.txtScore, { text: `+${change}`, color: '#508769' });
    else set(ui.txtScore, { text: String(change), color: '#9b4e41' });
  }
}

register({ JjcAlert });
