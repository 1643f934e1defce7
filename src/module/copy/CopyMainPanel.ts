import { growRows } from '../../core/display/list';
import { SoundManager } from '../../core/SoundManager';
import { panel, panels, register, rows } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { MenuTab } from '../../core/tables/MenuTab';
import { PanelId } from '../../core/tables/PanelId';
import { timers } from '../../engine/timers';
import { MsgSender } from '../../net/MsgSender';
import type { CopyInfo } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { GuideManager } from '../guide/GuideManager';
import { drawMode, modeParts } from './modeRow';

const CLICK_SOUND = 100;
const GUIDE_MS = 200;

/** What the tutorial hears when a mode is entered. */
const events: Record<number, number | undefined> = {
  [PanelId.PANEL_ID_1057]: GuideEvent.COPY_ENTER_1057,
  [PanelId.PANEL_ID_1010]: GuideEvent.COPY_ENTER_1010,
  [PanelId.PANEL_ID_2231]: GuideEvent.COPY_ENTER_2231,
  [PanelId.PANEL_ID_2204]: GuideEvent.COPY_ENTER_2204,
  [PanelId.PANEL_ID_1002]: GuideEvent.COPY_ENTER_1002,
};

/** The modes that the player can take on alone. */
export class CopyMainPanel extends panel({
  scene: 'ui/panel/copy/CopyMainPanel.scene',
  res: ['ui/com/copy.atlas'],
  name: 'copyPanel',
  mask: 1,
  full: true,
  loading: true,
  controls: { list: rows(modeParts) },
}) {
  /** It carries the bottom menu. */
  readonly hasMenu = true;

  private modes: readonly CopyInfo[] = [];
  private isEntering = false;

  /** Asks for the modes; the page opens with the answer. */
  override open() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1102, '');
  }

  GC_COPY_LIST(modes: readonly CopyInfo[]) {
    this.modes = [...modes].sort((one, other) => one.sortID - other.sortID);
  }

  override onRefresh() {
    this.showBars();
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1102, '');
  }

  protected override init() {
    const { list } = this.ui;
    list.renderHandler = drawMode;
    list.mouseHandler = (kind, index) => {
      if (kind === 'click') enterMode((list.array[index] as CopyInfo).panelID);
    };
  }

  protected override onShow() {
    this.showBars();
    this.isEntering = true;
    timers.once(GUIDE_MS, this, () => GuideManager.check(GuideEvent.COPY_OPEN), { key: 'guide' });
  }

  protected override draw() {
    const { list } = this.ui;
    list.array = this.modes;
    if (!this.isEntering) return;
    this.isEntering = false;
    list.scrollValue = 0;
    growRows(list);
  }

  private showBars() {
    panels.HeadBar.show(this);
    panels.MenuBar.show(MenuTab.COPY, this);
  }
}

/** Also one that is locked: the server says why. */
function enterMode(panelID: number) {
  if (!CombatManager.CG_PANEL_OPEN(panelID, '')) return;
  const event = events[panelID];
  if (event !== undefined) GuideManager.check(event);
  SoundManager.playSound(CLICK_SOUND);
}

register({ CopyMainPanel });
