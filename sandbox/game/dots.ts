import type { Player } from './Player';
import { pageFor } from './pages';
import { answersTo } from './panels';
import { hubIDs, tabsOf } from './world/hubs';

const DOT = 1;

/** Whether a reward waits on the page of a panel, as it is now. What hasn't been opened yet has some. */
function isDue(player: Player, panelID: number) {
  const [topic] = answersTo(player, { panelID, panelParam: '', flag: 0 }) ?? [];
  const request = player.shown.get(`GC_${topic!}`)?.request;
  const page = request && pageFor(player.world, `GC_${topic!}`, request).page;
  return !page || /"(state|status|freeState)":1\b/.test(JSON.stringify(page));
}

/** The dots of tabs go out once nothing waits behind them, and with them those on the main screen. */
export function quench(player: Player) {
  const { icons, quiet } = player.world;
  for (const hubID of hubIDs) {
    const dots = tabsOf(hubID).filter(({ panelID, red }) => red === DOT && !quiet.has(panelID!));
    for (const tab of dots) {
      if (isDue(player, tab.panelID!)) continue;
      quiet.add(tab.panelID!).add(hubID);
      player.send('GC_YUNYING_GROUP_UPDATE', { panelID: hubID, tab: { ...tab, red: 0 } });
    }
  }
  for (const icon of icons) {
    const panelID = icon.panelID!;
    if (icon.red !== DOT || (!quiet.has(panelID) && (hubIDs.includes(panelID) || isDue(player, panelID)))) continue;
    icon.red = 0;
    player.send('GC_YUNYING_UPDATE', { icon });
  }
}
