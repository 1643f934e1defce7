import { Area, all, controlsIn, getLang, panel, panels, register } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { RoleData } from '../../../data/RoleData';
import { set } from '../../../engine/set';
import { Button, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { UnionGujianIconInfo, UnionGujianInfo } from '../../../net/wire/records';
import { Grids } from '../../comp/grid/Grids';
import { PanelLinks } from '../../comp/PanelLinks';
import { BookFigure } from './BookFigure';
import { captionOf, conditionOf, headingsOf, PLACES } from './gujianRules';

const tabControls = { imgIcon: Image, red: Node, txtName: HtmlText, imgChosen: Node };

/** The book of what the clan wants to reach together, level by level. */
export class GujianPanel extends panel({
  scene: 'ui/panel/clan/gujian/GujianPanel.scene',
  res: ['ui/com/clan/gujian.atlas'],
  name: 'gujianPanel',
  full: true,
  loading: true,
  controls: {
    ...all(tabControls, 'item0', 'item1', 'item2', 'item3', 'item4'),
    boxBook: Area,
    ...all(Node, 'boxText', 'redBox'),
    ...all(Label, 'txtLv', 'txtCondTitle'),
    ...all(HtmlText, 'txtCond', 'txtDescTitle', 'txtDesc'),
    grids: Grids,
    ...all(Button, 'btnLeft', 'btnRight', 'btnBox', 'btnRank', 'btnHome', 'btnBack'),
  },
}) {
  private goals: readonly UnionGujianIconInfo[] = [];
  private place = 0;
  private goal: UnionGujianInfo | undefined;
  private level = 1;
  private book!: BookFigure;

  show(place: number) {
    if (!RoleData.data?.unionUuid) return FloatTip.add('无门无派像颗菜~');
    if (!this.goals[place]) return;
    this.place = place;
    this.open();
  }

  GC_UNION_GUJIAN_ICON(goals: readonly UnionGujianIconInfo[]) {
    this.goals = goals;
  }

  GC_UNION_GUJIAN_QUERY(goal: UnionGujianInfo) {
    if (goal.id !== this.goals[this.place]?.id || !this.isReady) return 'not yet';
    const isOther = goal.id !== this.goal?.id;
    this.goal = goal;
    if (isOther) this.book.enter(goal.effect);
  }

  override onRefresh() {
    this.ask();
    MsgSender.CG_UNION_GUJIAN_ICON();
  }

  protected override init() {
    const { ui } = this;
    this.book = new BookFigure(ui.boxBook, ui.boxText);
    this.buttons.forEach((button, place) => {
      button.onClick = () => this.goals[place] && this.turnTo(place);
    });
    PanelLinks.bind(ui, {
      btnLeft: () => this.leaf(-1),
      btnRight: () => this.leaf(1),
      btnBox: () => this.goal && panels.GujianRewardPanel.show(this.place),
      btnRank: () => panels.GujianRankPanel.show(this.place),
      btnHome: PanelLinks.toHome(),
      btnBack: () => this.close(),
    });
  }

  protected override onShow() {
    this.turnTo(this.place);
  }

  protected override draw() {
    const { ui, goals, place, goal } = this;
    this.buttons.forEach((button, index) => {
      this.drawTab(button, index);
    });
    ui.redBox.visible = Boolean(goals[place]?.red);
    const level = goal?.lvInfo[this.level - 1];
    if (!goal || !level) return;
    const headings = headingsOf(goal, level);
    ui.txtLv.text = getLang('{1}级', [level.lv]);
    ui.txtCondTitle.text = headings.condition;
    ui.txtDescTitle.html = headings.effect;
    ui.txtCond.html = conditionOf(level);
    ui.txtDesc.html = level.desc;
    ui.grids.data = level.items;
  }

  protected override onClose() {
    this.level = 1;
    this.goal = undefined;
    this.book.leave();
  }

  private get buttons() {
    const { item0, item1, item2, item3, item4 } = this.ui;
    return [item0, item1, item2, item3, item4].slice(0, PLACES.length);
  }

  private drawTab(button: Node, place: number) {
    const goal = this.goals[place];
    const ui = controlsIn(button, tabControls);
    button.visible = goal !== undefined;
    if (!goal) return;
    ui.imgIcon.skin = `res/image/com/clan/gujian/icon/${goal.icon}.png`;
    ui.red.visible = goal.red !== 0;
    ui.imgChosen.visible = place === this.place;
    set(ui.txtName, { align: 'center', html: captionOf(goal) });
  }

  private turnTo(place: number) {
    this.place = place;
    if (this.goals[place]?.id !== this.goal?.id) {
      // What stands there is not what its tab says.
      this.goal = undefined;
      this.book.hideText();
    }
    this.level = this.goals[place]?.lv || 1;
    this.ask();
    this.redraw();
  }

  private ask() {
    const goal = this.goals[this.place];
    if (goal) MsgSender.CG_UNION_GUJIAN_QUERY(goal.id);
  }

  /** Turns a leaf. */
  private leaf(step: number) {
    const { goal } = this;
    if (!goal) return;
    const level = Math.min(Math.max(this.level + step, 1), goal.maxLv);
    if (level === this.level) return;
    this.level = level;
    this.book.turn(step < 0);
    this.redraw();
  }
}

register({ GujianPanel });
