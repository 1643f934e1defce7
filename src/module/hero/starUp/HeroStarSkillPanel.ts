import { urlSkill } from '../../../core/Skins';
import { all, panel, register, rows, several } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { HeroData } from '../../../data/HeroData';
import { set } from '../../../engine/set';
import { HtmlText, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { QianNengInfo } from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { TabHost } from '../../comp/tabs/TabHost';
import { isPast } from '../HeroPage';
import { StarSkillLine } from './StarSkillLine';
import { StarSkillRow } from './StarSkillRow';
import type { StarSkillState } from './StarSkillSlot';
import { groupByStar, type StarGroup, usedOf } from './starSkills';
import { awakening } from './starSteps';

interface StarSkills {
  heroUuid: string;
  groups: StarGroup[];
  /** The ids of the skills that are in use. */
  inUse: readonly number[];
}

const NONE: StarSkills = { heroUuid: '', groups: [], inUse: [] };

/** The skills that an awakened hero gains with his stars: one of each star is in use. */
export class HeroStarSkillPanel extends panel({
  scene: 'ui/panel/hero/starUp/HeroStarSkillPanel.scene',
  res: ['ui/com/hero.atlas'],
  mask: 0.5,
  dialog: true,
  controls: {
    tab: several(2, Tab),
    ...all(Node, 'boxSwitch', 'boxDetail'),
    listSwitch: rows(StarSkillRow),
    listAll: rows(StarSkillLine),
    imgSkill: Image,
    txtName: Label,
    txtDesc: HtmlText,
  },
}) {
  /** The stage that the last star info told of; an activation names it. */
  stageIndex = 0;
  /** The skill whose details show; 0 is the first one. */
  starSkillID = 0;

  /** What the server has told last. It shows from the next showing on. */
  private told = NONE;
  private shown = NONE;
  private tabs!: TabHost;

  GC_HERO_STAR_SKILL_QUERY(heroUuid: string, entries: QianNengInfo[], inUse: number[]) {
    if (isPast(heroUuid)) return 'not yet';
    this.told = { heroUuid, groups: groupByStar(entries), inUse };
  }

  GC_HERO_STAR_SKILL_ACTIVE(heroUuid: string, inUse: number[]) {
    FloatTip.add('激活成功');
    if (this.told.heroUuid !== heroUuid) return;
    this.told = { ...this.told, inUse };
    if (this.inStage()) this.begin();
  }

  protected override init() {
    const { tab, listSwitch, listAll, txtDesc } = this.ui;
    const rows = [{ label: '神通切换' }, { label: '激活总览' }];
    this.tabs = new TabHost(tab, { rows, look: 'row', onSelect: () => this.redraw() });
    set(txtDesc, { width: 475, fontSize: 26, color: '#85847f', fit: true });
    listSwitch.renderHandler = (row, _index, group) =>
      (row as StarSkillRow).setData(group as StarGroup, (entry) => this.stateOf(entry));
    listAll.renderHandler = (row, _index, group) => this.drawLine(row as StarSkillLine, group as StarGroup);
  }

  protected override onShow() {
    this.begin();
  }

  protected override draw() {
    const { shown, ui } = this;
    const isSwitch = this.tabs.index === 0;
    ui.boxSwitch.visible = isSwitch;
    ui.listAll.visible = !isSwitch;
    ui.listSwitch.array = shown.groups;
    ui.listAll.array = shown.groups;
    const { skill } = this.detail ?? { skill: null };
    ui.boxDetail.visible = skill !== null;
    if (!skill) return;
    ui.imgSkill.skin = urlSkill(skill.icon);
    ui.txtName.text = skill.name;
    ui.txtDesc.html = skill.desc;
  }

  protected override onClose() {
    this.starSkillID = 0;
  }

  private begin() {
    this.shown = this.told;
    this.tabs.show(0);
    this.redraw();
  }

  /** The entry that the details are about. */
  private get detail(): QianNengInfo | undefined {
    const entries = this.shown.groups.flatMap((group) => group.entries);
    return entries.find(({ skill }) => skill?.id === this.starSkillID) ?? entries[0];
  }

  private get star() {
    return HeroData.getHeroByUuid(this.shown.heroUuid)?.star ?? 0;
  }

  private stateOf({ skill, needStar }: QianNengInfo): StarSkillState {
    const { heroUuid, inUse } = this.shown;
    const id = skill?.id ?? 0;
    return {
      isOpen: needStar <= this.star,
      isUsed: inUse.includes(id),
      look: () => {
        this.starSkillID = id;
        this.redraw();
      },
      choose: () => MsgSender.CG_HERO_STAR_SKILL_ACTIVE(heroUuid, id, this.stageIndex),
    };
  }

  private drawLine(line: StarSkillLine, group: StarGroup) {
    const isOpen = group.star <= this.star;
    const used = usedOf(group, this.star, this.shown.inUse);
    const locked = awakening(group.star, '英雄达到入圣解锁', '英雄达到【觉醒{1}星】解锁');
    line.setData(group.star, used, isOpen ? '请前往神通切换进行选择' : locked);
  }
}

register({ HeroStarSkillPanel });
