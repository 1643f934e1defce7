import { onFreshLogin } from '../../../data/freshLogin';
import type { ZhutiankingSaiqiancaiInfo } from '../../../net/wire/records';

/** What the screens of the contest share. */
export class ZhuTianState {
  /** What the player has guessed, and what came out. */
  static guesses: ZhutiankingSaiqiancaiInfo | undefined;
  /** Bit 1 calls to the guesses, bit 2 to the hall. */
  static redBits = 0;
}

onFreshLogin(() => {
  ZhuTianState.guesses = undefined;
  ZhuTianState.redBits = 0;
});
