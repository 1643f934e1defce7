import { expect, test } from 'vitest';
import { fakeServer } from '../../../protocol/fakeServer';
import { CommonUpType } from '../../core/tables/CommonUpType';
import '../../core/ui/testing';
import { asPartOf, presses } from '../../engine/presses';
import { MsgSender } from '../../net/MsgSender';
import { routes } from '../../net/routes';
import { HeroSkinDetail } from '../../net/wire/records';
import { CommonUpPanel } from './CommonUpPanel';

const { push } = fakeServer();
const celebration = CommonUpPanel.getInstance();
routes({ GC_MAIL_DEL: () => celebration.open(CommonUpType.SKIN_EQUIP, new HeroSkinDetail()) });

test('who has gone elsewhere before the answer is not called back to celebrate', () => {
  const ask = () => asPartOf(++presses.count, () => MsgSender.CG_MAIL_DEL('a'), true);
  ask();
  presses.moved = ++presses.count;
  push('GC_MAIL_DEL', {});
  expect(celebration.isOpen).toBe(false);
  ask();
  push('GC_MAIL_DEL', {});
  expect(celebration.isOpen).toBe(true);
});
