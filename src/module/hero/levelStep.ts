import { SAINTS } from '../../core/Skins';
import { all, getLang, Picture, type Ui } from '../../core/screen';
import { BagModel } from '../../data/BagModel';
import { HeroData } from '../../data/HeroData';
import { Button, Image, Label, Node } from '../../engine/ui';
import type { HeroSimple, HeroUpInfo } from '../../net/wire/records';
import { ScaleButton } from '../comp/base/ScaleButton';
import { HeroHead } from '../comp/head/HeroHead';
import { NeedItem2 } from '../comp/item/NeedItem2';

// What takes a hero further, or what keeps him: a box of the detail page.

export const stepControls = {
  cost: NeedItem2,
  ...all(Node, 'boxMax', 'boxFaxiang', 'redUp', 'redTupo'),
  ...all(Button, 'btnUp', 'btnOneKey', 'btnTupo', 'btnStar'),
  ...all(Label, 'txtStar', 'txtNote', 'txtLink'),
  ...all(Image, 'imgMax', 'imgLink'),
  imgAdd: Picture,
  ...all(HeroHead, 'headOwn', 'headLinked'),
};

type StepUi = Ui<typeof stepControls>;
type Step = 'link' | 'breakThrough' | 'level' | 'stars' | 'highest' | 'others';

/** Why a hero can't go further. */
const MaxLvType = { STARS: 1, HIGHEST: 2, OTHERS: 3 } as const;

/** The steps share one place; each has its own controls there. */
const controlsOf: Record<Step, readonly (keyof StepUi)[]> = {
  link: ['boxFaxiang'],
  breakThrough: ['cost', 'btnTupo'],
  level: ['cost', 'btnUp'],
  stars: ['boxMax', 'btnStar', 'txtStar'],
  highest: ['boxMax', 'imgMax'],
  others: ['btnUp'],
};
const changing = new Set(Object.values(controlsOf).flat());

/** The middle of the costs, and where the level-up button stands beside another one and alone. */
const MIDDLE = 256;
const LEVEL_PLACES = { y: 23, beside: 20, alone: 152 };

export function stepOf({ hero, isTupo, maxLvType }: HeroUpInfo): Step {
  if (hero.heroSimple.camp === SAINTS) return 'link';
  if (isTupo) return 'breakThrough';
  if (maxLvType === MaxLvType.STARS) return 'stars';
  if (maxLvType === MaxLvType.HIGHEST) return 'highest';
  return maxLvType === MaxLvType.OTHERS ? 'others' : 'level';
}

/** There is something to pay, and the player has all of it. */
const canPay = ({ upCost }: HeroUpInfo) =>
  upCost.length > 0 && upCost.every(({ id, cnt }) => BagModel.getCountByID(id) >= cnt);

export function drawLevelStep(ui: StepUi, info: HeroUpInfo) {
  const step = stepOf(info);
  for (const name of changing) {
    const control = ui[name];
    (control instanceof Node ? control : control.owner).visible = controlsOf[step].includes(name);
  }
  drawCost(ui, info);
  drawButtons(ui, info);
  ui.txtNote.visible = step === 'level' || step === 'others';
  ui.txtNote.text =
    step === 'others' ? getLang('其他5个英雄到达{1}级后可继续升级', [info.maxLvParam]) : '长按可快速升级 ';
  if (step === 'link') drawLink(ui, info.hero.heroSimple);
}

function drawCost({ cost, redUp, redTupo }: StepUi, info: HeroUpInfo) {
  cost.data = info.upCost;
  cost.sumBG = true;
  cost.owner.x = MIDDLE - cost.displayWidth / 2;
  redUp.visible = canPay(info);
  redTupo.visible = redUp.visible;
}

function drawButtons({ btnUp, btnOneKey }: StepUi, { upLvCnt, oneKeyUpLv }: HeroUpInfo) {
  btnUp.label = upLvCnt === 1 ? '升级' : getLang('升{1}级', [upLvCnt]);
  btnOneKey.visible = oneKeyUpLv !== 0 && btnUp.visible;
  btnOneKey.label = getLang('升至{1}级', [oneKeyUpLv]);
  btnUp.setPos(btnOneKey.visible ? LEVEL_PLACES.beside : LEVEL_PLACES.alone, LEVEL_PLACES.y);
  btnUp.getComponent(ScaleButton)?.onEnable();
}

function drawLink({ headOwn, headLinked, imgAdd, imgLink, txtLink }: StepUi, hero: HeroSimple) {
  const isLinked = hero.linkHeroUuid !== '';
  headOwn.data = hero;
  headLinked.data = HeroData.getHeroByUuid(hero.linkHeroUuid) ?? null;
  headLinked.visible = isLinked;
  imgAdd.visible = !isLinked;
  imgLink.gray = !isLinked;
  txtLink.text = isLinked ? '核心英雄链接中' : '链接核心英雄,共享等级星级';
}
