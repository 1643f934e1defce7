import { attach } from '../../../core/Attach';
import { all, getLang, once, panel, panels, register } from '../../../core/screen';
import { CombatType } from '../../../core/tables/CombatType';
import { PanelId } from '../../../core/tables/PanelId';
import { AttrSet } from '../../../data/AttrSet';
import { set } from '../../../engine/set';
import { Button, CheckBox, Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { Messages } from '../../../net/wire/messages';
import type { AttrPair, HeroSimple } from '../../../net/wire/records';
import { CombatManager } from '../../combat/CombatManager';
import { HeroTeam } from '../../comp/head/HeroTeam';
import { FigureView } from '../../comp/role/FigureView';
import { urlSeat } from './throneRules';

/** Where the title of a vacant seat stands, above the floor. */
const VACANT_HEIGHT = 160;

/** How often the holder can be challenged at once; each has a line-up of its own. */
const counts = [1, 5, 10];

/** A seat of the throne: who holds it, what its title brings, and the challenge. */
export class ZddDetailPanel extends panel({
  scene: 'ui/panel/jingji/zdd/ZddDetailPanel.scene',
  res: ['ui/com/zdd.atlas'],
  mask: 0.5,
  dialog: true,
  controls: {
    imgBg: Image,
    figure: FigureView,
    ...all(Label, 'txtName', 'txtAttr1', 'txtAttr2', 'txtNeed', 'txtEvolve', 'txtRank'),
    ...all(CheckBox, 'ckb1', 'ckb5', 'ckb10'),
    team: HeroTeam,
    ...all(Button, 'btnArena', 'btnFight', 'btnRecord'),
  },
}) {
  private id = 0;
  private holderName = '';
  private holderBody = 0;
  private title = 0;
  private evolveCnt = 0;
  private needRank = 0;
  private myRank = 0;
  private teams: readonly (readonly HeroSimple[])[] = [];
  private attrs: readonly AttrPair[] = [];
  /** Which of the counts is chosen. */
  private chosen = 0;

  GC_THRONE_DETAIL(...fields: Messages['GC_THRONE_DETAIL']) {
    const [id, owner, body, , evolveCnt, needRank, myRank, heroes1, heroes5, heroes10, title, , attrs] = fields;
    this.id = id;
    this.holderName = owner?.name ?? '';
    this.holderBody = owner ? body : 0;
    this.title = title;
    this.evolveCnt = evolveCnt;
    this.needRank = needRank;
    this.myRank = myRank;
    this.teams = [heroes1, heroes5, heroes10];
    this.attrs = attrs;
  }

  override onRefresh() {
    MsgSender.CG_THRONE_DETAIL(this.id);
  }

  protected override init() {
    const { ui } = this;
    ui.team.isHeart = true;
    this.boxes.forEach((box, index) => {
      box.displayOnly = true;
      box.onClick = () => {
        this.chosen = index;
        this.redraw();
      };
    });
    ui.btnArena.onClick = () => {
      CombatManager.CG_PANEL_OPEN(PanelId.PANEL_ID_1013, '');
      this.close();
    };
    ui.btnFight.onClick = () => {
      panels.CombatReady.show(CombatType.COMBAT_TYPE54, `${this.id}|${counts[this.chosen]}`);
      this.close();
    };
    once(ui.btnRecord, () => MsgSender.CG_THRONE_RECORD_QUERY(this.id));
  }

  protected override onShow() {
    this.chosen = 0;
  }

  protected override draw() {
    const { ui, needRank, myRank } = this;
    ui.imgBg.skin = urlSeat(this.id);
    set(ui.txtName, { raw: true, fit: true, text: this.holderName || getLang('虚位以待') });
    const { holderBody: body, title } = this;
    ui.figure.show(body ? { body, title } : null);
    // Who thinks of taking a vacant seat sees what he would be called.
    attach(ui.figure, 'vacant', !body && title && { effect: title, x: 0, y: -VACANT_HEIGHT });
    ui.txtAttr1.text = lineOf(this.attrs[0]);
    ui.txtAttr2.text = lineOf(this.attrs[1]);
    ui.txtNeed.text = getLang('试道大会排名前{1}名', [needRank]);
    ui.txtEvolve.text = getLang('已进阶{1}次', [this.evolveCnt]);
    if (!myRank) set(ui.txtRank, { text: getLang('未上榜'), color: '#85847f' });
    else set(ui.txtRank, { text: String(myRank), color: myRank <= needRank ? '#508769' : '#974c3f' });
    this.boxes.forEach((box, index) => {
      box.selected = index === this.chosen;
    });
    ui.team.data = this.teams[this.chosen] ?? [];
  }

  private get boxes() {
    return [this.ui.ckb1, this.ui.ckb5, this.ui.ckb10];
  }
}

/** "攻击:+120" */
const lineOf = (attr: AttrPair | undefined) =>
  attr ? `${AttrSet.getKey(attr.key) ?? ''}:+${AttrSet.getValue(attr.key, attr.value)}` : '';

register({ ZddDetailPanel });
