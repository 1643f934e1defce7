import type { Flow, Player } from '../Player';
import { free, type Mate, matesOf, myself, seasonOf, type Team, teamDetails, teamOf, teamsOf } from '../world/teams';

/** Seconds that pass between two changes of the order. */
const PAUSE = 3;
const ORDER = 8;

const tell = <Name extends keyof typeof teamDetails>(player: Player, name: Name) =>
  player.send(name, teamDetails[name](player.world, {}) as never);

const say = (player: Player, floatingTipText: string) => player.send('GC_JJCTEAM_TIP', { floatingTipText });

/** The player sees what he has changed at once, the others ask for it. */
function changed(player: Player) {
  tell(player, 'GC_JJCTEAM_QUERY');
  for (const other of player.others()) other.send('GC_JJCTEAM_UPDATE');
}

function join(team: Team, mate: Mate) {
  const place = team.mates.indexOf(undefined);
  if (place >= 0) team.mates[place] = mate;
  team.applicants = team.applicants.filter(({ role }) => role.uuid !== mate.role.uuid);
  return place >= 0;
}

function leave(player: Player, team: Team, uuid: string) {
  team.mates = team.mates.map((mate) => (mate?.role.uuid === uuid ? undefined : mate));
  if (!matesOf(team).length) dissolve(player, team);
}

const dissolve = ({ world }: Player, team: Team) => teamsOf(world).splice(teamsOf(world).indexOf(team), 1);

/** By their numbers: remove, hand over, dissolve, leave, sign up. */
const operations: Record<number, (player: Player, team: Team, uuid: string) => void> = {
  1: leave,
  2: (_, team, uuid) => (team.captain = uuid),
  3: dissolve,
  4: (player, team) => leave(player, team, player.world.me.uuid),
  5(player, team) {
    if (matesOf(team).length < team.mates.length) return say(player, '战队人数不足，无法报名');
    team.hasSignedUp = true;
    team.points = 1500;
  },
};

/** Teams are founded, found and led. */
export const flow: Flow = {
  CG_JJCTEAM_CREATE(player, { name, zhandouli, verify }) {
    const { world } = player;
    if (!name.trim()) return say(player, '请输入战队名称');
    if (teamOf(world)) return say(player, '您已有战队');
    teamsOf(world).push({
      ...{ identity: Date.now() % 1e9, teamName: name, mates: [myself(world), undefined, undefined], permit: 1 },
      ...{ captain: world.me.uuid, joinZdl: Number(zhandouli), verify, applicants: [], hasSignedUp: false, points: 0 },
    });
    changed(player);
  },
  CG_JJCTEAM_APPLY(player, { identity }) {
    const team = teamsOf(player.world).find((one) => one.identity === identity);
    if (!team) return say(player, '战队已解散');
    if (player.world.me.zhandouli < team.joinZdl) return say(player, '战力不足');
    if (team.verify) team.applicants.push(myself(player.world));
    else join(team, myself(player.world));
    changed(player);
  },
  CG_JJCTEAM_APPLY_AGREE(player, { uuid, isAgreed }) {
    const team = teamOf(player.world);
    if (!team) return;
    const chosen = team.applicants.filter(({ role }) => !uuid || role.uuid === uuid);
    team.applicants = team.applicants.filter((mate) => !chosen.includes(mate));
    if (isAgreed) for (const mate of chosen) join(team, mate);
    tell(player, 'GC_JJCTEAM_APPLY_LIST');
    changed(player);
  },
  /** Other players are asked; the people of the world come at once. */
  CG_JJCTEAM_INVITE(player, { uuid }) {
    const team = teamOf(player.world);
    const friend = player.find(uuid);
    const mate = free(player.world).find(({ roleBase }) => roleBase?.uuid === uuid);
    seasonOf(player.world).asked.add(uuid);
    if (team && friend) seasonOf(friend.world).invitations.add(team.identity);
    else if (team && mate) join(team, { role: mate.roleBase, heroes: mate.objList } as Mate);
    changed(player);
  },
  CG_JJCTEAM_INVITE_AGREE(player, { identity, isAgreed }) {
    const { invitations } = seasonOf(player.world);
    const team = teamsOf(player.world).find((one) => one.identity === identity);
    if (identity) invitations.delete(identity);
    else invitations.clear();
    if (isAgreed && !(team && join(team, myself(player.world)))) say(player, '战队已满');
    if (!isAgreed) tell(player, 'GC_JJCTEAM_INVITE_LIST');
    changed(player);
  },
  CG_JJCTEAM_OPER(player, { op, uuid }) {
    const team = teamOf(player.world);
    if (team) operations[op]?.(player, team, uuid);
    changed(player);
  },
  CG_JJCTEAM_CHANGE(player, { uuid1, uuid2, uuid3 }) {
    const team = teamOf(player.world);
    if (!team) return;
    team.mates = [uuid1, uuid2, uuid3].map((uuid) => team.mates.find((mate) => mate?.role.uuid === uuid));
    player.send('GC_JJCTEAM_CD', { type: ORDER, leftTime: PAUSE });
  },
  CG_JJCTEAM_SET(player, { zhandouli, verify, permit }) {
    const team = teamOf(player.world);
    if (team) Object.assign(team, { joinZdl: zhandouli, verify, permit });
    player.send('GC_JJCTEAM_SET', { state: 0, zhandouli, verify, permit });
    changed(player);
  },
  CG_JJCTEAM_REFRESH(player) {
    seasonOf(player.world).refreshes++;
    tell(player, 'GC_JJCTEAM_QUERY');
  },
};
