import { EffectActor } from '../../../core/actor/EffectActor';
import { Global } from '../../../core/Global';
import { all, follow, Picture, panel, panels, register } from '../../../core/screen';
import { GuideEvent } from '../../../core/tables/GuideEvent';
import { MenuTab } from '../../../core/tables/MenuTab';
import { RoleSystemId } from '../../../core/tables/RoleSystemId';
import { SubPanel } from '../../../core/ui/BasePanel';
import { FloatTip } from '../../../core/ui/FloatTip';
import { PanelManager } from '../../../core/ui/PanelManager';
import { RoleData } from '../../../data/RoleData';
import { frame } from '../../../engine/frame';
import { stage } from '../../../engine/stage';
import { timers } from '../../../engine/timers';
import { Button, Image, type Node } from '../../../engine/ui';
import { CombatManager } from '../../combat/CombatManager';
import { RedDots } from '../../comp/RedDots';
import { GuideManager } from '../../guide/GuideManager';

interface Tab {
  panel: 'TiangongPanel' | 'HeroListPanel' | 'AssistancePanel' | 'CopyMainPanel' | 'JingjiMainPanel' | 'YouliPanel';
  /** The body of its picture. */
  body: number;
  /** Knows its badge and whether it is open. */
  system: number;
  /** What the tutorial hears of its opening. */
  event?: number;
}

/** By `MenuTab`. */
const tabs: readonly Tab[] = [
  { panel: 'TiangongPanel', body: 500031, system: RoleSystemId.ROLE_SYS_ID_101, event: GuideEvent.MENU_CITY },
  { panel: 'HeroListPanel', body: 500033, system: RoleSystemId.ROLE_SYS_ID_102, event: GuideEvent.MENU_HERO },
  { panel: 'AssistancePanel', body: 500035, system: RoleSystemId.ROLE_SYS_ID_218 },
  { panel: 'CopyMainPanel', body: 500037, system: RoleSystemId.ROLE_SYS_ID_103, event: GuideEvent.MENU_COPY },
  { panel: 'JingjiMainPanel', body: 500039, system: RoleSystemId.ROLE_SYS_ID_106, event: GuideEvent.MENU_JINGJI },
  { panel: 'YouliPanel', body: 500041, system: RoleSystemId.ROLE_SYS_ID_105, event: GuideEvent.MENU_YOULI },
];

/** These tell the player which level opens them. */
const gated: readonly number[] = [MenuTab.ASSISTAN, MenuTab.COPY, MenuTab.JINGJI];

/** Before this step of the tutorial a player is a novice. */
const LATER_STEPS = 2000;

/** In ms. */
const LONGEST_ANSWER = 5000;
const LOOK_MS = 500;

const SELECTED = 'over';
const SELECTED_SIZE = 34;
const NORMAL_SIZE = 30;

/** The menu at the foot of the main screens, which leads from one to the other. Each of them shows it as its own. */
export class MenuBar extends panel(
  {
    scene: 'ui/panel/mainUI/menu/MenuBar.scene',
    name: '__menu__',
    controls: {
      imgMenu: Picture,
      ...all(Button, 'btn0', 'btn1', 'btn2', 'btn3', 'btn4', 'btn5'),
      ...all(Image, 'red0', 'red1', 'red2', 'red3', 'red4', 'red5'),
      ...all(Image, 'lock1', 'lock2', 'lock3', 'lock4'),
    },
  },
  SubPanel,
) {
  selectedIndex: number = MenuTab.TIANGONG;
  /** The screen that was on its way when its tab was chosen. */
  private awaited: { directClose(): void } | undefined;

  constructor() {
    super();
    this.mouseThrough = true;
    stage.on('screen', this.onResize, this);
  }

  protected override onDestroy() {
    stage.off('screen', this.onResize, this);
  }

  /** Stands in a main screen, which is that of the tab. */
  show(tab: number, host: Node) {
    this.selectedIndex = tab;
    this.setParent(host);
    this.open();
  }

  /** Back to the city, wherever the player is. */
  onHome = () => {
    if (!this.isReady) return;
    this.selectedIndex = -1;
    this.onTab(MenuTab.TIANGONG);
  };

  onTab(tab: number) {
    const { panel: name, system, event } = tabs[tab];
    if (CombatManager.isPlaying && isNovice()) return FloatTip.add('新手期间不能切换哦');
    if (tab === this.selectedIndex) {
      // The tutorial may want a player to come who is there already.
      if (event) GuideManager.check(event);
      return;
    }
    if (gated.includes(tab) && !RoleData.isOpen(system, true)) return;
    if (tab === MenuTab.YOULI && CombatManager.hasCombat()) {
      this.selectedIndex = tab;
      return CombatManager.resume();
    }
    const screen = panels[name];
    this.selectedIndex = tab;
    // Whoever turns to another tab doesn't want it any more.
    this.awaited?.directClose();
    this.awaited = undefined;
    PanelManager.closeFull();
    CombatManager.toggle();
    screen.open();
    if (!(screen.isOpen && screen.isReady)) {
      this.awaited = screen;
      this.stay(tab);
    }
    if (!screen.isReady) {
      // One that can't be loaded would leave the player in the city without a menu.
      const files = screen.prepare();
      screen.closeCallback = () => files.isFailed && this.onHome();
    }
    // Some only ask the server, which may refuse.
    const askedAt = frame.now;
    const look = () => {
      if (screen.isOpen || this.selectedIndex !== tab) return timers.clear(this, 'answer');
      // Until then the player may be reading something.
      const isAlone = PanelManager.openList.every((entry) => entry.isScene?.());
      if (!isAlone || frame.now - askedAt < LONGEST_ANSWER) return;
      // A late answer is welcome all the same.
      this.awaited = undefined;
      this.onHome();
    };
    if (tab !== MenuTab.TIANGONG) timers.loop(LOOK_MS, this, look, { key: 'answer' });
    if (event) GuideManager.check(event);
  }

  /** Until the next screen comes the player is not left in the city without a menu. */
  private stay(tab: number) {
    panels.HeadBar.show(Global.uiLayer);
    this.show(tab, Global.uiLayer);
  }

  protected override init() {
    const { ui } = this;
    [ui.btn0, ui.btn1, ui.btn2, ui.btn3, ui.btn4, ui.btn5].forEach((button, tab) => {
      this.initButton(button, tab);
      this.addPicture(button, tab);
    });
    [ui.red0, ui.red1, ui.red2, ui.red3, ui.red4].forEach((red, tab) => {
      RedDots.badge(red, tabs[tab].system);
    });
    RedDots.bind(ui.red5, () => RoleData.isRed(tabs[5].system) || RoleData.isRed(RoleSystemId.ROLE_SYS_ID_107));
    [ui.lock1, ui.lock2, ui.lock3, ui.lock4].forEach((lock, index) => {
      RedDots.bind(lock, () => !RoleData.isOpen(tabs[index + 1].system));
    });
  }

  protected override onShow() {
    this.parent?.addChild(this);
    GuideManager.check(GuideEvent.MENU_OPEN);
  }

  private initButton(button: Button, tab: number) {
    button.onClick = () => this.onTab(tab);
    button.labelFont = Global.font2;
    follow(
      button,
      () => tab === this.selectedIndex,
      (isSelected) => {
        button.selected = isSelected;
        button.labelSize = isSelected ? SELECTED_SIZE : NORMAL_SIZE;
      },
    );
  }

  /** The selected tab's picture reaches over the others. */
  private addPicture(button: Button, tab: number) {
    const { imgMenu } = this.ui;
    const picture = new EffectActor();
    picture.autoClear = false;
    picture.loadBody(tabs[tab].body);
    imgMenu.addChild(picture).setPos(button.x + button.width / 2, imgMenu.height);
    follow(
      picture,
      () => this.actionOf(tab),
      (action) => {
        picture.play(action);
        if (action === SELECTED) imgMenu.addChild(picture);
      },
    );
  }

  private actionOf(tab: number) {
    if (tab === this.selectedIndex) return SELECTED;
    return tab === MenuTab.YOULI && CombatManager.hasCombat() ? 'fight' : 'normal';
  }
}

const isNovice = () => GuideManager.data !== null && GuideManager.data.id < LATER_STEPS;

register({ MenuBar });
