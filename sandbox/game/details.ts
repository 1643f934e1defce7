import type { Given } from '../../protocol/codec';
import type { ServerFields } from '../../src/net/wire/messages';
import type { ServerMessage } from './fill';
import { arenaDetails } from './world/arenas';
import { boardDetails } from './world/boards';
import { bountyDetails } from './world/bounties';
import { calendarDetails } from './world/calendars';
import { cityDetails } from './world/cities';
import { clanDetails } from './world/clanLife';
import { clanWarDetails } from './world/clanWars';
import { taskDetails } from './world/dailyTasks';
import { drawDetails } from './world/draws';
import { dungeonDetails } from './world/dungeons';
import { eventBoardDetails } from './world/eventBoards';
import { fateDetails } from './world/fates';
import { forgeDetails } from './world/forge';
import { friendDetails } from './world/friends';
import { fundDetails } from './world/funds';
import { furnaceDetails } from './world/furnace';
import { gameDetails } from './world/games';
import { gatheringDetails } from './world/gathering';
import { gourdDetails } from './world/gourds';
import { bookDetails } from './world/heroBook';
import { heroWarDetails } from './world/heroWar';
import { layoutOf, tabsOf } from './world/hubs';
import { iceDetails } from './world/icyPath';
import { journeyDetails } from './world/journey';
import { kingDetails } from './world/kingSeasons';
import { lineUpDetails } from './world/lineUps';
import { lingshiDetails } from './world/lingshi';
import { luckDetails } from './world/luck';
import { logins, points } from './world/luxury';
import { mazeDetails } from './world/maze';
import { mineDetails } from './world/mines';
import { arenaMenu, dungeonMenu } from './world/modes';
import { offerDetails } from './world/offers';
import { palaceDetails } from './world/palace';
import { petDetails } from './world/pets';
import { beastDetails, ownFigure } from './world/room';
import { rootDetails } from './world/roots';
import { shopDetails } from './world/shops';
import { cardDetails } from './world/skins';
import { soulDetails } from './world/souls';
import { sumeruDetails } from './world/sumeru';
import { summonDetails } from './world/summons';
import { talismanDetails } from './world/talismans';
import { teamDetails } from './world/teams';
import { templeDetails } from './world/temple';
import { throneDetails } from './world/throne';
import { tokenDetails } from './world/tokens';
import { tournamentDetails } from './world/tournaments';
import { treasureDetails } from './world/treasures';
import { vaultDetails } from './world/vault';
import type { Asked, World } from './world/World';
import { waveDetails } from './world/waves';
import { weaponDetails } from './world/weapons';
import { wheelDetails } from './world/wheels';
import { xumiDetails } from './world/xumi';

type Details = { [Name in ServerMessage]?: (world: World, asked: Asked) => Given<ServerFields[Name]> };

/** An empty entry for each place: its fields come from the world. */
const times = (count: number) => Array.from({ length: count }, () => ({}));

/** What can't be told from the names of an answer's fields: own data, exact lengths, codes. Add a row for a new one. */
export const details: Details = {
  ...arenaDetails,
  ...boardDetails,
  ...bookDetails,
  ...bountyDetails,
  ...calendarDetails,
  ...cardDetails,
  ...clanDetails,
  ...clanWarDetails,
  ...drawDetails,
  ...dungeonDetails,
  ...eventBoardDetails,
  ...fateDetails,
  ...forgeDetails,
  ...friendDetails,
  ...fundDetails,
  ...furnaceDetails,
  ...gameDetails,
  ...gatheringDetails,
  ...gourdDetails,
  ...iceDetails,
  ...heroWarDetails,
  ...journeyDetails,
  ...lineUpDetails,
  ...beastDetails,
  ...cityDetails,
  ...xumiDetails,
  ...mazeDetails,
  ...mineDetails,
  ...lingshiDetails,
  ...offerDetails,
  ...petDetails,
  ...rootDetails,
  ...shopDetails,
  ...soulDetails,
  ...sumeruDetails,
  ...summonDetails,
  ...talismanDetails,
  ...taskDetails,
  ...kingDetails,
  ...tokenDetails,
  ...tournamentDetails,
  ...teamDetails,
  ...throneDetails,
  ...treasureDetails,
  ...vaultDetails,
  ...waveDetails,
  ...weaponDetails,
  ...wheelDetails,
  ...templeDetails,
  ...luckDetails,
  ...palaceDetails,
  GC_TOPUP_QUERY: () => ({
    topupList: [6, 30, 68, 128, 198, 328, 648, 998].map((cost, index) => ({
      topupItem: { id: index + 1, buyItem: { cost, name: `${cost * 10}仙玉`, isFirst: index < 3 ? 1 : 0 } },
      ...{ px: 45, py: 58, showName: `${cost * 10}仙玉` },
    })),
  }),
  GC_PANEL_OPEN: (_, { panelParam }) => ({ param: String(panelParam) }),
  GC_KEFU_QUERY: () => ({ title: '联系客服', detail1: '微信客服', detail2: '官方交流群' }),
  GC_ROLESYSTEM_SUBLIST: ({ systems }) => ({ list: systems }),
  GC_ROLE_HEAD_SET: ({ me }) => ({ role: me }),
  GC_COPY_LIST: () => ({ list: dungeonMenu() }),
  GC_JJC_ACT_LIST: (world) => ({ list: arenaMenu(world) }),
  GC_ABS_LOGINHL_QUERY: (world) => ({ info: logins(world) }),
  GC_ABS_SUPREMACY_QUERY: (world, { panelID }) => ({ info: points(world, Number(panelID)) }),
  GC_ABS_WEEK_CARD_QUERY: () => ({ info: { leftTime: 5 * 86_400, flag: 0, dailyItems: [{}, {}] } }),
  GC_ABS_HERO_GIFT_QUERY: ({ heroes }) => ({
    info: {
      leftTime: 5 * 86_400,
      list: heroes.slice(2, 8).map((hero, index) => ({ hero, isBuy: index === 1 ? 1 : 0, reward: times(4) })),
    },
  }),
  GC_ABS_DRAW_HERO_GIFT_QUERY: ({ heroes }) => ({
    info: { leftTime: 5 * 86_400, isBuy: 0, reward: times(4), list: heroes.slice(4, 9).map((hero) => ({ hero })) },
  }),
  GC_YUNYING_GROUP_LIST: ({ due }, { panelID, panelParam }) => ({
    panelID: Number(panelID),
    dataSource: tabsOf(Number(panelID)).map((tab) => ({ ...tab, red: Number(due.has(tab.panelID!)) })),
    subPanelID: Number.parseInt(String(panelParam), 10) || 0,
    flag: 0,
    jieri: layoutOf(Number(panelID)),
  }),
  GC_FUND_TAB: () => ({
    panelID: 2029,
    tabs: [
      { tab: 1, panelID: 2027, name: '三十日基金' },
      { tab: 2, panelID: 2028, name: '成长基金' },
      { tab: 3, panelID: 2025, name: '零元购' },
    ],
  }),
  GC_MMO_SCENE_ENTER: (world) => ({ enterStamp: Date.now(), self: ownFigure(world), area: [] }),
  GC_ITEM_DESC_QUERY: (world, { id }) => {
    const { desc1, desc2, desc3 } = world.item(Number(id)) ?? {};
    return { desc1, desc2, desc3 };
  },
  GC_ITEM_PATH: () => ({
    pathList: [
      { panelID: 1004, panelParam: '', desc: '三界碑唤灵' },
      { panelID: 1102, panelParam: '', desc: '副本挑战' },
      { panelID: 1101, panelParam: '', desc: '竞技奖励' },
    ],
  }),
  GC_JJCTEAM_CD: () => ({ type: 8 }),
  GC_UNION_HONGBAO_REDFLAG: () => ({ redFlag: 0 }),
};
