import { expect, test, vi } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { panels } from '../../../core/screen';
import { showBlank } from '../../../core/ui/testing';
import '../HeroDispatch';
import { HeroFenjiePanel } from './HeroFenjiePanel';

const { sent, bring, push } = fakeServer();

test('a hero is reborn once, for what the server says', () => {
  const reward = vi.spyOn(panels.CommonRewardPanel, 'show').mockImplementation(() => {});
  push('GC_HERO_LIST', { heroes: [{ heroUuid: 'a', name: '<b>' }] });
  const panel = showBlank(HeroFenjiePanel);
  bring('GC_HERO_CHONGSHENG_QUERY', { heroUuid: 'gone', backItem: [] });
  expect(panel.ui.txtDesc.html).toContain('重生至1级');
  bring('GC_HERO_CHONGSHENG_QUERY', {
    heroUuid: 'a',
    backItem: [
      { id: 1, color: 2 },
      { id: 2, color: 5 },
    ],
  });
  expect(panel.ui.txtDesc.html).toContain('&lt;b&gt;');
  expect(panel.ui.gridList.list.array).toMatchObject([{ id: 2 }, { id: 1 }]);
  panel.ui.btnOK.emit('click');
  panel.ui.btnOK.emit('click');
  expect(sent).toMatchObject([{ name: 'CG_HERO_CHONGSHENG', fields: { heroUuid: 'a' } }]);
  push('GC_HERO_CHONGSHENG', { heroUuid: 'a', items: [{ id: 2 }] });
  expect([reward.mock.calls.length, panel.isOpen]).toEqual([1, false]);
});
