import { heroFaxiang } from '../../core/Skins';
import { all, getLang, onceAtATime, Picture, panel, panels, register } from '../../core/screen';
import { HeroData } from '../../data/HeroData';
import { set } from '../../engine/set';
import { Button, HtmlText, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { HeroShenmoFaxiangInfo } from '../../net/wire/records';
import { RoleNameBar } from '../comp/role/RoleNameBar';
import { currentHero } from './currentHero';
import { HeroPage } from './HeroPage';
import { HeroStarCostContainer } from './starUp/HeroStarCostContainer';

const HIGHEST = 15;

/** A saint's faxiang, which grows turn by turn. */
export class HeroFaxiang extends panel(
  {
    scene: 'ui/panel/hero/HeroFaxiang.scene',
    res: [
      'ui/com/hero.atlas',
      'ui/com/hero/faxiang.atlas',
      'ui/com/hero/hero_star.atlas',
      'ui/cn/hero.atlas',
      'ui/cn/common.atlas',
    ],
    name: 'heroFaxiang',
    controls: {
      ...all(Node, 'boxTop', 'boxBottom', 'boxCosts'),
      imgNext: Picture,
      imgNow: Picture,
      ...all(Image, 'imgMax'),
      ...all(Label, 'txtNow', 'txtNext', 'txtTitle'),
      ...all(Button, 'btnView', 'btnUp'),
      nameBar: RoleNameBar,
      txtDesc: HtmlText,
      costs: HeroStarCostContainer,
    },
  },
  HeroPage,
) {
  /** What the server has told last. */
  private told: HeroShenmoFaxiangInfo | undefined;

  GC_HERO_SHENMO_FAXIANG_QUERY(info: HeroShenmoFaxiangInfo, _unused: number) {
    if (!currentHero.isMeant(info.heroUuid)) return;
    this.told = info;
    this.ui.costs.showStep(info.heroUuid, info.skill.lv, info.conList);
    this.redraw();
  }

  override ask(heroUuid: string) {
    MsgSender.CG_HERO_SHENMO_FAXIANG_QUERY(heroUuid);
  }

  override onRefresh() {
    this.ask(currentHero.heroUuid);
  }

  protected override get slides() {
    const { boxTop, boxBottom } = this.ui;
    const parts = [
      { node: boxTop, along: 'centerX', rest: 0, from: 400, to: 1500 },
      { node: boxBottom, along: 'x', rest: 334, from: 400, to: 1500 },
    ] as const;
    return { parts, inMs: 500, outMs: 800 };
  }

  protected override init() {
    const { costs, txtDesc, btnUp, btnView, imgNow, imgNext } = this.ui;
    // Saints may be given for one of their own.
    costs.filterCamps = [];
    costs.setTextColor('#5F5C56');
    set(txtDesc, { fontSize: 22, color: '#796F64', width: 395 });
    btnUp.on(
      'down',
      onceAtATime(btnUp, () => this.advance(), 'GC_HERO_SHENGMO_FAXIANG_DO'),
    );
    for (const way of [btnView, imgNow, imgNext]) way.onClick = () => this.openSkills();
  }

  protected override onShow() {
    this.forget();
    super.onShow();
  }

  protected override draw() {
    const { info, detailData, ui } = this;
    for (const half of [ui.boxTop, ui.boxBottom]) half.visible = info !== undefined;
    if (!info || !detailData) return;
    const { level } = this;
    const isMax = level >= HIGHEST;
    ui.nameBar.setData(detailData.heroSimple);
    drawBadge(ui.imgNow, ui.txtNow, level);
    drawBadge(ui.imgNext, ui.txtNext, level + 1);
    ui.imgNext.visible = !isMax;
    ui.imgMax.visible = isMax;
    ui.txtTitle.text = isMax ? getLang('【命魂：{1}转】', [level]) : getLang('【{1}转激活】', [level + 1]);
    ui.txtDesc.html = info.skill.desc;
    ui.boxCosts.visible = !isMax;
    ui.btnUp.visible = !isMax;
  }

  protected override onClose() {
    this.forget();
  }

  private forget() {
    this.told = undefined;
    this.ui.costs.reset();
  }

  /** None as long as it is about somebody else than the hero who is seen. */
  private get info() {
    return this.told?.heroUuid === currentHero.seenUuid ? this.told : undefined;
  }

  /** The roster may know of a rise before the detail does. */
  private get level() {
    const hero = this.detailData?.heroSimple;
    const owned = HeroData.getHeroByUuid(hero?.heroUuid ?? '');
    return Math.max(hero?.faXiangLv ?? 0, owned?.faXiangLv ?? 0);
  }

  private advance() {
    const { costs } = this.ui;
    if (!this.info || this.info.heroUuid !== currentHero.heroUuid) return;
    const ids = costs.getSelectID();
    MsgSender.CG_HERO_SHENGMO_FAXIANG_DO(this.info.heroUuid, ids, costs.selectIndexs);
  }

  private openSkills() {
    if (this.detailData) panels.FaxiangSkillsPanel.show(this.detailData.heroSimple.id, this.level);
  }
}

/** The level stands between words, all of them outlined in the colour of the badge. */
function drawBadge(image: Image, text: Label, level: number) {
  const { skin, strokeColor } = heroFaxiang(level, false);
  image.skin = skin;
  text.text = String(level);
  for (const label of image.children) if (label instanceof Label) label.strokeColor = strokeColor;
}

register({ HeroFaxiang });
