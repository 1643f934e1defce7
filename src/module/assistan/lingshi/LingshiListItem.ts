import { once, panels, widget } from '../../../core/screen';
import { BagModel } from '../../../data/BagModel';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ItemData, TutengInfo } from '../../../net/wire/records';
import { FigureView } from '../../comp/role/FigureView';
import { Skill } from '../../comp/skill/Skill';
import { Stars } from '../../comp/star/Stars';
import { LingshiStage } from './LingshiStage';
import { canRise, canWake, hasRed, isSaint } from './lingshiRules';
import { SaintSkill } from './SaintSkill';

const ENOUGH = '#bfc5ac';
const SHORT = '#ed6868';
const BAR = 131;

/** A spirit in the player's list. One that is yet to be woken stands still, and tells what that takes. */
export class LingshiListItem extends widget({
  scene: 'client/assistan/lingshi/LingshiListItem.scene',
  controls: {
    imgBg: Image,
    figure: FigureView,
    txtName: Label,
    txtLv: Label,
    stars: Stars,
    skill: Skill,
    boxSaint: Node,
    stage: LingshiStage,
    saintSkill: SaintSkill,
    boxWake: Node,
    txtPieces: Label,
    imgBar: Image,
    boxBadge: Node,
    txtBadge: Label,
    imgRed: Image,
  },
}) {
  private entry: TutengInfo | undefined;

  show(entry: TutengInfo) {
    this.entry = entry;
    this.redraw();
  }

  protected override init() {
    const { stars } = this.ui;
    set(stars, { showsEmpty: true, spaceX: -6 });
    once(this, () => this.press(), [
      'GC_TUTENG_ACTIVE',
      'GC_TUTENG_LV_QUERY',
      'GC_TUTENG_STAR_QUERY',
      'GC_TUTENG_JIE_QUERY',
    ]);
  }

  protected override draw() {
    const { entry, ui } = this;
    if (!entry) return;
    const { base, activeCost, skill } = entry;
    const isOwn = !activeCost;
    ui.imgBg.skin = `ui/com/assistan/lingshi/frame_leibiaodi${base.color}.png`;
    ui.figure.show({ body: base.body, still: !isOwn });
    ui.txtName.text = base.name;
    ui.skill.data = skill[0] ?? null;
    ui.skill.hideType();
    ui.boxSaint.visible = isSaint(base);
    set(ui.stage, { visible: isSaint(base) && base.lv > 0, stage: base.lv });
    ui.saintSkill.show(base, skill[1]);
    set(ui.txtLv, { visible: isOwn, text: String(base.lv) });
    set(ui.stars, { visible: isOwn, data: base.star });
    ui.boxWake.visible = !isOwn;
    if (activeCost) this.drawPieces(activeCost);
    ui.txtBadge.text = badgeOf(entry);
    ui.boxBadge.visible = ui.txtBadge.text !== '';
    ui.imgRed.visible = hasRed(entry);
  }

  private drawPieces({ id, cnt }: ItemData) {
    const { txtPieces, imgBar } = this.ui;
    const owned = BagModel.getCountByID(id);
    set(txtPieces, { text: `${owned}/${cnt}`, color: owned >= cnt ? ENOUGH : SHORT });
    imgBar.width = Math.max(1, Math.floor(Math.min(owned / cnt, 1) * BAR));
  }

  /** What the player can do with it next, or how to come by it. */
  private press() {
    const { entry } = this;
    if (!entry) return;
    const { base, activeCost } = entry;
    if (canWake(entry) && activeCost) MsgSender.CG_TUTENG_ACTIVE(base.id);
    else if (activeCost) panels.ItemTip.open(activeCost);
    else if (!canRise(entry)) MsgSender.CG_TUTENG_LV_QUERY(base.id);
    else if (isSaint(base)) MsgSender.CG_TUTENG_JIE_QUERY(base.id);
    else MsgSender.CG_TUTENG_STAR_QUERY(base.id);
  }
}

function badgeOf(entry: TutengInfo) {
  if (canWake(entry)) return '可激活';
  if (!canRise(entry)) return '';
  return isSaint(entry.base) ? '可进阶' : '可升星';
}
