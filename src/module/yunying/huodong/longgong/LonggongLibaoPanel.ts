import { getLang, panel, register } from '../../../../core/screen';
import { AbsShopPage } from '../../packs/AbsShopPage';
import { eventOrder, showPacks } from '../../packs/packs';

const DAILY = 1;

/** The packs of the dragon palace. */
export class LonggongLibaoPanel extends panel(
  { scene: 'ui/panel/yunying/huodong/longgong/LonggongLibaoPanel.scene' },
  AbsShopPage,
) {
  protected override draw() {
    const { ui, info } = this;
    this.drawHeader({ time: ui.txtTime }, { isTold: info.isShowTime > 0 });
    showPacks(ui.list, [...info.list].sort(eventOrder), {
      ...this.selling,
      tell: ({ curCnt, maxCnt, refreshType, isRecommend, isRed }) => ({
        limit: getLang(refreshType === DAILY ? '每日限购({1}/{2})' : '活动限购({1}/{2})', [curCnt, maxCnt]),
        isBest: isRecommend > 0,
        hasRed: isRed > 0,
      }),
    });
  }
}

register({ LonggongLibaoPanel });
