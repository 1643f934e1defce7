import { countDown } from '../../../core/Countdown';
import { all, controlsIn, getLang, once, panel, panels, register, rows } from '../../../core/screen';
import { getStamp } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { SuperFundInfo, type SuperFundListInfo } from '../../../net/wire/records';
import { claimSlot } from '../../comp/feature/claimSlot';
import { CLAIMED, OPEN, READY } from '../../comp/feature/claims';
import { Grid } from '../../comp/grid/Grid';
import { HubPage } from '../../comp/tabs/HubPage';

/** What `isGet` means. */
const [IS_OPEN, IS_CLAIMED] = [0, 1];
const states = [OPEN, CLAIMED, READY];
const colors = ['#544F50', '#456156', '#CD8A21'];
const words = ['', '已领取', '可领取'];
const ON_SALE = 1;

const dayParts = { imgBg: Image, txtDay: Label, grid: Grid };

function wordsFor({ isGet, day }: SuperFundListInfo, nowDay: number) {
  if (isGet !== IS_OPEN) return words[isGet];
  return day <= nowDay ? '已解锁' : getLang('第{1}天', [day]);
}

/** A fund that is bought once and pays out for thirty days. */
export class FundDay30 extends panel(
  {
    scene: 'ui/panel/fund/FundDay30.scene',
    res: ['ui/com/fund.atlas'],
    controls: {
      imgAd: Image,
      ...all(Node, 'boxStage', 'imgBought', 'red'),
      ...all(Label, 'txtStage', 'txtTime'),
      ...all(Button, 'btnBuy', 'btnWelfare'),
      list: rows(dayParts),
    },
  },
  HubPage,
) {
  private info = new SuperFundInfo();
  private end = -1;

  GC_SUPER_FUND_QUERY(info: SuperFundInfo) {
    this.info = info;
    this.end = getStamp(info.leftTime);
  }

  protected override init() {
    const { btnBuy, btnWelfare, list } = this.ui;
    once(btnBuy, () => panels.PayHelper.payItem(this.info.buyItem), 'GC_BUY_CHECK');
    btnWelfare.onClick = () => {
      MsgSender.CG_SUPER_FUND_FULI_QUERY(this.info.panelID);
      panels.QuanminFuli.open();
    };
    list.renderHandler = (cell, _index, day: SuperFundListInfo) => this.drawDay(cell, day);
  }

  protected override onShow() {
    const { list } = this.info;
    this.ui.list.array = list;
    this.ui.list.scrollTo(
      Math.max(
        0,
        list.findIndex(({ isGet }) => isGet !== IS_CLAIMED),
      ),
    );
  }

  protected override draw() {
    const { ui, info, end } = this;
    const { panelID, nowDay, posX, posY, state, buyItem, fuliRed } = info;
    ui.imgAd.skin = `res/image/cn/fund/ad${panelID}.png`;
    ui.boxStage.setPos(posX, posY);
    ui.txtStage.text = getLang('当前：第{1}天', [nowDay]);
    countDown(ui.txtTime, end, { text: '剩余时间：{1}' });
    ui.btnBuy.visible = state === ON_SALE;
    ui.btnBuy.label = panels.PayHelper.getPrice(buyItem);
    ui.imgBought.visible = state !== ON_SALE;
    ui.red.visible = fuliRed === 1;
    ui.list.array = info.list;
  }

  private drawDay(cell: Node, day: SuperFundListInfo) {
    const { imgBg, txtDay, grid } = controlsIn(cell, dayParts);
    const { panelID, nowDay } = this.info;
    imgBg.skin = `ui/com/fund/item_bg${day.isGet}.png`;
    set(txtDay, { text: wordsFor(day, nowDay), color: colors[day.isGet] });
    const claim = () => MsgSender.CG_SUPER_FUND_GET(panelID);
    const answer = 'GC_SUPER_FUND_QUERY';
    claimSlot(grid, day.item, states[day.isGet], { claim, answer, together: this.ui.list });
  }
}

register({ FundDay30 });
