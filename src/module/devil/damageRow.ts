import { urlRank } from '../../core/Skins';
import { all, controlsIn, getLang } from '../../core/screen';
import { txtNum } from '../../core/text';
import { set } from '../../engine/set';
import { Image, Label, type Node } from '../../engine/ui';
import type { DevilBossBoardInfo, ItemData } from '../../net/wire/records';
import { Grids } from '../comp/grid/Grids';

/** Around the numbers on the medals. */
const outlines = ['#7b5b32', '#624a68', '#7f4c4b'];
const PLAIN = 4;

export const damageParts = {
  ...all(Image, 'iconRankFir', 'iconRankEls'),
  ...all(Label, 'txtRank1', 'txtRank2', 'txtName', 'txtClanName', 'txtZhanli', 'txtDamage'),
  rewards: Grids,
};

/** How hard somebody has struck a demon boss, and what his rank gets for it. */
export function drawDamage(row: Node, entry: Partial<DevilBossBoardInfo>, items: readonly ItemData[]) {
  const ui = controlsIn(row, damageParts);
  const { rank = 0, roleBase: role, clanName, value = 0 } = entry;
  const nobody = getLang('虚位以待');
  const outline = outlines[rank - 1];
  ui.iconRankFir.visible = rank === 1;
  ui.iconRankEls.skin = rank > 1 ? urlRank(Math.min(rank, PLAIN)) : '';
  set(ui.txtRank1, { text: outline ? String(rank) : '', stroke: 3, strokeColor: outline });
  set(ui.txtRank2, { fit: true, text: outline ? '' : rank > 0 ? String(rank) : nobody });
  set(ui.txtName, { raw: true, fit: true, text: role?.name ?? nobody });
  set(ui.txtClanName, { raw: true, text: role && clanName ? `(${clanName})` : '' });
  ui.txtClanName.x = ui.txtName.x + ui.txtName.textWidth;
  ui.txtZhanli.text = role ? getLang('战力：') + role.zhandouli : '';
  ui.txtDamage.text = role ? txtNum(value) : '';
  ui.rewards.data = items;
}
