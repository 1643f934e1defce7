import { getLang } from '../../core/LangManager';
import { panel, register } from '../../core/panel';
import { AttrSet } from '../../data/AttrSet';
import { List } from '../../engine/controls/List';
import { Image } from '../../engine/Image';
import type { Node } from '../../engine/node';
import { set } from '../../engine/set';
import { Label } from '../../engine/text/Label';
import type { FabaoGongmingLv } from '../../net/wire/records';

/** What a group of treasures gives at each of its levels. */
export class FBGongMingAttrPanel extends panel({
  scene: 'ui/panel/fabao/FBGongMingAttrPanel.scene',
  res: ['ui/com/fabao.atlas'],
  name: 'fbGongMingAttr',
  mask: 0.5,
  dialog: true,
  controls: { list: List },
}) {
  private levels: readonly FabaoGongmingLv[] = [];
  private lv = 0;

  GC_FABAO_GONGMING_VIEW(levels: readonly FabaoGongmingLv[], lv: number) {
    this.levels = levels;
    this.lv = lv;
  }

  protected override init() {
    this.ui.list.renderHandler = (row, _index, level) => drawLevel(row, level as FabaoGongmingLv, this.lv);
  }

  protected override draw() {
    this.ui.list.array = this.levels;
    this.ui.list.refresh();
  }
}

function drawLevel(row: Node, { lv, attrs }: FabaoGongmingLv, reached: number) {
  const isReached = lv <= reached;
  const gains = attrs.map(({ key, value }) => `${AttrSet.getKey(key) ?? ''}+${AttrSet.getValue(key, value)}`).join('');
  const text = isReached ? getLang('【激活法宝共鸣】{1}', [gains]) : getLang('【共鸣法宝均强化+{1}】{2}', [lv, gains]);
  const mark = row.childByName('imgMark');
  const label = row.childByName('txtAttr');
  if (mark instanceof Image) mark.skin = `ui/com/fabao/icon_mark${isReached ? 1 : 2}.png`;
  if (label instanceof Label) set(label, { text, color: isReached ? '#508769' : '#747372' });
}

register({ FBGongMingAttrPanel });

declare module '../../core/panel' {
  interface Panels {
    FBGongMingAttrPanel: FBGongMingAttrPanel;
  }
}
