import { all, controlsIn, panel, panels, register, rows } from '../../../core/screen';
import { AttrSet } from '../../../data/AttrSet';
import { set } from '../../../engine/set';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroShareInfo, TutengBase } from '../../../net/wire/records';
import { LingshiGrid } from '../../assistan/lingshi/LingshiGrid';
import { HeroCard } from '../../comp/card/HeroCard';
import { Skills } from '../../comp/skill/Skills';
import { pageControls, TreasurePages } from '../equip/TreasurePages';
import { SkinGrid } from '../skin/SkinGrid';
import { placeBoxes, placeSpirits, skillRowWidth, spiritOrder } from './cardLayout';

const VIEW = 1;

const cellParts = { spirit: LingshiGrid };

/** Somebody's hero, with all that makes him strong. */
export class HeroDetailTip extends panel({
  scene: 'ui/panel/popup/HeroDetailTip.scene',
  res: ['ui/com/hero.atlas', 'ui/com/heroTip.atlas'],
  mask: 0.7,
  dialog: true,
  controls: {
    ...pageControls,
    ...all(Node, 'box', 'boxTreasures', 'boxSpirits', 'boxSkin'),
    ...all(Label, 'txtPower', 'txtHP', 'txtATK', 'txtPhyDef', 'txtMagicDef'),
    card: HeroCard,
    skills: Skills,
    listSpirits: rows(cellParts),
    skinGrid: SkinGrid,
    btnAttr: Button,
  },
}) {
  private info: HeroShareInfo | undefined;
  private pages!: TreasurePages;

  override open(info: HeroShareInfo) {
    this.info = info;
    super.open();
  }

  protected override init() {
    const { ui } = this;
    this.pages = new TreasurePages(ui, { onTap: (place) => this.openTreasure(place), onTurn: () => this.redraw() });
    ui.btnAttr.onClick = () => this.info && panels.AttrTip.open(this.info.heroDetail.attrs);
    ui.listSpirits.renderHandler = (cell, _index, base) =>
      controlsIn(cell, cellParts).spirit.setData(base as TutengBase);
    ui.listSpirits.mouseHandler = (kind, index) => {
      const spirit = ui.listSpirits.array[index] as TutengBase | undefined;
      if (kind === 'click' && spirit) this.openSpirit(spirit);
    };
  }

  protected override onShow() {
    this.pages.turnTo(0);
    this.ui.listSpirits.scrollTo(0);
  }

  protected override draw() {
    const { info, ui } = this;
    if (!info) return;
    const { heroDetail: detail, tuTeng, heroSkin } = info;
    const attrs = new AttrSet(detail.attrs);
    ui.txtPower.text = detail.heroSimple.zhandouli;
    ui.txtHP.text = attrs.getValue(AttrSet.HP);
    ui.txtATK.text = attrs.getValue(AttrSet.ATK);
    ui.txtPhyDef.text = attrs.getValue(AttrSet.PHY_DEF);
    ui.txtMagicDef.text = attrs.getValue(AttrSet.MAGIC_DEF);
    const skills = [...detail.skillList, ...detail.beSkill];
    ui.skills.data = skills;
    ui.skills.lock = true;
    ui.skills.width = skillRowWidth(skills.length);
    ui.card.data = detail.heroSimple;
    this.pages.showHero(detail);
    ui.skinGrid.data = heroSkin;
    ui.listSpirits.array = [...tuTeng].sort(spiritOrder);
    set(ui.listSpirits, placeSpirits(tuTeng.length));
    ui.boxSpirits.visible = tuTeng.length > 0;
    ui.boxSkin.visible = heroSkin !== null;
    ui.box.height = placeBoxes(ui.boxTreasures, [ui.boxSpirits, ui.boxSkin]);
  }

  private openTreasure(place: number) {
    const slot = this.info?.heroDetail.faBaos[8 * this.pages.page + place];
    if (slot?.faBao) panels.FaBaoTip.open(slot);
  }

  private openSpirit({ id, star }: TutengBase) {
    if (this.info) MsgSender.CG_TUTENG_DETAIL_QUERY(id, VIEW, star, this.info.uuid);
  }
}

register({ HeroDetailTip });
