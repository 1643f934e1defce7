import { getLang } from '../../core/screen';
import { esc, font } from '../../core/text';
import type { GcldLogInfo } from '../../net/wire/records';

type Part = (log: GcldLogInfo) => string;

const place =
  (field: 'arg1' | 'arg2' | 'arg3'): Part =>
  (log) =>
    font(esc(log[field]), '#409475');
const person =
  (field: 'arg1' | 'arg2' | 'arg3'): Part =>
  (log) =>
    font(esc(log[field]), '#d05d5a');
const camp: Part = ({ arg1 }) => esc(getLang(arg1));
const result: Part = ({ arg4 }) => getLang(arg4 ? '获得了战斗胜利。' : '很遗憾，战斗失败了。');
const alliance: Part = () => font(getLang('缔结同盟'), '#d05d5a');

/** What each kind of line says, and with what. */
const lines: Record<number, [text: string, ...parts: Part[]]> = {
  11: ['我成功占领了{1}', place('arg1')],
  12: ['我被{1}在{2}击败了', person('arg1'), place('arg2')],
  13: ['我在{1}顽强抵抗了数波敌人的攻击，不得不返回主城进行休整。', place('arg1')],
  21: ['【{1}】的{2}成功占领了{3}', camp, person('arg2'), place('arg3')],
  22: ['【{1}】一家独大，其余势力只好{2}与其抗衡！', camp, alliance],
  23: ['下大势合久必分，利益冲突，同盟被迫解散了。'],
  24: ['【{1}】的{2}在{3}一夫当关连胜数场，凯旋而归稍事休整。', camp, person('arg2'), place('arg3')],
  31: ['我调遣了{1}到{2}对{3}发起进攻，{4}', person('arg1'), place('arg2'), person('arg3'), result],
  32: ['我调遣了{1}到{2}进行驻扎防守', person('arg1'), place('arg2')],
  33: ['我被{1}调遣至{2}对{3}发起进攻，{4}', person('arg1'), place('arg2'), person('arg3'), result],
  34: ['我被{1}调遣至{2}进行驻扎防守', person('arg1'), place('arg2')],
};

/** A line of the war's log, as markup. */
export function warLine(log: GcldLogInfo) {
  const [text, ...parts] = lines[log.logType] ?? [''];
  return (
    text &&
    getLang(
      text,
      parts.map((part) => part(log)),
    )
  );
}
