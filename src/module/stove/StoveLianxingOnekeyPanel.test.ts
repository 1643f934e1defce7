import { expect, test } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { showBlank } from '../../core/ui/testing';
import { HeroData } from '../../data/HeroData';
import { HeroSimple } from '../../net/wire/records';
import './HeChengDispatch';
import { StoveLianxingOnekeyPanel } from './StoveLianxingOnekeyPanel';

const { bring, sent } = fakeServer();

test('whom the player has taken out stays out when the list comes again', () => {
  HeroData.initHero([1, 2].map((id) => Object.assign(new HeroSimple(), { id, heroUuid: `h${id}`, bagIndex: id })));
  const panel = showBlank(StoveLianxingOnekeyPanel);
  const told = { list: [{ heroUuid: 'h1' }, { heroUuid: 'h2' }] };
  bring('GC_HECHENG_HERO_ONEKEY_QUERY', told);
  let tick = () => {};
  const cell = { setData: (_row: object, _isTicked: boolean, onTick: () => void) => (tick = onTick) };
  panel.ui.list.renderHandler!(cell as never, 0, panel.ui.list.array[0]);
  tick();
  bring('GC_HECHENG_HERO_ONEKEY_QUERY', told);
  sent.length = 0;
  panel.ui.btnDo.emit('click');
  expect(sent).toMatchObject([{ name: 'CG_HECHENG_HERO_ONEKEY_DO', fields: { indexes: [2] } }]);
});
