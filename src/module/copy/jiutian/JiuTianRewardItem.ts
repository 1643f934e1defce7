import { Area, getLang, widget } from '../../../core/screen';
import { pool } from '../../../engine/pool';
import { tween, tweens } from '../../../engine/tweens';
import { Label, Node } from '../../../engine/ui';
import type { MagicseaStaraddInfo } from '../../../net/wire/records';
import { JiuTianRewardSub } from './JiuTianRewardSub';

const SUBS = 'JiuTianRewardSub';

const CLOSED_HEIGHT = 50;
const FIRST_Y = 40;
const SUB_HEIGHT = 100;
const GAP = 8;
const FOOT = 10;
const TURN_MS = 100;
const OPEN_ANGLE = -90;

/** A heaven that still lacks stars; a tap on its head shows the levels that do. */
export class JiuTianRewardItem extends widget({
  scene: 'ui/panel/copy/jiutian/JiuTianRewardItem.scene',
  controls: { boxHead: Area, txtName: Label, imgArrow: Node },
}) {
  /** The row has grown or shrunk. */
  onResized: (() => void) | undefined;
  /** The player leaves for one of its levels. */
  onGo: (() => void) | undefined;

  private chapter: MagicseaStaraddInfo | undefined;
  private isOpen = false;
  private subs: JiuTianRewardSub[] = [];

  show(chapter: MagicseaStaraddInfo, isOpen: boolean) {
    this.chapter = chapter;
    this.isOpen = isOpen;
    this.redraw();
  }

  protected override init() {
    this.ui.boxHead.onClick = () => this.toggle();
  }

  protected override draw() {
    const { chapter, isOpen } = this;
    const { txtName, imgArrow } = this.ui;
    if (!chapter) return;
    txtName.text = getLang('{1} {2}', [chapter.name, `${chapter.nowCnt}/${chapter.maxCnt}`]);
    tweens.stop(imgArrow);
    imgArrow.rotation = isOpen ? OPEN_ANGLE : 0;
    this.buildSubs(isOpen ? chapter : undefined);
  }

  private toggle() {
    this.isOpen = !this.isOpen;
    tween(this.ui.imgArrow, { rotation: this.isOpen ? OPEN_ANGLE : 0 }, TURN_MS, { replace: true });
    this.buildSubs(this.isOpen ? this.chapter : undefined);
    this.onResized?.();
  }

  private buildSubs(chapter: MagicseaStaraddInfo | undefined) {
    for (const sub of this.subs) pool.put(SUBS, sub);
    this.subs = (chapter?.list ?? []).map((level, index) => {
      const sub = this.addChild(pool.take(SUBS, () => new JiuTianRewardSub()));
      sub.y = FIRST_Y + SUB_HEIGHT * index + GAP * (index + 1);
      sub.onGo = () => this.onGo?.();
      sub.show(chapter!.chapterID, level);
      return sub;
    });
    const last = this.subs.at(-1);
    this.height = last ? last.y + SUB_HEIGHT + FOOT : CLOSED_HEIGHT;
  }
}
