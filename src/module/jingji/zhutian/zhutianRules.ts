import { getLang } from '../../../core/screen';
import type { RoleBase, ZhutiankingStageInfo } from '../../../net/wire/records';

// The parts of a match
export const BETTING = 1;
export const READY = 2;
export const BATTLE = 3;

/** The king's title, as an effect. */
export const TITLE = 716_013;

const roundNames = ['', '-竞猜阶段', '-准备阶段', '-战斗阶段'];

/** The match and the part of it that goes on. */
export const stageTitle = ({ state, round }: ZhutiankingStageInfo) =>
  state.stateName + getLang(roundNames[round] ?? '');

/** A zone is two servers. */
export const serversOf = (svrIndex: readonly number[], between = ']-[') =>
  svrIndex.length
    ? `[${svrIndex
        .slice(0, 2)
        .map((server) => `s.${server % 1000}`)
        .join(between)}]`
    : '';

/** Whoever stands for a zone. */
export const strongest = (roles: readonly RoleBase[]) =>
  [...roles].sort((one, other) => other.zhandouli - one.zhandouli);

/** How many bouts each side has won: 1 is the left side's, 0 hasn't been fought. */
export function scoreOf(results: readonly number[]) {
  const left = results.filter((result) => result === 1).length;
  return `${left}:${results.filter((result) => result !== 0).length - left}`;
}
