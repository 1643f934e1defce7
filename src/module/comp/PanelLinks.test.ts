import { expect, test } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { Button } from '../../engine/ui';
import { PanelLinks } from './PanelLinks';
import '../../core/ui/RulePanel';

test('each button of the table asks for its panel', () => {
  const { sent } = fakeServer();
  const ui = { btnShop: new Button(), btnRank: new Button(), btnPass: new Button(), btnRule: new Button() };
  PanelLinks.bind(ui, {
    btnShop: PanelLinks.toShop(25),
    btnRank: PanelLinks.toBoard(118),
    btnPass: PanelLinks.toPass(21),
    btnRule: PanelLinks.toRules(237),
  });
  for (const button of Object.values(ui)) button.emit('click');
  expect(sent.map(({ name, fields }) => [name, ...Object.values(fields)])).toEqual([
    ['CG_PANEL_OPEN', 1017, '25', 0],
    ['CG_BILLBOARD_QUERY', 118, 1, 0],
    ['CG_TOWER_KING_QUERY', 21],
    ['CG_HELP_MISC_QUERY', 237],
  ]);
});
