/*
 * Lists the tiers of extra attributes in a popup, one row of two lines for each tier.
 */
import { image, ink, label, list, part, popup } from '../../../../frames';
import { upTo } from '../../../../hints';

/**
 * Leaves 26 free on both sides of the 560-wide row.
 */
const line = { x: 26, width: 508, height: 32, valign: 'middle', fit: true } as const;

const tier = part(
  560,
  92,
  image('ui/com/common/cm_bg_yulan_1.png', { name: 'imgBg', width: 560, height: 92, sizeGrid: '24,24,24,24' }),
  upTo('强化等级达到100', label('', { name: 'txtNeed', y: 12, ...line, fontSize: 24, color: ink.title })),
  upTo('属性加成：暴击伤害+12.5% ', label('', { name: 'txtAttrs', y: 48, ...line })),
);

/**
 * Rows step by 92 + 8 = 100, so a height of 670 shows six whole rows and part of a seventh.
 */
export const scene = popup(
  { width: 660, height: 820, title: '额外属性' },
  list({ var: 'list', x: 50, y: 100, width: 560, height: 670, spaceY: 8, repeatX: 1 }, tier),
);
