import type { Flow, Player } from '../Player';
import { serverNames } from '../world/names';

/** Kinds of chat lines that carry more than text. */
const heroShare = 1;
const card = 2;
const report = 4;
const protectorWanted = 7;

const world = 1;
const privately = 4;

export const flow: Flow = {
  CG_CHAT(player, { channel, text }) {
    player.send('GC_CHAT_OK');
    speak(player, channel, text);
  },

  CG_CHAT_PRIVATE(player, { curUUID, text }) {
    const receiver = player.world.roles.find(({ uuid }) => uuid === curUUID);
    player.send('GC_CHAT_OK');
    player.send('GC_CHAT_PRIVATE', {
      msg: { ...line(player, privately, text), roleBaseRecv: receiver ? [receiver] : [] },
    });
  },

  CG_CHAT_SHARE(player, { sendChatType, heroUuid }) {
    const hero = player.world.heroes.find((own) => own.heroUuid === heroUuid);
    speak(player, sendChatType, { desc: `我的${hero?.name}，诸位请看`, heroID: hero?.id, ...hero }, heroShare);
  },

  CG_COMBAT_VIDEO_SHARE: (player, { videoUuid }) => shareReport(player, videoUuid),

  CG_JJCTEAM_PAOMA(player, { type, videoUuid }) {
    if (type === 2) shareReport(player, videoUuid);
    else
      speak(
        player,
        world,
        { desc: '战队招募中', jjcTeamType: 1, teamName: '凌霄', cnt: 2, maxCnt: 3, joinZdl: 0 },
        card,
      );
  },

  CG_THRONE_HUFA_RECRUIT: (player, { id }) => speak(player, world, { desc: '诚招护法，共守神位', id }, protectorWanted),
};

const now = () => Math.floor(Date.now() / 1000);

function line({ world: { me, vipLv } }: Player, channel: number, msg: string, isJson = 0) {
  return { channel, vipLv, msg, isJson, sendTime: now(), roleBaseSend: me, roleBaseRecv: [], svrName: serverNames[0] };
}

function speak(player: Player, channel: number, content: string | object, kind = 0) {
  const text = typeof content === 'string' ? content : JSON.stringify(content);
  player.send('GC_CHAT', { msg: line(player, channel, text, kind) });
}

function shareReport(player: Player, videoUuid: string) {
  const [me, opponent] = player.world.roles;
  const sides = { 2: me.name, 3: opponent.name, 4: me.lv, 5: opponent.lv, 6: me.head, 7: opponent.head };
  speak(player, world, { desc: '{1}战报', 1: '竞技场', ...sides, isWin: 1, videoUuid, svrIndex: me.svrIndex }, report);
}
