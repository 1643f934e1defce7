import { expect, test } from 'vitest';
import { blankWidget } from '../../../core/ui/testing';
import { set } from '../../../engine/set';
import { TierRow, withMedal } from './TierRow';

const ranks = { min: 1001, max: 2000, items: [] };

test.each([
  ['txtSeal', withMedal(ranks, 5)],
  ['txtText', { ...ranks, text: '1001-2000' }],
] as const)('ranks of many figures are told whole: %s', (name, tier) => {
  const row = blankWidget(TierRow);
  const text = set(row.ui[name], { width: 104, fontSize: 36 });
  row.show(tier);
  expect(text.layout.texts.map((part) => part.text).join('')).toBe('1001-2000');
  expect(text.layout.width).toBeLessThanOrEqual(104);
});
