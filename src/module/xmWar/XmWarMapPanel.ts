import { countDown } from '../../core/Countdown';
import { Refresh } from '../../core/Refresh';
import { Area, all, controlsIn, getLang, panel, panels, register } from '../../core/screen';
import { BillboardType } from '../../core/tables/BillboardType';
import { HelpType } from '../../core/tables/HelpType';
import { getStamp, getStamp2, txtNum } from '../../core/text';
import { FloatTip } from '../../core/ui/FloatTip';
import { set } from '../../engine/set';
import { timers } from '../../engine/timers';
import { tween } from '../../engine/tweens';
import { Button, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import { ItemData, type XmwarCityInfo, type XmwarUnionScore } from '../../net/wire/records';
import { ItemNum } from '../comp/item/ItemNum';
import { PanelLinks } from '../comp/PanelLinks';
import { PointLayer } from '../places/PointLayer';
import { TileMapView } from '../places/TileMapView';
import { buyRest } from '../popup/buyGoods';
import { XmWarMapBtn } from './XmWarMapBtn';
import { XmWarMapItem } from './XmWarMapItem';
import { BATTLE, CAMP, CLOSED, DEPLOYMENT, GUARDED, hasRoom, isOwn, MEMBER, MINE, XmWarState } from './XmWarState';

const MAP = 10001;
const SLIDE_MS = 400;
/** Where the scores and the middle of their arrow are, and which way that points. */
const [IN, OUT] = [
  { box: 0, arrow: 220, way: -1 },
  { box: -200, arrow: 24, way: 1 },
];
const phases: Record<number, string> = { [DEPLOYMENT]: '布防阶段：', [BATTLE]: '激战阶段：' };
const scoreControls = all(Label, 'txtName', 'txtScore', 'txtCount');

/** Attempts to attack, of the map and of its cities: more are for sale. */
export function showWarAttempts(num: ItemNum, item: ItemData, left: number) {
  num.btnShowHide = true;
  num.btnAddFun = num.bgClickFun = () => MsgSender.CG_XMWAR_BUY_QUERY();
  num.setIcon(item.icon);
  num.setText(`${left}/${item.cnt}`);
  num.redraw();
}

/** The map that three clans fight over. */
export class XmWarMapPanel extends panel({
  scene: 'ui/panel/jingji/xmwar/map/XmWarMapPanel.scene',
  res: ['ui/com/xmwar.atlas', 'ui/cn/xmwar.atlas'],
  name: 'XmWarMapPanel',
  full: true,
  mask: 1,
  loading: true,
  controls: {
    boxScores: Node,
    ...all(scoreControls, 'score1', 'score2', 'score3'),
    boxMap: Area,
    num: ItemNum,
    ...all(Label, 'txtPhase', 'txtWait', 'txtContribution'),
    ...all(Button, 'btnArrow', 'btnDeploy', 'btnMembers', 'btnLog', 'btnBoard', 'btnRule', 'btnBack'),
  },
}) {
  private phaseEnd = -1;
  private cities: readonly XmwarCityInfo[] = [];
  private scores: readonly XmwarUnionScore[] = [];
  private item = new ItemData();
  private attempts = 0;
  private bought = 0;
  private mostBought = 0;
  private nextAt = -1;
  private contribution = 0;
  private truceEnds: ReadonlyMap<number, number> = new Map();
  private hasScores = true;
  private readonly tiles = TileMapView.getInstance();
  private readonly action = new XmWarMapBtn();
  private readonly places = new PointLayer<XmwarCityInfo, XmWarMapItem>({
    key: ({ id }) => id,
    make: ({ id }) => {
      const item = new XmWarMapItem();
      item.onClick = () => this.touch(id);
      return item;
    },
    draw: (item, city) => item.setData(city, this.truceEnds.get(city.id) ?? -1),
  });
  private readonly marks = new Node();
  private readonly news = new Refresh(this, () => MsgSender.CG_XMWAR_MAP_QUERY());

  GC_XMWAR_MAP_QUERY(
    _state: number,
    leftTime: number,
    cities: readonly XmwarCityInfo[],
    scores: readonly XmwarUnionScore[],
    item: ItemData,
    attempts: number,
    bought: number,
    mostBought: number,
    recoverTime: number,
    contribution: number,
  ) {
    this.phaseEnd = getStamp(leftTime);
    this.cities = cities;
    this.scores = scores;
    this.item = item;
    this.attempts = attempts;
    this.bought = bought;
    this.mostBought = mostBought;
    this.nextAt = getStamp2(recoverTime);
    this.contribution = contribution;
    this.truceEnds = new Map(cities.map(({ id, cd }) => [id, getStamp(cd)]));
  }

  GC_XMWAR_BUY_QUERY(item: ItemData, price: number) {
    const left = this.mostBought ? this.mostBought - this.bought : Number.POSITIVE_INFINITY;
    if (this.inStage()) buyRest(item, price, left, (count) => MsgSender.CG_XMWAR_BUY(count));
  }

  /** Something has changed, or may have. */
  override onRefresh() {
    this.news.request();
  }

  protected override init() {
    this.marks.mouseEnabled = false;
    set(this.ui.btnArrow, { anchorX: 0.5, x: IN.arrow, scaleX: IN.way });
    PanelLinks.bind(this.ui, {
      btnArrow: () => this.slide(),
      btnDeploy: () => this.findRoom(),
      btnMembers: () => MsgSender.CG_XMWAR_HALL_CHECK_MEMBER(),
      btnLog: () => panels.XmWarLogPanel.open(),
      btnBoard: PanelLinks.toBoard(BillboardType.TYPE_XMWAR_CONTRIBUTE),
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE774),
      btnBack: () => this.close(),
    });
  }

  protected override draw() {
    const { ui, cities, scores } = this;
    const { STATE, POST } = XmWarState;
    const isNew = this.tiles.moveInto(ui.boxMap, MAP, [this.places, this.marks]);
    this.places.show(cities);
    this.drawMarks();
    this.action.follow(cities);
    const home = cities.find((city) => isOwn(city) && city.lv === CAMP);
    if (isNew && home) this.tiles.lookAt(home);
    countDown(ui.txtPhase, phases[STATE] ? this.phaseEnd : -1, { text: phases[STATE] });
    for (const [index, row] of [ui.score1, ui.score2, ui.score3].entries()) drawScore(row, scores[index]);
    showWarAttempts(ui.num, this.item, this.attempts);
    countDown(ui.txtWait, this.nextAt, { onEnd: () => MsgSender.CG_XMWAR_MAP_QUERY() });
    const isDeployment = STATE === DEPLOYMENT;
    ui.txtContribution.text = isDeployment ? '' : getLang('个人贡献：{1}', [txtNum(this.contribution)]);
    ui.btnDeploy.visible = POST !== MEMBER;
    ui.btnMembers.visible = isDeployment;
    ui.btnLog.visible = !isDeployment;
  }

  protected override onClose() {
    timers.clearAll(this);
    this.action.removeSelf();
    this.places.clear();
    this.tiles.moveOutOf(this.ui.boxMap);
  }

  /** Own cities that are cut off. */
  private drawMarks() {
    for (const mark of [...this.marks.children]) mark.destroy();
    for (const city of this.cities.filter((each) => isOwn(each) && !each.isLink)) {
      const mark = new Image('ui/cn/xmwar/xxmzzm_img_guliwuyuan.png');
      this.marks.addChild(mark).setPos(city.x + 66, city.y + 61);
    }
  }

  private touch(id: number) {
    this.action.removeSelf();
    const city = this.cities.find((each) => each.id === id);
    if (!city) return;
    const { STATE } = XmWarState;
    if (city.lv === MINE) return FloatTip.add('占领周边全部的6座城池可获大量金矿积分');
    if (STATE !== DEPLOYMENT && STATE !== BATTLE) return;
    if (isOwn(city) || (STATE === BATTLE && city.lv === CAMP)) return MsgSender.CG_XMWAR_CITY_QUERY(id);
    if (STATE === DEPLOYMENT) return FloatTip.add('敌方城池不可布防');
    if (city.state === CLOSED) return FloatTip.add('暂不可进攻');
    this.tiles.content.addChild(this.action).show(city);
  }

  /** Looks at the first own city that takes another team. */
  private findRoom() {
    const mayTake = ({ state }: XmwarCityInfo) => XmWarState.STATE === DEPLOYMENT || state === GUARDED;
    const city = this.cities.find((each) => isOwn(each) && mayTake(each) && hasRoom(each));
    if (city) this.tiles.lookAt(city);
    else FloatTip.add('暂无可布防城池');
  }

  private slide() {
    const { boxScores, btnArrow } = this.ui;
    this.hasScores = !this.hasScores;
    const { box, arrow, way } = this.hasScores ? IN : OUT;
    const hide = () => {
      boxScores.visible = this.hasScores;
    };
    boxScores.visible = true;
    tween(boxScores, { x: box }, SLIDE_MS, { replace: true, done: hide });
    tween(btnArrow, { x: arrow }, SLIDE_MS, { replace: true });
    btnArrow.scaleX = way;
  }
}

function drawScore(row: Node, score: XmwarUnionScore | undefined) {
  row.visible = score !== undefined;
  if (!score) return;
  const ui = controlsIn(row, scoreControls);
  set(ui.txtName, { raw: true, fit: true, text: score.unionName });
  ui.txtScore.text = `${score.jifen}(${score.perJifen}/m)`;
  ui.txtCount.text = String(score.cnt);
}

register({ XmWarMapPanel });
