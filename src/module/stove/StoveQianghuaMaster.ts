import { attach } from '../../core/Attach';
import { all, panel, register, rows } from '../../core/screen';
import { timers } from '../../engine/timers';
import { Image, Label, Node } from '../../engine/ui';
import { enterNotes, enterTriumph } from '../comp/feature/triumph';
import type { MasterStage } from './masterRules';
import { drawMasterAttrs, masterParts } from './masterView';

const titles = { equip: 'ui/cn/stove/t_image_pjzs.png', qianghua: 'ui/cn/stove/t_image_qhjzs.png' };

/** What has brought the stage is celebrated first. */
const FRAMES_BEFORE = 60;
/** A number of three digits pushes away what stands behind it. */
const DIGIT_WIDTH = 24;

/** Celebrates a new stage of one of the masters. */
export class StoveQianghuaMaster extends panel({
  scene: 'ui/panel/stove/StoveQianghuaMaster.scene',
  res: ['ui/cn/stove.atlas', 'ui/com/stove.atlas'],
  name: 'StoveQianhuaMaster',
  mask: 0.7,
  dialog: true,
  queued: true,
  controls: {
    ...all(Node, 'box', 'boxStages', 'boxHeading', 'boxAttrs', 'boxTalk'),
    ...all(Label, 'txtNow', 'txtNext', 'txtNextUnit'),
    imgTitle: Image,
    list: rows(masterParts),
  },
}) {
  /** What has not been celebrated yet. */
  private stage: MasterStage | undefined;
  private kind: keyof typeof titles = 'equip';
  private unitX = 0;

  GC_STOVE_JINGDUAN_BIG_UP(stage: MasterStage, kind: keyof typeof titles) {
    this.stage = stage;
    this.kind = kind;
    timers.frames(FRAMES_BEFORE, this, this.show);
  }

  /** Celebrates what there is to celebrate, if anything. */
  show() {
    if (!this.stage) return;
    if (this.isOpen) this.redraw();
    else this.open();
  }

  protected override init() {
    this.unitX = this.ui.txtNextUnit.x;
    this.onClick = () => this.close();
  }

  protected override onShow() {
    const { box, imgTitle, boxStages, boxHeading, boxAttrs, boxTalk } = this.ui;
    attach(box, 'fx', { effect: 601024, first: 1, action: 0, x: 360, y: 1390, above: 0 });
    enterTriumph(imgTitle, boxStages);
    enterNotes(boxHeading, boxAttrs, boxTalk);
  }

  protected override draw() {
    const { imgTitle, txtNow, txtNext, txtNextUnit, list } = this.ui;
    if (!this.stage) return;
    const { leftLv, rightLv } = this.stage;
    imgTitle.skin = titles[this.kind];
    txtNow.text = leftLv;
    txtNext.text = rightLv;
    txtNextUnit.x = this.unitX + (rightLv > 99 ? DIGIT_WIDTH : 0);
    drawMasterAttrs(list, this.stage);
  }

  protected override onClose() {
    this.stage = undefined;
    attach(this.ui.box, 'fx', null);
  }
}

register({ StoveQianghuaMaster });
