import { panel, register, rows } from '../../../core/screen';
import type { UnionWarMatchInfo } from '../../../net/wire/records';
import { ClanBattleListItem } from './ClanBattleListItem';

/** Which clans fight each other this time. */
export class ClanBattleListPanel extends panel({
  scene: 'ui/panel/clan/clanBattle/ClanBattleListPanel.scene',
  res: ['ui/com/clanBattle.atlas'],
  name: 'clanBattleListPanel',
  mask: 0.6,
  dialog: true,
  controls: { mine: ClanBattleListItem, list: rows(ClanBattleListItem) },
}) {
  private matches: readonly UnionWarMatchInfo[] = [];
  private own: UnionWarMatchInfo | null = null;

  GC_UNION_WAR_MATCH(matches: readonly UnionWarMatchInfo[], own: UnionWarMatchInfo | null) {
    this.matches = matches;
    this.own = own;
  }

  protected override init() {
    this.ui.list.renderHandler = (row: ClanBattleListItem, _index, match: UnionWarMatchInfo) => row.setData(match);
  }

  protected override draw() {
    const { mine, list } = this.ui;
    mine.visible = this.own !== null;
    if (this.own) mine.setData(this.own);
    list.array = this.matches;
  }
}

register({ ClanBattleListPanel });
