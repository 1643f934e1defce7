import type { Button } from '../../src/engine/controls/Button';
import type { CheckBox } from '../../src/engine/controls/CheckBox';
import type { List } from '../../src/engine/controls/List';
import type { Image } from '../../src/engine/Image';
import type { Node } from '../../src/engine/node';
import { element, type Props, script } from '../../src/engine/scene/builder';
import type { SceneEntry } from '../../src/engine/scene/format';
import type { HtmlText } from '../../src/engine/text/HtmlText';
import type { Label } from '../../src/engine/text/Label';

// What makes all scenes look like one game. They are drawn for a phone of 720 x 1280; taller ones show more of a page.

/** Text colours on light grounds: windows and rows. */
export const ink = { title: '#6b4a2b', text: '#5f5c56', faint: '#8a8478' };
/** Text colours on dark grounds: tips, strips and buttons. */
export const pale = { title: '#e8d6a4', text: '#d8d0bd', faint: '#a39a88' };
/** The brush face of titles and numbers. */
export const brush = 'MyFont';

export function box(props: Props<Node> = {}, ...child: SceneEntry[]) {
  return element('Box', props, ...child);
}

export function list(props: Props<List> = {}, ...child: SceneEntry[]) {
  return element('List', props, ...child);
}

/** A button without a text, which gives way under the finger. */
export function tappable(props: Props<Button>) {
  return element('Button', props, script('module/comp/base/ScaleButton'));
}

/** A bar in its trough, for `setBarWidth`. */
export function bar(name: string, props: Props<Image>) {
  const look: Props<Image> = { sizeGrid: '0,7,0,7', ...props };
  return [
    image('client/com/common/cm_progressbg.png', look),
    image('client/com/common/cm_progress.png', { ...look, var: name }),
  ];
}

/** The root of a panel's scene. */
export function view(...child: SceneEntry[]) {
  return element('View', { width: 720, height: 1280 }, ...child);
}

/** The root of a scene that others hold: a row, a slot, a bar. */
export function part(width: number, height: number, ...child: SceneEntry[]) {
  return box({ width, height }, ...child);
}

export function image(skin: string, props: Props<Image> = {}) {
  return element('Image', { skin, ...props });
}

export function label(text: string, props: Props<Label> = {}) {
  const edge = props.stroke ? { strokeColor: '#2b1d14' } : {};
  return element('Label', { text, fontSize: 22, color: ink.text, ...edge, ...props });
}

export function html(props: Props<HtmlText>) {
  return element('HtmlText', { fontSize: 22, color: ink.text, ...props });
}

/** The shared frames, each with what keeps its size when it is stretched: "top,right,bottom,left". */
const frames = {
  window: ['cm_frame_tanchuang2', '90,90,90,90'],
  /** A dark window, for tips and rules. */
  tip: ['cm_frame_tips', '36,48,41,44'],
  row: ['cm_frame_rongqi3', '24,24,24,24'],
  /** A row that is done with, or not yet open. */
  quietRow: ['cm_frame_rongqi4', '24,24,24,24'],
  /** A dark strip that fades out at its ends, for a line of text. */
  strip: ['f_frame_tishikuang', '8,120,8,120'],
  /** Holds a number. */
  field: ['cm_frame_huobi', '12,24,12,24'],
} as const;

export function frame(look: keyof typeof frames, props: Props<Image>) {
  const [name, sizeGrid] = frames[look];
  return image(`ui/com/common/${name}.png`, { sizeGrid, ...props });
}

const buttonColors = { orange: 'cheng', green: 'lv', red: 'hong', yellow: 'huang', grey: 'hui' };

interface ButtonLook {
  color?: keyof typeof buttonColors;
  /** 150 x 58 in place of 206 x 74. */
  small?: boolean;
}

/** A button with a text. Orange leads on, green is the other choice. */
export function button(name: string, text: string, props: Props<Button>, { color = 'orange', small }: ButtonLook = {}) {
  const look: Props<Button> = {
    var: name,
    sizeGrid: small ? '20,46,20,46' : '20,59,20,59',
    skin: `ui/com/common/cm_btn_${buttonColors[color]}${small ? 2 : 1}.png`,
    label: text,
    labelFont: brush,
    labelSize: small ? 26 : 32,
    labelColors: '#fff3d6',
    labelStroke: 2,
    labelStrokeColor: '#4a2c18',
  };
  return element('Button', { ...look, ...props }, script('module/comp/base/ScaleButton'));
}

/** A box to tick, with its text. */
export function tickBox(name: string, text: string, props: Props<CheckBox> = {}) {
  const look: Props<CheckBox> = { skin: 'client/com/common/cm_checkbox.png', labelSize: 22, labelColors: ink.text };
  return element('CheckBox', { var: name, label: text, ...look, ...props });
}

/** A row of a list. */
export function row(width: number, height: number, ...content: SceneEntry[]) {
  return part(width, height, frame('row', { width, height }), ...content);
}

interface Heading {
  title?: string;
  /** What the title is called where code changes it. */
  titleName?: string;
}

function heading({ title, titleName }: Heading, props: Props<Label>) {
  if (title === undefined) return [];
  return [label(title, { centerX: 0, font: brush, ...props, ...(titleName && { var: titleName }) })];
}

interface Window extends Heading {
  width: number;
  height: number;
  /** The name of the box that holds it all. */
  name?: string;
}

/** A window in the middle of the screen. The border is 40 wide, and a title takes the uppermost 90. */
export function dialog({ width, height, name = 'box', ...title }: Window, ...content: SceneEntry[]) {
  return box(
    { var: name, width, height, centerX: 0, centerY: 0 },
    frame('window', { left: 0, right: 0, top: 0, bottom: 0 }),
    ...heading(title, {
      ...{ y: 34, fontSize: 36, color: ink.title },
      // What code writes there may be long.
      ...(title.titleName && { width: width - 160, align: 'center', fit: true }),
    }),
    ...content,
  );
}

/** Beneath a dialog: tells that a press beside it closes it. */
export function closeHint() {
  return element('Image', { runtime: 'module/comp/base/DialogBottom' });
}

/** The scene of a dialog that a press beside it closes. */
export function popup(window: Window, ...content: SceneEntry[]) {
  return view(closeHint(), dialog(window, ...content));
}

interface Page extends Heading {
  /** The picture behind it all. */
  ground?: string;
  /** The name of the button that leads back, for pages without the bottom menu, which takes the lowest 127. */
  back?: string;
}

/** The ground of the battles of a map, for pages on which somebody waits for them. Its floor begins 350 below `y`. */
export const battleground = (map: string, y: number) => [
  image(`res/map/bg/${map}/sky.jpg`, { x: -360, y: y - 476 }),
  image(`res/map/bg/${map}/field.png`, { x: -360, y, scaleY: 1.3 }),
  image(`res/map/bg/${map}/floor.jpg`, { x: -360, y: y + 416, scaleY: 1.3 }),
];

/** The scene of a page that fills the screen, however tall it is: what lies below the middle is best tied to `bottom`. */
export function page({ ground = 'ui/com/common/bg_page.jpg', back, ...title }: Page, ...content: SceneEntry[]) {
  const top = frame('strip', { width: 560, height: 64, centerX: 0, y: 22 });
  const backLook = { skin: 'ui/com/common/cm_btn_fanhui.png', width: 84, height: 84, left: 14, bottom: 14 };
  return view(
    image(ground, { width: 720, height: 1680, centerX: 0, centerY: 0 }),
    ...(title.title === undefined ? [] : [top]),
    ...heading(title, { y: 32, fontSize: 40, color: pale.title }),
    ...content,
    ...(back ? [tappable({ var: back, ...backLook })] : []),
  );
}
