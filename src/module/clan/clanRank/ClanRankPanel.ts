import { all, getLang, panel, register, rows } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, Label } from '../../../engine/ui';
import type { UnionBossRankEntry, UnionWarRankEntry } from '../../../net/wire/records';
import { FigureView } from '../../comp/role/FigureView';
import { type ClanRanked, ClanRankItem } from './ClanRankItem';

/** Who of the clan has done most: in its trial, or in its war. */
export class ClanRankPanel extends panel({
  scene: 'ui/panel/clan/clanRank/ClanRankPanel.scene',
  res: ['ui/com/clanRank.atlas'],
  name: 'clanRankPanel',
  full: true,
  loading: true,
  controls: {
    list: rows(ClanRankItem),
    mine: ClanRankItem,
    figure: FigureView,
    ...all(Label, 'txtName', 'txtPower'),
    btnBack: Button,
  },
}) {
  private entries: readonly ClanRanked[] = [];
  private own: ClanRanked | undefined;

  GC_UNION_WAR_RANK(entries: readonly UnionWarRankEntry[], own: UnionWarRankEntry) {
    this.take(entries, own);
  }

  GC_UNION_BOSS_RANK_QUERY(
    _unused: number,
    _unused2: number,
    entries: readonly UnionBossRankEntry[],
    own: UnionBossRankEntry,
  ) {
    this.take(entries, own);
  }

  protected override init() {
    const { list, btnBack } = this.ui;
    list.renderHandler = (row: ClanRankItem, _index, entry: ClanRanked) => row.setData(entry);
    btnBack.onClick = () => this.close();
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    const { ui, entries, own } = this;
    const first = entries[0]?.roleBase;
    ui.list.array = entries;
    if (own) ui.mine.setMyData(own);
    ui.figure.show(first ? { body: first.body, mirrored: true, companion: first.tuTengBody } : null);
    set(ui.txtName, { raw: true, fit: true, text: first?.name ?? getLang('虚位以待') });
    ui.txtPower.text = first ? getLang('战力：{1}', [txtNum(first.zhandouli)]) : '';
  }

  private take(entries: readonly ClanRanked[], own: ClanRanked) {
    this.entries = entries;
    this.own = own;
  }
}

register({ ClanRankPanel });
