/*
 * Lays out the main screen's controls: room for icons with a toggle at the top, a task bar that
 * starts hidden at the bottom, and a column of six buttons at the right. boxIcon1 and boxIcon2
 * have no children here, so the icons have to be added by code. The view and its large boxes set
 * mouseThrough, so that taps on their bare areas reach what lies beneath; without it they would
 * block the screen.
 */
import { element, script, withProps } from '../../../../../src/engine/scene/builder';
import type { SceneEntry } from '../../../../../src/engine/scene/format';
import { box, brush, image, pale, view } from '../../../frames';

/**
 * Not hidden here, so code has to switch each mark off by its var when there is nothing new.
 */
const dot = (name: string, x: number, y: number) => image('ui/com/common/cm_icon_hongdian.png', { var: name, x, y });

/** A button of the column at the right, with its name below. */
function sideButton(name: string, text: string, y: number, ...marks: SceneEntry[]) {
  // One name gives both the picture, in lower case, and the var, as written: 'Kefu' leads to
  // btn_kefu.png and btnKefu. A new button therefore needs a picture named to match.
  const look = {
    skin: `ui/com/mainUI/tiangong/btn_${name.toLowerCase()}.png`,
    width: 60,
    height: 60,
    label: text,
    labelFont: brush,
    labelSize: 22,
    labelColors: pale.title,
    labelStroke: 3,
    labelStrokeColor: '#2b211b',
    labelPadding: '50,-20,-18,-20',
  };
  return element('Button', { var: `btn${name}`, y, ...look }, ...marks, script('module/comp/base/ScaleButton'));
}

/** Hides and shows the activities below it. */
const toggle = element(
  'Button',
  { var: 'btnYunying', skin: 'ui/com/mainUI/menu/zjm_btn_kaiguan1.png', x: 638, y: 10, width: 60, height: 60 },
  dot('imgYyRed', 38, -4),
  script('module/comp/base/ScaleButton'),
);

/**
 * The column's buttons are 60 high and about 83 apart, which leaves some 23 for the caption under
 * each; the last ends at 473 within the box's 482.
 */
export const scene = withProps(
  view(
    box(
      { var: 'boxTop', top: 68, width: 720, height: 700, mouseThrough: true },
      box({ var: 'boxIcon1', y: 68, width: 715, height: 632, mouseThrough: true }),
      box({ var: 'boxIcon2', x: 605, y: 298, width: 104, height: 402, mouseThrough: true }),
      toggle,
    ),
    box(
      { var: 'taskBar', bottom: 135, width: 280, height: 90, visible: false },
      box({ runtime: 'module/mainUI/task/TaskDoor' }),
    ),
    box(
      { right: 5, bottom: 140, width: 60, height: 482, mouseThrough: true },
      sideButton('Kefu', '客服', 0),
      sideButton('Chat', '聊天', 83, dot('redChat', 35, -10)),
      sideButton('Friend', '好友', 166, dot('redFriend', 35, -10)),
      sideButton('Mail', '信件', 248, dot('redMail', 35, -10)),
      sideButton('Task', '任务', 331, dot('redTask', 35, -10)),
      sideButton('Bag', '行囊', 413, dot('redBag', 35, -10)),
    ),
  ),
  { mouseThrough: true },
);
