import { ActionName } from '../../core/actor/ActionName';
import type { SpineActor } from '../../core/actor/SpineActor';
import { SpineBody } from '../../core/actor/SpineBody';
import { panels, register } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { PanelId } from '../../core/tables/PanelId';
import { FloatTip } from '../../core/ui/FloatTip';
import { frame } from '../../engine/frame';
import { lateCode } from '../../engine/lateCode';
import { loader } from '../../engine/loader';
import { stage } from '../../engine/stage';
import { areTextsComing } from '../../engine/text/painter';
import { timers } from '../../engine/timers';
import { Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { BubbleInfo, TalkMaincityConfig, TalkMaincityInfo } from '../../net/wire/records';
import { loadOthers } from '../../session/features';
import { GuideManager } from '../guide/GuideManager';
import { doubtAddress } from '../server/essentials';
import { BaseScene, LONGEST_WAIT } from './BaseScene';
import { CityIdlers } from './CityIdlers';
import { CityTalk } from './CityTalk';
import { CityWalker } from './CityWalker';
import type { MapPiece, MapTitle } from './MapFile';
import { MapLayer } from './MapLayer';
import { TitlePlate } from './TitlePlate';
import { type Leader, TopPlayer } from './TopPlayer';

/** The middle of the city, from left to right and, by the screen's shape, from top to bottom. */
const CENTER_X = 555;
const CENTER_Y = { tall: 920, wide: 1000 };
const TALL = 1.8;
const CLOUD_SPACING = 920;

/** Steps of the tutorial that take place further to the right. */
const EASTERN_STEPS = [901, 902];
const EAST_X = 800;

/** What the tutorial calls the buildings, by their order in the map's file. */
const places: Record<string, number> = { clan: 0, drawCard: 2, shop: 3, lingpu: 6 };

/** For whoever lacks it in his tree. */
const PLATE = 'client/com/places/titleDi.png';

/** What leads on from a city without a map, in the same order. */
const buildings: [title: string, panelID: number][] = [
  ['门派', PanelId.PANEL_ID_1008],
  ['天工台', PanelId.PANEL_ID_1039],
  ['三界碑', PanelId.PANEL_ID_1004],
  ['坊市', PanelId.PANEL_ID_1017],
  ['排行', PanelId.PANEL_ID_1109],
  ['阴阳炉', PanelId.PANEL_ID_1103],
  ['灵圃', PanelId.PANEL_ID_1081],
];
const plateAt = ([title, panelID]: (typeof buildings)[number], index: number) => {
  const [x, y] = [240 + 140 * (index % 4), index < 4 ? 820 : 1110];
  return [0, title, x, y, 130, 220, 46, 32, panelID];
};

/** What the tutorial hears when the building of a panel is pressed. */
const guideEvents: Record<number, number> = {
  [PanelId.PANEL_ID_1081]: GuideEvent.CITY_LINGPU,
  [PanelId.PANEL_ID_1004]: GuideEvent.CITY_DRAWCARD,
  [PanelId.PANEL_ID_1017]: GuideEvent.CITY_SHOP,
  [PanelId.PANEL_ID_1008]: GuideEvent.CITY_CLAN,
};

/** After the menu with its pictures, and what that leads to. */
const BUILDING = 4;
const PERSON = 5;

/** In ms. Whoever has had no ground or no menu for so long gets what there is. */
const LAST_WAIT = 60_000;

/** The main screen is there, as far as it is open. */
function hasMenu() {
  const { TiangongPanel, HeadBar, MenuBar } = panels;
  return [TiangongPanel, HeadBar, MenuBar].every(({ isOpen, isReady }) => isReady || !isOpen);
}

const inFrontLast = (one: SpineActor, other: SpineActor) => one.layer - other.layer || one.sortY - other.sortY;

/** The immortals' city, where the player is at home: buildings that lead to the rest of the game, and its people. */
export class MainCityScene extends BaseScene {
  private static single: MainCityScene | undefined;

  static getInstance() {
    MainCityScene.single ??= new MainCityScene();
    return MainCityScene.single;
  }

  protected override readonly plain = { width: 1440, height: 1920, pointList: buildings.map(plateAt) };
  private readonly background = new MapLayer();
  private readonly clouds = new MapLayer();
  private readonly objects = new MapLayer();
  private readonly titles = new Node();
  private readonly bubbles = new Node();
  private readonly talk = new CityTalk(this.bubbles);

  /** All figures, in the order of the map's file. */
  private people: SpineActor[] = [];
  private idlers = new CityIdlers([]);
  private walkers: CityWalker[] = [];
  private topPlayer: TopPlayer | undefined;
  private leader: Leader | undefined;
  private openedAt = 0;

  private constructor() {
    super();
    this.name = 'tiangong';
  }

  // Told by the server

  GC_TALK_MAINCITY_CONFIG(config: TalkMaincityConfig) {
    this.talk.config = config;
  }

  GC_TALK_MAINCITY_QUERY(lines: readonly TalkMaincityInfo[]) {
    if (this.isReady) this.talk.say(lines, this.people);
  }

  GC_BUBBLE_LOGIN(name: string, body: number, totem: number, bubbles: readonly BubbleInfo[]) {
    this.leader = { name, body, totem, bubbles };
    if (this.isOpen) this.topPlayer?.present(this.leader);
  }

  // For the tutorial

  /** The building of a name, to point at. */
  getObject(name: string): Node | undefined {
    return this.titles.children[places[name]];
  }

  /** Looks at the part of the city that the tutorial is about. */
  onEnterGuide() {
    const isEast = EASTERN_STEPS.includes(GuideManager.data?.id ?? 0);
    this.watch(isEast ? EAST_X : CENTER_X, 0);
  }

  tweenTask(done: () => void) {
    panels.TiangongPanel.tweenTask(done);
  }

  /** The player only moves it to the left and right. */
  override watch(x: number, _y: number) {
    const isTall = stage.screenHeight / stage.screenWidth >= TALL;
    super.watch(x, isTall ? CENTER_Y.tall : CENTER_Y.wide);
  }

  override open(...place: Parameters<BaseScene['open']>) {
    this.openedAt = frame.now;
    timers.clear(this, this.uncover);
    super.open(...place);
  }

  /** The player may have been at the login screen meanwhile. */
  onReconnect() {
    if (this.hasEntered) this.uncoverSoon();
  }

  /** What is still loading comes all the same: the player will be back. */
  override close() {
    this.endShow();
  }

  override onRefresh() {
    if (!this.isReady) return;
    panels.TiangongPanel.open();
    this.talk.restart(frame.now);
  }

  override update() {
    super.update();
    if (!this.isReady || !this.visible) return;
    this.objects.arrange(this.people.slice().sort(inFrontLast));
    this.clouds.roll(CLOUD_SPACING, this.config!.rollSpeed);
    this.idlers.update(frame.now);
    for (const walker of this.walkers) walker.update(frame.now);
    this.talk.update(frame.now);
  }

  protected override init() {
    const { bgList, cloudList, middleList, buildList, objList, pointList } = this.config!;
    this.initLayer(this.background, bgList);
    this.initLayer(this.clouds, cloudList);
    this.people = this.initLayer(this.objects, [...middleList, ...buildList, ...objList]);
    const buildings = this.peopleOf(buildList);
    for (const figure of this.people) {
      figure.defaultStandAction = ActionName.FIGHT;
      figure.priority = buildings.includes(figure) ? BUILDING : PERSON;
    }
    this.idlers = new CityIdlers(this.peopleOf(objList));
    this.topPlayer?.destroy();
    this.topPlayer = this.objects.addChild(new TopPlayer());
    this.topPlayer.priority = PERSON;
    this.initTitle(pointList);
    this.addChild(this.bubbles);
  }

  protected override onShow() {
    this.canDrag = true;
    for (const layer of [this.background, this.clouds, this.objects]) this.showLayer(layer);
    this.showPlates(`${this.config!.folder}titleDi.png`);
    this.walkers = this.peopleOf(this.config!.middleList).map((figure) => new CityWalker(figure));
    if (this.leader) this.topPlayer?.present(this.leader);
  }

  protected override onEntered() {
    this.onEnterGuide();
    panels.TiangongPanel.open();
    MsgSender.CG_ENTER_SCENE_OK(this.sceneID);
    this.uncoverSoon();
    this.talk.restart(frame.now);
  }

  protected override onClose() {
    this.canDrag = false;
  }

  private uncoverSoon() {
    timers.everyFrames(1, this, this.uncover, { now: true });
  }

  /** The loading screen stays until ground and menu stand and can be read, and a while longer for the people. */
  private uncover() {
    const waited = frame.now - this.openedAt;
    const isBare = waited < LAST_WAIT && !(this.hasGround && hasMenu() && !areTextsComing());
    const isEmpty = waited < LONGEST_WAIT && (SpineBody.areComing() || lateCode.isComing);
    if (hasMenu() || !isBare) loadOthers();
    if (this.onStage && (isBare || isEmpty)) return;
    timers.clear(this, this.uncover);
    if (!this.onStage) return;
    panels.SceneLoading.hide();
    doubtAddress();
  }

  private peopleOf(list: readonly MapPiece[]) {
    return this.people.filter((figure) => list.some(({ name }) => name === figure.name));
  }

  private showPlates(skin: string) {
    loader.load(skin, (picture) => {
      for (const plate of this.titles.children) (plate as TitlePlate).skin = picture ? skin : PLATE;
    });
  }

  private initTitle(titles: readonly MapTitle[]) {
    for (const plate of this.titles.children.slice()) plate.destroy();
    for (const title of titles) {
      const plate = this.titles.addChild(new TitlePlate(title, '#efe3ca'));
      plate.onClick = () => this.openBuilding(title.panelID);
    }
    this.addChild(this.titles);
  }

  private openBuilding(panelID: number) {
    if (!panelID) return FloatTip.add('暂未开启');
    MsgSender.CG_PANEL_OPEN(panelID, '');
    if (panelID in guideEvents) GuideManager.check(guideEvents[panelID]);
  }
}

register({ MainCityScene });
