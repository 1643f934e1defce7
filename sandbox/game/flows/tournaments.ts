import type { Flow, Player } from '../Player';
import { show, shownPage } from '../pages';
import { JADE } from '../world/items';
import { kingDetails } from '../world/kingSeasons';
import { betsOf, betsOn, GAIN, phaseOf, rivals, sideOf, tournamentDetails } from '../world/tournaments';

const details = { ...tournamentDetails, ...kingDetails };

/** What the first tab of the realms is, by phase. */
const halls = ['GC_SANJIETOP_KING_QUERY', 'GC_SANJIETOP_BAOMING_QUERY', 'GC_SANJIETOP_MYMATCH_QUERY'] as const;

/** Whether a match of the contest is being fought. */
const isBattle = (contest: string, phase: number) =>
  contest === 'peak' ? phase % 2 === 0 : phase === { god: 4, realms: 5, heavens: 4 }[contest];

/** The match that goes on is over: the player hears what has become of his bet. */
export function endMatch(player: Player, contest: string) {
  const { world } = player;
  const { sides, past } = betsOf(world);
  const stake = betsOn(world, contest).at(-1)?.stake ?? 0;
  const side = sides[contest];
  if (!side || !isBattle(contest, phaseOf(world, contest))) return;
  sides[contest] = 0;
  past[contest] = [...(past[contest] ?? []), side];
  const roles = rivals(world);
  const isRight = side === 1 ? 1 : 0;
  if (contest === 'god') {
    const [atkRoleBase, defRoleBase] = roles;
    const bet = { jingCaiResult: isRight || 2, value: isRight ? Math.floor(GAIN * stake) : stake };
    player.send('GC_JJCGOD_JINGCAI_RESULT', { title: '32强', atkRoleBase, defRoleBase, result: 1, ...bet });
  } else if (contest === 'realms') {
    player.send('GC_SANJIETOP_COMBAT_FINISH', { state: { stateName: '16强' }, roles, isWin: 1 });
  } else if (contest === 'heavens') {
    const result = { paiWeiName: '16强', roles, isWin: 1, leftResult: [1, 2, 1] };
    player.send('GC_ZHUTIANKING_COMBAT_FINISH', { ...result, isRight });
  } else {
    player.send('GC_KINGWAR_GOD_JINGCAI_WIN', {
      state: 2,
      items: world.item(4005),
      jingcaiBi: isRight ? Math.floor(GAIN * stake) : stake,
      isWin: isRight,
    });
  }
}

const SEASON = 'GC_KINGBATTLE_QUERY';

/** What is guessed of the heavens before their matches. */
const guessed = ['myKing', 'myKingGroup', 'myLoseGroup'];

/** Bets and guesses stay. */
export const flow: Flow = {
  CG_KINGBATTLE_SELECT(player) {
    player.world.phases.season = 1;
    show(player, SEASON, { name: 'CG_PANEL_OPEN', fields: { panelID: 1021, panelParam: '', flag: 0 } });
  },
  CG_KINGBATTLE_MATCH(player) {
    const info = shownPage(player, SEASON)?.info;
    if (!info?.tiliCnt) return player.say('体力不足');
    info.tiliCnt--;
    send(player, 'GC_KINGBATTLE_MATCH');
  },
  CG_KINGBATTLE_TILI_BUY(player) {
    const info = shownPage(player, SEASON)?.info;
    if (!info?.tiliLeftBuyCnt || !player.pay([{ id: JADE, cnt: info.tiliCost }])) return;
    info.tiliLeftBuyCnt--;
    info.tiliCnt++;
    player.send(SEASON, shownPage(player, SEASON));
  },
  CG_JJCGOD_MOBAI(player, { rank }) {
    const info = shownPage(player, 'GC_JJCGOD_HONOR_QUERY')?.info.topList[rank - 1];
    if (info && !info.isMobai) Object.assign(info, { isMobai: 1, isRed: 0, beMobaiCnt: info.beMobaiCnt + 1 });
    player.send('GC_JJCGOD_MOBAI', { info });
  },
  CG_JJCGOD_JINGCAI_DO: ({ world }, { uuid, cnt }) => bet(world, 'god', uuid, cnt),
  CG_JJCGOD_PREJINGCAI_DO({ world }, { selectRank, uuid }) {
    betsOf(world).guesses[selectRank] = uuid;
  },
  CG_SANJIETOP_TAB1_QUERY(player) {
    const name = halls[Math.min(phaseOf(player.world, 'realms', 1), halls.length) - 1];
    send(player, name);
  },
  CG_SANJIETOP_BAOMING_DO(player) {
    betsOf(player.world).sides.signed = 1;
    player.send('GC_SANJIETOP_BAOMING_QUERY', { camp: 4, signState: 1, leftTime: 100_000 });
  },
  CG_SANJIETOP_JINGCAI_DO(player, { uuid }) {
    const side = sideOf(player.world, uuid);
    betsOf(player.world).sides.realms = side;
    player.send('GC_SANJIETOP_JINGCAI_DO', { uuid, isGuess: side, yaCnt: side === 1 ? [31, 10] : [30, 11] });
  },
  CG_ZHUTIANKING_JINGCAI_DO(player, { uuid }) {
    const side = sideOf(player.world, uuid);
    betsOf(player.world).sides.heavens = side;
    player.send('GC_ZHUTIANKING_JINGCAI_DO', { uuid, isGuess: side });
  },
  CG_ZHUTIANKING_SAIQIANCAI_DO(player, { type, uuid, group }) {
    const view = shownPage(player, 'GC_ZHUTIANKING_SAIQIANCAI_VIEW');
    const guesses = shownPage(player, 'GC_ZHUTIANKING_SAIQIANCAI')?.info;
    const zone = view?.groupData.find((one) => one.group === group);
    const roleBase = player.world.roles.find((role) => role.uuid === uuid) ?? zone?.roles[0];
    if (view) Object.assign(view, { myKingUuid: uuid, myChosenGroup: group });
    if (guesses) Object.assign(guesses, { [guessed[type - 1]]: { roleBase, group } });
    player.send('GC_ZHUTIANKING_SAIQIANCAI_DO', { type, myKingUuid: uuid, myChosenGroup: group });
  },
  CG_ZHUTIANKING_TOP_DO(player) {
    betsOf(player.world).sides.thanked = 1;
    player.send('GC_ZHUTIANKING_TOP_DO');
  },
  CG_KINGWAR_GOD_MYMATCH_QUERY(player) {
    send(player, 'GC_KINGWAR_GOD_MYMATCH_QUERY');
    send(player, 'GC_KINGWAR_ZHUWEI_QUERY');
  },
  CG_KINGWAR_GOD_JINGCAI(player) {
    send(player, 'GC_KINGWAR_GOD_JINGCAI');
    send(player, 'GC_KINGWAR_ZHUWEI_QUERY');
  },
  CG_KINGWAR_ZHUWEI_DO({ world }, { uuid }) {
    betsOf(world).cheered = uuid;
  },
  CG_KINGWAR_GOD_JINGCAI_DO(player, { uuid, yaCnt }) {
    bet(player.world, 'peak', uuid, yaCnt);
    const isGuess = sideOf(player.world, uuid);
    player.send('GC_KINGWAR_GOD_JINGCAI_DO', { pei: [180, 216], isGuess, leftCnt: 800 - yaCnt });
  },
};

function bet(world: Player['world'], contest: string, uuid: string, coins: number) {
  const { sides, stakes } = betsOf(world);
  sides[contest] = sideOf(world, uuid);
  stakes[contest] = [...(stakes[contest] ?? []), coins];
}

/** As it stands now, not as the player has last seen it. */
function send(player: Player, name: keyof typeof details) {
  player.send(name, details[name]!(player.world, {}) as never);
}
