import { Global } from '../../../core/Global';
import { panel, register, rows } from '../../../core/screen';
import { MsgSender } from '../../../net/MsgSender';
import type { HwFacebookInfo } from '../../../net/wire/records';
import { showGoals } from '../../comp/feature/goals';
import { RewardRow } from '../../comp/feature/RewardRow';
import { isSafe } from '../offered';
import { PlatformData } from '../PlatformData';

/** Rewards for players who tell their friends of the game. */
export class FBShare extends panel({
  scene: 'ui/panel/channel/FBShare.scene',
  mask: 0.6,
  dialog: true,
  controls: { list: rows(RewardRow) },
}) {
  private shares: readonly HwFacebookInfo[] = [];

  GC_HW_FACEBOOK_QUERY(shares: readonly HwFacebookInfo[]) {
    this.shares = shares;
  }

  /** It may have come by itself, and sharing leads out of the game, where connections end. */
  override askAgain() {
    MsgSender.CG_HW_FACEBOOK_QUERY();
  }

  protected override draw() {
    const goals = this.shares.map(({ id, desc, items, status }) => ({
      key: id,
      text: desc,
      items,
      state: status,
    }));
    showGoals(this.ui.list, goals, {
      claim: (id) => MsgSender.CG_HW_FACEBOOK_GET(id),
      answer: 'GC_HW_FACEBOOK_QUERY',
      go: ({ key }) => this.share(key),
    });
  }

  /** What is shared is the address that goes with it, or the game's own. */
  private share(id: number) {
    const code = this.shares.find((one) => one.id === id)?.code ?? '';
    const link = isSafe(code) ? code : Global.GLOBAL_ENTRY_DOMAIN;
    PlatformData.cur.fbShare(link, '', () => MsgSender.CG_HW_FACEBOOK_FINISH(code));
  }
}

register({ FBShare });
