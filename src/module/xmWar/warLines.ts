import { getLang } from '../../core/LangManager';
import { esc, font, toClockDate } from '../../core/text';
import type { XmwarLogMemberInfo, XmwarLogUnionInfo } from '../../net/wire/records';
import type { LogLine } from '../comp/feature/LogList';
import { posts } from './XmWarState';

const BLUE = '#4f6c91';
const clan = (name: string) => `【${font(esc(name), BLUE)}】`;
const player = (name: string) => font(esc(name), BLUE);
const value = (text: string) => font(esc(text), '#508769');

type Parts = readonly string[];
type Words = Pick<LogLine, 'title' | 'html'>;

const towns = '当前占领城镇数量：{1}<br/>当前得分进度：{2}';
const progress = ([, , count, score]: Parts) => getLang(towns, [value(count), value(`${score}/m`)]);

/** What has happened to the clans, by kind. */
const clanLines: Record<number, (parts: Parts) => Words> = {
  1: (parts) => ({ title: getLang('{1}占领了{2}', [`【${parts[0]}】`, parts[1]]), html: progress(parts) }),
  2: (parts) => ({ title: getLang('{1}失去了{2}', [`【${parts[0]}】`, parts[1]]), html: progress(parts) }),
  3: ([attackers, attacker, city, defenders, defender]) => ({
    title: city,
    html: getLang('{1}的{2}，进攻{3}，成功击败了{4}的{5}', [
      ...[clan(attackers), player(attacker), value(city)],
      ...[clan(defenders), player(defender)],
    ]),
  }),
  4: ([name, points]) => ({
    title: getLang('{1}占领金矿', [`【${name}】`]),
    html: getLang('{1}完成了对金矿的包围，成功占领了金矿，获得了{2}积分', [clan(name), value(points)]),
  }),
  5: ([points]) => ({ title: getLang('金矿出现了'), html: getLang('占领可获得{1}积分', [value(points)]) }),
};

export function clanLine({ upTime, logType, params }: XmwarLogUnionInfo): LogLine {
  const parts = [...params.split('|'), '', '', '', ''];
  return { time: toClockDate(upTime, 5), ...(clanLines[logType]?.(parts) ?? { html: '' }) };
}

const DEPLOYED = 5;
const [ATTACK_WON, ATTACK_LOST, DEFENCE_WON] = [1, 2, 3];

/** What has happened to the player's own teams. */
export function ownLine(log: XmwarLogMemberInfo): LogLine {
  const { logType, name, contribution, addContribution } = log;
  const time = toClockDate(log.upTime, 5);
  if (logType === DEPLOYED) {
    const parts = [getLang(posts[log.post] ?? ''), clan(name), log.teamIndex, esc(log.cityName)];
    return { time, title: getLang('布防记录'), html: getLang('{1}{2}将你的“队伍{3}”布防在{4}', parts) };
  }
  const isAttack = logType <= ATTACK_LOST;
  const parts = [player(name), contribution, value(`(+${addContribution})`)];
  return {
    time,
    title: getLang(isAttack ? '进攻记录' : '防守记录'),
    html: getLang(isAttack ? '挑战{1}<br/>个人贡献：{2}{3}' : '防守{1}<br/>个人贡献：{2}{3}', parts),
    hasWon: logType === ATTACK_WON || logType === DEFENCE_WON,
  };
}
