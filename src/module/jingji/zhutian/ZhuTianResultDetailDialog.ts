import { all, getLang, panel, register } from '../../../core/screen';
import { Button, Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ZhutiankingPaiweiInfo } from '../../../net/wire/records';
import { CombatManager } from '../../combat/CombatManager';
import { winner } from '../../comp/contest/DuelDialog';
import { DuelRow } from '../../comp/contest/DuelRow';
import { scoreOf } from './zhutianRules';

/** The bouts of a match, each of which can be watched. */
export class ZhuTianResultDetailDialog extends panel({
  scene: 'ui/panel/jingji/zhutian/ZhuTianResultDetailDialog.scene',
  mask: 0.5,
  dialog: true,
  controls: {
    duel: DuelRow,
    txtScore: Label,
    ...all(Button, 'btnPlay1', 'btnPlay2', 'btnPlay3'),
    ...all(Image, 'imgResult1', 'imgResult2', 'imgResult3'),
  },
}) {
  private match: ZhutiankingPaiweiInfo | undefined;

  GC_ZHUTIANKING_PAIWEI_CHECK(_paiWei: number, _pairsIndex: number, match: ZhutiankingPaiweiInfo) {
    this.match = match;
  }

  protected override draw() {
    const { ui, match } = this;
    if (!match) return;
    const { roles, isWin, paiWei, subWinLeft, vestIDs } = match;
    const [left, right] = roles;
    ui.duel.show({ left: { role: left }, right: { role: right }, won: winner(isWin), title: paiWei.paiWeiName });
    ui.txtScore.text = scoreOf(subWinLeft);
    const videos = vestIDs.split('|');
    const pictures = [ui.imgResult1, ui.imgResult2, ui.imgResult3];
    for (const [index, button] of [ui.btnPlay1, ui.btnPlay2, ui.btnPlay3].entries()) {
      const result = subWinLeft[index] ?? 0;
      button.label = getLang('第{1}场', ['一二三'[index]]);
      button.disabled = result === 0;
      button.onClick = () => this.watch(videos[index]);
      pictures[index].skin = result ? `ui/com/zhutian/icon_${result === 1 ? 'gou' : 'cha'}.png` : '';
    }
  }

  private watch(vestID: string | undefined) {
    if (vestID) CombatManager.watch(() => MsgSender.CG_ZHUTIANKING_COMBATVIDEO(vestID));
  }
}

register({ ZhuTianResultDetailDialog });
