import { all, controlsIn, getLang, panel, panels, register, rows } from '../../../core/screen';
import { HelpType } from '../../../core/tables/HelpType';
import { set } from '../../../engine/set';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroJibanInfo, HeroJibanLvInfo, HeroSimple } from '../../../net/wire/records';
import { HeroHead } from '../../comp/head/HeroHead';
import { PanelLinks } from '../../comp/PanelLinks';
import { firstShown, nextLevel, redsBeside } from './bondRules';
import { JibanLevel } from './JibanLevel';

const HEAD_WIDTH = 109;
/** More heads than these scroll. */
const MOST_HEADS = 6;

const headParts = { head: HeroHead };

/** A bond between heroes: the stars that they have together wake one level after the other. */
export class JibanUpgradePanel extends panel({
  scene: 'ui/panel/hero/book/JibanUpgradePanel.scene',
  res: ['ui/com/hero.atlas'],
  name: 'jibanUpgrade',
  mask: 0.1,
  dialog: true,
  full: true,
  controls: {
    ...all(Label, 'txtName', 'txtLv'),
    heads: rows(headParts),
    levels: rows(JibanLevel),
    ...all(Button, 'btnLeft', 'btnRight', 'btnAttr', 'btnHelp'),
    ...all(Node, 'redLeft', 'redRight'),
  },
}) {
  private baseInfo!: HeroJibanInfo;
  private heroList: readonly HeroSimple[] = [];
  private nowStar = 0;
  private lvInfo: readonly HeroJibanLvInfo[] = [];
  private allJibans: readonly HeroJibanInfo[] = [];

  GC_HERO_JIBAN_QUERY(list: readonly HeroJibanInfo[]) {
    this.allJibans = [...list].sort((a, b) => a.jiBanID - b.jiBanID);
  }

  GC_HERO_JIBAN_DETAIL(
    baseInfo: HeroJibanInfo,
    heroList: readonly HeroSimple[],
    nowStar: number,
    lvInfo: readonly HeroJibanLvInfo[],
  ) {
    this.baseInfo = baseInfo;
    this.heroList = heroList;
    this.nowStar = nowStar;
    this.lvInfo = lvInfo;
  }

  GC_HERO_JIBAN_JIHUO(jiBanID: number, jiBanLv: number, isDot: number) {
    const change = (bond: HeroJibanInfo) => (bond.jiBanID === jiBanID ? { ...bond, jiBanLv, isDot } : bond);
    this.allJibans = this.allJibans.map(change);
    if (this.baseInfo?.jiBanID !== jiBanID) return;
    this.baseInfo = change(this.baseInfo);
    this.redraw();
  }

  protected override init() {
    const { heads, levels } = this.ui;
    heads.renderHandler = (cell, _index, hero) => showHead(controlsIn(cell, headParts).head, hero as HeroSimple);
    heads.mouseHandler = (kind, index) => {
      if (kind === 'click') panels.HeroBookPanel.show(this.heroList[index].id);
    };
    levels.renderHandler = (row: JibanLevel, _index, level: HeroJibanLvInfo) => {
      const { baseInfo: bond, nowStar, lvInfo } = this;
      row.show(level, { bond, nowStar, next: nextLevel(lvInfo, bond.jiBanLv) });
    };
    PanelLinks.bind(this.ui, {
      btnLeft: () => this.browse(-1),
      btnRight: () => this.browse(1),
      btnHelp: PanelLinks.toRules(HelpType.HELP_TYPE747),
      btnAttr: () => {
        panels.HeroBookAttrPanel.tiltle = this.baseInfo.jiBanName;
        MsgSender.CG_HERO_JIBAN_ATTR(this.baseInfo.jiBanID);
      },
    });
  }

  protected override draw() {
    const { ui, baseInfo, heroList, lvInfo, allJibans, nowIdx } = this;
    if (!baseInfo) return;
    const reds = redsBeside(allJibans, nowIdx);
    ui.btnLeft.disabled = nowIdx <= 0;
    ui.btnRight.disabled = nowIdx >= allJibans.length - 1;
    ui.redLeft.visible = reds.left;
    ui.redRight.visible = reds.right;
    ui.txtName.text = `${baseInfo.jiBanName}:`;
    ui.txtLv.text = getLang('{1}级', [baseInfo.jiBanLv]);
    set(ui.heads, { width: HEAD_WIDTH * Math.min(heroList.length, MOST_HEADS), array: heroList });
    ui.heads.refresh();
    ui.levels.array = lvInfo;
    ui.levels.refresh();
    ui.levels.scrollTo(firstShown(lvInfo, baseInfo.jiBanLv));
  }

  private get nowIdx() {
    return this.allJibans.findIndex(({ jiBanID }) => jiBanID === this.baseInfo?.jiBanID);
  }

  private browse(step: -1 | 1) {
    const bond = this.allJibans[this.nowIdx + step];
    if (bond) MsgSender.CG_HERO_JIBAN_DETAIL(bond.jiBanID);
  }
}

/** Those whom the player doesn't have are grey and have no stars. */
function showHead(head: HeroHead, hero: HeroSimple) {
  const isMissing = hero.bagIndex === 0;
  head.isHeart = true;
  head.data = hero;
  head.marks = { gray: isMissing };
  if (!isMissing) return;
  head.setStar(0);
  head.setBg(hero.star);
}

register({ JibanUpgradePanel });
