import { urlClan } from '../../core/Skins';
import { all, getLang, type Ui } from '../../core/screen';
import { set } from '../../engine/set';
import { Image, Label, Node } from '../../engine/ui';
import type { BillboardEntry } from '../../net/wire/records';
import { RoleHead } from '../comp/role/RoleHead';
import { isClanBoard } from './boardRules';

const LATER_ICON = 'ui/com/billboard/p_icon_4.png';
/** Of the player himself. */
export const OWN_ICON = 'ui/com/billboard/p_icon_ziji.png';

/** What every line of a ranking has, the player's own one, too. */
export const entryControls = {
  imgFirst: Node,
  imgRank: Image,
  head: RoleHead,
  imgClan: Image,
  ...all(Label, 'txtRank', 'txtClanLv', 'txtName', 'txtValue'),
};

export interface Board {
  boardType: number;
  /** Tells the server where a player was tapped. */
  queryType: number;
}

/** The first place has a picture of its own, the next two have medals, all others a number on the icon. */
export function paintRank(rank: number, first: Node, icon: Image, text: Label, laterIcon = LATER_ICON) {
  const hasMedal = rank === 2 || rank === 3;
  first.visible = rank === 1;
  set(icon, { visible: rank !== 1, skin: hasMedal ? `ui/com/billboard/p_icon_${rank}.png` : laterIcon });
  set(text, { visible: rank !== 1 && !hasMedal, text: String(rank) });
}

export function drawEntry(ui: Ui<typeof entryControls>, entry: BillboardEntry, board: Board, laterIcon?: string) {
  const { rank, roleBase: role, value } = entry;
  const isClan = isClanBoard(board.boardType);
  paintRank(rank, ui.imgFirst, ui.imgRank, ui.txtRank, laterIcon);
  set(ui.head, { visible: !isClan, queryType: board.queryType, data: isClan ? null : role });
  set(ui.imgClan, { visible: isClan, skin: isClan ? urlClan(role.head) : '' });
  set(ui.txtClanLv, { visible: isClan && role.head !== 0, text: String(role.lv) });
  set(ui.txtName, { raw: true, fit: true, text: role.name });
  set(ui.txtValue, { fit: true, text: value });
  if (rank) return;
  ui.imgRank.visible = false;
  ui.txtRank.text = getLang('未上榜');
}
