import { expect, test } from 'vitest';
import { surplus } from './budget';

const file = (name: string, bytes: number, lastUse: number) => ({ name, bytes, lastUse });

test('the longest unused go until the rest fits; what is held stays and counts', () => {
  const files = [
    file('new', 30, 90),
    file('old', 30, 10),
    file('older', 30, 5),
    file('held', 30, 1),
    file('gone', 0, 0),
  ];
  const goes = (budget: number) => surplus(files, budget, ({ name }) => name === 'held').map(({ name }) => name);
  expect(goes(120)).toEqual([]);
  expect(goes(119)).toEqual(['older']);
  expect(goes(60)).toEqual(['older', 'old']);
  expect(goes(0)).toEqual(['older', 'old', 'new']);
});
