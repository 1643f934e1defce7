import { beforeEach, describe, expect, test } from 'vitest';
import { fakeServer } from '../../../../protocol/fakeServer';
import { showBlank } from '../../../core/ui/testing';
import {
  RoleBase,
  ZhutiankingGroupInfo,
  ZhutiankingSaiqiancaiInfo,
  ZhutiankingSaiqiancaiKing,
} from '../../../net/wire/records';
import './ZhuTianDispatch';
import { ZhuTianGuessDialog, zonesByFavour } from './ZhuTianGuessDialog';
import { ZhuTianState } from './ZhuTianState';
import { guessesOf } from './ZhuTianTab2';
import { boardOf } from './ZhuTianTab3';
import { scoreOf, serversOf } from './zhutianRules';

const { push, bring } = fakeServer();
const player = (uuid: string, zhandouli = 0) => Object.assign(new RoleBase(), { uuid, zhandouli });

test.each([
  [[1, 1], '2:0'],
  [[1, 2, 1], '2:1'],
  [[1, 2, 0], '1:1'],
])('bouts %j make %s', (results, score) => {
  expect(scoreOf(results)).toBe(score);
});

test('a zone is called by its two servers', () => {
  expect(serversOf([1005, 2012])).toBe('[s.5]-[s.12]');
  expect(serversOf([1005, 2012], '-')).toBe('[s.5-s.12]');
});

test('the best come first, and a short board has room for four more', () => {
  const rows = boardOf([{ jiFen: 3 }, { jiFen: 7 }], ({ jiFen }) => ({ rank: 0, value: jiFen }));
  expect(rows.map(({ rank, value }) => [rank, value])).toEqual([
    [1, 7],
    [2, 3],
    [3, undefined],
    [4, undefined],
    [5, undefined],
    [6, undefined],
  ]);
});

describe('guesses', () => {
  const zone = (group: number, jingCaiCnt: number, ...powers: number[]) =>
    Object.assign(new ZhutiankingGroupInfo(), {
      ...{ group, jingCaiCnt, svrIndex: [group, group + 1] },
      roles: powers.map((power) => player(`${group}-${power}`, power)),
    });

  test('of zones that as many have picked the strongest comes first, or the weakest, but the own one before all', () => {
    const zones = [zone(1, 5, 10), zone(2, 5, 30), zone(3, 9, 1), zone(4, 0, 1)];
    const order = (type: number) => [...zones].sort(zonesByFavour(type, 4)).map(({ group }) => group);
    expect([order(2), order(3)]).toEqual([
      [4, 3, 2, 1],
      [4, 3, 1, 2],
    ]);
  });

  test('verdicts need both; a question that was skipped has none', () => {
    const pick = (group: number, uuid: string) =>
      Object.assign(new ZhutiankingSaiqiancaiKing(), { group, svrIndex: [1005, 2012], roleBase: player(uuid) });
    const info = Object.assign(new ZhutiankingSaiqiancaiInfo(), {
      ...{ myKing: pick(0, 'ann'), realKing: pick(0, 'bob'), myKingGroup: pick(2, 'x'), realKingGroup: pick(2, 'y') },
      ...{ myLoseGroup: null, realLoseGroup: pick(3, 'z') },
    });
    const guesses = guessesOf(info, true);
    expect(guesses.map(({ isRight }) => isRight)).toEqual([false, true, undefined]);
    expect(guesses.map(({ red }) => red)).toEqual([false, false, true]);
    expect(guesses[1].names).toEqual(['[s.5]-[s.12]', '[s.5]-[s.12]']);
  });

  describe('in the dialog', () => {
    const dialog = showBlank(ZhuTianGuessDialog);
    beforeEach(() => {
      ZhuTianState.guesses = undefined;
      bring('GC_ZHUTIANKING_SAIQIANCAI_VIEW', {
        ...{ type: 2, kingData: [], myKingUuid: '', myChosenGroup: 0 },
        groupData: [zone(1, 0, 10, 30), zone(2, 0, 5)],
      });
    });

    test('a zone takes its servers and its strongest player along, and nothing of the one picked before', () => {
      push('GC_ZHUTIANKING_SAIQIANCAI_DO', { type: 2, myKingUuid: '', myChosenGroup: 2 });
      push('GC_ZHUTIANKING_SAIQIANCAI_DO', { type: 2, myKingUuid: '', myChosenGroup: 1 });
      expect(dialog.isOpen).toBe(true);
      expect(ZhuTianState.guesses).toMatchObject({
        myKingGroup: { group: 1, svrIndex: [1, 2], roleBase: { uuid: '1-30' } },
      });
    });
  });
});
