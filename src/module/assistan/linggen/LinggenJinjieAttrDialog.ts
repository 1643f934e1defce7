import { getLang, panel, register } from '../../../core/screen';
import { stageBonus } from './linggenRules';
import { StageAttrDialog } from './StageAttrDialog';

/** The first stage gives nothing. */
const FIRST = 2;

/** What all roots gain at each stage. */
export class LinggenJinjieAttrDialog extends panel({ name: 'linggenJinjieAttr', mask: 0.5 }, StageAttrDialog) {
  protected override readonly title = '进阶属性';

  GC_LINGGEN_LINGSHI_JINJIE_PREVIEW(now: number, most: number, rate: number) {
    const stages = Array.from({ length: Math.max(0, most - FIRST + 1) }, (_, index) => index + FIRST);
    const textOf = (stage: number) => getLang('【灵根{1}阶激活】灵根全体属性+{2}%', [stage, stageBonus(rate, stage)]);
    this.showLines(stages.map((stage) => ({ html: textOf(stage), isOn: stage <= now })));
  }
}

register({ LinggenJinjieAttrDialog });
