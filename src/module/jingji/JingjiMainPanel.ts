import { enter } from '../../core/Entrance';
import { Global } from '../../core/Global';
import { SoundManager } from '../../core/SoundManager';
import { Area, panel, panels, register, several } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { MenuTab } from '../../core/tables/MenuTab';
import { PanelId } from '../../core/tables/PanelId';
import { FloatTip } from '../../core/ui/FloatTip';
import { timers } from '../../engine/timers';
import { Node, ScrollPanel } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { JjcActInfo } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { GuideManager } from '../guide/GuideManager';
import { drawTile, tileParts } from './arenaTile';

const MUSIC = 17;
const CLICK_SOUND = 100;
const GUIDE_MS = 200;

/** Below the top of the background, which has a picture of its own up there. */
const BOARD_TOP = 626;

/** These tiles come in from the left, the others from the right, one after the other. */
const fromLeft = [0, 3, 4, 6];
const fromRight = [1, 2, 5, 7];
const WAY = 120;
const STEP_MS = 50;

/** With as few arenas as this the last row is not there. */
const WITHOUT_LAST_ROW = 6;

/** What the tutorial hears when an arena is entered. */
const events: Record<number, number | undefined> = {
  [PanelId.PANEL_ID_1013]: GuideEvent.JJMAIN_ENTER_1013,
  [PanelId.PANEL_ID_2228]: GuideEvent.JJMAIN_ENTER_2228,
};

/** All arenas and contests in which players meet. */
export class JingjiMainPanel extends panel({
  scene: 'ui/panel/jingji/JingjiMainPanel.scene',
  res: ['ui/cn/jingji.atlas', 'ui/com/jingji.atlas'],
  name: 'jingjiPanel',
  mask: 1,
  full: true,
  loading: true,
  controls: { panel: ScrollPanel, bg: Node, spImg: several(8, Area, tileParts) },
}) {
  /** It carries the bottom menu. */
  readonly hasMenu = true;

  private arenas: readonly JjcActInfo[] = [];
  /** Where the tiles belong. */
  private rests: readonly number[] = [];

  /** Asks for the arenas; the page opens with the answer. */
  override open() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1101, '');
  }

  GC_JJC_ACT_LIST(arenas: readonly JjcActInfo[]) {
    this.arenas = arenas;
  }

  override onRefresh() {
    this.showBars();
    this.open();
  }

  override onResize() {
    super.onResize();
    if (this.isReady) this.placeBoard();
  }

  protected override init() {
    const tiles = this.ui.spImg.children;
    this.rests = tiles.map(({ x }) => x);
    tiles.forEach((tile, index) => {
      tile.onClick = () => enterArena(this.arenas[index]);
    });
  }

  protected override onShow() {
    this.showBars();
    this.placeBoard();
    this.ui.panel.scrollValue = 0;
    SoundManager.playMusic(MUSIC);
    this.playEntrance();
    timers.once(GUIDE_MS, this, () => GuideManager.check(GuideEvent.JJMAIN_OPEN), { key: 'guide' });
  }

  protected override draw() {
    const { arenas } = this;
    this.ui.spImg.children.forEach((tile, index) => {
      const isLeftOut = arenas.length <= WITHOUT_LAST_ROW && index >= WITHOUT_LAST_ROW;
      tile.visible = !isLeftOut && (arenas[index] !== undefined || !Global.IS_TISHEN);
      drawTile(tile, arenas[index]);
    });
  }

  private showBars() {
    panels.HeadBar.show(this);
    panels.MenuBar.show(MenuTab.JINGJI, this);
  }

  private placeBoard() {
    const { panel, bg } = this.ui;
    panel.top = bg.y + BOARD_TOP;
    panel.bottom = 0;
  }

  private playEntrance() {
    const tiles = this.ui.spImg.children;
    for (const [side, indexes] of [fromLeft, fromRight].entries()) {
      indexes.forEach((index, order) => {
        const x = this.rests[index];
        const away = side ? x + WAY : x - WAY;
        const tile = tiles[index];
        if (tile)
          enter(tile, { alpha: 0.5, x: away }, { wait: order * STEP_MS, ms: 100, ease: 'quadOut', alpha: 1, x });
      });
    }
  }
}

/** Also one that is locked: the server says why. */
function enterArena(arena: JjcActInfo | undefined) {
  if (!arena) return FloatTip.add('天命未至，敬请期待');
  if (!CombatManager.CG_PANEL_OPEN(arena.panelID, '')) return;
  const event = events[arena.panelID];
  if (event !== undefined) GuideManager.check(event);
  SoundManager.playSound(CLICK_SOUND);
}

register({ JingjiMainPanel });
