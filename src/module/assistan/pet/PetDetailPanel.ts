import { addEff } from '../../../core/actor/effects';
import { getBitBool } from '../../../core/bits';
import { SoundManager } from '../../../core/SoundManager';
import { once, panel, panels, register } from '../../../core/screen';
import { set } from '../../../engine/set';
import { MsgSender } from '../../../net/MsgSender';
import type { AttrPair, ItemData, PetBase, PetDetailInfo, SkillInfo } from '../../../net/wire/records';
import { PanelLinks } from '../../comp/PanelLinks';
import { TabHost } from '../../comp/tabs/TabHost';
import { petDetailControls } from './petDetailControls';
import { isDivine } from './petRules';
import { drawLevel, drawLink, drawSiming, drawStar, hideViews, initTexts, type PetDetailState, red } from './petViews';

const views = { level: drawLevel, star: drawStar, link: drawLink, siming: drawSiming };
type View = keyof typeof views;

const FIRST = 0;
const SECOND = 1;

const AT_BREAK = 2;

const FOOD = 281;
const FRUIT = 282;
const GOLD = 101;

const RISE_SOUND = 150;
const RISE_EFFECT = 601001;

const untold = {
  status: 0,
  curAttrs: [],
  nextAttrs: [],
  curAttrs2: [],
  nextAttrs2: [],
  upNeedItems: [],
  skills: [],
  redFlag: 0,
  linkPetBase: null,
  skillList: [],
  costItems: [],
} satisfies Omit<PetDetailState, 'data'>;

/**
 * One guardian pet. An ordinary one rises by levels and stars; a divine one is linked to an ordinary one, and rises by
 * stages.
 */
export class PetDetailPanel extends panel({
  scene: 'ui/panel/assistan/pet/PetDetailPanel.scene',
  res: ['ui/com/assistan/pet.atlas', 'ui/cn/assistan/pet.atlas', 'ui/panel/comp/grid/Line2Grids.scene'],
  name: 'petDetail',
  full: true,
  controls: petDetailControls,
}) {
  private state: PetDetailState | undefined;
  /** What the last answer was about; none until the first one for a divine pet. */
  private shownView: View | undefined;
  /** The tab that was asked for last. */
  private nowIndex = FIRST;
  private tabs!: TabHost;

  GC_PET_LV_UP_QUERY(
    data: PetDetailInfo,
    status: number,
    curAttrs: readonly AttrPair[],
    nextAttrs: readonly AttrPair[],
    curAttrs2: readonly AttrPair[],
    nextAttrs2: readonly AttrPair[],
    upNeedItems: readonly ItemData[],
    redFlag: number,
    skill: SkillInfo,
  ) {
    const attrs = { curAttrs, nextAttrs, curAttrs2, nextAttrs2 };
    this.state = { ...untold, data, status, ...attrs, upNeedItems, redFlag, skills: [skill] };
    this.nowIndex = FIRST;
    if (this.inStage()) this.begin(data.petBase);
  }

  GC_PET_STAR_UP_QUERY(
    data: PetDetailInfo,
    status: number,
    curAttrs: readonly AttrPair[],
    nextAttrs: readonly AttrPair[],
    upNeedItems: readonly ItemData[],
    skills: readonly SkillInfo[],
    redFlag: number,
  ) {
    if (!this.isAbout(data.petBase.id)) return;
    this.state = { ...untold, data, status, curAttrs, nextAttrs, upNeedItems, skills, redFlag };
    this.turn('star');
  }

  GC_PET_LV_UP(petID: number) {
    if (!this.isAbout(petID)) return;
    SoundManager.playSound(RISE_SOUND);
    addEff(this.ui.figure, RISE_EFFECT, 0, 0);
  }

  GC_PET_LINK_QUERY(detail: PetDetailInfo, linkPetBase: PetBase | null, redFlag: number) {
    if (!this.isAbout(detail.petBase.id) || this.nowIndex !== FIRST) return;
    const { attrs: curAttrs, skill } = detail;
    this.state = { ...untold, data: detail, curAttrs, skills: [skill], linkPetBase, redFlag };
    this.turn('link');
  }

  GC_PET_FAXIANG_QUERY(
    { petBase }: PetDetailInfo,
    skillList: readonly SkillInfo[],
    costItems: readonly ItemData[],
    redFlag: number,
  ) {
    if (!this.isAbout(petBase.id) || this.nowIndex !== SECOND) return;
    this.state = { ...this.state!, skillList, costItems, redFlag };
    this.takePet(petBase);
    this.turn('siming');
  }

  GC_PET_FAXIANG_DO(petBase: PetBase) {
    if (!this.isAbout(petBase.id)) return;
    this.takePet(petBase);
    this.redraw();
  }

  protected override init() {
    const { ui } = this;
    const hasRed = (bit: number) => getBitBool(this.state?.redFlag ?? 0, bit);
    this.tabs = new TabHost(ui.tab, {
      rows: [
        { label: '详情', ask: () => this.choose(FIRST), red: () => hasRed(this.isDivine ? red.link : red.level) },
        {
          label: () => (this.isDivine ? '司命' : '升星'),
          ask: () => this.choose(SECOND),
          red: () => hasRed(this.isDivine ? red.siming : red.star),
        },
      ],
      look: 'row',
    });
    initTexts(ui);
    for (const badge of [ui.siming, ui.simingNow, ui.simingNext]) badge.showTip = true;
    const chooseLink = () => this.chooseLink();
    const openLink = { petOwn: chooseLink, petLinked: chooseLink, imgAdd: chooseLink };
    PanelLinks.bind(ui, {
      ...openLink,
      btnBack: () => this.close(),
      btnHome: PanelLinks.toHome(),
      btnGoStar: () => this.choose(SECOND),
      btnAttr: () => this.state && panels.AttrTip.open(this.state.data.attrs),
      btnSkillList: () => this.withPet(({ id }) => MsgSender.CG_PET_SKILL_LIST(id)),
      btnPreview: () => this.withPet(({ id, faxiangLv }) => panels.ShenweiSkillsPanel.show(id, faxiangLv)),
    });
    once(ui.btnAction, () => this.withPet(({ id }) => this.rise(id)));
    once(ui.btnRaise, () => this.withPet(({ id }) => MsgSender.CG_PET_FAXIANG_DO(id)), 'GC_PET_FAXIANG_DO');
  }

  protected override onShow() {
    const { numFood, numFruit, numGold } = this.ui;
    set(numFood, { data: FOOD, iconTipShow: true });
    set(numFruit, { data: FRUIT, iconTipShow: true });
    set(numGold, { data: GOLD, iconTipShow: true });
    this.withPet((pet) => this.begin(pet));
  }

  protected override draw() {
    const { state, shownView, ui } = this;
    if (!state) return;
    const { petBase: pet, skill } = state.data;
    ui.txtName.text = pet.name;
    ui.position.data = skill.biaoQian;
    ui.figure.setScale(pet.bodyRate / 100);
    ui.figure.show({ body: pet.body, first: 'attack' });
    this.tabs.show(shownView === 'star' || shownView === 'siming' ? SECOND : FIRST);
    if (shownView) views[shownView](ui, state);
    else hideViews(ui);
  }

  protected override onClose() {
    this.shownView = undefined;
  }

  /** What the level answer tells of a divine pet isn't shown: its link is asked for. */
  private begin(pet: PetBase) {
    if (!isDivine(pet)) return this.turn('level');
    this.shownView = undefined;
    this.choose(FIRST);
  }

  private turn(view: View) {
    this.shownView = view;
    this.redraw();
  }

  private choose(index: number) {
    this.nowIndex = index;
    this.withPet(({ id }) => {
      if (this.isDivine && index === FIRST) MsgSender.CG_PET_LINK_QUERY(id);
      else if (this.isDivine) MsgSender.CG_PET_FAXIANG_QUERY(id);
      else if (index === FIRST) MsgSender.CG_PET_LV_UP_QUERY(id);
      else MsgSender.CG_PET_STAR_UP_QUERY(id);
    });
  }

  private rise(id: number) {
    if (this.shownView === 'star') MsgSender.CG_PET_STAR_UP(id);
    else if (this.state?.status === AT_BREAK) MsgSender.CG_PET_JUEXING_UP(id);
    else MsgSender.CG_PET_LV_UP(id);
  }

  private chooseLink() {
    if (!this.state) return;
    const { data } = this.state;
    if (data.petBase.linkPetID) panels.ShenweiUnlinkPanel.show(data.petBase.id);
    else panels.ShenweiLinkPanel.show(data);
  }

  private takePet(petBase: PetBase) {
    const { state } = this;
    if (state) this.state = { ...state, data: { ...state.data, petBase } };
  }

  private withPet(act: (pet: PetBase) => void) {
    if (this.state) act(this.state.data.petBase);
  }

  private get isDivine() {
    return this.state !== undefined && isDivine(this.state.data.petBase);
  }

  /** An answer about another pet, or to a panel that has closed, comes too late. */
  private isAbout(petID: number) {
    return this.inStage() && this.state?.data.petBase.id === petID;
  }
}

register({ PetDetailPanel });
