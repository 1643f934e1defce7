import { getLang, panel, register } from '../../../../core/screen';
import { HtmlText, Image } from '../../../../engine/ui';
import { AbsShopPage } from '../../packs/AbsShopPage';
import { eventOrder, showPacks } from '../../packs/packs';

const FOLDER = 'huodong/weekzl/';
const DAILY = 1;

/** The packs of a week's event. */
export class WeekzlLibaoPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/shop/WeekzlLibaoPanel.scene',
    controls: { imgTitle: Image, txtDesc: HtmlText },
  },
  AbsShopPage,
) {
  protected override draw() {
    const { ui, info } = this;
    const { ad, desc, isShowTime, list } = info;
    this.drawHeader({ time: ui.txtTime }, { isTold: isShowTime > 0 });
    ui.imgBg.skin = `res/image/com/${FOLDER}bg/${ad}.jpg`;
    ui.imgTitle.skin = `res/image/cn/${FOLDER}font/${ad}.png`;
    ui.txtDesc.html = desc;
    showPacks(ui.list, [...list].sort(eventOrder), {
      ...this.selling,
      tell: ({ curCnt, maxCnt, refreshType, isRecommend, isRed }) => ({
        limit: getLang(refreshType === DAILY ? '每日限购({1}/{2})' : '每周限购({1}/{2})', [curCnt, maxCnt]),
        isBest: isRecommend > 0,
        hasRed: isRed > 0,
      }),
    });
  }
}

register({ WeekzlLibaoPanel });
