import { all, getLang, widget } from '../../../core/screen';
import { toChinesNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import type { SevenDayGiftEntry } from '../../../net/wire/records';
import { HeroStars } from '../../comp/star/HeroStars';
import { Stars } from '../../comp/star/Stars';
import { BOUGHT, ON_SALE } from './series';

const FOLDER = 'res/image/com/huodong/sevenDayGift/';
/** How the stars of a day are drawn. */
const [HERO, PLAIN, BADGE] = [1, 2, 3];

/** A day whose pack can be bought. */
export class SevenDayItem extends widget({
  scene: 'ui/panel/yunying/huodong/sevenDays/SevenDayItem.scene',
  controls: {
    ...all(Image, 'imgFrame', 'imgIcon', 'imgBadge'),
    ...all(Node, 'imgSelect', 'imgGot'),
    ...all(Label, 'txtDay', 'txtBadge'),
    heroStars: HeroStars,
    stars: Stars,
  },
}) {
  private entry: SevenDayGiftEntry | undefined;
  private number = 1;
  private starType = 0;
  private look: { color?: string; stroke?: string } = {};
  private isSelected = false;

  setData(entry: SevenDayGiftEntry, number: number, starType: number) {
    this.entry = entry;
    this.number = number;
    this.starType = starType;
    this.isSelected = false;
    this.redraw();
  }

  setColor(color: string | undefined) {
    this.look = { ...this.look, color };
  }

  setStroke(stroke: string | undefined) {
    this.look = { ...this.look, stroke };
  }

  setSelected(isSelected: boolean) {
    this.isSelected = isSelected;
    this.redraw();
  }

  protected override draw() {
    const { entry, number, starType, isSelected, look, ui } = this;
    if (!entry) return;
    const { icon, star, state } = entry;
    const { color = '#fff3d6', stroke } = look;
    set(ui.txtDay, { text: getLang('第{1}天', [toChinesNum(number)]), color });
    set(ui.txtDay, { stroke: stroke ? 3 : 0, strokeColor: stroke ?? '#000000' });
    ui.imgSelect.visible = isSelected;
    ui.imgIcon.skin = `${FOLDER}icon${state >= ON_SALE ? '' : '1'}/${icon}.png`;
    ui.imgFrame.skin = `${FOLDER}iconbg/${icon}.png`;
    ui.imgGot.visible = state === BOUGHT;
    const kind = star === 0 ? 0 : starType;
    ui.heroStars.visible = kind === HERO;
    ui.stars.visible = kind === PLAIN;
    if (kind === HERO) ui.heroStars.data = star;
    if (kind === PLAIN) ui.stars.data = star < 0 ? 1 : star;
    ui.imgBadge.skin = kind === BADGE ? `${FOLDER}iconbg2/${icon}.png` : '';
    ui.txtBadge.text = kind === BADGE ? `+${star}` : '';
  }
}
