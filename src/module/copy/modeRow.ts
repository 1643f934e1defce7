import { setRed } from '../../core/display/badges';
import { urlItem } from '../../core/Skins';
import { Area, all, controlsIn, getLang } from '../../core/screen';
import { toDayHour } from '../../core/text';
import { set } from '../../engine/set';
import { Image, Label, Node } from '../../engine/ui';
import type { CopyInfo } from '../../net/wire/records';

const LOCKED = 0;
/** The seasons of a mode, by its state. */
const seasons: Record<number, string> = { 2: '赛季结束：{1}', 3: '赛季开始：{1}' };

/** The only badges that a mode can have: the red dot, and the one for new content. */
const badges = [1, 3];

/** The middle of the line below the mode's name, and how far before it its sign lies. */
const LINE_X = 111;
const SIGN_GAP = 25;

export const modeParts = {
  ...all(Image, 'imgBg', 'imgTitle', 'imgSign', 'imgBadge'),
  boxItems: Area,
  ...all(Node, 'imgLock'),
  txtDesc: Label,
};

/** What a mode says of itself, or how long its season still lasts. */
export function statusOf({ state, desc, leftTime }: Pick<CopyInfo, 'state' | 'desc' | 'leftTime'>) {
  const season = seasons[state];
  return season ? getLang(season, [toDayHour(leftTime)]) : desc;
}

/** A mode in the menu of dungeons. */
export function drawMode(row: Node, _index: number, mode: CopyInfo) {
  const ui = controlsIn(row, modeParts);
  const isLocked = mode.state === LOCKED;
  set(ui.imgBg, { skin: `res/image/com/copy/${mode.bg}.png`, gray: isLocked });
  set(ui.imgTitle, { skin: `res/image/cn/copy/${mode.bg}.png`, x: 5, y: -10, gray: isLocked });
  ui.imgLock.visible = isLocked;
  ui.boxItems.children.forEach((slot, index) => {
    const item = mode.showItems[index];
    slot.visible = item !== undefined;
    if (item && slot instanceof Image) slot.skin = urlItem(item.icon);
  });
  set(ui.txtDesc, { text: statusOf(mode), color: isLocked ? '#9b4e41' : '#9f9c91' });
  ui.txtDesc.x = LINE_X - ui.txtDesc.textWidth / 2;
  set(ui.imgSign, { visible: mode.descIcon === 1, x: ui.txtDesc.x - SIGN_GAP });
  ui.imgBadge.visible = badges.includes(mode.sysState);
  setRed(ui.imgBadge, mode.sysState);
}
