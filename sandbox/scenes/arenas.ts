import type { List } from '../../src/engine/controls/List';
import { element, type Props } from '../../src/engine/scene/builder';
import type { SceneEntry } from '../../src/engine/scene/format';
import { closeHint, dialog, label, view } from './frames';
import { inOnePlace } from './hints';
import { emptyMark, windowTabs } from './rewards';

// What the screens of arenas share, for windows that are 640 wide.

/** A list of rows that are classes of their own: `runtime` is the path of the class. */
export const rowList = (name: string, runtime: string, height: number, props: Props<List>) =>
  element(
    'List',
    { var: name, x: 40, width: 560, spaceY: 8, ...props },
    element('Box', { runtime, width: 560, height }),
  );

/** A list of `PlayerRow`s. */
export const playerList = (name: string, props: Props<List>) =>
  rowList(name, 'module/comp/contest/PlayerRow', 164, props);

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
  return view(
    closeHint(),
    dialog(
      { width: 640, height: 960, title: '排行奖励', titleName: 'txtTitle' },
      ...(tabs ? [windowTabs('tab', tabs, { y: 96, centerX: 0 })] : []),
      rowList('list', row, 104, { y: top, height: 766 - top }),
      label('我的排名', { x: 48, y: 782 }),
      ...more,
      element('Box', { var: 'own', runtime: row, x: 40, y: 814, width: 560, height: 104 }),
    ),
  );
}

/** A dialog with a list of fights, the rows of which are a class of its own. */
export const fightLog = (title: string, runtime: string) =>
  view(
    closeHint(),
    dialog(
      { width: 640, height: 930, title, titleName: 'title' },
      ...inOnePlace(
        rowList('list', runtime, 148, { y: 100, height: 790 }),
        emptyMark('imgNo', { centerX: 0, y: 340 }, '暂无战报'),
      ),
    ),
  );
