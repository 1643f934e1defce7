import { getLang } from '../../../core/LangManager';
import { panel, panels, register } from '../../../core/panel';
import { urlTip } from '../../../core/Skins';
import { BR, font } from '../../../core/text';
import { all } from '../../../core/ui/controls';
import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/node';
import { set } from '../../../engine/set';
import { HtmlText } from '../../../engine/text/HtmlText';
import { Label } from '../../../engine/text/Label';
import { tween, tweens } from '../../../engine/tweens';
import type { LinggenInfo, SkillInfo } from '../../../net/wire/records';
import { Skill } from '../../comp/skill/Skill';
import { LinggenGrid } from './LinggenGrid';
import { LinggenPosition } from './LinggenPosition';

const ALONE_Y = 380;
/** Below the tip of the item that it belongs to, which stays bright. */
const LOWERED_Y = 660;
const ALONE_MASK = 0.7;
const LOWERED_MASK = 0.05;

const GAP = 14;
const FOOT = 34;

type Shown = [root: LinggenInfo, skill: SkillInfo, assistSkill: SkillInfo, places: readonly number[]];

const textOf = (caption: string, scope: string, { desc }: SkillInfo) =>
  font(getLang(caption), '#9f7f36', 22) + font(getLang(scope), '#508769', 22) + BR + desc;

/** Tells what a root can do, as its fragments do. */
export class LinggenGridTip extends panel({
  scene: 'ui/panel/assistan/linggen/LinggenGridTip.scene',
  res: ['ui/com/assistan/linggen.atlas'],
  name: 'linggenGridTip',
  mask: ALONE_MASK,
  dialog: true,
  controls: {
    box: Node,
    bg: Image,
    grid: LinggenGrid,
    ...all(Label, 'txtName', 'txtLv', 'txtSkill'),
    skill: Skill,
    ...all(HtmlText, 'txtFirst', 'txtAssist'),
    position: LinggenPosition,
  },
}) {
  private shown: Shown | undefined;

  override open(...shown: Shown) {
    this.shown = shown;
    this.maskNum = panels.ItemTip.inStage() ? LOWERED_MASK : ALONE_MASK;
    super.open();
  }

  protected override init() {
    const { txtFirst, txtAssist } = this.ui;
    const look = { width: 300, fontSize: 22, color: '#868583', wordWrap: true, leading: 4 };
    for (const text of [txtFirst, txtAssist]) set(text, look);
  }

  protected override onShow() {
    const { box } = this.ui;
    tweens.stop(box);
    box.y = ALONE_Y;
    if (panels.ItemTip.inStage()) tween(box, { y: LOWERED_Y }, 200);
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

  protected override onClose() {
    if (panels.ItemTip.inStage()) panels.ItemTip.close();
  }
}

register({ LinggenGridTip });

declare module '../../../core/panel' {
  interface Panels {
    LinggenGridTip: LinggenGridTip;
  }
}
