import { getLang, panel, register } from '../../../core/screen';
import { font, greenColor, redColor } from '../../../core/text';
import type { RoleBase } from '../../../net/wire/records';
import { MatchResult } from '../../comp/contest/MatchResult';
import { scoreOf } from './zhutianRules';

/** How a fight of the contest has ended, and the player's bet on it. */
export class ZhuTianResultDialog extends panel(
  { scene: 'ui/panel/jingji/zhutian/ZhuTianResultDialog.scene' },
  MatchResult,
) {
  /** Here 0 means that the right side has won. */
  GC_ZHUTIANKING_COMBAT_FINISH(
    title: string,
    [left, right]: readonly RoleBase[],
    isWin: number,
    results: readonly number[],
    isRight: number,
  ) {
    const wasRight = isRight === 1;
    const line = getLang(wasRight ? '恭喜你！押注成功！' : '很遗憾，你押注错误');
    this.announce({
      duel: { title, left: { role: left }, right: { role: right }, won: isWin === 1 ? 1 : 2 },
      score: scoreOf(results),
      text: font(line, wasRight ? greenColor : redColor),
    });
  }
}

register({ ZhuTianResultDialog });
