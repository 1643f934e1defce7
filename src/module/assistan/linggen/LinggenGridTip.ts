import { urlTip } from '../../../core/Skins';
import { all, getLang, panel, register } from '../../../core/screen';
import { BR, font } from '../../../core/text';
import { set } from '../../../engine/set';
import { HtmlText, Image, Label } from '../../../engine/ui';
import type { LinggenInfo, SkillInfo } from '../../../net/wire/records';
import { Skill } from '../../comp/skill/Skill';
import { CompanionTip } from '../../popup/CompanionTip';
import { LinggenGrid } from './LinggenGrid';
import { LinggenPosition } from './LinggenPosition';

const ALONE_MASK = 0.7;
/** The tip of the item above it stays bright. */
const BELOW_MASK = 0.05;

const GAP = 14;
const FOOT = 34;

type Shown = [root: LinggenInfo, skill: SkillInfo, assistSkill: SkillInfo, places: readonly number[]];

const textOf = (caption: string, scope: string, { desc }: SkillInfo) =>
  font(getLang(caption), '#9f7f36', 22) + font(getLang(scope), '#508769', 22) + BR + desc;

/** Tells what a root can do, as its fragments do. */
export class LinggenGridTip extends panel(
  {
    scene: 'ui/panel/assistan/linggen/LinggenGridTip.scene',
    res: ['ui/com/assistan/linggen.atlas'],
    name: 'linggenGridTip',
    controls: {
      bg: Image,
      grid: LinggenGrid,
      ...all(Label, 'txtName', 'txtLv', 'txtSkill'),
      skill: Skill,
      ...all(HtmlText, 'txtFirst', 'txtAssist'),
      position: LinggenPosition,
    },
  },
  CompanionTip,
) {
  private shown: Shown | undefined;

  override open(...shown: Shown) {
    this.shown = shown;
    this.maskNum = this.isBelowItem ? BELOW_MASK : ALONE_MASK;
    super.open();
  }

  protected override init() {
    const { txtFirst, txtAssist } = this.ui;
    const look = { width: 300, fontSize: 22, color: '#868583', wordWrap: true, leading: 4 };
    for (const text of [txtFirst, txtAssist]) set(text, look);
  }

  protected override draw() {
    const { shown, ui } = this;
    if (!shown) return;
    const [root, skill, assistSkill, places] = shown;
    ui.bg.skin = urlTip(root.color);
    ui.txtName.text = root.name;
    ui.txtLv.text = '';
    ui.grid.setData(root);
    ui.txtSkill.text = skill.name;
    ui.skill.data = skill;
    ui.txtFirst.html = textOf('【首发效果】', '对指定站位首发英雄生效', skill);
    ui.position.setData(places);
    ui.txtAssist.html = textOf('【助阵效果】', '对上场助阵英雄生效', assistSkill);
    // One below the other, however long the texts are.
    ui.position.y = ui.txtFirst.y + ui.txtFirst.contentHeight + GAP;
    ui.txtAssist.y = ui.position.y + ui.position.height + GAP;
    ui.box.height = ui.txtAssist.y + ui.txtAssist.contentHeight + FOOT;
  }
}

register({ LinggenGridTip });
