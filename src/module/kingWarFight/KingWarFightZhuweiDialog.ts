import { urlItem } from '../../core/Skins';
import { all, controlsIn, getLang, hold, isWaiting, once, panel, panels, register } from '../../core/screen';
import { askAgain } from '../../core/ui/askAgain';
import { set } from '../../engine/set';
import { Button, Image, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData } from '../../net/wire/records';

const ICON = 60;
const optionControls = { imgCost: Image, ...all(Label, 'txtCost', 'txtGain'), btnCheer: Button };

/** How loud shall the player cheer? */
export class KingWarFightZhuweiDialog extends panel({
  scene: 'ui/panel/kingWarFight/KingWarFightZhuweiDialog.scene',
  res: ['ui/com/kingWarFight.atlas'],
  mask: 0.5,
  dialog: true,
  controls: { ...all(optionControls, 'box1', 'box2', 'box3') },
}) {
  private uuid = '';
  private costs: readonly ItemData[] = [];
  private gains: readonly number[] = [];

  /** Asks what it costs to cheer for somebody. Whoever has just cheered waits until the list tells so. */
  askFor(uuid: string) {
    if (isWaiting(this)) return;
    this.uuid = uuid;
    MsgSender.CG_KINGWAR_ZHUWEI_DO_QUERY();
  }

  GC_KINGWAR_ZHUWEI_DO_QUERY(costs: readonly ItemData[], gains: readonly number[]) {
    this.costs = costs;
    this.gains = gains;
  }

  protected override draw() {
    const { ui, costs, gains } = this;
    for (const [index, box] of [ui.box1, ui.box2, ui.box3].entries()) {
      const cost = costs[index];
      box.visible = cost !== undefined;
      if (!cost) continue;
      const { imgCost, txtCost, txtGain, btnCheer } = controlsIn(box, optionControls);
      set(imgCost, { skin: urlItem(cost.icon), width: ICON, height: ICON });
      txtCost.text = String(cost.cnt);
      txtGain.text = `${getLang('增益')}+${gains[index] ?? 0}`;
      once(btnCheer, () => this.cheer(index + 1));
    }
  }

  /** Nothing answers that: the list is asked for anew. */
  private cheer(kind: number) {
    MsgSender.CG_KINGWAR_ZHUWEI_DO(this.uuid, kind);
    hold(this, 'GC_KINGWAR_ZHUWEI_QUERY');
    askAgain(panels.MyMatchPage, panels.PeakBetPage, panels.PeakSchedulePage);
    this.close();
  }
}

register({ KingWarFightZhuweiDialog });
