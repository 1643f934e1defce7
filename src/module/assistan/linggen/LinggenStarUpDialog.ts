import { attach } from '../../../core/Attach';
import { enter } from '../../../core/Entrance';
import { Global } from '../../../core/Global';
import { Area, all, getLang, panel, register } from '../../../core/screen';
import { BR, font } from '../../../core/text';
import { set } from '../../../engine/set';
import { timers } from '../../../engine/timers';
import { HtmlText, Image, Label, Node } from '../../../engine/ui';
import type { AttrPair, LinggenInfo, SkillInfo } from '../../../net/wire/records';
import { AttrUp } from '../../comp/attrUp/AttrUp';
import { FigureView } from '../../comp/role/FigureView';
import { Stars } from '../../comp/star/Stars';

/** In the order in which the server tells it. */
export type StarUpResult = [
  op: number,
  root: LinggenInfo,
  before: readonly AttrPair[],
  after: readonly AttrPair[],
  skill: SkillInfo | null,
  assistSkill: SkillInfo | null,
];

const WOKEN = 1;
const GROUND = 601142;
const FADE_MS = 200;
const ATTRS_MS = 1050;

const caption = (text: string) => font(getLang(text), '#998b6b', 22);

/** Celebrates a root that has woken, or gained a star. */
export class LinggenStarUpDialog extends panel({
  scene: 'ui/panel/assistan/linggen/LinggenStarUpDialog.scene',
  res: ['ui/com/assistan/linggen.atlas', 'ui/cn/assistan/linggen.atlas'],
  name: 'linggenStarUp',
  mask: 0.7,
  dialog: true,
  controls: {
    ...all(Area, 'boxAttrs', 'boxSkills'),
    box: Node,
    imgTitle: Image,
    figure: FigureView,
    stars: Stars,
    txtName: Label,
    attrs: AttrUp,
    txtDesc: HtmlText,
  },
}) {
  private result: StarUpResult | undefined;

  /** Whoever looks at one result goes on doing so. */
  show(...result: StarUpResult) {
    this.result = result;
    if (!this.inStage()) this.open();
  }

  protected override init() {
    const { ui } = this;
    ui.figure.setScale(0.6);
    ui.txtName.font = Global.font2;
    ui.stars.showsEmpty = true;
    ui.attrs.onDark = true;
    const look = { width: 498, x: 50, fontSize: 22, color: '#90734d', wordWrap: true, leading: 2 };
    set(ui.txtDesc, look, { align: 'center' });
  }

  protected override onShow() {
    const { box, imgTitle, figure, stars, txtName, boxAttrs, attrs, boxSkills, txtDesc } = this.ui;
    const entrance = [
      [imgTitle, 250],
      [figure, 400],
      [stars, 700],
      [txtName, 800],
      [boxAttrs, 900],
      [boxSkills, 1250],
      [txtDesc, 1350],
    ] as const;
    for (const [part, wait] of entrance) enter(part, { alpha: 0 }, { wait, ms: FADE_MS, alpha: 1 });
    attrs.visible = false;
    timers.once(ATTRS_MS, this, () => {
      attrs.visible = true;
      attrs.tweenShow();
    });
    attach(box, 'fx', { effect: GROUND, first: 'show', action: 'idle', x: box.width / 2, y: 1380, above: 0 });
  }

  protected override draw() {
    const { result, ui } = this;
    if (!result) return;
    const [op, root, before, after, skill, assistSkill] = result;
    const isWoken = op === WOKEN;
    ui.imgTitle.skin = `ui/cn/assistan/linggen/font_${isWoken ? 'jihuo' : 'shengxing'}.png`;
    ui.figure.show({ body: root.lingGenID });
    ui.txtName.text = root.name;
    ui.stars.data = Math.max(0, root.star);
    ui.attrs.data = [before, isWoken ? after.filter(({ value }) => value !== 0) : after];
    const isTold = skill !== null && assistSkill !== null;
    ui.boxSkills.visible = isTold;
    const lines = isTold ? [caption('【首发效果】') + skill.desc, caption('【助阵效果】') + assistSkill.desc] : [];
    ui.txtDesc.html = lines.join(BR);
  }
}

register({ LinggenStarUpDialog });
