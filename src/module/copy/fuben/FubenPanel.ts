import { getBitBool } from '../../../core/bits';
import { enter } from '../../../core/Entrance';
import { SoundManager } from '../../../core/SoundManager';
import { Area, all, follow, panel, panels, register, several } from '../../../core/screen';
import { GuideEvent } from '../../../core/tables/GuideEvent';
import { HelpType } from '../../../core/tables/HelpType';
import { PanelId } from '../../../core/tables/PanelId';
import { RoleData } from '../../../data/RoleData';
import { timers } from '../../../engine/timers';
import { tweens } from '../../../engine/tweens';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { FubenInfo } from '../../../net/wire/records';
import { PanelLinks } from '../../comp/PanelLinks';
import { GuideManager } from '../../guide/GuideManager';
import { FubenSlot } from './FubenSlot';

const MUSIC = 12;
const GUIDE_MS = 200;

/** Bits of what calls the player, and the tabs that they lead to. */
const DAILY = 0;
const PROGRESS = 1;

/** The chapters of the instance dungeons, each with the difficulty that the player has come to. */
export class FubenPanel extends panel({
  scene: 'ui/panel/copy/fuben/FubenPanel.scene',
  res: ['ui/com/fuben.atlas'],
  name: 'fubenPanel',
  mask: 1,
  full: true,
  loading: true,
  controls: {
    boxSlots: several(6, Area, FubenSlot),
    txtPower: Label,
    ...all(Button, 'btnDaily', 'btnProgress', 'btnRule', 'btnBack'),
    ...all(Node, 'redDaily', 'redProgress'),
  },
}) {
  private chapters: readonly FubenInfo[] = [];
  private reds = 0;

  GC_FUBEN_LIST(chapters: readonly FubenInfo[], reds: number) {
    this.chapters = chapters;
    this.reds = reds;
  }

  override onRefresh() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1010, '');
  }

  protected override init() {
    PanelLinks.bind(this.ui, {
      btnDaily: () => panels.FubenRewardPanel.open(DAILY),
      btnProgress: () => panels.FubenRewardPanel.open(PROGRESS),
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE705),
      btnBack: () => this.close(),
    });
    const redraw = () => this.redraw();
    follow(this, () => RoleData.data?.zhandouli, redraw);
  }

  protected override onShow() {
    this.ui.boxSlots.children.forEach((slot, index) => {
      enter(slot, { scale: 0.7 }, { wait: 20 * index, ms: 100, scale: 1, ease: 'backOut' });
    });
    SoundManager.playMusic(MUSIC);
    timers.once(GUIDE_MS, this, () => GuideManager.check(GuideEvent.FUBEN_OPEN), { key: 'guide' });
  }

  protected override draw() {
    const { txtPower, redDaily, redProgress } = this.ui;
    const power = RoleData.data?.zhandouli ?? 0;
    this.ui.boxSlots.children.forEach((slot, index) => {
      slot.show(this.chapters[index], power);
    });
    txtPower.text = power;
    redDaily.visible = getBitBool(this.reds, DAILY);
    redProgress.visible = getBitBool(this.reds, PROGRESS);
  }

  protected override onClose() {
    for (const slot of this.ui.boxSlots.children) tweens.stop(slot);
  }
}

register({ FubenPanel });
