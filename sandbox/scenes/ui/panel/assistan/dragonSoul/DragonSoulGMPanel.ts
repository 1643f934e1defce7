/*
 * Builds the resonance popup: the present tier and a progress bar on top, and a scrolling list of
 * tiers below. Labels that change are given a sample of a long text beside their node. The fields
 * of a row have names instead of vars, because the row is a template that the list repeats.
 */
import { bar, brush, frame, html, image, label, list, part, popup } from '../../../../frames';
import { upTo } from '../../../../hints';
import { box, heading } from '../../../../souls';

/**
 * Shared by the bar and the label on it, so moving one moves the other.
 */
const progress = { x: 98, y: 200, width: 503, height: 24 };
/**
 * Starts right of the tier field, which ends at 106, and stops at 570, inside the 600-wide row.
 */
const line = { x: 130, width: 440, height: 34, valign: 'middle', fit: true } as const;

/**
 * The two spreads in a label form a single props object. Their keys do not overlap, so their order
 * has no effect.
 */
const tier = part(
  600,
  104,
  image('ui/com/assistan/dragonSoul/frame_leibiao2.png', {
    ...{ name: 'imgBg', width: 600, height: 104, sizeGrid: '24,24,24,24' },
  }),
  frame('field', { x: 28, y: 24, width: 78, height: 56 }),
  upTo(
    '10',
    label('', {
      ...{ name: 'txtTier', x: 28, y: 24, width: 78, height: 56, align: 'center', valign: 'middle' },
      ...{ font: brush, fontSize: 36 },
    }),
  ),
  upTo('条件：8件龙魂强化至100级', label('', { name: 'txtNeed', y: 16, ...line })),
  upTo('加成：龙魂强化加成+12.5%', label('', { name: 'txtBonus', y: 54, ...line })),
);

/**
 * The progress text sets y and height after the spread, so they win over the bar's. It runs from
 * 197 to 227 around a bar from 200 to 224, which keeps both on the same middle line.
 */
export const scene = popup(
  { width: 700, height: 960, title: '龙魂共鸣' },
  heading('当前共鸣', { y: 92, width: 700, align: 'center', fontSize: 26 }),
  box(
    '',
    { x: 290, y: 130, width: 120, height: 60 },
    frame('field', { width: 120, height: 60 }),
    upTo(
      '10',
      label('', {
        ...{ var: 'txtNow', width: 120, height: 60, align: 'center', valign: 'middle' },
        ...{ font: brush, fontSize: 40, color: '#f4e9c7' },
      }),
    ),
  ),
  ...bar('imgBar', progress),
  upTo(
    '8/8',
    label('', {
      ...{ var: 'txtProgress', ...progress, y: progress.y - 3, height: 30, align: 'center', valign: 'middle' },
      ...{ fontSize: 20, color: '#fff6dc', stroke: 2, strokeColor: '#4a3a2a' },
    }),
  ),
  frame('strip', { x: 14, y: 238, width: 673, height: 44 }),
  upTo('8个龙魂强化等级达到100级以上激活龙魂共鸣10阶', html({ var: 'txtDesc', x: 14, y: 248, align: 'center' })),
  list({ var: 'list', x: 50, y: 296, width: 600, height: 614, spaceY: 8, repeatX: 1 }, tier),
);
