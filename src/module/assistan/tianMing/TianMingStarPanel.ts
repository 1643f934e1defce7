import { controlsIn, getLang, panel, register, rows } from '../../../core/screen';
import { HtmlText, Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { TianmingCombDetail } from '../../../net/wire/records';
import { fateAtlases, gainsOf } from './fateViews';

const MOST_ATTRS = 6;
const row = { imgBg: Image, txtStar: Label, txtAttrs: HtmlText };

/** What each star of a combination gives. */
export class TianMingStarPanel extends panel({
  scene: 'ui/panel/assistan/tianMing/TianMingStarPanel.scene',
  res: fateAtlases,
  name: 'tianMingStar',
  mask: 0.6,
  dialog: true,
  controls: { list: rows(row) },
}) {
  private combID = 0;
  /** -1 until the combination is activated. */
  private star = -1;
  private levels: readonly TianmingCombDetail[] = [];

  show(combID: number, star: number, isActive: boolean) {
    this.combID = combID;
    this.star = isActive ? star : -1;
    MsgSender.CG_TIANMING_COMB_DETAIL_QUERY(combID);
  }

  GC_TIANMING_COMB_DETAIL_QUERY(combID: number, levels: readonly TianmingCombDetail[]) {
    if (combID !== this.combID) return 'not yet';
    this.levels = levels;
  }

  protected override init() {
    this.ui.list.renderHandler = (cell, _index, { star, groupVal, attrs }: TianmingCombDetail) => {
      const { imgBg, txtStar, txtAttrs } = controlsIn(cell, row);
      const isNow = star === this.star;
      imgBg.skin = `ui/com/common/cm_bg_yulan_${isNow ? 1 : 2}.png`;
      txtStar.text = getLang('【{1}星激活】', [star]);
      txtAttrs.html = gainsOf(groupVal, attrs.slice(0, MOST_ATTRS));
      for (const part of [txtStar, txtAttrs]) part.gray = !isNow;
    };
  }

  protected override draw() {
    this.ui.list.array = this.levels;
  }
}

register({ TianMingStarPanel });
