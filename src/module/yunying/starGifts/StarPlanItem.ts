import { getLang, widget } from '../../../core/screen';
import { font, greenColor } from '../../../core/text';
import { HtmlText, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroSimple, HeroStarPlanInfo } from '../../../net/wire/records';
import { claimSlot } from '../../comp/feature/claimSlot';
import { CLAIMED, OPEN, READY } from '../../comp/feature/claims';
import { forMoney, PriceButton } from '../../comp/feature/PriceButton';
import { Grid } from '../../comp/grid/Grid';
import { Grids } from '../../comp/grid/Grids';
import { HeroStars } from '../../comp/star/HeroStars';

const SCALE = 0.62;
const ROOM = 172;

/** What a number of stars brings: a gift, and a pack that can be bought. */
export class StarPlanItem extends widget({
  scene: 'ui/panel/yunying/huodong/star/StarPlanItem.scene',
  controls: {
    imgBg: Image,
    txtStar: Label,
    stars: HeroStars,
    txtLimit: HtmlText,
    grid: Grid,
    items: Grids,
    txtUnknown: Node,
    price: PriceButton,
  },
}) {
  private row: HeroStarPlanInfo | undefined;
  private maxStar = 0;
  private hero: HeroSimple | null = null;

  /** `maxStar` is how far the chosen hero has come. */
  setData(row: HeroStarPlanInfo, maxStar: number, hero: HeroSimple | null) {
    this.row = row;
    this.maxStar = maxStar;
    this.hero = hero;
    this.redraw();
  }

  protected override draw() {
    const { row, maxStar, hero, ui } = this;
    if (!row) return;
    const { id, star, itemsFree, itemsBuy, buyItem, isGetFree, isBuy } = row;
    const hasHero = hero !== null;
    const isReached = star <= maxStar;
    const isGot = isGetFree === 1;
    // The plan's count may lag behind the hero, who may also have lost stars since.
    const canClaim = !isGot && star <= (hero?.star ?? 0);
    const { owner } = ui.items;
    ui.imgBg.skin = `ui/com/common/cm_frame_rongqi${isReached ? 3 : 4}.png`;
    ui.txtStar.text = getLang('{1}星', [star]);
    ui.stars.data = star;
    ui.txtLimit.html = getLang('限购：{1}', [isBuy === 1 ? font('1/1', greenColor) : font('0/1', '#9b4e41')]);
    ui.txtUnknown.visible = !hasHero;
    ui.items.data = hasHero ? itemsBuy : [];
    owner.setScale(Math.min(SCALE, ROOM / (owner.width || 1)));
    claimSlot(ui.grid, hasHero ? itemsFree[0] : null, isGot ? CLAIMED : canClaim ? READY : OPEN, {
      claim: () => MsgSender.CG_HEROSTAR_PLAN_GET(id),
      answer: 'GC_HEROSTAR_PLAN_QUERY',
      marks: { glow: isReached && !isGot },
    });
    ui.price.show({ buyItem, bought: hasHero ? isBuy : 0, most: 1 }, { ...forMoney, stamp: '已购买' });
    ui.price.disabled = !hasHero || !isReached;
    ui.price.gray = ui.price.disabled;
  }
}
