import { setRed } from '../../core/display/badges';
import { Global } from '../../core/Global';
import { urlItem } from '../../core/Skins';
import { Area, all, controlsIn, getLang } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { toDateTwo } from '../../core/text';
import { set } from '../../engine/set';
import { Image, Label, Node } from '../../engine/ui';
import type { JjcActInfo } from '../../net/wire/records';

const LOCKED = 0;
const RUNNING = 2;
const TO_COME = 3;

/** The badges that an arena can have: red dot, new, bets, enrolment, battle. */
const badges = [1, 3, 5, 8, 9];

/** What the ranks of the throne are called. */
const thrones = ['', '混元金仙', '大罗真仙', '太乙散仙'];

export const tileParts = {
  ...all(Image, 'bg', 'imgRed'),
  spItem: Area,
  ...all(Node, 'imgSuo', 'imgKua'),
  ...all(Label, 'txt1', 'txt2', 'txtRank', 'txtDesc'),
};

type Tile = Pick<JjcActInfo, 'name' | 'panelID' | 'rank' | 'args' | 'state' | 'desc' | 'leftTime'>;

/** A name stands in two lines of one or two characters. */
export function titleOf(name: string): [string, string] {
  const end = name.length === 3 ? 1 : 2;
  return [name.slice(0, end), name.slice(end)];
}

/** How the player stands there. Clans that fight for Sumeru have no ranks: they have signed up, or not. */
export function standingOf({ panelID, rank, args }: Tile) {
  if (panelID === PanelId.PANEL_ID_2249) {
    const [round = 0, lastRound = 0, hasSignedUp] = args;
    return round < lastRound ? getLang('我的门派:{1}', [hasSignedUp ? '已报名' : '未报名']) : '';
  }
  if (!rank) return getLang('我的排名：未上榜');
  if (panelID === PanelId.PANEL_ID_2228) return getLang('我的排名：{1}', [thrones[rank] ?? rank]);
  return getLang('我的排名：第{1}名', [rank]);
}

/** What the server says of it, or how long its season still lasts. */
export function newsOf({ panelID, state, desc, leftTime, args }: Tile) {
  const time = toDateTwo(leftTime * 1000);
  if (state === TO_COME) return getLang('距离赛季开始：{1}', [time]);
  if (state !== RUNNING) return desc;
  if (panelID !== PanelId.PANEL_ID_2249) return getLang('距离赛季结束：{1}', [time]);
  const [round = 0, lastRound = 0] = args;
  return round < lastRound ? getLang('第{1}轮剩余：{2}', [round, time]) : getLang('须弥决战剩余：{1}', [time]);
}

/** An arena on the board, or one that is still to come. */
export function drawTile(tile: Node, arena: JjcActInfo | undefined) {
  const ui = controlsIn(tile, tileParts);
  const isLocked = arena?.state === LOCKED;
  const [first, second] = arena ? titleOf(arena.name) : ['敬请', '期待'];
  // Half a name may be a word of its own, with another translation.
  const raw = arena !== undefined;
  set(ui.txt1, { raw, text: first, font: Global.font2 });
  set(ui.txt2, { raw, text: second, font: Global.font2, y: 15 });
  // The font may come later, with letters of another width.
  const join = () => set(ui.txt2, { x: ui.txt1.x + ui.txt1.textWidth });
  ui.txt1.offAll(tile);
  ui.txt1.on('resize', join, tile);
  join();
  ui.bg.gray = !arena || isLocked;
  ui.imgSuo.visible = isLocked;
  ui.imgKua.visible = arena?.isMiddle === 1;
  ui.txtRank.text = arena ? standingOf(arena) : '';
  set(ui.txtDesc, { text: arena ? newsOf(arena) : '', color: isLocked ? '#9b4e41' : '#bbb8ae' });
  ui.spItem.children.forEach((slot, index) => {
    const item = arena?.reward[index];
    slot.visible = item !== undefined;
    if (item && slot instanceof Image) slot.skin = urlItem(item.icon);
  });
  const badge = arena && badges.includes(arena.sysState) ? arena.sysState : 0;
  ui.imgRed.visible = badge !== 0;
  setRed(ui.imgRed, badge);
  ui.imgRed.x = ui.bg.width - ui.imgRed.width;
}
