import type { Props } from '../../src/engine/scene/builder';
import type { SceneEntry } from '../../src/engine/scene/format';
import { box, brush, button, frame, image, label, pale } from './frames';
import { inOnePlace, upTo } from './hints';

// What funds, passes and packs have in common that are paid for once.

/** Stands in the place of the price once that has been paid. */
export const boughtMark = (props: Props) =>
  box(
    { var: 'imgBought', width: 240, height: 74, ...props },
    label('已购买', {
      ...{ width: 240, height: 74, align: 'center', valign: 'middle' },
      ...{ font: brush, fontSize: 40, color: '#f0b861', stroke: 4, strokeColor: '#3a2a1c' },
    }),
  );

/** The price and, once it has been paid, the mark. */
export const priceOrMark = (props: Props) =>
  inOnePlace(
    box({ var: 'price', runtime: 'module/comp/feature/PriceButton', width: 150, height: 58, ...props }),
    boughtMark(props),
  );

/** A fund's page: what it is about, then its rewards in a window, and what it costs. */
export const fundPage = (stage: SceneEntry, ...content: SceneEntry[]) => [
  ...inOnePlace(image('res/image/cn/fund/ad2027.png', { var: 'imgAd', x: 10, width: 700, height: 320 }), stage),
  frame('window', { x: 8, width: 704, top: 326, bottom: 100 }),
  ...content,
  ...inOnePlace(button('btnBuy', '30元', { centerX: 0, bottom: 14 }), boughtMark({ centerX: 0, bottom: 14 })),
];

const heading = { align: 'center', font: brush, fontSize: 26, color: '#6b4a2b' } as const;

/** Free and paid rewards below each other, in a window that begins at `top`. */
export const passWindow = (top: number, steps: string, paid: SceneEntry) => [
  frame('window', { x: 8, width: 704, top, bottom: 100 }),
  label(steps, { x: 44, y: top + 40, width: 150, ...heading }),
  label('免费奖励', { x: 200, y: top + 40, width: 150, ...heading }),
  paid,
  image('ui/com/common/icon_suo.png', { var: 'imgLock', x: 620, y: top + 36, width: 32, height: 36 }),
  box({
    ...{ var: 'track', runtime: 'module/comp/feature/PassTrack' },
    ...{ x: 44, width: 632, top: top + 80, bottom: 144 },
  }),
];

export const paidHeading = (text: string, y: number, name?: string) =>
  upTo(text, label(text, { ...(name && { var: name }), x: 420, y, width: 190, fit: true, ...heading }));

/** A hero beside what he is called. */
export const heroStage = (y: number) => [
  box({ var: 'figure', runtime: 'module/comp/role/FigureView', x: 360, y, scaleX: 0.68, scaleY: 0.68 }),
  frame('strip', { x: 180, y: y + 16, width: 360, height: 60 }),
  image('ui/cn/common/cm_type2.png', { var: 'imgCamp', x: 250, y: y + 22, width: 48, height: 48 }),
  upTo(
    '九尾灵狐',
    label('', {
      var: 'txtName',
      x: 310,
      y: y + 28,
      width: 190,
      font: brush,
      fontSize: 34,
      color: pale.title,
      fit: true,
    }),
  ),
];
