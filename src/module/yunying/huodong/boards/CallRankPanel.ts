import { attach } from '../../../../core/Attach';
import { countDown } from '../../../../core/Countdown';
import { lastIndexOf } from '../../../../core/lists';
import { all, getLang, once, panel, register, rows, several } from '../../../../core/screen';
import { PanelId } from '../../../../core/tables/PanelId';
import { font, greenColor } from '../../../../core/text';
import { RoleData } from '../../../../data/RoleData';
import { Button, HtmlText, Image, Label } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { AbsBoardInfo } from '../../../../net/wire/records';
import { Tab } from '../../../comp/base/Tab';
import { PlayerStand } from '../../../comp/contest/PlayerStand';
import { Grids } from '../../../comp/grid/Grids';
import { RankRow } from '../../../comp/rank/RankRow';
import { TabHost } from '../../../comp/tabs/TabHost';
import { type BoardTier, BoardTierRow } from './BoardTierRow';
import { tierOf } from './boardRules';

const FOLDER = 'ui/com/huodong/callRank';
/** The emblems of the servers on the podium. */
const emblems = [1, 2, 4];
/** Beside whoever stands there. */
const MEDAL = { x: 0, y: 0, width: 56, height: 57 };

/** The ranking of an event: who leads, what the ranks get, and how the player stands. */
export class CallRankPanel extends panel({
  scene: 'ui/panel/yunying/huodong/callRank/CallRankPanel.scene',
  mask: 0.6,
  controls: {
    ...all(PlayerStand, 'stand1', 'stand2', 'stand3'),
    ...all(Button, 'btnList', 'btnBack'),
    imgBg: Image,
    txtRules: HtmlText,
    txtTime: Label,
    tab: several(2, Tab),
    list: rows(BoardTierRow),
    own: RankRow,
    ownItems: Grids,
  },
}) {
  private info!: AbsBoardInfo;
  private end = 0;
  private tabs!: TabHost;

  GC_ABS_BOARD_QUERY(info: AbsBoardInfo) {
    this.info = info;
    this.end = Date.now() + info.leftTime * 1000;
  }

  protected override init() {
    const { ui } = this;
    const ask = (index: number) => {
      const id = this.info.tagIDs[index] || this.info.absID;
      MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2353, String(id));
    };
    const rows = ['个人奖励', '全服奖励'].map((label, index) => ({ label, ask: () => ask(index) }));
    this.tabs = new TabHost(ui.tab, { rows, look: 'strip' });
    ui.own.isOwn = true;
    ui.txtRules.html = getLang('排行榜结算时间为活动最后一天的{1}', [font(getLang('22点'), greenColor)]);
    ui.btnBack.onClick = () => this.close();
    once(ui.btnList, () => MsgSender.CG_ABS_BOARD_RANK_QUERY(this.info.absID), 'GC_ABS_BOARD_RANK_QUERY');
    ui.list.renderHandler = (row: BoardTierRow, _index, tier: BoardTier) =>
      row.show(tier, getLang(this.info.desc1, [tier.needValue]));
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    const { ui, info } = this;
    const { rewards, myRank, myValue, desc2, tagIDs, isSvrBoard } = info;
    const hasTabs = tagIDs.length > 0;
    countDown(ui.txtTime, this.end, { text: '结算时间：{1}', over: '排行榜已结算' });
    ui.imgBg.skin = `${FOLDER}/${hasTabs ? 'bg_yaohuangpaihang' : 'kfkh_bg_huanlingpaihang'}.jpg`;
    ui.tab.owner.visible = hasTabs;
    if (this.tabs.index !== isSvrBoard) this.tabs.show(isSvrBoard);
    ui.list.array = rewards;
    const tier = tierOf(rewards, myRank);
    ui.own.show({ rank: tier ? myRank : 0, role: RoleData.data, value: getLang(desc2, [myValue]) });
    ui.ownItems.data = tier?.items ?? [];
    for (const [index, stand] of [ui.stand1, ui.stand2, ui.stand3].entries()) this.drawStand(stand, index + 1);
  }

  private drawStand(stand: PlayerStand, place: number) {
    const { topList, desc2 } = this.info;
    const entry = topList[lastIndexOf(topList, ({ rank }) => rank === place)];
    const lines = entry ? [getLang(desc2, [entry.value])] : [];
    const other = entry && { name: entry.svrName, picture: `${FOLDER}/icon_camp${emblems[place - 1]}.png` };
    stand.show(entry?.roleBase, { place, lines, other, figure: { first: 'attack' } });
    attach(stand, 'medal', { skin: `ui/com/billboard/p_icon_${place}.png`, ...MEDAL });
  }
}

register({ CallRankPanel });
