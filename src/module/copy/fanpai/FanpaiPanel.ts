import { getBitBool } from '../../../core/bits';
import { all, getLang, once, onceAtATime, panel, panels, register } from '../../../core/screen';
import { CopyStyle } from '../../../core/tables/CopyStyle';
import { PanelId } from '../../../core/tables/PanelId';
import { font } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, Label, Node } from '../../../engine/ui';
import { ItemConst } from '../../../net/ItemConst';
import { MsgSender } from '../../../net/MsgSender';
import type { FanpaiGameInfo, ScoreReward } from '../../../net/wire/records';
import { ChestBar } from '../../comp/feature/ChestBar';
import { ItemNum } from '../../comp/item/ItemNum';
import { PanelLinks } from '../../comp/PanelLinks';
import { RedDots } from '../../comp/RedDots';
import { ScoreGame } from '../score/ScoreGame';
import { FanpaiBoard } from './FanpaiBoard';

const chestLook = {
  picture: (isOpen: boolean) => `ui/com/copy/fanpai/icon_box${isOpen ? 2 : 1}.png`,
  inset: [14, 18],
  y: -20,
} as const;

/** Pairs of cards, which the server turns. */
export class FanpaiPanel extends panel({
  scene: 'ui/panel/copy/fanpai/FanpaiPanel.scene',
  res: ['ui/com/copy/fanpai.atlas'],
  full: true,
  loading: true,
  controls: {
    chests: ChestBar,
    board: FanpaiBoard,
    numZuanshi: ItemNum,
    txtCount: Label,
    ...all(Node, 'redTask', 'redPass'),
    ...all(Button, 'btnBuy', 'btnReset', 'btnTask', 'btnPass', 'btnHelp', 'btnHome', 'btnBack'),
  },
}) {
  private readonly day = new ScoreGame(chestLook, {
    claim: () => MsgSender.CG_FANPAI_DAILY_REWARD_GET(0),
    answer: 'GC_FANPAI_QUERY',
  });
  private helpMiscID = 0;
  private isReset = false;
  private buyCost = 0;
  private redFlag = 0;
  private searchesLeft = 0;
  private cards: readonly FanpaiGameInfo[] = [];

  GC_FANPAI_QUERY(
    chests: readonly ScoreReward[],
    dailyPoint: number,
    helpMiscID: number,
    leftTime: number,
    isReset: number,
    buyCost: number,
  ) {
    this.day.take(dailyPoint, chests, leftTime);
    this.helpMiscID = helpMiscID;
    this.isReset = isReset === 1;
    this.buyCost = buyCost;
  }

  GC_FANPAI_GAME_DETAIL(curCnt: number, maxCnt: number, cards: readonly FanpaiGameInfo[]) {
    this.searchesLeft = maxCnt - curCnt;
    this.cards = cards;
  }

  GC_FANPAI_DO(curCnt: number, maxCnt: number, first: number, second: number, isMatch: number, dailyPoint: number) {
    this.searchesLeft = maxCnt - curCnt;
    this.day.reach(dailyPoint);
    if (this.isOpen && this.isReady) this.ui.board.turn(first, second, isMatch === 1);
  }

  GC_FANPAI_REDFLAG(redFlag: number) {
    this.redFlag = redFlag;
  }

  override onRefresh() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2206, '');
  }

  protected override init() {
    const { ui } = this;
    PanelLinks.bind(ui, {
      btnBuy: () => this.askToBuy(),
      btnTask: () => panels.FanpaiTaskPanel.open(),
      btnPass: PanelLinks.toPass(CopyStyle.TYPE_FANPAI),
      btnHelp: () => this.helpMiscID && panels.RulePanel.show(this.helpMiscID),
      btnHome: PanelLinks.toHome(),
      btnBack: () => this.close(),
    });
    once(ui.btnReset, () => MsgSender.CG_FANPAI_DAILY_REWARD_RESET_QUERY());
    ui.board.on('card', (index: number) => this.search(index));
    set(ui.numZuanshi, { data: ItemConst.ID_ZUANSHI, iconTipShow: true });
    RedDots.bind(ui.redPass, () => getBitBool(this.redFlag, 0));
    RedDots.bind(ui.redTask, () => getBitBool(this.redFlag, 1) || getBitBool(this.redFlag, 2));
  }

  protected override draw() {
    const { ui, day, searchesLeft } = this;
    day.draw(ui.chests);
    ui.btnReset.visible = day.isAllClaimed;
    ui.btnReset.gray = this.isReset;
    ui.txtCount.text = getLang('寻物次数：{1}', [searchesLeft]);
    ui.txtCount.color = searchesLeft > 0 ? '#bbb8ae' : '#ad2b45';
    ui.board.show(this.cards);
  }

  protected override onClose() {
    this.ui.board.clear();
  }

  private search(index: number) {
    if (this.searchesLeft <= 0) this.askToBuy();
    else onceAtATime(this.ui.board, () => MsgSender.CG_FANPAI_DO(index), 'GC_FANPAI_DO')();
  }

  private askToBuy() {
    const price = font(getLang('{1}仙玉', [this.buyCost]), '#368363');
    const buy = onceAtATime(this.ui.btnBuy, MsgSender.CG_FANPAI_BUY_CNT, ['GC_FANPAI_GAME_DETAIL', 'GC_FANPAI_DO']);
    panels.Alert.open(2, getLang('是否消耗{1}，购买2次寻物次数？', [price]), buy);
  }
}

register({ FanpaiPanel });
