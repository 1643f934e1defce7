import { Area, getLang, panel, register } from '../../../core/screen';
import { esc, font, toClockDate } from '../../../core/text';
import { MsgSender } from '../../../net/MsgSender';
import type { UnionWarAtklogInfo } from '../../../net/wire/records';
import { CombatManager } from '../../combat/CombatManager';
import { type LogLine, LogList } from '../../comp/feature/LogList';
import { fightLines, lostLine } from './battleRules';

const FULL_DATE = 5;
const POINT = `<img src='ui/com/clanBattle/icon_dianshu2.png' width='22' height='22'/>`;

/** The player's own fights in the war of clans, and those in which he was challenged. */
export class ClanBattleLogPanel extends panel({
  scene: 'ui/panel/clan/clanBattle/ClanBattleLogPanel.scene',
  res: ['ui/com/clanBattle.atlas'],
  name: 'clanBattleLogPanel',
  mask: 0.6,
  dialog: true,
  controls: { boxLog: Area },
}) {
  private logs: readonly UnionWarAtklogInfo[] = [];
  private list!: LogList;

  GC_UNION_WAR_ATKLOG(logs: readonly UnionWarAtklogInfo[]) {
    this.logs = logs;
  }

  protected override init() {
    this.list = new LogList(this.ui.boxLog);
  }

  protected override draw() {
    this.list.lines = this.logs.map(lineOf);
  }
}

function lineOf({ upTime, ret, name, star, jifen, videoUuid }: UnionWarAtklogInfo): LogLine {
  const { text, takes, brings, hasWon } = { takes: false, brings: false, ...(fightLines[ret] ?? lostLine) };
  const points = hasWon ? POINT.repeat(Math.max(0, star)) : `${star}${POINT}`;
  const values = [
    takes ? getLang('扣除点数：') + points : '',
    brings ? getLang('个人积分：') + font(jifen, '#a37a44') : '',
  ];
  const below = values.filter(Boolean).join('&nbsp;&nbsp;');
  return {
    time: toClockDate(upTime, FULL_DATE),
    html: getLang(text, [font(esc(name), '#4f6c91', 22)]) + (below && `<br/>${below}`),
    hasWon,
    replay: () => CombatManager.watch(() => MsgSender.CG_UNION_WAR_VIDEO(videoUuid)),
  };
}

register({ ClanBattleLogPanel });
