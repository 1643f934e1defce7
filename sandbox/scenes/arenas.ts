import type { List } from '../../src/engine/controls/List';
import { element, type Props } from '../../src/engine/scene/builder';
import type { SceneEntry } from '../../src/engine/scene/format';
import type { TextInput } from '../../src/engine/text/TextInput';
import { box, button, frame, label, list, pale, popup, tickBox } from './frames';
import { windowTabs } from './rewards';

// What the screens of arenas share, for windows that are 640 wide.

/** A list of rows that are classes of their own: `runtime` is the path of the class. */
export const rowList = (name: string, runtime: string, height: number, props: Props<List>) =>
  list({ var: name, x: 40, width: 560, spaceY: 8, ...props }, box({ runtime, width: 560, height }));

/** A list of `PlayerRow`s; those without line-ups need a height of 116. */
export const playerList = (name: string, props: Props<List>, height = 164) =>
  rowList(name, 'module/comp/contest/PlayerRow', height, props);

/** A player who stands there, for a `PlayerStand`. Smaller ones need less height. */
export const stand = (name: string, props: Props = {}) =>
  box({ var: name, runtime: 'module/comp/contest/PlayerStand', width: 220, height: 430, ...props });

/** A field to write in. */
export const field = (name: string, { x, y, width }: Place, props: Props<TextInput> = {}) => [
  frame('field', { x, y, width, height: 50 }),
  element('TextInput', { var: name, x: x + 20, y: y + 5, width: width - 40, height: 40, color: pale.text, ...props }),
];

/** The same to look for something, with its button, so wide in all. */
export const finder = ({ x, y }: Omit<Place, 'width'>, width: number, prompt = '点击输入需要查找的战队') => [
  ...field('txtFind', { x, y, width: width - 96 }, { prompt }),
  button('btnFind', '查找', { x: x + width - 90, y: y - 1, width: 110, height: 52 }, { small: true }),
];

/** Whether players can join a team at once. */
export const joinChoice = (y: number) => [
  label('加入方式', { x: 64, y: y + 4 }),
  tickBox('ckbFree', '直接加入', { x: 190, y }),
  tickBox('ckbVerify', '需要审批', { x: 360, y }),
];

interface Place {
  x: number;
  y: number;
  width: number;
}

interface Rewards {
  /** Of the tabs, if there are any. */
  tabs?: readonly string[];
  /** Above the player's own row. */
  more?: readonly SceneEntry[];
  /** The class of the rows. */
  row?: string;
}

/** The scene of a `RankRewardPanel`. */
export function rankRewards({ tabs, more = [], row = 'module/comp/contest/TierRow' }: Rewards) {
  const top = tabs ? 168 : 96;
  return popup(
    { width: 640, height: 960, title: '排行奖励', titleName: 'txtTitle' },
    ...(tabs ? [windowTabs('tab', tabs, { y: 96, centerX: 0 })] : []),
    rowList('list', row, 104, { y: top, height: 766 - top }),
    label('我的排名', { x: 48, y: 782 }),
    ...more,
    box({ var: 'own', runtime: row, x: 40, y: 814, width: 560, height: 104 }),
  );
}

/** A dialog with a list of fights, the rows of which are a class of its own. */
export const fightLog = (title: string, runtime: string) =>
  popup({ width: 640, height: 930, title, titleName: 'title' }, rowList('list', runtime, 148, { y: 100, height: 790 }));
