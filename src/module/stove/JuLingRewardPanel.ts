import { all, getLang, panel, register } from '../../core/screen';
import { set } from '../../engine/set';
import { HtmlText, Node } from '../../engine/ui';
import type { JulingItemShow } from '../../net/wire/records';
import { GridList } from '../comp/grid/GridList';
import { mark, splitByChapter } from './julingRules';

const ROOM = 641;

/** What the player gathers, and what he will gather when he has come further. */
export class JuLingRewardPanel extends panel({
  scene: 'ui/panel/stove/JuLingRewardPanel.scene',
  res: ['ui/cn/stove.atlas', 'ui/com/stove.atlas'],
  mask: 0.5,
  dialog: true,
  controls: {
    ...all(GridList, 'listNow', 'listNext'),
    ...all(Node, 'boxNext', 'imgAll'),
    ...all(HtmlText, 'txtUnlock', 'txtRule'),
  },
}) {
  private shown: readonly JulingItemShow[] = [];

  override open(_chapter: number, shown: readonly JulingItemShow[]) {
    this.shown = shown;
    super.open();
  }

  protected override init() {
    const { listNow, listNext, txtUnlock, txtRule } = this.ui;
    for (const list of [listNow, listNext]) list.showName = true;
    set(txtUnlock, { width: 300, fontSize: 22, color: '#66635e', align: 'center', x: (ROOM - 300) / 2 });
    set(txtRule, { width: 500, fontSize: 22, color: '#66635e' });
    txtRule.html = getLang('各道具概率产出，每{1}分钟产出一次', [mark(10)]);
  }

  protected override draw() {
    const { listNow, listNext, boxNext, imgAll, txtUnlock } = this.ui;
    const { now, chapter } = splitByChapter(this.shown);
    listNow.data = now;
    boxNext.visible = chapter !== '';
    imgAll.visible = chapter === '';
    if (!chapter) return;
    listNext.data = this.shown.map(({ item }) => item);
    txtUnlock.html = getLang('通过{1}解锁', [mark(getLang('主线') + chapter)]);
  }
}

register({ JuLingRewardPanel });
