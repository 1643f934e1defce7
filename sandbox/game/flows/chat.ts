import type { Given } from '../../../protocol/codec';
import type { ChatMsg } from '../../../src/net/wire/records';
import type { Flow, Player } from '../Player';
import { at, serverNames } from '../world/names';
import { chatLines } from '../world/talk';

type Line = Given<ChatMsg>;

/** Kinds of chat lines that carry more than text. */
const [heroShare, card, report, protectorWanted] = [1, 2, 4, 7];
const [world, clan, privately] = [1, 2, 4];

/** Whom each player talks to in private, the latest first, and what was said. */
const talks = new WeakMap<Player, Map<string, { lines: Line[]; unread: number }>>();

export const flow: Flow = {
  CG_CHAT(player, { channel, text }) {
    player.send('GC_CHAT_OK');
    speak(player, channel, text);
  },

  CG_CHAT_PRIVATE(player, { curUUID, text }) {
    const receiver = roleOf(player, curUUID);
    if (!receiver) return player.say('找不到该玩家');
    const said = { ...line(player, privately, text), roleBaseRecv: [receiver] };
    player.send('GC_CHAT_OK');
    whisper(player, curUUID, said, 0);
    const other = player.find(curUUID);
    if (other) return whisper(other, player.world.me.uuid, said, 1);
    const answer = {
      ...said,
      msg: at(chatLines, text.length),
      roleBaseSend: receiver,
      roleBaseRecv: [player.world.me],
    };
    setTimeout(() => whisper(player, curUUID, answer, 1), 800);
  },
  CG_CHAT_PRIVATE_LIST(player, { flag }) {
    const partners = [...talksOf(player)].map(([uuid, { unread }]) => ({
      roleInfo: roleOf(player, uuid),
      unReadCnt: unread,
    }));
    player.send('GC_CHAT_PRIVATE_LIST', { flag, list: partners.slice(0, 5) });
  },
  CG_CHAT_PRIVATE_READ(player, { uuid }) {
    const talk = talksOf(player).get(uuid);
    if (talk) talk.unread = 0;
    player.send('GC_CHAT_PRIVATE_READ', { curUUID: uuid, list: talk?.lines ?? [] });
  },
  CG_CHAT_HUIMIAN(player, { uuid }) {
    turnTo(player, uuid);
    player.send('GC_CHAT_HUIMIAN', { targetUuid: uuid });
  },
  CG_CHAT_QUERY: (player, { type }) => player.send('GC_CHAT_QUERY', { msgType: type, flag: 1 }),

  CG_CHAT_SHARE(player, { sendChatType, heroUuid }) {
    const hero = player.world.heroes.find((own) => own.heroUuid === heroUuid);
    speak(player, sendChatType, { desc: `我的${hero?.name}，诸位请看`, heroID: hero?.id, ...hero }, heroShare);
  },
  CG_COMBAT_VIDEO_SHARE: (player, { videoUuid }) => shareReport(player, videoUuid),
  CG_JJCTEAM_PAOMA(player, { type, videoUuid }) {
    const team = { desc: '战队招募中', jjcTeamType: 1, teamName: '凌霄', cnt: 2, maxCnt: 3, joinZdl: 0 };
    if (type === 2) shareReport(player, videoUuid);
    else speak(player, world, team, card);
  },
  CG_THRONE_HUFA_RECRUIT: (player, { id }) => speak(player, world, { desc: '诚招护法，共守神位', id }, protectorWanted),
};

const roleOf = (player: Player, uuid: string) =>
  player.find(uuid)?.world.me ?? player.world.roles.find((role) => role.uuid === uuid);

function talksOf(player: Player) {
  if (!talks.has(player)) talks.set(player, new Map());
  return talks.get(player)!;
}

/** Puts a partner in front of the others. */
function turnTo(player: Player, uuid: string) {
  const all = talksOf(player);
  const talk = all.get(uuid) ?? { lines: [], unread: 0 };
  talks.set(player, new Map([[uuid, talk], ...all]));
  return talk;
}

function whisper(player: Player, partner: string, said: Line, unread: number) {
  const talk = turnTo(player, partner);
  talk.lines.push(said);
  talk.unread += unread;
  player.send('GC_CHAT_PRIVATE', { msg: said });
}

function line({ world: { me, vipLv } }: Player, channel: number, msg: string, isJson = 0): Line {
  const sendTime = Math.floor(Date.now() / 1000);
  return { channel, vipLv, msg, isJson, sendTime, roleBaseSend: me, roleBaseRecv: [], svrName: serverNames[0] };
}

/** Everybody who is there hears it; in the clan's talk, its members. */
function speak(player: Player, channel: number, content: string | object, kind = 0) {
  const msg = line(player, channel, typeof content === 'string' ? content : JSON.stringify(content), kind);
  const hears = ({ world: { me } }: Player) => channel !== clan || me.unionUuid === player.world.me.unionUuid;
  for (const listener of [player, ...player.others().filter(hears)]) listener.send('GC_CHAT', { msg });
}

function shareReport(player: Player, videoUuid: string) {
  const [me, opponent] = player.world.roles;
  const sides = { 2: me.name, 3: opponent.name, 4: me.lv, 5: opponent.lv, 6: me.head, 7: opponent.head };
  speak(player, world, { desc: '{1}战报', 1: '竞技场', ...sides, isWin: 1, videoUuid, svrIndex: me.svrIndex }, report);
}
