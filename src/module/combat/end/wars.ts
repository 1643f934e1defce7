import { all, controlsIn, getLang, Picture, rows, type Ui } from '../../../core/screen';
import { esc, font } from '../../../core/text';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import type { CombatFinishTeam } from '../../../net/wire/records';
import { RoleHead } from '../../comp/role/RoleHead';
import { CombatEndTeamItem } from '../CombatEndTeamItem';
import { arrowOf, groundOf, showPlayer } from './duels';
import { serverTag } from './endRules';
import type { Outcome } from './Outcome';
import type { Shown } from './Shown';

// Results of teams and of wars for cities

const scoreParts = { ...all(Label, 'txtName', 'txtSorce', 'txtAdd', 'txt1'), iconSorce: Image };

export const warControls = {
  ...all(Node, 'spTeam', 'spXmWar'),
  listTeam: rows(CombatEndTeamItem),
  imgTeamDi: Picture,
  ...all({ kind: Image, parts: scoreParts }, 'imgTeamHeadL', 'imgTeamHeadR'),
  ...all(RoleHead, 'headLeftXm', 'headRightXm'),
  ...all(Label, 'txtLeftServerXm', 'txtRightServerXm', 'txtLeftNameXm', 'txtRightNameXm'),
  ...all(Label, 'txtLeftZdlXm', 'txtRightZdlXm', 'txtHeartTitleXm'),
  ...all(Image, 'imgLeftWinXm', 'imgRightWinXm', 'imgLeftHeadXm', 'imgRightHeadXm', 'imgHeartBgXm'),
  ...all(Image, 'imgHeart1Xm', 'imgHeart2Xm', 'imgHeart3Xm', 'imgHeart4Xm', 'imgHeart5Xm'),
};

type WarUi = Ui<typeof warControls>;

/** What lies on the ground of the teams before the lines between them. */
const BEFORE_LINES = 9;
const TITLE_LIFT = 190;

const teamLooks = {
  won: {
    ground: 'ui/com/combatEnd/c_frame_slduildi.png',
    line: 'ui/com/combatEnd/c_line_slxian.png',
    score: 'ui/com/combatEnd/c_frame_slwenzidi.png',
    name: '#c5b58e',
    caption: '#936e50',
  },
  lost: {
    ground: 'ui/com/combatEnd/c_frame_sblduildi.png',
    line: 'ui/com/combatEnd/c_line_xian2.png',
    score: 'ui/com/combatEnd/c_frame_sbwenzidi.png',
    name: '#c9c7b6',
    caption: '#82b1a8',
  },
};

/** Both players with their points, and how each of their teams has fought. */
export function teams(ui: WarUi, { data, fields, hasWon }: Outcome): Shown {
  const look = teamLooks[hasWon ? 'won' : 'lost'];
  ui.imgTeamDi.skin = look.ground;
  for (const line of ui.imgTeamDi.children.slice(BEFORE_LINES)) if (line instanceof Image) line.skin = look.line;
  setTeamScore(ui.imgTeamHeadL, fields.slice(0, 4), look);
  setTeamScore(ui.imgTeamHeadR, fields.slice(4, 8), look);
  ui.listTeam.renderHandler = (row: CombatEndTeamItem, index, team: CombatFinishTeam) =>
    row.setData(data.atkRoleBases[index], data.defRoleBases[index], team, hasWon);
  ui.listTeam.array = data.teamList;
  return { areas: [ui.spTeam], lift: TITLE_LIFT, isTall: true };
}

function setTeamScore(
  box: Image,
  [, name = '', score = '', change = '']: readonly string[],
  look: typeof teamLooks.won,
) {
  const ui = controlsIn(box, scoreParts);
  box.skin = look.score;
  set(ui.txtName, { raw: true, fit: true, text: name, color: look.name });
  ui.txtSorce.text = score;
  ui.txtAdd.text = Math.abs(Number(change) || 0);
  ui.txt1.color = look.caption;
  ui.iconSorce.skin = arrowOf(Number(change));
}

const GREEN = 'ui/cn/common/c_frame_sllvdi.png';
const RED = 'ui/cn/common/c_frame_sbhongdi.png';

/** An attack on a city: what it has brought the clan, and how tired the player is. */
export function cityWar(ui: WarUi, { data, hasWon, player, opponent }: Outcome): Shown {
  const { cityName = '', jifen = 0, addJifen = 0, pilao = 0 } = data.xmWar ?? {};
  showPlayer(player, ui.headLeftXm, ui.txtLeftNameXm, ui.txtLeftZdlXm);
  showPlayer(opponent, ui.headRightXm, ui.txtRightNameXm, ui.txtRightZdlXm);
  ui.txtLeftServerXm.text = player ? serverTag(player.svrIndex) : '';
  ui.txtRightServerXm.text = opponent ? serverTag(opponent.svrIndex) : '';
  ui.imgLeftWinXm.skin = hasWon ? GREEN : RED;
  ui.imgRightWinXm.skin = hasWon ? RED : GREEN;
  for (const ground of [ui.imgLeftHeadXm, ui.imgRightHeadXm]) ground.skin = groundOf(hasWon);
  ui.imgHeartBgXm.skin = `ui/com/combatEnd/m_frame_dzjf${hasWon ? 'h' : 'l'}di.png`;
  ui.txtHeartTitleXm.text = '疲劳值:';
  const hearts = [ui.imgHeart1Xm, ui.imgHeart2Xm, ui.imgHeart3Xm, ui.imgHeart4Xm, ui.imgHeart5Xm];
  for (const [index, heart] of hearts.entries()) {
    heart.skin = `ui/com/combatEnd/xxmzzs_icon_${index < pilao ? 'hongxin' : 'huisexin'}.png`;
  }
  ui.spXmWar.visible = true;
  const gain = getLang('个人贡献：{1}{2}', [jifen, font(`(+${addJifen})`, '#61b889')]);
  return {
    title: esc(cityName),
    isTall: true,
    hasReward: true,
    rewardDes: hasWon ? gain : font(gain, '#bcc4c7'),
  };
}
