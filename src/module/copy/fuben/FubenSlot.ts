import { Area, all, getLang, once, panels, widget } from '../../../core/screen';
import { CombatType } from '../../../core/tables/CombatType';
import { GuideEvent } from '../../../core/tables/GuideEvent';
import { txtNum } from '../../../core/text';
import type { Press } from '../../../engine/input';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { FubenInfo } from '../../../net/wire/records';
import { Grids } from '../../comp/grid/Grids';
import { GuideManager } from '../../guide/GuideManager';

const LOCKED = 0;
const PLAYABLE = 1;
const CLEARED = 2;

/** Where the drops end. */
const DROPS_RIGHT = 284;

const colors = ['#bbb8ae', '#bbb8ae', '#89c499', '#8bb4cc', '#9d82b8', '#dcbe61', '#b65d4e'];

/** A chapter of the instance dungeons. A tap prepares the fight of its present difficulty, whatever the server says to it. */
export class FubenSlot extends widget({
  scene: 'client/copy/fuben/FubenSlot.scene',
  controls: {
    ...all(Label, 'txtTitle1', 'txtTitle2', 'txtDiff', 'txtBar', 'txtPower'),
    grids: Grids,
    imgPicture: Image,
    ...all(Node, 'red', 'boxBar', 'boxEnter'),
    btnFirst: Area,
  },
}) {
  /** What the chapter looks like; the page's scene names it. */
  scenery = '';

  private chapter: FubenInfo | undefined;
  private power = 0;

  /** `power` is the player's own. Without a chapter the place is empty. */
  show(chapter: FubenInfo | undefined, power: number) {
    this.chapter = chapter;
    this.power = power;
    this.redraw();
  }

  protected override init() {
    once(this, () => this.chapter && enterChapter(this.chapter.fubenID), 'GC_COMBAT_READY');
    this.ui.btnFirst.onClick = (press: Press) => {
      press.stop();
      if (this.chapter) MsgSender.CG_FUBEN_FIRST_REWARD_QUERY(this.chapter.fubenID);
    };
  }

  protected override draw() {
    const { ui, chapter } = this;
    const [first = '', second = ''] = chapter?.name ?? '';
    if (this.scenery) ui.imgPicture.skin = this.scenery;
    ui.txtTitle1.text = first;
    ui.txtTitle2.text = second;
    set(ui.txtDiff, { text: chapter?.diffName ?? '', color: colors[chapter?.color ?? 0] ?? colors[0] });
    ui.grids.data = chapter?.showItems ?? [];
    ui.grids.owner.x = DROPS_RIGHT - ui.grids.displayWidth;
    ui.red.visible = (chapter?.isRed ?? 0) > 0;
    ui.btnFirst.visible = chapter !== undefined && chapter.state !== CLEARED;
    set(ui.boxBar, { visible: chapter !== undefined && chapter.state !== PLAYABLE, gray: chapter?.state === LOCKED });
    ui.txtBar.text = chapter?.state === CLEARED ? '全部通关' : getLang('{1}级解锁', [chapter?.lv ?? 0]);
    ui.boxEnter.visible = chapter?.state === PLAYABLE;
    const needed = chapter?.zhandouli ?? 0;
    set(ui.txtPower, { text: txtNum(needed), color: needed > this.power ? '#D45C54' : '#6e5039' });
  }
}

function enterChapter(fubenID: number) {
  panels.CombatReady.show(CombatType.COMBAT_TYPE7, String(fubenID));
  GuideManager.check(GuideEvent.FUBEN_SELECT);
}
