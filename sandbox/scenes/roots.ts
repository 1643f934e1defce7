import type { List } from '../../src/engine/controls/List';
import { element, type Props, script } from '../../src/engine/scene/builder';
import type { SceneEntry } from '../../src/engine/scene/format';
import { brush, frame, html, image, label, list, part, tappable } from './frames';

// What the screens of spirit roots and weapons share.

export const box = (name: string, props: Props, ...child: SceneEntry[]) =>
  element('Box', { ...(name && { var: name }), ...props }, ...child);

/** A root with its stars. */
export const root = (name: string, props: Props) =>
  box(name, { runtime: 'module/assistan/linggen/LinggenGrid', width: 110, height: 110, ...props });

/** The places of the line-up that a root reaches. */
export const places = (props: Props) =>
  box('position', { runtime: 'module/assistan/linggen/LinggenPosition', width: 118, height: 98, ...props });

/** The three weapons that a group has at most. */
export const weapons = (x: number, y: number, step: number) =>
  [0, 1, 2].map((index) =>
    box(`member${index + 1}`, {
      runtime: 'module/assistan/shenbing/ShenbingGrid',
      width: 116,
      height: 148,
      x: x + step * index,
      y,
    }),
  );

/** A small round button with a sign. */
export const signButton = (name: string, sign: string, props: Props) =>
  tappable({ var: name, skin: `ui/com/common/cm_btn_${sign}.png`, width: 50, height: 50, ...props });

/** A page of roots or weapons tells its rules here. */
export const rules = signButton('btnRule', 'wenhao', { x: 640, y: 30 });

export const arrow = (name: string, props: Props) => signButton(name, 'jiantou_you', props);

/** What each step brings, a mark and a text each, as wide as the list. */
export const markedList = (width: number, height: number, props: Props<List>, mark = 24) =>
  list(
    { var: 'list', width, repeatX: 1, spaceY: 4, ...props },
    part(
      width,
      height,
      image('', { name: 'imgMark', y: (height - mark) / 2, width: mark, height: mark }),
      html({
        name: 'txtDesc',
        x: mark + 10,
        width: width - mark - 10,
        height,
        valign: 'middle',
        fit: true,
        fontSize: 22,
      }),
    ),
  );

/** Pages within a page: a strip of texts, each with a red dot unless `hasDots` is false. */
export const pageStrip = (labels: readonly string[], width: number, props: Props, hasDots = true) =>
  box(
    '',
    { width: width * labels.length, height: 50, ...props },
    frame('quietRow', { width: width * labels.length, height: 50 }),
    element(
      'Box',
      { var: 'tab', width: width * labels.length, height: 50 },
      ...labels.map((text, index) =>
        element(
          'Button',
          { label: text, labelFont: brush, labelSize: 26, x: width * index, width, height: 50 },
          ...(hasDots
            ? [image('ui/com/common/cm_icon_hongdian.png', { var: 'red', visible: false, x: width - 24, y: -6 })]
            : []),
        ),
      ),
      script('module/comp/base/Tab'),
    ),
  );

/** Words on a dark strip, where something has come to its end. */
export const endMark = (name: string, text: string, props: Props) =>
  box(
    name,
    { width: 300, height: 80, ...props },
    frame('strip', { left: 0, right: 0, top: 0, bottom: 0 }),
    label(text, {
      ...{ left: 0, right: 0, top: 0, bottom: 0, align: 'center', valign: 'middle' },
      ...{ font: brush, fontSize: 40, color: '#f4e9c7' },
    }),
  );

/** Tells that a list has nothing in it. */
export const emptyMark = (text: string, props: Props) =>
  box(
    'boxEmpty',
    { width: 400, height: 60, visible: false, ...props },
    frame('strip', { width: 400, height: 60 }),
    label(text, { y: 17, width: 400, align: 'center', fontSize: 26, color: '#e8d6a4' }),
  );
