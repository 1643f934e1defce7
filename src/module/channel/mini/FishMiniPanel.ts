import type { EffectActor } from '../../../core/actor/EffectActor';
import { addEffLoop } from '../../../core/actor/effects';
import { Area, getLang, panel, register, rows } from '../../../core/screen';
import { font } from '../../../core/text';
import { FloatTip } from '../../../core/ui/FloatTip';
import { set } from '../../../engine/set';
import { Button, HtmlText, Label, Node } from '../../../engine/ui';
import { FigureView } from '../../comp/role/FigureView';
import { type Catch, FishingDay } from './fishing';

const FISHER = 7013;
const BUBBLES = '$dyqipao';
const BITE = ['animation', 'animation', 'animation2'];
const LINE = { width: 600, fontSize: 20, color: '#ccccc2', stroke: 2, strokeColor: '#2d2828' };
const [DONE, TO_DO] = ['#508769', '#D45D55'];

/** What the log tells of something that was on the hook. */
function lineOf({ text, points, color }: Catch) {
  if (!points) return font(getLang(text), color);
  const sold = font(getLang('{1}积分', [points]), color);
  return font(getLang('钓上了{1}，出售后获得{2}', [font(getLang(text), color), sold]), '#ebe6dc');
}

/** Fishing, level by level. Nothing leads back from it. */
export class FishMiniPanel extends panel({
  scene: 'ui/panel/channel/mini/FishMiniPanel.scene',
  res: ['ui/com/fish.atlas', 'ui/cn/fish.atlas'],
  mask: 0.6,
  full: true,
  controls: {
    boxBg: Node,
    fisher: FigureView,
    txtTitle: Label,
    txtTask: HtmlText,
    list: rows(HtmlText),
    boxPrompt: Area,
    btnDone: Button,
  },
}) {
  private day = new FishingDay();
  private isCasting = false;
  private bubbles: EffectActor | undefined;

  protected override init() {
    const { ui } = this;
    ui.list.renderHandler = (cell: HtmlText, _index, caught: Catch) => set(cell, LINE, { html: lineOf(caught) });
    set(ui.txtTask, { fontSize: 22, stroke: 2, strokeColor: '#2d2828' });
    ui.boxPrompt.onClick = () => this.cast();
    ui.btnDone.onClick = () => {
      this.day.next();
      this.redraw();
    };
  }

  protected override onShow() {
    this.day = new FishingDay();
    this.isCasting = false;
    this.ui.fisher.show({ body: FISHER, action: 'idle', mirrored: true });
  }

  protected override onClose() {
    this.bubbles?.destroy();
    this.ui.fisher.show(null);
  }

  protected override draw() {
    const { ui, day } = this;
    const { curJiFen, maxJiFen, isDone } = day;
    ui.txtTitle.text = getLang('第{1}关', [day.diff]);
    ui.txtTask.html = font(getLang('获得{1}钓鱼积分', [`${curJiFen}/${maxJiFen}`]), isDone ? DONE : TO_DO);
    ui.boxPrompt.visible = !isDone && !this.isCasting;
    ui.btnDone.visible = isDone;
    ui.list.array = day.list;
    if (day.list.length > 1) ui.list.tweenTo(day.list.length - 1, 200);
  }

  private cast() {
    this.isCasting = true;
    this.redraw();
    const { boxBg } = this.ui;
    const bubbles = addEffLoop(boxBg, BUBBLES, boxBg.width / 2, boxBg.height / 2 + 30, false);
    this.bubbles = bubbles;
    const rest = [...BITE];
    const goOn = () => {
      const action = rest.shift();
      if (action) return bubbles.play(action, false, goOn);
      bubbles.destroy();
      this.ui.fisher.play('fish', () => this.pull());
    };
    goOn();
  }

  private pull() {
    const { points, text } = this.day.cast();
    FloatTip.add(points ? getLang('钓上了') + getLang(text) : '真可惜，鱼儿跑掉了');
    this.isCasting = false;
    this.redraw();
  }
}

register({ FishMiniPanel });
