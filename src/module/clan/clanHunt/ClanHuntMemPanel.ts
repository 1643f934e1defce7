import { panel, register, rows } from '../../../core/screen';
import { RoleData } from '../../../data/RoleData';
import type { UnionHuntInfo } from '../../../net/wire/records';
import { ClanHuntMemItem } from './ClanHuntMemItem';
import { pairsOf } from './huntRules';

/** The hunters of both clans, side by side. */
export class ClanHuntMemPanel extends panel({
  scene: 'ui/panel/clan/clanHunt/ClanHuntMemPanel.scene',
  res: ['ui/com/clanHunt.atlas'],
  name: 'clanHuntMemPanel',
  mask: 0.6,
  dialog: true,
  controls: { list: rows(ClanHuntMemItem), mine: ClanHuntMemItem },
}) {
  private info: UnionHuntInfo | undefined;

  GC_UNION_HUNT_QUERY(info: UnionHuntInfo) {
    this.info = info;
  }

  protected override init() {
    this.ui.list.renderHandler = (row: ClanHuntMemItem, _index, pair: ReturnType<typeof pairsOf>[number]) =>
      row.setData(pair, this.most);
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    const { info, most } = this;
    if (!info) return;
    const pairs = pairsOf(info.atkMembers, info.defMembers);
    this.ui.list.array = pairs;
    const mine = pairs.find(({ own }) => own?.roleBase.uuid === RoleData.data?.uuid);
    const rank = mine?.own?.rank ?? 0;
    this.ui.mine.setData({ own: mine?.own, other: mine?.other, rank }, most, true);
  }

  private get most() {
    return Math.max(this.info?.atkMaxHurt ?? 0, this.info?.defMaxHurt ?? 0);
  }
}

register({ ClanHuntMemPanel });
