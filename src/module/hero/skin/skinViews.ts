import { Area, all, getLang, type Ui } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { BagModel } from '../../../data/BagModel';
import { set } from '../../../engine/set';
import { HtmlText, Image, Label, Node } from '../../../engine/ui';
import type { HeroSimple, HeroSkinDetail, ItemData } from '../../../net/wire/records';
import { Grid } from '../../comp/grid/Grid';
import { HeroHead } from '../../comp/head/HeroHead';
import { Skill } from '../../comp/skill/Skill';
import { HeroStars } from '../../comp/star/HeroStars';
import { SkinGrid } from './SkinGrid';
import { coreHeroes, isFull } from './skinRules';

// What the two tabs of the skin screen show.

const ENOUGH = '#438d68';
const TOO_FEW = '#d45d55';

/** The skin, who wears it, and what it does now. */
export const skinControls = {
  boxWearer: Area,
  ...all(Node, 'boxStars'),
  stars: HeroStars,
  skinGrid: SkinGrid,
  head: HeroHead,
  imgLink: Image,
  redWearer: Image,
  skillNow: Skill,
};

export function drawSkin(ui: Ui<typeof skinControls>, { baseInfo, skillList }: HeroSkinDetail) {
  const { star } = baseInfo;
  ui.boxStars.visible = star !== 0;
  ui.stars.data = star;
  ui.skinGrid.data = baseInfo;
  ui.skillNow.data = skillList[star] ?? null;
}

export function drawWearer(ui: Ui<typeof skinControls>, hero: HeroSimple | null) {
  ui.head.data = hero;
  ui.head.visible = hero !== null;
  set(ui.imgLink, { gray: hero === null });
  ui.redWearer.visible = hero === null && coreHeroes().length > 0;
}

/** What the next star brings, and what it costs; or all that there is. */
export const starControls = {
  ...all(Node, 'boxNext', 'boxFull'),
  ...all(HeroStars, 'starsLeft', 'starsRight', 'starsFull'),
  ...all(Skill, 'skillLeft', 'skillRight', 'skillFull'),
  txtNext: Label,
  txtNextDesc: HtmlText,
  cost: Grid,
  txtCost: Label,
};

export function drawStarUp(
  ui: Ui<typeof starControls>,
  { baseInfo, skillList }: HeroSkinDetail,
  price: ItemData | null,
) {
  const { star } = baseInfo;
  const isAtTop = isFull(baseInfo);
  ui.boxNext.visible = !isAtTop;
  ui.boxFull.visible = isAtTop;
  ui.starsFull.data = star;
  ui.skillFull.data = skillList[star] ?? null;
  // A skin that has no star yet shows the one that it could have.
  ui.starsLeft.data = star || 1;
  ui.starsLeft.grey(star === 0);
  ui.starsRight.data = star + 1;
  ui.skillLeft.data = skillList[star] ?? null;
  ui.skillRight.data = skillList[star + 1] ?? null;
  ui.txtNext.text = getLang('【{1}星激活】', [star + 1]);
  ui.txtNextDesc.html = skillList[star + 1]?.desc ?? '';
  drawCost(ui, price);
}

function drawCost({ cost, txtCost }: Ui<typeof starControls>, price: ItemData | null) {
  cost.visible = price !== null;
  cost.data = price;
  cost.setBottomText('');
  const owned = price ? BagModel.getCountByID(price.id) : 0;
  set(txtCost, {
    text: price ? `${txtNum(owned)}/${txtNum(price.cnt)}` : '',
    color: price && owned >= price.cnt ? ENOUGH : TOO_FEW,
  });
}
