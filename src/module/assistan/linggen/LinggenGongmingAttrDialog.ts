import { getLang, panel, register } from '../../../core/screen';
import { SPACE } from '../../../core/text';
import type { LinggenGongmingLv } from '../../../net/wire/records';
import { bonusText } from '../../comp/attrUp/attrTexts';
import { StageAttrDialog } from './StageAttrDialog';

/** The dialog below has dimmed the screen already: this ground only takes the press that closes it. */
const CLEAR = 0.01;

/** What a resonance gives at each of its levels. */
export class LinggenGongmingAttrDialog extends panel({ name: 'linggenGongmingAttr', mask: CLEAR }, StageAttrDialog) {
  protected override readonly title = '共鸣属性';

  GC_LINGGEN_GONGMING_VIEW(levels: readonly LinggenGongmingLv[], now: number) {
    this.showLines(levels.map((level) => ({ html: textOf(level), isOn: level.lv <= now })));
  }
}

function textOf({ lv, attrs }: LinggenGongmingLv) {
  const bonus = attrs.map((attr) => bonusText(attr) + SPACE + SPACE).join('');
  return lv ? getLang('【共鸣灵根均{1}星】{2}', [lv, bonus]) : getLang('【共鸣灵根均激活】{1}', [bonus]);
}

register({ LinggenGongmingAttrDialog });
