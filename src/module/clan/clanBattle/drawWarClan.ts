import { Global } from '../../../core/Global';
import { urlClan } from '../../../core/Skins';
import { all, controlsIn, getLang } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Image, Label, type Node } from '../../../engine/ui';
import type { UnionWarTargetInfo } from '../../../net/wire/records';
import { scoreOf } from './battleRules';

export const warClanControls = {
  ...all(Image, 'imgFlag', 'imgResult'),
  ...all(Label, 'txtName', 'txtServer', 'txtPower', 'txtRank', 'txtMembers', 'txtScore', 'txtResult'),
};

const won = { text: '胜', color: '#f7dc80', strokeColor: '#844338' };
const lost = { text: '败', color: '#e9e7dd', strokeColor: '#4e6579' };

/** One of the two clans at war. `hasWon` is unset until it is over. */
export function drawWarClan(box: Node, clan: UnionWarTargetInfo | undefined, hasWon?: boolean) {
  box.visible = clan !== undefined;
  if (!clan) return;
  const ui = controlsIn(box, warClanControls);
  ui.imgFlag.skin = urlClan(clan.bannerID);
  set(ui.txtName, { raw: true, fit: true, text: clan.name });
  set(ui.txtServer, { fit: true, text: clan.svrName });
  ui.txtPower.text = getLang('战力：{1}', [clan.zhandouli]);
  ui.txtRank.text = getLang('门派排名：{1}', [clan.rank]);
  ui.txtMembers.text = getLang('成员：{1}', [clan.list.length]);
  ui.txtScore.text = getLang('点数：{1}', [scoreOf(clan)]);
  ui.imgResult.visible = hasWon !== undefined;
  ui.imgResult.skin = `ui/com/clanBattle/m_frame_${hasWon ? 'sheng' : 'bai'}.png`;
  set(ui.txtResult, { font: Global.font2, visible: hasWon !== undefined }, hasWon ? won : lost);
}
