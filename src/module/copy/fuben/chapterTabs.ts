import type { FubenTab } from '../../../net/wire/records';
import type { TabHost, TabRow } from '../../comp/tabs/TabHost';

/** Shows the chapters as tabs, which ask for theirs. Those that the scene has no tab for can't be chosen. */
export function showChapterTabs(
  host: TabHost<TabRow>,
  tabs: readonly FubenTab[],
  shownID: number,
  ask: (fubenID: number) => void,
  hasReds = false,
) {
  host.rows = tabs.map(({ fubenID, name, isRed }) => ({
    label: name,
    red: () => hasReds && isRed === 1,
    ask: () => ask(fubenID),
  }));
  const shown = tabs.findIndex(({ fubenID }) => fubenID === shownID);
  if (shown >= 0) host.show(shown);
}
