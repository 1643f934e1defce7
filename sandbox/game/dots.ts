import type { Values } from '../../protocol/samples';
import type { Player } from './Player';
import { isObject, pageFor } from './pages';
import { answersTo } from './panels';
import { READY, waits } from './world/gifts';
import { canGrow } from './world/growth';
import { hubIDs, tabsOf } from './world/hubs';
import { boxes } from './world/items';
import { fightersOf } from './world/lineUps';
import { luxury } from './world/luxury';
import { unreadIn } from './world/mails';
import type { World } from './world/World';

/** The mark of an icon that is a dot; the others stay. */
const DOT = 1;

/** What can be claimed; what is for money can't. */
const isGift = ({ state, status, states, buyItem }: Values) =>
  !buyItem && [state, status, states].flat().includes(READY);

/** Whether a list in a page holds something like that. */
const hasGift = (page: Values): boolean =>
  Object.values(page).some(
    (part) => isObject(part) && !('mainType' in part) && ((Array.isArray(page) && isGift(part)) || hasGift(part)),
  );

function isDue(player: Player, panelID: number) {
  const fields = { panelID, panelParam: '', flag: 0 };
  const [topic] = hubIDs.includes(panelID) ? [] : (answersTo(player, fields) ?? []);
  if (topic === undefined) return false;
  const page = pageFor(player.world, `GC_${topic}`, { name: 'CG_PANEL_OPEN', fields });
  return luxury[panelID] ? waits(player.world, luxury[panelID]) === 1 : hasGift(page);
}

/** The systems with dots of their own, and what they tell of. */
const systems: Record<number, (world: World) => boolean> = {
  102: (world) => fightersOf(world, 1).some(canGrow),
  104: (world) => Object.keys(boxes).some((id) => world.item(Number(id))!.cnt > 0),
  210: (world) => unreadIn(world) > 0,
};

/** Dots shine where something waits, and on whatever leads there. Tells what has changed. */
export function tellDots(player: Player) {
  const { world } = player;
  const list = world.systems.filter(({ id, state }) => {
    const waits = systems[id!]?.(world);
    return waits !== undefined && Number(waits) !== state;
  });
  for (const system of list) system.state = 1 - system.state!;
  if (list.length) player.send('GC_ROLESYSTEM_LIST', { list });
  if (player.hasWon) tellEvents(player);
  player.hasWon = false;
}

/** The same for events: whoever has won something may have put out their dots. */
function tellEvents(player: Player) {
  const { world } = player;
  const pages = new Set([...hubIDs.flatMap(tabsOf), ...world.icons].map(({ panelID }) => panelID!));
  const due = new Set([...pages].filter((panelID) => isDue(player, panelID)));
  const before = world.due;
  for (const hubID of hubIDs) {
    const tabs = tabsOf(hubID);
    if (tabs.some(({ panelID }) => due.has(panelID!))) due.add(hubID);
    for (const tab of tabs.filter(({ panelID }) => due.has(panelID!) !== before.has(panelID!)))
      player.send('GC_YUNYING_GROUP_UPDATE', { panelID: hubID, tab: { ...tab, red: Number(due.has(tab.panelID!)) } });
  }
  world.due = due;
  for (const icon of world.icons) {
    const red = Number(due.has(icon.panelID!));
    if (icon.red! > DOT || icon.red === red) continue;
    icon.red = red;
    player.send('GC_YUNYING_UPDATE', { icon });
  }
}
