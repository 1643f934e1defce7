import { beforeEach, expect, test, vi } from 'vitest';
import type { Given } from '../../../../protocol/codec';
import { fakeServer } from '../../../../protocol/fakeServer';
import { Alert } from '../../../core/ui/Alert';
import { FloatTip } from '../../../core/ui/FloatTip';
import { showBlank, tap } from '../../../core/ui/testing';
import { RoleData } from '../../../data/RoleData';
import { frame } from '../../../engine/frame';
import { RoleBase, type ThroneInfo } from '../../../net/wire/records';
import '../../combat/ready/CombatReady';
import './ThroneDispatch';
import { ZddDetailPanel } from './ZddDetailPanel';
import { ZddHufaDetailDialog } from './ZddHufaDetailDialog';
import { ZddHufaSubDialog } from './ZddHufaSubDialog';
import { ZddPanel } from './ZddPanel';

const { sent, push, said } = fakeServer();
vi.spyOn(console, 'warn').mockImplementation(() => {});
const tip = vi.spyOn(FloatTip, 'add').mockImplementation(() => {});

RoleData.data = Object.assign(new RoleBase(), { uuid: 'me' });
const page = showBlank(ZddPanel);
const { seat1, seat2, seat3 } = page.ui;

/** Seats with these holders, each with a protector and one place more. */
function tell(...owners: string[]) {
  const list = owners.map(
    (ownerUuid, index): Given<ThroneInfo> => ({
      ...{ id: index + 1, ownerUuid, name: ownerUuid, body: 0, state: 1, hufaCnt: 2, chenghaoIcon: 0, tuTengBody: 0 },
      hufaList: ownerUuid ? [{ uuid: `p${index}`, name: `p${index}` }] : [],
    }),
  );
  push('GC_THRONE_QUERY', { list, ranks: [], isRed: 0, applyID: owners.includes('me') ? 1 : 0 });
  frame.tick();
}

beforeEach(() => {
  sent.length = 0;
  tip.mockClear();
});

test('a vacant seat can be challenged and has no protectors; one hint at most calls the player', () => {
  tell('', 'ann', 'bob');
  expect([seat1, seat2].map(({ ui }) => [ui.txtName.text, ui.imgFight.visible, ui.slot1.visible])).toEqual([
    ['虚位以待', true, false],
    ['ann', true, true],
  ]);
  const hints = [seat1, seat2, seat3].flatMap(({ ui }) =>
    [ui.slot1, ui.slot2].map((slot) => slot.visible && slot.ui.imgHint.visible),
  );
  expect(hints).toEqual([false, false, false, true, false, false]);
  tell('', 'ann', 'me');
  expect([seat2.ui.slot2.ui.imgHint.visible, seat3.ui.imgFight.visible]).toEqual([false, false]);
});

test('what a free place leads to depends on who holds the seat', () => {
  const alert = showBlank(Alert, 1, '');
  tell('ann');
  tap(seat1.ui.slot2);
  tap(seat1.ui.slot1);
  expect(said()).toEqual(['CG_THRONE_HUFA_QUERY 1 ann', 'CG_THRONE_HUFA_ROLE_QUERY 1 1']);
  tell('ann', 'me');
  tap(seat1.ui.slot2);
  expect([said(), tip.mock.calls]).toEqual([[], [['您已是道台之主，无法成为他人护法']]]);
  tap(seat2.ui.slot2);
  tap(alert.ui.btnYes);
  expect(said()).toEqual(['CG_THRONE_HUFA_RECRUIT 2']);
});

test('only the holder of the seat can send its protectors away, whatever he has looked at before', () => {
  tell('ann', 'me');
  const { btnEnd } = showBlank(ZddHufaDetailDialog).ui;
  const look = (id: number, uuid: string) => {
    push('GC_THRONE_HUFA_ROLE_QUERY', { id, index: 1, hufaRoleBase: { uuid, name: uuid }, chenghao: {} });
    frame.tick();
    return btnEnd.visible && btnEnd.label;
  };
  expect([look(2, 'p1'), look(1, 'p0'), look(1, 'me')]).toEqual(['踢出护法', false, '解除关系']);
});

test('the challenge tells how often, and a new answer keeps that', () => {
  const { ckb5, btnFight, txtRank } = showBlank(ZddDetailPanel).ui;
  const answer = (myRank: number) => {
    push('GC_THRONE_DETAIL', { id: 3, owner: null, needRank: 10, myRank });
    frame.tick();
    return [txtRank.text, txtRank.color];
  };
  expect([answer(0), answer(10), answer(11)]).toEqual([
    ['未上榜', '#85847f'],
    ['10', '#508769'],
    ['11', '#974c3f'],
  ]);
  tap(ckb5);
  answer(1);
  tap(btnFight);
  expect(said()).toEqual(['CG_COMBAT_READY 54 3|5 0 0']);
});

test('two places stand in the middle, and an answer about another seat marks nothing', () => {
  const { item1, item2, item3, imgApplied } = showBlank(ZddHufaSubDialog).ui;
  push('GC_THRONE_HUFA_QUERY', { id: 2, ownerRoleBase: {}, hufaList: [], chenghao: {}, isApply: 0, hufaCnt: 2 });
  frame.tick();
  expect([item1.x, item2.x, item3.visible]).toEqual([206, 387, false]);
  const marked = [5, 2].map((id) => {
    push('GC_THRONE_HUFA_APPLY', { id });
    frame.tick();
    return imgApplied.visible;
  });
  expect(marked).toEqual([false, true]);
});
