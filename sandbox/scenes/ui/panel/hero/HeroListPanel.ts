/*
 * Builds the hero page as static scene data: a row of three tabs, a window frame, and three
 * full-size boxes handed to inOnePlace as alternatives for the same area. The boxes follow the tab
 * order: hero cards, book, bonds. Only the first starts visible, which suits the first tab. Small
 * factories supply repeated pieces (tab, foot link, bond row), and nodes with a var name are the
 * handles for code that fills or toggles them.
 */
import { element, script } from '../../../../../src/engine/scene/builder';
import { box, brush, button, frame, image, ink, label, list, page, pale } from '../../../frames';
import { camps, cardList } from '../../../heroes';
import { inOnePlace, upTo } from '../../../hints';
import { emptyMark } from '../../../rewards';

/**
 * Hidden at the start, so a dot shows only once something turns it on; y -6 lifts it slightly over
 * the parent's top edge.
 */
const redDot = (name: string, x: number) =>
  image('ui/com/common/cm_icon_hongdian.png', { var: name, x, y: -6, visible: false });

/**
 * Tabs stand 168 apart and are 164 wide, leaving a gap of 4: indexes 0, 1 and 2 land at x 0, 168
 * and 336. All three dots share the name red, so a dot has to be told apart by its tab.
 */
const tab = (text: string, index: number) => {
  const look = { label: text, labelFont: brush, labelSize: 30, x: index * 168, width: 164, height: 62 };
  return element('Button', look, redDot('red', 136));
};

/** A small button at the foot of the page, with its red dot. */
const link = (name: string, text: string, x: number, red?: string) => {
  const made = button(name, text, { x, bottom: 140, width: 150, height: 58 }, { small: true, color: 'green' });
  // Copies the button with its existing children first and the dot last, so the dot is drawn over
  // them. The fallback to an empty list covers a button that has no child, and without a red name,
  // as for btnGroup, no dot is added.
  return { ...made, child: [...(made.child ?? []), ...(red ? [redDot(red, 128)] : [])] };
};

/**
 * Order matters here: the tip frame comes first and imgBg covers it at the same size once it has a
 * skin, while texts, button and dot follow so the picture can't hide them.
 */
const bond = box(
  { width: 640, height: 170 },
  // Until the picture is there.
  frame('tip', { width: 640, height: 170 }),
  image('', { var: 'imgBg', width: 640, height: 170 }),
  upTo('群', label('', { var: 'txtName1', x: 40, y: 40, font: brush, fontSize: 64, color: '#f7ecd0', stroke: 4 })),
  label('', {
    var: 'txtName2',
    x: 112,
    y: 66,
    width: 330,
    fit: true,
    font: brush,
    fontSize: 38,
    color: '#f7ecd0',
    stroke: 4,
  }),
  label('', { var: 'txtLv', x: 40, y: 118, fontSize: 24, color: pale.title, stroke: 3 }),
  button('btnView', '查看属性', { x: 470, y: 56, width: 150, height: 58 }, { small: true }),
  redDot('red', 616),
);

/**
 * Zero on all four edges stretches a box over its parent. As such boxes lie over other nodes,
 * mouseThrough keeps their bare areas from swallowing clicks.
 */
const whole = { left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true };

/**
 * Bottom offsets in boxHeroes stack upwards: links fill 140 to 198, the note starts at 206 and the
 * card list ends at 240. Raising one of these means moving those above it.
 */
export const scene = page(
  {},
  box({ var: 'tab', x: 24, y: 118, height: 62 }, ...['英雄', '图鉴', '羁绊'].map(tab), script('module/comp/base/Tab')),
  frame('window', { left: 0, right: 0, top: 168, bottom: 112 }),
  ...inOnePlace(
    box(
      { var: 'boxHeroes', ...whole },
      ...inOnePlace(
        cardList('list', { centerX: 0, width: 628, top: 296, bottom: 240 }),
        emptyMark('boxEmpty', { centerX: 0, centerY: -40 }, '空空如也~~'),
      ),
      box({ var: 'boxCap', right: 40, top: 130, width: 120, height: 30, visible: false }, label('', { var: 'txtCap' })),
      label('等级排第六的英雄，将与其他英雄共享等级', { centerX: 0, bottom: 206, fontSize: 20, color: ink.faint }),
      link('btnGroup', '布阵 >', 45),
      link('btnRecommend', '推荐阵容', 205, 'redRecommend'),
      link('btnZhuZhen', '助阵', 365, 'redZhuZhen'),
      link('btnSkin', '幻化', 525, 'redSkin'),
    ),
    box(
      { var: 'boxBook', ...whole, visible: false },
      element(
        'Panel',
        { var: 'book', centerX: 0, width: 628, top: 296, bottom: 216 },
        ...inOnePlace(
          ...['book6', 'book5', 'book4'].map((name) =>
            box({ var: name, runtime: 'module/hero/book/HeroBookItem', width: 628 }),
          ),
        ),
      ),
      button('btnAttr', '属性总览', { centerX: 0, bottom: 140, width: 150, height: 58 }, { small: true }),
    ),
    box(
      { var: 'boxBonds', ...whole, visible: false },
      list({ var: 'bonds', centerX: 0, width: 640, top: 222, bottom: 156, spaceY: 14, repeatX: 1 }, bond),
    ),
  ),
  camps('camps', { x: 13, y: 96 }),
);
