import type { Flow, Player } from '../Player';
import { journeyDetails, mainTask } from '../world/journey';
import { lineUpDetails, markedHeroes } from '../world/lineUps';
import { at, serverNames } from '../world/names';
import { soulDetails } from '../world/souls';
import { announcements, bubbles, chatLines, citizens, spectatorLines } from '../world/talk';
import { treasureDetails } from '../world/treasures';
import { isInTutorial, resumeTutorial } from './guide';

/** What the client calls it among the role's attributes. */
const LEVEL = 1;

const anyOf = <T>(list: readonly T[]) => at(list, Math.floor(Math.random() * list.length));

export const flow: Flow = {
  CG_HEART_BEAT: (player) => player.send('GC_HEART_BEAT', { serverStamp: Date.now() }),

  CG_SETTING_SYSTEM(player, settings) {
    Object.assign(player.world.settings, settings);
    player.send('GC_SETTING_SYSTEM', settings);
  },

  /** Asked when an activity's time is over. */
  CG_YUNYING_UPDATE: (player, { id }) => player.send('GC_YUNYING_DEL', { id }),

  CG_TALK_MAINCITY_QUERY(player) {
    const { configID, lines } = anyOf(citizens);
    player.send('GC_TALK_MAINCITY_QUERY', { list: [{ npcConfigID: configID, content: anyOf(lines) }] });
  },
};

/** All that a client is told before it enters the city, in the order that it relies on. */
export function welcome(player: Player) {
  sendRole(player);
  sendBag(player);
  sendHeroes(player);
  sendActivities(player);
  sendTalk(player);
  player.send('GC_KEFU_OPEN', { kefu: 1 });
  player.send('GC_BATTLE_HANG_FIGHT', journeyDetails.GC_BATTLE_HANG_FIGHT(player.world));
  resumeTutorial(player);
  player.send('GC_ENTER_SCENE', {
    scene: { sceneID: 1, sceneType: 1, id: 1, sceneName: '天宫', music: [1, 2], lastSceneType: 0, jumpInfo: null },
  });
}

/** What may have changed while the line was down, and no message asks for. */
export function catchUp(player: Player) {
  const { me, systems } = player.world;
  player.send('GC_ROLE_ATTR', { attrs: [{ key: LEVEL, value: me.lv }] });
  player.send('GC_ROLESYSTEM_LIST', { list: systems });
  sendBag(player);
  sendHeroes(player);
  sendActivities(player);
}

function sendRole(player: Player) {
  const { me, myClan, systems, settings, vipLv } = player.world;
  player.send('GC_ZZ_HUMAN_INFO', {
    role: me,
    vipLv,
    unionName: myClan?.unionName ?? '',
    exp: 36_000,
    maxExp: 90_000,
    svrName: serverNames[0],
    debugServer: 0,
    identity: '',
    totalTopUp: 328,
    createStamp: isInTutorial(player) ? 0 : 1_700_000_000,
    loginToken: player.token,
    protocolVersion: player.protocolVersion,
    chargeClose: 0,
  });
  player.send('GC_ROLESYSTEM_LIST', { list: systems });
  player.send('GC_SETTING_SYSTEM', settings);
}

function sendBag(player: Player) {
  const { items, equipment, currencies } = player.world;
  player.send('GC_ITEM_LIST', { items: [...items.values()].filter(({ cnt }) => cnt > 0) });
  player.send('GC_EQUIP_LIST', { items: equipment });
  player.send('GC_LONGHUN_BAG_LIST', soulDetails.GC_LONGHUN_BAG_LIST(player.world));
  for (const { id, cnt } of currencies.values()) player.send('GC_TIEM_DIGIT', { id, value: cnt });
}

function sendHeroes(player: Player) {
  const { heroes } = player.world;
  player.send('GC_HERO_LIST', { heroes });
  player.send('GC_COMBATHERO_LIST', markedHeroes(player.world));
  player.send('GC_HERO_CAP_QUERY', { bagCap: 200 });
  // Every hero is named, so that each keeps a level of its own.
  const levels = heroes.map(({ heroUuid, lv, quality }) => ({ heroUuid, lv, quality }));
  player.send('GC_GONGMING_LV', { heroes: levels, fullHeroes: [], lv: 1, quality: 1 });
  player.send('GC_HERO_SHENMO_OPEN', { isOpen: 1 });
  player.send('GC_HERO_SKIN_OPEN', { skinOpen: 1 });
  player.send('GC_FABAO_DETAIL_LIST', treasureDetails.GC_FABAO_DETAIL_LIST(player.world));
  player.send('GC_COMBAT_BACKUP_ATTR', lineUpDetails.GC_COMBAT_BACKUP_ATTR());
}

function sendActivities(player: Player) {
  const { vipLv, vipExp, icons, hasPaid } = player.world;
  player.send('GC_VIP_INFO', { vipLv, maxVipLv: 15, curExp: vipExp, nextExp: 6480 });
  player.send('GC_FIRST_CHARGE_LOGIN', { id: Number(hasPaid) });
  player.send('GC_YUNYING_LIST', { icons });
  player.send('GC_TASK_LIST', { taskData: [mainTask(player.world)] });
  player.send('GC_TOWER_KING_LIST');
  player.send('GC_KINGBATTLE_REWARD_LIST');
  player.send('GC_SIXRUYI_INFO', {
    list: Array.from({ length: 10 }, (_, index) => ({ lv: index + 1, addJiFen: 2 ** index, icon: index + 1 })),
  });
  player.send('GC_JINGDUAN_REDS', { redBits: 0 });
}

function sendTalk(player: Player) {
  const { roles } = player.world;
  const line = (channel: number) => (msg: string, index: number) => {
    const sender = at(roles, channel * 7 + index);
    const sendTime = Math.floor(Date.now() / 1000) - 300 * (chatLines.length - index);
    return { channel, msg, sendTime, vipLv: index % 6, isJson: 0, roleBaseSend: sender, roleBaseRecv: [] };
  };
  for (const channel of [1, 2, 3]) player.send('GC_CHAT_LIST', { list: chatLines.map(line(channel)) });
  for (const channel of [5, 6, 7, 8, 9, 10]) player.send('GC_CHAT_LIST', { list: spectatorLines.map(line(channel)) });
  player.send('GC_CHAT_PAOMA_LIST', {
    list: announcements.map((msg) => ({ channel: 0, subType: 0, msg, isJson: 0, isRoll: 0, effect: 0 })),
  });
  player.send('GC_BUBBLE_LOGIN', {
    topRoleName: roles[1].name,
    topRoleBody: roles[1].body,
    toptuTengBody: 0,
    bubbles: bubbles.map((desc, index) => ({ id: index + 1, desc, isChoose: 1 })),
  });
  player.send('GC_TALK_MAINCITY_CONFIG', {
    info: {
      period1: 500,
      period2: 2500,
      queryTime: 20_000,
      closeTime: 4_000,
      npcList: citizens.map(({ configID, npcID }) => ({ configID, npcID, offsetX: -14, offsetY: 4, way: 1 })),
    },
  });
}
