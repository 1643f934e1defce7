import { getLang, panel, register, rows } from '../../core/screen';
import type { FabaoGongmingLv } from '../../net/wire/records';
import { bonusText } from '../comp/attrUp/attrTexts';
import { type MarkedLine, markedLine, showLines } from '../comp/feature/markedLines';

const look = {
  marks: ['ui/com/fabao/icon_mark1.png', 'ui/com/fabao/icon_mark2.png'],
  colors: ['#508769', '#747372'],
} as const;

/** What a group of treasures gives at each of its levels. */
export class FBGongMingAttrPanel extends panel({
  scene: 'ui/panel/fabao/FBGongMingAttrPanel.scene',
  res: ['ui/com/fabao.atlas'],
  name: 'fbGongMingAttr',
  mask: 0.5,
  dialog: true,
  controls: { list: rows(markedLine) },
}) {
  private lines: readonly MarkedLine[] = [];

  GC_FABAO_GONGMING_VIEW(levels: readonly FabaoGongmingLv[], now: number) {
    this.lines = levels.map((level) => ({ html: textOf(level, now), isOn: level.lv <= now }));
  }

  protected override draw() {
    showLines(this.ui.list, this.lines, look);
  }
}

function textOf({ lv, attrs }: FabaoGongmingLv, now: number) {
  const bonus = attrs.map(bonusText).join('');
  return lv <= now ? getLang('【激活法宝共鸣】{1}', [bonus]) : getLang('【共鸣法宝均强化+{1}】{2}', [lv, bonus]);
}

register({ FBGongMingAttrPanel });
