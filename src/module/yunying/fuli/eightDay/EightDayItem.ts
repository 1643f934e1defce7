import { urlItem } from '../../../../core/Skins';
import { all, getLang, once, widget } from '../../../../core/screen';
import { txtNum } from '../../../../core/text';
import { Image, Label, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { EightdaygiftInfo } from '../../../../net/wire/records';
import { CLAIMED, READY } from '../../../comp/feature/claims';
import { Grid } from '../../../comp/grid/Grid';

const PLAIN = 'client/com/fuli/eightDay/q_frame_weilingqu.png';
const PRESENT = 'client/com/fuli/eightDay/q_frame_jintian.png';
const PAST = 'client/com/fuli/eightDay/q_frame_yilingqu.png';
/** Its gift is a hero, whom the scene itself shows. */
const HERO_DAY = 2;

/** One of the first seven days. The present one, and those that can be claimed, stand out. */
export class EightDayItem extends widget({
  scene: 'ui/panel/yunying/fuli/eightDay/EightDayItem.scene',
  controls: {
    ...all(Image, 'imgFrame', 'imgIcon'),
    ...all(Node, 'boxLarge', 'boxSmall', 'imgHero', 'red'),
    ...all(Label, 'txtLarge', 'txtSmall', 'txtCnt'),
  },
}) {
  static readonly LARGE = 104;
  static readonly SMALL = 78;

  private entry: EightdaygiftInfo | undefined;
  private isToday = false;

  /** The rule of every day, also of the eighth. */
  static clickItem({ day, hero, item, state }: EightdaygiftInfo) {
    if (state === READY) MsgSender.CG_EIGHTDAYGIFT_GET(day);
    else if (hero) MsgSender.CG_HERO_VIEW(hero.id, hero.star, hero.lv);
    else Grid.onOpenTip(item);
  }

  static heightOf({ day }: EightdaygiftInfo, nowDay: number) {
    return day === nowDay ? EightDayItem.LARGE : EightDayItem.SMALL;
  }

  show(entry: EightdaygiftInfo, nowDay: number) {
    this.entry = entry;
    this.isToday = entry.day === nowDay;
    this.redraw();
  }

  protected override draw() {
    const { entry, isToday, ui } = this;
    if (!entry) return;
    const { day, item, state } = entry;
    const isLarge = state === READY || (isToday && state !== CLAIMED);
    const isClaimed = state === CLAIMED;
    ui.imgFrame.skin = isClaimed ? PAST : isLarge ? PRESENT : PLAIN;
    ui.boxLarge.visible = isLarge;
    ui.boxSmall.visible = !isLarge && !isClaimed;
    for (const text of [ui.txtLarge, ui.txtSmall]) text.text = getLang('第{1}天', [day]);
    ui.imgHero.visible = day === HERO_DAY;
    ui.imgIcon.skin = item && day !== HERO_DAY ? urlItem(item.icon) : '';
    ui.txtCnt.text = item && day !== HERO_DAY ? `x${txtNum(item.cnt)}` : '';
    ui.red.visible = state === READY;
    once(this, () => EightDayItem.clickItem(entry), 'GC_EIGHTDAYGIFT_GET');
  }
}
