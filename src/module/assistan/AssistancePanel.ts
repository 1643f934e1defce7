import { attach } from '../../core/Attach';
import { setRed } from '../../core/display/badges';
import { enter } from '../../core/Entrance';
import { Global } from '../../core/Global';
import { all, follow, Picture, panel, panels, register } from '../../core/screen';
import { MenuTab } from '../../core/tables/MenuTab';
import { PanelId } from '../../core/tables/PanelId';
import { RoleData } from '../../data/RoleData';
import { set } from '../../engine/set';
import { tweens } from '../../engine/tweens';
import { Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import { PanelLinks } from '../comp/PanelLinks';
import { AssistantHelper } from './AssistantHelper';
import { FlashCycle } from './FlashCycle';
import { flashing, hubSystems, shownSystems } from './hubRules';

const LOCKED = 2;
const BACKGROUND = 505012;

const openLook = { frame: 'ui/com/assistan/zzrkyh_frame_wenzidi.png', color: '#dbcda8' };
const lockedLook = { frame: 'ui/com/assistan/zzrkyh_frame_wenzidi2.png', color: '#b5bec1' };

/** Also a system of which the server has told nothing. */
const isLocked = (id: number) => (RoleData.getSys(id)?.state ?? LOCKED) === LOCKED;

/** Where the player finds all who assist him: pets, spirits, weapons and the rest. */
export class AssistancePanel extends panel({
  scene: 'ui/panel/assistan/AssistancePanel.scene',
  res: ['ui/com/assistan.atlas'],
  name: 'assistance',
  mask: 0.1,
  full: true,
  loading: true,
  controls: {
    bg: Image,
    ...all(Node, 'spBgFx', 'box'),
    ...all({ bg: Picture }, 'btnTM', 'btnDragon', 'btnShenBing', 'btnLG', 'btnFaBao', 'btnFL'),
    ...all({ bg: Picture }, 'btnYuFu', 'btnGour', 'btnPet'),
  },
}) {
  /** It carries the bottom menu. */
  readonly hasMenu = true;

  private readonly flashes = new FlashCycle(flashing.length, (turn) => this.flashPlace(flashing[turn]));
  /** Its files can't be had: the answer that is on its way must not open it once more. */
  private hasFailed = false;

  override open() {
    this.hasFailed = false;
    super.open();
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1075, '');
  }

  override onErr() {
    this.hasFailed = true;
    super.onErr();
  }

  GC_ZHUZHAN_ENTER() {
    if (this.hasFailed) return 'settled';
  }

  /** The states of the systems have changed. */
  refreshReds() {
    if (this.inStage()) this.redraw();
  }

  override onRefresh() {
    this.refreshReds();
    this.showBars();
  }

  override onHide() {
    this.flashes.stop();
  }

  protected override init() {
    const { ui } = this;
    AssistantHelper.register(this);
    for (const { button, panelID } of hubSystems) ui[button].onClick = PanelLinks.toPanel(panelID);
    const states = () => hubSystems.map(({ id }) => RoleData.getSys(id)?.state).join();
    follow(this, states, () => this.refreshReds());
  }

  protected override onShow() {
    const { bg, box, spBgFx } = this.ui;
    this.showBars();
    attach(spBgFx, 'fx', null);
    attach(spBgFx, 'fx', { effect: BACKGROUND, first: 'show', action: 'idle', x: bg.width / 2, y: bg.height });
    enter(bg, { scale: 1.2 }, { ms: 1000, scale: 1, ease: 'quadOut' });
    enter(box, { alpha: 0 }, { ms: 1200, alpha: 1, ease: 'quadOut' });
  }

  protected override draw() {
    const shown = shownSystems((id) => RoleData.isOpen(id));
    for (const { id, caption, button } of hubSystems) {
      const node = this.ui[button];
      node.visible = shown.has(id);
      drawButton(node.childByName('bg'), id, caption);
    }
    this.flashes.start();
  }

  protected override onClose() {
    this.flashes.stop();
    attach(this.ui.spBgFx, 'fx', null);
    for (const node of [this.ui.bg, this.ui.box]) tweens.stop(node);
  }

  private flashPlace(id: number) {
    const system = hubSystems.find((entry) => entry.id === id);
    if (!system || isLocked(id)) return undefined;
    return this.ui[system.button].childByName('spFx') ?? undefined;
  }

  private showBars() {
    panels.HeadBar.show(this);
    panels.MenuBar.show(MenuTab.ASSISTAN, this);
  }
}

function drawButton(plate: Node | null, id: number, caption: string) {
  const look = isLocked(id) ? lockedLook : openLook;
  const text = plate?.childByName('txt');
  const red = plate?.childByName('iconRed');
  const lock = plate?.childByName('spLock');
  if (plate instanceof Image) plate.skin = look.frame;
  if (text instanceof Label) set(text, { text: caption, font: Global.font2, color: look.color });
  if (lock) lock.visible = look === lockedLook;
  if (!(red instanceof Image)) return;
  red.visible = RoleData.isRed(id);
  setRed(red, RoleData.getRedIcon(id));
}

register({ AssistancePanel });
