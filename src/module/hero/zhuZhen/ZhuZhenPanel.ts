import { askOnce } from '../../../core/askOnce';
import { all, getLang, hold, once, panel, panels, register } from '../../../core/screen';
import { CommonUpType } from '../../../core/tables/CommonUpType';
import { HelpType } from '../../../core/tables/HelpType';
import { FloatTip } from '../../../core/ui/FloatTip';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { CombatBackupAttrInfo, CombatBackupBase, HeroSimple, ReadyHero } from '../../../net/wire/records';
import { CampSelect } from '../../comp/camp/CampSelect';
import { HeroHeadList } from '../../comp/head/HeroHeadList';
import { PanelLinks } from '../../comp/PanelLinks';
import { emphasise } from './emphasise';
import { ZhuZhenRoleItem } from './ZhuZhenRoleItem';
import { bonusOf, HELPER, refusalOf, sortList } from './zhuZhenRules';

const SAVED = 'GC_COMBAT_BACKUP_DO';

/** Chooses the one or two heroes who help from behind all line-ups. */
export class ZhuZhenPanel extends panel({
  scene: 'ui/panel/hero/zhuZhen/ZhuZhenPanel.scene',
  res: ['ui/com/hero/zhuZhen.atlas'],
  mask: 0.6,
  dialog: true,
  controls: {
    ...all(Label, 'txtAttr1', 'txtAttr2', 'txtAttr3', 'txtAttr4'),
    ...all(ZhuZhenRoleItem, 'place1', 'place2'),
    ...all(Button, 'btnRule', 'btnAttr', 'btnSave'),
    camps: CampSelect,
    heads: HeroHeadList,
    boxEmpty: Node,
  },
}) {
  objList: readonly ReadyHero[] = [];
  /** The chosen heroes, slot by slot. */
  zhuZhenList: readonly HeroSimple[] = [];
  /** As the server knows them. */
  firstZhuZhen: readonly HeroSimple[] = [];

  private cond: readonly CombatBackupBase[] = [];
  private starAttrs: readonly CombatBackupAttrInfo[] = [];
  private shenmoAttrs: readonly CombatBackupAttrInfo[] = [];

  GC_COMBAT_BACKUP_BASE(cond: readonly CombatBackupBase[]) {
    this.cond = cond;
    this.redraw();
  }

  GC_COMBAT_BACKUP_ATTR(starAttrs: readonly CombatBackupAttrInfo[], shenmoAttrs: readonly CombatBackupAttrInfo[]) {
    this.starAttrs = starAttrs;
    this.shenmoAttrs = shenmoAttrs;
    this.redraw();
  }

  GC_COMBAT_BACKUP_LIST(heroes: readonly ReadyHero[]) {
    // The player may have begun to choose: a second answer changes nothing.
    if (this.inStage()) return;
    this.objList = heroes;
  }

  GC_COMBAT_BACKUP_DO(heroes: readonly HeroSimple[]) {
    if (!this.inStage()) return;
    this.take(heroes);
    if (this.zhuZhenList.length) panels.CommonUpPanel.open(CommonUpType.ZHUZHEN, this.zhuZhenList, this.baseValue);
  }

  /** A conflict has been settled. */
  GC_COMBAT_BACKUP_DOWN(heroUuid: string, flag: number, heroes: readonly HeroSimple[]) {
    if (!this.inStage() || !flag) return;
    for (const hero of this.objList) if (hero.heroSimple.heroUuid === heroUuid) hero.isSelect = 0;
    this.take(heroes);
  }

  protected override init() {
    const { ui } = this;
    this.places.forEach((place, index) => {
      place.onClick = () => this.onItem(index);
    });
    ui.camps.setHandler(() => this.redraw());
    ui.heads.marksOf = ({ heroSimple }: ReadyHero) => ({
      link: heroSimple.linkHeroUuid !== '',
      select: this.isChosen(heroSimple),
    });
    ui.heads.onTap = (hero: ReadyHero) => this.onHeadEvent(hero);
    once(ui.btnSave, () => this.onSave(), SAVED);
    PanelLinks.bind(ui, {
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE165),
      btnAttr: () => panels.ZhuZhenAttrPanel.open(),
    });
  }

  protected override onShow() {
    const helpers = [HELPER, HELPER + 1].map((code) => this.objList.find(({ isSelect }) => isSelect === code));
    this.take(helpers.flatMap((hero) => hero?.heroSimple ?? []));
    this.ui.camps.resetAll();
    this.ui.btnSave.label = this.isEmpty ? '确定' : '保存';
  }

  protected override draw() {
    const { ui, cond, zhuZhenList, baseValue } = this;
    for (const text of [ui.txtAttr1, ui.txtAttr2, ui.txtAttr3, ui.txtAttr4]) text.text = baseValue;
    this.places.forEach((place, index) => {
      place.show(index + 1, cond[index], zhuZhenList[index]);
    });
    const shown = this.objList.filter(({ heroSimple }) => ui.camps.allows(heroSimple)).sort(sortList);
    ui.heads.dataSource = shown;
    ui.boxEmpty.visible = !shown.length;
  }

  protected override onClose() {
    this.objList = [];
    this.zhuZhenList = [];
    this.firstZhuZhen = [];
  }

  private get places() {
    return [this.ui.place1, this.ui.place2];
  }

  private get baseValue() {
    return bonusOf(this.zhuZhenList, this.starAttrs, this.shenmoAttrs);
  }

  private get maxCount() {
    return this.cond[1]?.isOpen ? 2 : 1;
  }

  private get isEmpty() {
    return !this.objList.length && !this.zhuZhenList.length;
  }

  private isChosen({ heroUuid }: HeroSimple) {
    return this.zhuZhenList.some((hero) => hero.heroUuid === heroUuid);
  }

  /** Takes over what the server says. */
  private take(heroes: readonly HeroSimple[]) {
    this.firstZhuZhen = heroes.filter(({ heroUuid }) => heroUuid);
    this.choose(this.firstZhuZhen);
  }

  private choose(heroes: readonly HeroSimple[]) {
    this.zhuZhenList = heroes;
    for (const hero of this.objList) {
      const slot = heroes.findIndex(({ heroUuid }) => heroUuid === hero.heroSimple.heroUuid);
      if (slot >= 0) hero.isSelect = HELPER + slot;
      else if (hero.isSelect >= HELPER) hero.isSelect = 0;
    }
    this.redraw();
  }

  private onHeadEvent(hero: ReadyHero) {
    const { objList, zhuZhenList } = this;
    const { heroSimple } = hero;
    if (this.isChosen(heroSimple)) {
      this.choose(zhuZhenList.filter(({ heroUuid }) => heroUuid !== heroSimple.heroUuid));
      return;
    }
    const isFull = zhuZhenList.length >= this.maxCount;
    const refusal = isFull ? { text: '助战英雄已满' } : refusalOf(hero, objList, zhuZhenList);
    if (!refusal) this.choose([...zhuZhenList, heroSimple]);
    else if (!('point' in refusal) || !refusal.point) FloatTip.add(getLang(refusal.text));
    else {
      const settle = () => MsgSender.CG_COMBAT_BACKUP_DOWN(heroSimple.heroUuid);
      panels.Alert.open(2, getLang(refusal.text, [emphasise(refusal.point)]), settle);
    }
  }

  private onItem(slot: number) {
    const left = this.zhuZhenList[slot];
    if (left) this.choose(this.zhuZhenList.filter((hero) => hero !== left));
  }

  private onSave() {
    const { objList, zhuZhenList, firstZhuZhen } = this;
    const uuids = (heroes: readonly HeroSimple[]) => heroes.map(({ heroUuid }) => heroUuid).join('|');
    if (uuids(zhuZhenList) === uuids(firstZhuZhen)) {
      if (this.isEmpty) this.close();
      FloatTip.add(getLang('已保存'));
      return;
    }
    const isLacking = zhuZhenList.length < this.maxCount && objList.some(({ isSelect }) => isSelect === 0);
    const question = getLang('当前有{1}的英雄未在助阵中上阵，是否确定保存？', [emphasise('满足助阵条件')]);
    if (!isLacking) this.save();
    else askOnce('helpers left out', question, () => this.save(), { countsNo: true });
  }

  private save() {
    const [first, second] = this.zhuZhenList;
    MsgSender.CG_COMBAT_BACKUP_DO(`${first?.heroUuid ?? ''}|${second?.heroUuid ?? ''}`);
    hold(this.ui.btnSave, SAVED);
  }
}

register({ ZhuZhenPanel });
