import { all, controlsIn, getLang, panel, register, rows } from '../../../core/screen';
import { AttrSet } from '../../../data/AttrSet';
import { set } from '../../../engine/set';
import { Image, Label } from '../../../engine/ui';
import type { LonghunExtraInfo } from '../../../net/wire/records';
import { SoulDialog } from './SoulPage';
import { reachedTier } from './soulRules';

const rowParts = { imgBg: Image, ...all(Label, 'txtNeed', 'txtAttrs') };

/** The levels of a slot that bring further attributes. */
export class DragonSoulExtraAttr extends panel(
  {
    scene: 'ui/panel/assistan/dragonSoul/DragonSoulExtraAttr.scene',
    name: 'dragonSoulExtra',
    controls: { list: rows(rowParts) },
  },
  SoulDialog,
) {
  private tiers: readonly LonghunExtraInfo[] = [];
  private level = 0;

  GC_LONGHUN_EXTRA(tiers: readonly LonghunExtraInfo[], level: number) {
    this.tiers = tiers;
    this.level = level;
  }

  protected override init() {
    this.ui.list.renderHandler = (row, index, { qianghuaLv, attrs }: LonghunExtraInfo) => {
      const { imgBg, txtNeed, txtAttrs } = controlsIn(row, rowParts);
      const gray = index > this.reached;
      imgBg.skin = `ui/com/common/cm_bg_yulan_${gray ? 2 : 1}.png`;
      set(txtNeed, { text: getLang('强化等级达到{1}', [qianghuaLv]), gray });
      const bonus = attrs.map((attr) => `${AttrSet.toString(attr)} `).join('');
      set(txtAttrs, { text: getLang('属性加成：') + bonus, gray });
    };
  }

  protected override draw() {
    const { list } = this.ui;
    list.array = this.tiers;
    list.scrollTo(Math.max(0, this.reached));
  }

  private get reached() {
    return reachedTier(this.tiers, this.level);
  }
}

register({ DragonSoulExtraAttr });
