import { attach } from '../../../core/Attach';
import { getLang, widget } from '../../../core/screen';
import { GuideEvent } from '../../../core/tables/GuideEvent';
import { PanelId } from '../../../core/tables/PanelId';
import { txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { HtmlText, Image, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { MainTaskInfo } from '../../../net/wire/records';
import { GuideManager } from '../../guide/GuideManager';

/** After the last chapter there is nothing to tell, and the door stands aside. */
const LAST_CHAPTER = 18;
const ASIDE = -175;
/** New players are shown the way. */
const FIRST_CHAPTERS = 2;

/** Long tasks are written smaller. */
const FONT_SIZES = [20, 16, 13];
const TEXT_ROOM = 60;

/** The present task of the main story, on the main screen. A press leads to its chapter. */
export class TaskDoor extends widget({
  scene: 'ui/panel/mainUI/task/TaskDoor.scene',
  controls: { box: Node, txtTask: HtmlText, imgRed: Image },
}) {
  private task: MainTaskInfo | undefined;

  setData(task: MainTaskInfo) {
    this.task = task;
    this.redraw();
  }

  /** Points at the door until it is pressed. */
  guideTask() {
    attach(this, 'guide', { effect: 600021, action: 'idle', x: 140, y: 40 });
  }

  protected override init() {
    const { txtTask } = this.ui;
    set(txtTask, { width: 170, centerX: -41, centerY: 8, align: 'center', leading: 4 });
    set(txtTask, { color: '#d0bd83', stroke: 2, strokeColor: '#3b2a21' });
    this.onClick = () => {
      attach(this, 'guide', null);
      MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1025, '');
      GuideManager.check(GuideEvent.CITY_TASK);
    };
  }

  protected override draw() {
    const { box, txtTask, imgRed } = this.ui;
    const { chapterID, isRed } = this.task!;
    const isOver = chapterID === LAST_CHAPTER;
    const calls = !isOver && isRed > 0;
    box.x = isOver ? ASIDE : 0;
    imgRed.visible = calls;
    txtTask.html = isOver ? '' : textOf(this.task!);
    FONT_SIZES.some((size) => {
      txtTask.fontSize = size;
      return txtTask.contentHeight <= TEXT_ROOM;
    });
    attach(this, 'light', !isOver && (calls || chapterID <= FIRST_CHAPTERS) && { effect: 600031, x: 140, y: 53 });
  }
}

function textOf({ content, nowValue, maxValue }: MainTaskInfo) {
  const task = getLang(content);
  if (!maxValue) return task;
  return `${task}<span color='#5aa67c'>(${txtNum(nowValue)}/${txtNum(maxValue)})</span>`;
}
