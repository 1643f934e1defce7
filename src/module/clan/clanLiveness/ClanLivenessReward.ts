import { all, getLang, panel, register, rows } from '../../../core/screen';
import { font } from '../../../core/text';
import { Button, Label } from '../../../engine/ui';
import type { UnionLivenessBox } from '../../../net/wire/records';
import { RewardRow } from '../../comp/feature/RewardRow';

/** What the chests hold, by the level of the clan. */
export class ClanLivenessReward extends panel({
  scene: 'ui/panel/clan/clanLiveness/ClanLivenessReward.scene',
  name: 'clanLivenessReward',
  mask: 0.6,
  dialog: true,
  controls: { txtTitle: Label, list: rows(RewardRow), ...all(Button, 'btnLeft', 'btnRight') },
}) {
  private level = 1;
  private chests: readonly UnionLivenessBox[] = [];

  override open(level: number, chests: readonly UnionLivenessBox[]) {
    this.level = level;
    this.chests = chests;
    super.open();
  }

  protected override init() {
    const { list, btnLeft, btnRight } = this.ui;
    list.renderHandler = (row: RewardRow, _index, { liveness, reward }: UnionLivenessBox) =>
      row.show({
        title: getLang('{1}贡献奖励', [font(liveness, '#508769', 22)]),
        items: reward[this.level - 1]?.rewards ?? [],
      });
    btnLeft.onClick = () => this.turn(-1);
    btnRight.onClick = () => this.turn(1);
  }

  protected override draw() {
    const { txtTitle, list } = this.ui;
    txtTitle.text = getLang('门派等级{1}', [this.level]);
    list.array = this.chests;
  }

  private turn(step: number) {
    const level = this.level + step;
    if (!this.chests[0]?.reward[level - 1]) return;
    this.level = level;
    this.redraw();
  }
}

register({ ClanLivenessReward });
