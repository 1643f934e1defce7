import { Global } from '../../../core/Global';
import { urlSkill } from '../../../core/Skins';
import { all, getLang, hold, once, panel, panels, register, rows } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { HeroData } from '../../../data/HeroData';
import { set } from '../../../engine/set';
import { Button, HtmlText, Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroSimple, ShenbingSkillInfo } from '../../../net/wire/records';
import { ShenbingHeroItem } from './ShenbingHeroItem';
import { candidatesFor, carriersOf, chooseCarrier } from './shenbingRules';

const YES_NO = 2;
const ANSWER = 'GC_SHENBING_SKILL_PUTON';

/** What the server is told of the choice: heroes begin to carry the skill, or those who do give it up. */
const CARRY = 1;
const GIVE_UP = 2;

/** Chooses the heroes who carry a group's skill. */
export class ShenbingHeroPanel extends panel({
  scene: 'ui/panel/assistan/shenbing/ShenbingHeroPanel.scene',
  res: ['ui/com/assistan/shenbing.atlas'],
  name: 'shenbingHero',
  mask: 0.5,
  dialog: true,
  controls: {
    ...all(Label, 'txtTitle', 'txtLv', 'txtCount'),
    imgSkill: Image,
    txtDesc: HtmlText,
    list: rows(ShenbingHeroItem),
    btnYes: Button,
  },
}) {
  private skill: ShenbingSkillInfo | undefined;
  private heroes: readonly HeroSimple[] = [];
  private chosen: readonly HeroSimple[] = [];

  show(skill: ShenbingSkillInfo) {
    const heroes = candidatesFor(skill.skillGroupID, HeroData.heros);
    const chosen = heroes.filter((hero) => hero.shenBingGroupID === skill.skillGroupID);
    this.skill = skill;
    this.heroes = heroes;
    this.chosen = chosen;
    this.open();
  }

  protected override init() {
    const { txtTitle, txtDesc, list, btnYes } = this.ui;
    txtTitle.font = Global.font2;
    set(txtDesc, { width: 480, height: 90, fontSize: 24, color: '#66635e', wordWrap: true, fit: true });
    list.renderHandler = (row: ShenbingHeroItem, _index, hero: HeroSimple) => {
      row.show(hero, this.chosen.includes(hero), this.carriesOther(hero));
    };
    list.mouseHandler = (kind, index) => kind === 'click' && this.choose(this.heroes[index]);
    once(btnYes, () => this.confirm(), ANSWER);
  }

  protected override onShow() {
    this.ui.list.scrollTo(0);
  }

  protected override draw() {
    const { skill, heroes, chosen, ui } = this;
    if (!skill) return;
    ui.imgSkill.skin = urlSkill(skill.icon);
    ui.txtLv.text = skill.lv;
    ui.txtDesc.html = skill.skillLvInfo?.desc ?? '';
    ui.txtCount.text =
      this.most === 2 ? getLang('已选择：{1}/2', [chosen.length]) : chosen.length ? '已选择：1/1' : '已选择：0/1';
    ui.btnYes.label = this.givesUp ? '卸下' : '确定';
    ui.list.array = heroes;
  }

  private choose(hero: HeroSimple) {
    this.chosen = chooseCarrier(this.chosen, hero, this.most);
    this.redraw();
  }

  private confirm() {
    const { skill, chosen, most } = this;
    if (!skill) return;
    if (chosen.length < most) {
      FloatTip.add(most === 2 ? '请选择两个英雄' : '请选择一个英雄');
    } else if (chosen.some((hero) => this.carriesOther(hero))) {
      panels.Alert.open(YES_NO, '当前英雄已携带其他神兵技能，是否替换', () => {
        this.send(skill, chosen, CARRY);
        hold(this.ui.btnYes, ANSWER);
      });
    } else {
      this.send(skill, chosen, this.givesUp ? GIVE_UP : CARRY);
    }
  }

  private send({ skillGroupID }: ShenbingSkillInfo, [first, second]: readonly HeroSimple[], mode: number) {
    MsgSender.CG_SHENBING_SKILL_PUTON(skillGroupID, first.heroUuid, second?.heroUuid ?? '', mode);
  }

  private get most() {
    return this.skill ? carriersOf(this.skill) : 1;
  }

  /** Those who carry the skill are still the chosen ones. */
  private get givesUp() {
    const { skill, chosen, most } = this;
    return chosen.length === most && chosen.every((hero) => hero.shenBingGroupID === skill?.skillGroupID);
  }

  private carriesOther({ shenBingGroupID }: HeroSimple) {
    return shenBingGroupID !== 0 && shenBingGroupID !== this.skill?.skillGroupID;
  }
}

register({ ShenbingHeroPanel });
