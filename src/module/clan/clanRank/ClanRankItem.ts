import { Global } from '../../../core/Global';
import { Area, all, getLang, Picture, widget } from '../../../core/screen';
import { txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { Image, Label } from '../../../engine/ui';
import { UnionBossRankEntry, type UnionWarRankEntry } from '../../../net/wire/records';
import { Grids } from '../../comp/grid/Grids';
import { RoleHead } from '../../comp/role/RoleHead';

export type ClanRanked = UnionBossRankEntry | UnionWarRankEntry;

const MEDALS = 3;
const FIRST_Y = 26;
const MEDAL_Y = 31;
const SLOTS = 0.6;
const OWN_RANK = '#89663c';

/** A member's place among those of his clan, and what it brings. */
export class ClanRankItem extends widget({
  scene: 'ui/panel/clan/clanRank/ClanRankItem.scene',
  controls: {
    imgRank: Picture,
    imgBg: Image,
    ...all(Label, 'txtRank', 'txtName', 'txtValue'),
    head: RoleHead,
    imgNobody: Area,
    grids: Grids,
  },
}) {
  private entry: ClanRanked | undefined;
  private isOwn = false;

  setData(entry: ClanRanked) {
    this.entry = entry;
    this.isOwn = false;
    this.redraw();
  }

  /** The player's own place. */
  setMyData(entry: ClanRanked) {
    this.entry = entry;
    this.isOwn = true;
    this.redraw();
  }

  protected override draw() {
    const { ui, entry, isOwn } = this;
    if (!entry) return;
    const { rank, roleBase: role, items } = entry;
    const hasMedal = rank >= 1 && rank <= MEDALS;
    const look = hasMedal ? rank : MEDALS + 1;
    ui.imgBg.skin = isOwn ? '' : `ui/com/clanRank/qy_frame_${look}.png`;
    set(ui.imgRank, {
      skin: isOwn ? 'ui/com/common/p_icon_ziji.png' : `ui/com/clanRank/p_icon_${look}.png`,
      y: rank === 1 && !isOwn ? FIRST_Y : MEDAL_Y,
      visible: rank > 0,
    });
    const hasNumber = isOwn || !hasMedal;
    ui.txtRank.font = rank ? Global.font2 : '';
    if (isOwn) ui.txtRank.color = OWN_RANK;
    set(ui.txtRank, { text: rank ? String(rank) : getLang('未上榜'), visible: hasNumber, fontSize: rank ? 30 : 22 });
    ui.head.data = role;
    ui.head.visible = role !== null;
    ui.imgNobody.visible = role === null;
    set(ui.txtName, { raw: true, fit: true, text: role?.name ?? getLang('虚位以待') });
    ui.txtValue.text = role ? scoreOf(entry) : '';
    ui.grids.data = items;
    ui.grids.owner.setScale(SLOTS);
  }
}

const scoreOf = (entry: ClanRanked) =>
  entry instanceof UnionBossRankEntry
    ? getLang('输出：{1}', [txtNum(entry.hurt)])
    : getLang('战绩：{1}', [entry.jifen]);
