import { getLang } from '../../core/screen';
import { esc, font, toClockDate } from '../../core/text';
import type { XmwarLogMemberInfo, XmwarLogUnionInfo } from '../../net/wire/records';
import type { LogLine } from '../comp/feature/LogList';
import { posts } from './XmWarState';

const player = (name: string) => font(esc(name), '#4f6c91');
const clan = (name: string) => `【${player(name)}】`;
const value = (text: string | number) => font(esc(String(text)), '#508769');
const headed = (title: string, text: string) => `${font(title, '#6b4a2b', 24)}<br/>${text}`;

type Parts = readonly string[];

const towns = '当前占领城镇数量：{1}<br/>当前得分进度：{2}';
const progress = ([, , count, score]: Parts) => getLang(towns, [value(count), value(`${score}/m`)]);

/** What has happened to the clans, by kind. */
const clanLines: Record<number, (parts: Parts) => string> = {
  1: (parts) => headed(getLang('{1}占领了{2}', [clan(parts[0]), value(parts[1])]), progress(parts)),
  2: (parts) => headed(getLang('{1}失去了{2}', [clan(parts[0]), value(parts[1])]), progress(parts)),
  3([attackers, attacker, city, defenders, defender]) {
    const names = [clan(attackers), player(attacker), value(city), clan(defenders), player(defender)];
    return headed(value(city), getLang('{1}的{2}，进攻{3}，成功击败了{4}的{5}', names));
  },
  4: ([name, points]) =>
    headed(
      getLang('{1}占领金矿', [clan(name)]),
      getLang('{1}完成了对金矿的包围，成功占领了金矿，获得了{2}积分', [clan(name), value(points)]),
    ),
  5: ([points]) => headed(getLang('金矿出现了'), getLang('占领可获得{1}积分', [value(points)])),
};

export function clanLine({ upTime, logType, params }: XmwarLogUnionInfo): LogLine {
  const parts = [...params.split('|'), '', '', '', ''];
  return { time: toClockDate(upTime), html: clanLines[logType]?.(parts) ?? '' };
}

const fights = {
  attack: { title: '进攻记录', text: '挑战{1}<br/>个人贡献：{2}{3}' },
  defence: { title: '防守记录', text: '防守{1}<br/>个人贡献：{2}{3}' },
};
/** What the player's own teams have fought, by kind. */
const outcomes: Record<number, { fight: typeof fights.attack; hasWon: boolean } | undefined> = {
  1: { fight: fights.attack, hasWon: true },
  2: { fight: fights.attack, hasWon: false },
  3: { fight: fights.defence, hasWon: true },
  4: { fight: fights.defence, hasWon: false },
};
const DEPLOYED = 5;

/** What has happened to the player's own teams. */
export function ownLine(log: XmwarLogMemberInfo): LogLine {
  const time = toClockDate(log.upTime);
  const outcome = outcomes[log.logType];
  if (outcome) {
    const { title, text } = outcome.fight;
    const parts = [player(log.name), log.contribution, `(+${value(log.addContribution)})`];
    return { time, html: headed(getLang(title), getLang(text, parts)), hasWon: outcome.hasWon };
  }
  if (log.logType !== DEPLOYED) return { time, html: '' };
  const parts = [getLang(posts[log.post] ?? ''), clan(log.name), log.teamIndex, esc(log.cityName)];
  return { time, html: headed(getLang('布防记录'), getLang('{1}{2}将你的“队伍{3}”布防在{4}', parts)) };
}
