import { urlSkill } from '../../core/Skins';
import { follow, getLang, panel, register } from '../../core/screen';
import { SPACE } from '../../core/text';
import { set } from '../../engine/set';
import { timers } from '../../engine/timers';
import { HtmlText, Image, Label, Node, ScrollPanel } from '../../engine/ui';
import type { SkillBuff, SkillInfo } from '../../net/wire/records';
import { RolePosition } from '../comp/feature/RolePosition';

const BRIGHT = '#aca89d';
const DIM = '#77756f';
/** Every further level is told after "Lv.2" and the like, which the tip writes in its own way. */
const LABEL_LENGTH = 4;

/** How high the window and the texts in it are, and the window of the buffs below. */
const TALL = { frame: 449, texts: 250 };
const LOW = { frame: 306, texts: 120 };
const GAP = 2;
const BUFFS = 264;

interface SkillLevel {
  level: number;
  text: string;
  isReached: boolean;
}

/** What a skill does at its first level, and what each further one adds. */
export function levelsOf({ desc, lvDesc, lv }: SkillInfo): SkillLevel[] {
  if (!lvDesc) return [{ level: lv, text: desc, isReached: lv > 0 }];
  const further = lvDesc.split('|').map((text) => text.slice(LABEL_LENGTH));
  return [desc, ...further].map((text, index) => ({ level: index + 1, text, isReached: lv > index }));
}

/** Tells what a skill does. */
export class SkillTip extends panel({
  scene: 'ui/panel/popup/SkillTip.scene',
  rises: 'always',
  mask: 0.6,
  dialog: true,
  controls: {
    box: Node,
    imgFrame: Image,
    imgIcon: Image,
    txtName: Label,
    txtLv: Label,
    txtCd: Label,
    position: RolePosition,
    panelLv: ScrollPanel,
    boxBuff: Node,
    panelBuff: ScrollPanel,
  },
}) {
  private skill: SkillInfo | undefined;

  override open(skill: SkillInfo) {
    this.skill = skill;
    super.open();
  }

  protected override init() {
    const { panelLv, panelBuff, txtName, txtLv } = this.ui;
    for (const area of [panelLv, panelBuff]) area.elasticBackTime = 200;
    txtName.color = '#bd6464';
    // The name grows when its face comes.
    follow(
      txtLv,
      () => txtName.textWidth,
      (width) => {
        txtLv.x = txtName.x + width + 8;
      },
    );
  }

  protected override onShow() {
    const { ui, skill } = this;
    if (!skill) return;
    const { name, icon, lv, cd, biaoQian, buffs } = skill;
    ui.imgIcon.skin = urlSkill(icon);
    ui.imgIcon.gray = lv === 0;
    ui.txtName.text = name;
    ui.txtLv.text = lv > 0 ? `Lv.${lv}` : '';
    ui.txtCd.text = cd > 0 ? getLang('技能冷却：{1}秒', [Math.floor(cd / 1000)]) : '';
    ui.position.data = biaoQian;
    this.showLevels(levelsOf(skill));
    this.showBuffs(buffs);
    ui.boxBuff.y = ui.imgFrame.height + GAP;
    ui.box.height = ui.boxBuff.y + (buffs.length ? BUFFS : 0);
  }

  /** Starts at the highest level that the skill has reached. */
  private showLevels(levels: readonly SkillLevel[]) {
    const { imgFrame, panelLv } = this.ui;
    const { frame, texts } = levels.length > 1 ? TALL : LOW;
    imgFrame.height = frame;
    panelLv.height = texts;
    const column = new Column(panelLv, 6);
    let start = 0;
    for (const [index, level] of levels.entries()) {
      if (index) column.add(divider(), 16);
      if (index && level.isReached) start = column.end;
      addLevel(column, level);
    }
    timers.frames(1, this, () => {
      panelLv.scrollValue = start;
    });
  }

  private showBuffs(buffs: readonly SkillBuff[]) {
    const { boxBuff, panelBuff } = this.ui;
    boxBuff.visible = buffs.length > 0;
    panelBuff.scrollValue = 0;
    const column = new Column(panelBuff, 16, 20);
    for (const [index, { name, desc }] of buffs.entries()) {
      if (index) column.add(divider(), 12);
      column.add(set(new Label(`【${name}】`), { fontSize: 22, color: '#9D6B3E' }), 28);
      const text = markup(desc, { fontSize: 20, leading: 5 });
      column.add(text, text.contentHeight + 6);
    }
  }
}

/** Fills a panel from the top. */
class Column {
  constructor(
    private readonly panel: ScrollPanel,
    public end: number,
    private readonly x = 0,
  ) {
    for (const child of panel.content.children.slice()) child.destroy();
  }

  add(part: Node, room: number) {
    this.panel.content.addChild(part).setPos(this.x, this.end);
    this.end += room;
  }
}

function addLevel(column: Column, { level, text, isReached }: SkillLevel) {
  const indent = level ? SPACE.repeat(16) : '';
  const shown = markup(indent + text, { leading: 6, color: isReached ? BRIGHT : DIM });
  if (level) shown.addChild(levelLabel(level));
  column.add(shown, shown.contentHeight + 8);
}

function levelLabel(level: number) {
  const ground = new Image('ui/com/common/frame_dengjidi.png').setPos(0, -1).setSize(68, 26);
  const text = ground.addChild(new Label(`Lv.${level}`)).setSize(68, 26);
  set(text, { fontSize: 22, color: '#f1cf85', align: 'center', valign: 'middle' });
  return ground;
}

function markup(html: string, look: Partial<HtmlText>) {
  return set(new HtmlText(), { width: 420, fontSize: 22, color: BRIGHT, ...look, html });
}

function divider() {
  const line = new Image('ui/com/common/cm_line_tips.png');
  line.sizeGrid = '0,10,0,10';
  line.width = 400;
  return line;
}

register({ SkillTip });
