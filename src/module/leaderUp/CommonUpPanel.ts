import { attach, type Extra } from '../../core/Attach';
import { setFaxiangIcon, setPetFaxingIcon } from '../../core/display/badges';
import { enter } from '../../core/Entrance';
import { Global } from '../../core/Global';
import { SoundManager } from '../../core/SoundManager';
import { Area, all, getLang, panel, panels, register } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { frame } from '../../engine/frame';
import { set } from '../../engine/set';
import { HtmlText, Image, Label, Node } from '../../engine/ui';
import { hasLeft } from '../../net/showing';
import type { SkillInfo } from '../../net/wire/records';
import { ShenbingGrid } from '../assistan/shenbing/ShenbingGrid';
import { AttrUp } from '../comp/attrUp/AttrUp';
import { HeroHead } from '../comp/head/HeroHead';
import { Skill } from '../comp/skill/Skill';
import { HeroStars } from '../comp/star/HeroStars';
import { GuideManager } from '../guide/GuideManager';
import { type Celebration, type Celebrations, celebrations } from './celebrations';

const FANFARE_SOUND = 150;
/** So long a tap does not close the panel yet. */
const LEAST_MS = 1500;

const DESC_WIDTH = 523;
const ROW_HEIGHT = 30;
const WEAPON_WIDTH = 116;
const WEAPON_GAP = 36;

const faxiangTexts = {
  hero: { fontSize: 35, color: '#F4EFD1', stroke: 2, strokeColor: '#344B52' },
  pet: { fontSize: 56, color: '#f2edd2', stroke: 4, strokeColor: '#100f0f' },
  lingshi: { fontSize: 56, color: '#f2edd2', stroke: 4, strokeColor: '#100f0f' },
};

/** Celebrates that somebody or something has grown. What was won with it shows next. */
export class CommonUpPanel extends panel({
  scene: 'ui/panel/leaderUp/CommonUpPanel.scene',
  res: ['ui/com/leaderUp.atlas'],
  name: 'commonUp',
  mask: 1,
  full: true,
  queued: true,
  controls: {
    ...all(Node, 'box', 'title1', 'spMiddle', 'spOther', 'spJinjie', 'spLv', 'spAttr', 'spSkill', 'spST', 'spDesc'),
    ...all(Node, 'spRusheng', 'spFaxiang', 'skinEquip', 'spShenbing', 'boxShenbing', 'spLianHua', 'spZhuZhen'),
    zhuZhenAttr: Area,
    ...all(Node, 'spZhuZhen0', 'spZhuZhen1', 'spZhuZhenAttr'),
    ...all(Label, 'txtTitle', 'txt1', 'txtNowLv', 'txtLvPre', 'txtLvNext', 'titleAttr', 'titleSkill', 'titleDesc'),
    ...all(Label, 'txtWsMaxLv', 'txtFX', 'txtShenbingLv', 'txtZhuZhen0', 'txtZhuZhen1'),
    ...all(Image, 'cloud', 'imgJinjie', 'imgFaxiang'),
    ...all(Skill, 'skillOld', 'skillNew', 'starSkill1', 'starSkill2', 'starSkill3'),
    ...all(ShenbingGrid, 'shenbing1', 'shenbing2', 'shenbing3'),
    ...all(HeroHead, 'skinGrid1', 'skinGrid2', 'zhuZhen0', 'zhuZhen1'),
    heroStar: HeroStars,
    attr: AttrUp,
    txtDesc: HtmlText,
  },
}) {
  private result: Celebration = { title: '' };
  private startTime = 0;

  /** A `CommonUpType`, and what `celebrations` shows of it. */
  override open<Type extends keyof Celebrations>(type: Type, ...args: Parameters<Celebrations[Type]>) {
    const celebrate = celebrations[type] as (...args: unknown[]) => Celebration;
    const result = celebrate(...args);
    // Whoever has gone elsewhere meanwhile only wants to know what he has won.
    if (hasLeft()) {
      if (result.items?.length) panels.CommonRewardPanel.show(result.items);
      return;
    }
    this.result = result;
    this.onceClosed(() => result.items?.length && panels.CommonRewardPanel.show(result.items));
    super.open();
  }

  protected override init() {
    const { txtNowLv, txtTitle, txtLvPre, txtLvNext, txtFX, txtDesc } = this.ui;
    for (const label of [txtNowLv, txtTitle, txtLvPre, txtLvNext, txtFX]) label.font = Global.font2;
    set(txtDesc, { fontSize: 22, color: '#d4cdaf', stroke: 3, strokeColor: '#785639', leading: 10 });
    this.onClick = () => frame.now - this.startTime > LEAST_MS && this.close();
  }

  protected override onShow() {
    this.startTime = frame.now;
    this.drawResult(this.result);
    this.playEntrance(this.result);
    GuideManager.check(GuideEvent.HERO_BREAK_OPEN);
  }

  protected override onClose() {
    GuideManager.check(GuideEvent.HERO_BREAK_CLOSE);
  }

  private drawResult(result: Celebration) {
    const { ui } = this;
    ui.txtTitle.text = result.title;
    fill(ui.title1, result.caption, (text) => set(ui.txt1, { text }));
    fill(ui.txtNowLv, result.name, ({ text, size }) => set(ui.txtNowLv, { text: String(text), fontSize: size }));
    fill(ui.heroStar, result.stars, (data) => set(ui.heroStar, { data }));
    fill(ui.spJinjie, result.stage, (stage) => {
      ui.imgJinjie.skin = `ui/com/leaderUp/jieduan${stage}.png`;
    });
    fill(ui.spRusheng, result.saint, (text) => set(ui.txtWsMaxLv, { text: String(text) }));
    fill(ui.spFaxiang, result.faxiang, (faxiang) => this.drawFaxiang(faxiang));
    fill(ui.spLianHua, result.isTreasure, () => {});
    fill(ui.spLv, result.levels, ({ from, to, x: [fromX, toX] = [-71, 210], y }) => {
      set(ui.txtLvPre, { text: String(from), x: fromX });
      set(ui.txtLvNext, { text: String(to), x: toX });
      ui.spLv.y = y;
    });
    this.drawAttrs(result);
    fill(ui.spDesc, result.desc?.html ? result.desc : undefined, (desc) => this.drawDesc(desc));
    fill(ui.skinEquip, result.looks, ([before, after]) => {
      ui.skinGrid1.data = before;
      ui.skinGrid2.data = after;
    });
    fill(ui.spShenbing, result.weapons, (weapons) => this.drawWeapons(weapons));
    this.drawHelpers(result.helpers);
  }

  /** What an increase of attributes is followed by stands right below it. */
  private drawAttrs({ attrs, skills, starSkills }: Celebration) {
    const { ui } = this;
    fill(ui.spAttr, attrs, ({ before, after, y }) => {
      ui.titleAttr.text = '属性提升';
      ui.attr.data = [before, after];
      ui.attr.tweenShow();
      ui.spAttr.y = y;
      // A heading with nothing below it would promise something.
      ui.spAttr.visible = ui.attr.cnt > 0;
    });
    const rows = attrs ? ui.attr.cnt * ROW_HEIGHT : 0;
    fill(ui.spSkill, skills, ({ title, pair, y = 180 + rows }) => {
      ui.titleSkill.text = title;
      ui.skillOld.data = pair[0];
      ui.skillNew.data = pair[1];
      ui.spSkill.y = y;
    });
    fill(ui.spST, starSkills, (gained) => {
      const slots = [ui.starSkill1, ui.starSkill2, ui.starSkill3];
      for (const [index, slot] of slots.entries()) drawStarSkill(slot, gained[index]);
      ui.spST.y = 200 + rows;
    });
  }

  private drawFaxiang({ kind, level, text }: NonNullable<Celebration['faxiang']>) {
    const { imgFaxiang, txtFX } = this.ui;
    if (kind === 'hero') setFaxiangIcon(imgFaxiang, level, 1);
    else setPetFaxingIcon(imgFaxiang, level, kind === 'pet' ? 1 : 0, kind);
    imgFaxiang.setScale({ hero: 1.2, pet: 1, lingshi: 0.5 }[kind]);
    set(txtFX, { text, ...faxiangTexts[kind] });
  }

  private drawDesc({ title, html, y = 0, isLeft }: NonNullable<Celebration['desc']>) {
    const { spDesc, titleDesc, txtDesc } = this.ui;
    titleDesc.text = title;
    txtDesc.align = isLeft ? 'left' : 'center';
    txtDesc.width = DESC_WIDTH;
    txtDesc.html = html;
    spDesc.y = y;
  }

  private drawWeapons({ group, star }: NonNullable<Celebration['weapons']>) {
    const { boxShenbing, shenbing1, shenbing2, shenbing3, txtShenbingLv } = this.ui;
    const shown = Math.min(group.length, 3);
    boxShenbing.width = WEAPON_WIDTH * shown + WEAPON_GAP * (shown - 1);
    txtShenbingLv.text = getLang('组合内的神兵星级达到{1}星', [star]);
    [shenbing1, shenbing2, shenbing3].forEach((slot, index) => {
      slot.visible = index < shown;
      if (!slot.visible) return;
      slot.setData(group[index]);
      slot.setColor(false);
      slot.addBorder(true);
    });
  }

  private drawHelpers(helpers: Celebration['helpers']) {
    const { ui } = this;
    fill(ui.spZhuZhen, helpers, ({ heroes: [first, second] }) => {
      ui.zhuZhen0.data = first;
      ui.txtZhuZhen0.text = getLang('1号位：') + first.name;
      ui.spZhuZhen0.x = second ? 0 : 113;
      ui.zhuZhen0.x = second ? 33 : 146;
      ui.spZhuZhen1.visible = second !== undefined;
      ui.zhuZhen1.visible = second !== undefined;
      if (!second) return;
      ui.zhuZhen1.data = second;
      ui.txtZhuZhen1.text = getLang('2号位：') + second.name;
    });
    fill(ui.spZhuZhenAttr, helpers, ({ bonus }) => {
      for (const text of ui.zhuZhenAttr.children) if (text instanceof Label) text.text = `+${bonus}`;
    });
  }

  private playEntrance({ fanfare, saint }: Celebration) {
    const { box, cloud, txtTitle, spMiddle, title1, spOther, spRusheng } = this.ui;
    enter(box, { alpha: 0 }, { ms: 100, alpha: 1 });
    enter(cloud, { alpha: 0, scale: 1.5 }, { wait: 100, ms: 90, alpha: 1, scale: 1.3 }, { ms: 120, scale: 1 });
    playAnew(box, 'fx1', { effect: 601004, first: 0, action: null, x: 360, y: 1680, above: 1 });
    const burst = fanfare ? { effect: 601005, first: fanfare } : { effect: 601002, first: 0 };
    playAnew(box, 'fx2', { ...burst, action: null, x: 0, y: 1680 });
    playAnew(spRusheng, 'fx3', saint !== undefined && { effect: 600132, x: 190, y: 50 });
    enter(
      txtTitle,
      { alpha: 0, scale: 0.4, y: 780 },
      { wait: 300, ms: 60, alpha: 1, scale: 0.64, y: 720 },
      { ms: 60, scale: 1.26, y: 618 },
      { ms: 90, scale: 1.5, y: 500 },
      { ms: 60, scale: 0.98, y: 505 },
      { ms: 60, scale: 1, y: 480 },
    );
    enter(
      spMiddle,
      { alpha: 0, scale: 1, y: 720 },
      { wait: fanfare ? 1400 : 700, ms: 90, alpha: 1, scale: 1.6, y: 700 },
      { ms: 300, scale: 1, y: 740, ease: 'backInOut' },
    );
    for (const part of [title1, spOther]) enter(part, { alpha: 0 }, { wait: 850, ms: 90, alpha: 1 });
    SoundManager.playSound(FANFARE_SOUND);
  }
}

/** Shows a block with what belongs into it; without that the block is hidden. */
function fill<Data>(block: Node, data: Data | undefined, draw: (data: Data) => void) {
  block.visible = data !== undefined;
  if (data !== undefined) draw(data);
}

/** A skill that a star has just brought has no level of its own yet. */
function drawStarSkill(slot: Skill, skill: SkillInfo | undefined) {
  slot.visible = skill !== undefined;
  if (!skill) return;
  slot.data = Object.assign(Object.create(Object.getPrototypeOf(skill)), skill, { lv: 1, type: 0 });
  slot.gray = false;
  slot.onlyLvborder();
}

function playAnew(node: Node, name: string, extra: Extra | false) {
  attach(node, name, null);
  attach(node, name, extra);
}

register({ CommonUpPanel });
