import { expect, test, vi } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { type Panels, panels, register } from '../../core/panel';
import { install } from '../../net/install';
import './MmoDispatch';

test('messages reach the room while there is one, and then nobody', () => {
  const { push } = fakeServer();
  install({ panel: (name) => panels[name as keyof Panels] });
  const move = vi.fn();
  let room: object | undefined = { GC_MMO_OBJ_MOVE: move };
  register({ MmoRoom: { getInstance: () => room } });

  push('GC_MMO_OBJ_MOVE');
  room = undefined;
  expect(() => push('GC_MMO_OBJ_MOVE')).not.toThrow();
  expect(move).toHaveBeenCalledOnce();
});
