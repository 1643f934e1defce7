import type { List } from '../../src/engine/controls/List';
import { element, type Props, script, withProps } from '../../src/engine/scene/builder';
import type { SceneEntry } from '../../src/engine/scene/format';
import { box, image, list } from './frames';

// What shows heroes in a scene. A panel names the class in its `controls`.

/** A head of 130 x 140, for a `HeroHead`. */
export function head(props: Props) {
  return box({ runtime: 'module/comp/head/HeroHead', width: 130, height: 140, ...props });
}

/** What lies under a head with a health bar. */
export const health = [
  image('ui/com/common/sjtj_progressbg_shuju.png', { var: 'jinduDi', x: 10, y: 129, width: 110 }),
  image('ui/com/common/sjtj_progress_jiaxue.png', { var: 'jindu', x: 10, y: 129, width: 110, sizeGrid: '0,15,0,15' }),
];

/** A head of 130 x 146 with a health bar, for a `HeroHeadBlood`. */
export function healthHead(props: Props = {}) {
  const look = { width: 130, height: 146, ...props };
  return box(look, head({ var: 'herohead' }), ...health, script('module/comp/head/HeroHeadBlood'));
}

/** Heads side by side, as many as there can be heroes, for a `HeroTeam`. */
export function headRow(name: string, count: number, props: Props = {}) {
  const heads = Array.from({ length: count }, (_, index) => head({ x: index * 130 }));
  return box({ var: name, width: count * 130, height: 140, ...props }, ...heads, script('module/comp/head/HeroTeam'));
}

/** A list of heads that scrolls, for a `HeroHeadList`. */
export function headList(name: string, props: Props<List> = {}) {
  const look: Props<List> = { var: name, spaceX: 10, spaceY: 6 };
  return list({ ...look, ...props }, head({}), script('module/comp/head/HeroHeadList'));
}

/** The same with health bars, for a `HeroHeadListBlood`. */
export function healthList(name: string, props: Props<List> = {}) {
  return list({ var: name, ...props }, healthHead(), script('module/comp/head/HeroHeadListBlood'));
}

/** What narrows such a list down to a camp. Its buttons lie in the lower half of its 197 pixels. */
export function camps(name: string, props: Props = {}) {
  return box({ var: name, runtime: 'module/comp/camp/CampSelect', height: 197, ...props });
}

/** A list of cards of 200 x 366 that scrolls, for a `HeroCardList`. */
export function cardList(name: string, props: Props<List> = {}) {
  const card = box({ runtime: 'module/comp/card/HeroCard', width: 200, height: 366, pivotX: 100, pivotY: 183 });
  return list({ var: name, spaceX: 14, spaceY: 14, ...props }, card, script('module/comp/card/HeroCardList'));
}

/** Lines that compare attributes, 30 pixels each, for an `AttrUp`. */
export function attrLines(name: string, props: Props, onDark = false) {
  const lines = box({ var: name, runtime: 'module/comp/attrUp/AttrUp', width: 440, ...props });
  return withProps(lines, { onDark });
}

/** A round button with its text below. */
export const round = (name: string, text: string, picture: string, x: number, y: number, ...child: SceneEntry[]) =>
  element(
    'Button',
    {
      var: name,
      skin: `ui/com/hero/${picture}.png`,
      label: text,
      labelSize: 20,
      labelColors: '#fff3d6',
      labelStroke: 3,
      labelStrokeColor: '#4a2c18',
      labelPadding: '62,-10,-24,-10',
      x,
      y,
      width: 60,
      height: 60,
    },
    ...child,
    script('module/comp/base/ScaleButton'),
  );
