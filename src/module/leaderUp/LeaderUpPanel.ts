import { attach } from '../../core/Attach';
import { enter } from '../../core/Entrance';
import { Global } from '../../core/Global';
import { SoundManager } from '../../core/SoundManager';
import { Area, all, controlsIn, panel, register } from '../../core/screen';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { timers } from '../../engine/timers';
import { Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { LeaderUpInfo } from '../../net/wire/records';
import { GuideManager } from '../guide/GuideManager';
import { openingOf } from './openSystems';

const SOUND = 152;
const CONTENT_MS = 150;
const FRONT_MS = 100;
/** From three digits on the number must be smaller. */
const LONG_LEVEL = 100;

const systemParts = { imgIcon: Image, txtName: Label, txtDesc: Label, txtCond: Label };

/** The player has risen to a new level, which may open systems to him. It waits for the end of what has brought it. */
export class LeaderUpPanel extends panel({
  scene: 'ui/panel/leaderUp/LeaderUpPanel.scene',
  res: ['ui/com/leaderUp.atlas', 'ui/cn/leaderUp.atlas'],
  name: 'leaderUp',
  mask: 0.8,
  dialog: true,
  controls: {
    box: Area,
    ...all(Node, 'spFx', 'boxTitle'),
    ...all(systemParts, 'boxOpen', 'boxNext'),
    txtLv: Label,
  },
}) {
  /** What waits to be shown; 0 is nothing. */
  newLV = 0;
  private openList: readonly LeaderUpInfo[] = [];
  private upType = 0;

  private level = 0;
  private systems: readonly LeaderUpInfo[] = [];

  GC_HERO_LEADER_UP(_oldLV: number, newLV: number, openList: readonly LeaderUpInfo[], upType: number) {
    this.newLV = newLV;
    this.openList = openList;
    this.upType = upType;
  }

  /** What brings levels of this source is over. */
  checkUp(source: number) {
    if (this.newLV <= 0 || this.upType !== source) return;
    this.level = this.newLV;
    this.systems = this.openList;
    // The next rise may come while this one is shown.
    this.newLV = 0;
    this.openList = [];
    this.open();
    timers.loop(FRONT_MS, this, this.stayInFront, { key: 'front' });
  }

  protected override init() {
    const { box, txtLv } = this.ui;
    txtLv.font = Global.font2;
    box.onClick = () => this.close();
  }

  protected override onShow() {
    const { ui } = this;
    for (const part of [ui.boxTitle, ui.txtLv, ui.boxOpen, ui.boxNext]) part.alpha = 0;
    attach(ui.spFx, 'light', null);
    enter(this, { alpha: 0 }, { ms: CONTENT_MS, alpha: 1 });
    timers.once(CONTENT_MS, this, this.playEntrance);
    SoundManager.playSound(SOUND);
    GuideManager.check(GuideEvent.LEADERUP_OPEN);
  }

  protected override draw() {
    const { txtLv, boxOpen, boxNext } = this.ui;
    txtLv.text = this.level;
    txtLv.fontSize = this.level >= LONG_LEVEL ? 150 : 200;
    showSystem(boxOpen, this.systems[0]);
    showSystem(boxNext, this.systems[1]);
  }

  protected override onClose() {
    attach(this.ui.spFx, 'light', null);
    GuideManager.check(GuideEvent.LEADERUP_CLOSE);
    MsgSender.CG_GUIDE_LEVELUP_CLOSE();
  }

  /** The page to which the player returns after a fight may come later, even before this panel has loaded. */
  private stayInFront() {
    if (!this.visible) this.comeForward();
  }

  private playEntrance() {
    const { spFx, boxTitle, txtLv, boxOpen, boxNext } = this.ui;
    attach(spFx, 'light', { effect: 600006, first: 'show', action: 'idle', x: 0, y: 0 });
    spFx.scaleY = 0.2;
    enter(spFx, {}, { ms: 100, scale: 1 });
    enter(
      boxTitle,
      { alpha: 0, scale: 1.6, y: 380 },
      { wait: 360, ms: 90, alpha: 1, scale: 0.72, y: 516 },
      { ms: 300, scale: 1, y: 475 },
    );
    enter(
      txtLv,
      { alpha: 0, scale: 0.2, y: 632 },
      { wait: 360, ms: 90, alpha: 1, scale: 0.72, y: 632 },
      { ms: 60, scale: 1.5, y: 630 },
      { ms: 300, scale: 1, y: 620 },
    );
    enter(boxOpen, { alpha: 0 }, { wait: 700, ms: 150, alpha: 1 });
    enter(boxNext, { alpha: 0 }, { wait: 900, ms: 150, alpha: 1 });
  }
}

/** The system that opens now, or the one that comes next. */
function showSystem(box: Node, system: LeaderUpInfo | undefined) {
  box.visible = system !== undefined;
  if (!system) return;
  const { imgIcon, txtName, txtDesc, txtCond } = controlsIn(box, systemParts);
  const { condition, desc } = openingOf(system);
  imgIcon.skin = `res/image/com/rolesystem/${system.icon}.png`;
  txtName.text = system.name;
  txtDesc.text = desc;
  txtCond.text = condition;
}

register({ LeaderUpPanel });
