import type { JjcgodScheduleInfo, RoleBase } from '../../net/wire/records';
import { eight, type Players } from '../comp/contest/bracketRules';

/** The view of the last eight; 1 to 8 are the groups. */
export const FINAL = 9;
/** The semi-finals, and the match between those who have lost them. */
const SEMIS = [4, 5];
const THIRD = 7;

/** The matches in the order in which they are fought. */
const matchesOf = ({ resultList }: JjcgodScheduleInfo) => [...resultList].sort((a, b) => a.index - b.index);

/** Everybody in his places: the eight who begin, then whoever has won each match. */
export function playersOf(info: JjcgodScheduleInfo): Players {
  const players: (RoleBase | undefined)[] = info.roleList.slice(0, 8);
  const matches = matchesOf(info);
  for (let place = 8; place < 15; place++) {
    const winner = matches[place - 8]?.winnerUuid;
    const rivals = [...eight.keys()].filter((from) => eight[from] === place).map((from) => players[from]);
    players[place] = winner ? rivals.find((role) => role?.uuid === winner) : undefined;
  }
  return players;
}

/** The two who fight for the third place, and who has got it. */
export function thirdOf(info: JjcgodScheduleInfo): Players {
  const players = playersOf(info);
  const matches = matchesOf(info);
  const losers = SEMIS.map((match) => {
    const winner = matches[match]?.winnerUuid;
    const rivals = [...eight.keys()].filter((from) => eight[from] === match + 8).map((from) => players[from]);
    return winner ? rivals.find((role) => role && role.uuid !== winner) : undefined;
  });
  const winner = matches[THIRD]?.winnerUuid;
  return [...losers, winner ? losers.find((role) => role?.uuid === winner) : undefined];
}

/** The record of the match whose winner holds a place. */
export const videoOf = (info: JjcgodScheduleInfo, place: number) => matchesOf(info)[place - 8]?.videoUuid ?? '';
export const videoOfThird = (info: JjcgodScheduleInfo) => matchesOf(info)[THIRD]?.videoUuid ?? '';
