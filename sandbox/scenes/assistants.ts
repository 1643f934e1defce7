import { element, type Props, script, withProps } from '../../src/engine/scene/builder';
import type { SceneEntry } from '../../src/engine/scene/format';
import { box, brush, frame, image, label, list, page, pale, tappable } from './frames';

// What the screens of the assistant systems share.

export const redDot = (name: string, props: Props) =>
  image('ui/com/common/cm_icon_hongdian.png', { var: name, visible: false, ...props });

const tabButtons = (labels: readonly string[], step: number, last = step) =>
  labels.map((label, index) => {
    const room = index === labels.length - 1 ? last : step;
    const look = {
      label,
      labelFont: brush,
      labelSize: label.length > 3 ? 24 : 30,
      x: index * step,
      width: room - 6,
      height: 66,
    };
    return element('Button', look, redDot('red', { x: room - 34, y: -6 }));
  });

/** Tabs at the foot of a page, between the buttons that lead back and home. */
export const footTabs = (labels: readonly string[], width = 512) =>
  box(
    { var: 'tab', x: 106, bottom: 24, width, height: 66 },
    ...tabButtons(labels, width / labels.length),
    script('module/comp/base/Tab'),
  );

/** The same for more tabs than there is room for: they scroll. The last one may be wider. */
export const tabStrip = (name: string, labels: readonly string[], step = 150, last = step) =>
  element(
    'Panel',
    { var: name, x: 106, bottom: 18, width: 512, height: 82, direction: 'horizontal' },
    box(
      { var: 'tab', y: 10, width: step * (labels.length - 1) + last, height: 66 },
      ...tabButtons(labels, step, last),
      script('module/comp/base/Tab'),
    ),
  );

export const homeButton = tappable({
  var: 'btnHome',
  skin: 'ui/com/common/cm_btn_zhuye.png',
  width: 84,
  height: 84,
  right: 10,
  bottom: 14,
});

/** The main panel of a system, for a `StateHost`. Its pages leave the lowest 112 pixels to the tabs. */
export function hostPage(tabs: readonly string[] | SceneEntry, ...content: SceneEntry[]) {
  return page(
    { back: 'btnBack' },
    box({ var: 'box', left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true }),
    'type' in tabs ? tabs : footTabs(tabs),
    homeButton,
    ...content,
  );
}

/** What the next step costs, for a `CostLine`. */
export const costLine = (name: string, props: Props) =>
  box({ var: name, runtime: 'module/assistan/CostLine', ...props });

/** Stars now and after the next step, for a `StarStep`. */
export const starStep = (name: string, props: Props) =>
  box({ var: name, runtime: 'module/assistan/StarStep', ...props });

/** Attributes now and after the next step, for an `AttrSteps`. */
export const attrSteps = (name: string, props: Props, look: { fontSize?: number; rowHeight?: number } = {}) =>
  withProps(box({ var: name, runtime: 'module/assistan/AttrSteps', ...props }), look);

/** The book of a system, for a `BookPage`: two cards side by side. */
export const bookList = list(
  { var: 'list', centerX: 0, width: 552, top: 150, bottom: 130, spaceX: 48, spaceY: 20, repeatX: 2 },
  box({ runtime: 'module/assistan/BookCard', width: 252, height: 470 }),
);

/** The title at the head of a page within a host. */
export const pageTitle = (title: string, name?: string) => [
  frame('strip', { width: 560, height: 64, centerX: 0, y: 22 }),
  label(title, { ...(name && { var: name }), y: 32, centerX: 0, font: brush, fontSize: 40, color: pale.title }),
];

export const arrowRight = (name: string, props: Props) =>
  image('client/com/common/cm_btn_jiantou_you.png', { ...(name && { var: name }), width: 44, height: 38, ...props });

/** One of two that are linked: head, stars, name and skill, one below the other. */
export function linkSide(number: 1 | 2, x: number, y = 118, hasName = true) {
  const middle = { x: x - 25, width: 180, align: 'center' } as const;
  return [
    box({ var: `pet${number}`, runtime: 'module/assistan/pet/PetGrid', width: 130, height: 140, x, y }),
    box({
      var: `stars${number}`,
      runtime: 'module/comp/star/HeroStars',
      x: x - 25,
      y: y + 138,
      width: 180,
      height: 36,
    }),
    ...(hasName ? [label('', { var: `txtName${number}`, y: y + 176, height: 28, fit: true, ...middle })] : []),
    box({
      var: `skill${number}`,
      runtime: 'module/comp/skill/Skill',
      width: 80,
      height: 80,
      x: x + 25,
      y: y + (hasName ? 210 : 184),
    }),
  ];
}
