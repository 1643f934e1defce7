import { all, controlsIn, getLang, panel, panels, register } from '../../core/screen';
import { PanelManager } from '../../core/ui/PanelManager';
import { Label } from '../../engine/ui';
import type { XmwarUnionRankInfo } from '../../net/wire/records';
import { announce } from '../comp/contest/announce';
import { clanControls, showClan, showTitle } from './clans';

const placeControls = { ...clanControls, txtScore: Label };

/** How the three clans of the group have done in a round. */
export class XmWarEnd1Panel extends panel({
  scene: 'ui/panel/jingji/xmwar/XmWarEnd1Panel.scene',
  res: ['ui/com/xmwar.atlas', 'ui/cn/xmwar.atlas'],
  mask: 0.5,
  dialog: true,
  queued: true,
  controls: { txtTitle: Label, ...all(placeControls, 'place1', 'place2', 'place3') },
}) {
  private round = 0;
  private isLast = false;
  private clans: readonly XmwarUnionRankInfo[] = [];

  /** What shows stays, the next dialog has the newer result. */
  GC_XMWAR_COMBAT_UNION_TIP(round: number, rounds: number, clans: readonly XmwarUnionRankInfo[]) {
    if (this.isOpen) return;
    announce(() => {
      this.round = round;
      this.isLast = round === rounds;
      this.clans = [...clans].sort((one, other) => one.rank - other.rank);
      this.open();
    }, this);
  }

  protected override draw() {
    const { ui, clans } = this;
    showTitle(ui.txtTitle, this.isLast ? '须弥决战' : getLang('第{1}轮结束', [this.round]));
    for (const [index, box] of [ui.place1, ui.place2, ui.place3].entries()) {
      const clan = clans[index];
      box.visible = clan !== undefined;
      if (!clan) continue;
      const place = controlsIn(box, placeControls);
      showClan(place, clan.union);
      place.txtScore.text = getLang('最终得分：') + clan.jiFen;
    }
  }

  protected override onClose() {
    if (!PanelManager.isClear) panels.XmWarEnd2Panel.open();
  }
}

register({ XmWarEnd1Panel });
