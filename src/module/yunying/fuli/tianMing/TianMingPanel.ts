import { enter } from '../../../../core/Entrance';
import { all, controlsIn, getLang, panel, register } from '../../../../core/screen';
import { BillboardType } from '../../../../core/tables/BillboardType';
import { toDayHour } from '../../../../core/text';
import { set } from '../../../../engine/set';
import { Button, Image, Label, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { DabiaoInfo, DabiaoTask } from '../../../../net/wire/records';
import { ActivityPage } from '../../../comp/activity/ActivityPage';
import { ClaimButton } from '../../../comp/feature/ClaimButton';
import { CLAIMED, OPEN, READY } from '../../../comp/feature/claims';
import { Grid } from '../../../comp/grid/Grid';
import { Grids } from '../../../comp/grid/Grids';
import { PanelLinks } from '../../../comp/PanelLinks';

/** Others have taken all there was. */
const CLOSED = 3;
const FOLDER = 'ui/com/fuli/tianMing/';
/** They stand the further away the later they come. */
const scales = [1, 0.9, 0.8, 0.7, 0.65, 0.6];
const ballParts = { imgBall: Image, txtLv: Label, txtLeft: Label, grid: Grid, red: Node };

/** The target to look at: the first that can be claimed, else the first that is to come, else the last. */
export function presentTarget(targets: readonly Pick<DabiaoTask, 'state'>[]) {
  const find = (wanted: number) => targets.findIndex(({ state }) => state === wanted);
  return [find(READY), find(OPEN), targets.length - 1].find((index) => index >= 0) ?? 0;
}

/** A race for levels: of each reward there are only so many. */
export class TianMingPanel extends panel(
  {
    scene: 'ui/panel/yunying/fuli/tianMing/TianMingPanel.scene',
    controls: {
      ...all(ballParts, 'ball1', 'ball2', 'ball3', 'ball4', 'ball5', 'ball6'),
      ...all(Label, 'txtTime', 'txtDesc'),
      imgAd: Image,
      items: Grids,
      claim: ClaimButton,
      ...all(Button, 'btnRank', 'btnClosed'),
    },
  },
  ActivityPage<DabiaoInfo>,
) {
  private chosen = 0;

  GC_ABS_DABIAO_QUERY(info: DabiaoInfo) {
    const word = this.take(info);
    if (word) return word;
    if (!this.isToldAgain) this.chosen = presentTarget(info.list.slice(0, scales.length));
  }

  override onRefresh() {
    this.askAgain();
  }

  protected override init() {
    this.ui.btnRank.onClick = PanelLinks.toBoard(BillboardType.TYPE_LV);
    this.balls.forEach((ball, index) => {
      ball.onClick = () => this.choose(index);
    });
  }

  protected override onShow() {
    this.balls.forEach((ball, index) => {
      const step = { wait: 50 + 50 * index, ms: 100, alpha: 1, scale: scales[index], ease: 'backOut' } as const;
      enter(ball, { alpha: 0, scale: scales[index] / 2 }, step);
    });
  }

  protected override draw() {
    const { ui, info, chosen } = this;
    this.drawHeader({ time: ui.txtTime }, { format: toDayHour, stays: true });
    ui.imgAd.skin = `res/image/cn/fuli/tianMing/${info.ad}.png`;
    this.balls.forEach((ball, index) => {
      this.drawBall(ball, info.list[index], index === chosen);
    });
    this.drawTarget(info.list[chosen]);
  }

  private get balls() {
    const { ball1, ball2, ball3, ball4, ball5, ball6 } = this.ui;
    return [ball1, ball2, ball3, ball4, ball5, ball6];
  }

  private choose(index: number) {
    if (index === this.chosen) return;
    this.chosen = index;
    const scale = scales[index];
    enter(this.balls[index], { scale: scale - 0.2 }, { ms: 100, scale, ease: 'backOut' });
    this.redraw();
  }

  private drawBall(ball: Node, target: DabiaoTask | undefined, isChosen: boolean) {
    ball.visible = target !== undefined;
    if (!target) return;
    const { imgBall, txtLv, txtLeft, grid, red } = controlsIn(ball, ballParts);
    const { state, items, maxCnt, leftCnt } = target;
    imgBall.skin = `${FOLDER}icon_yuanqiu${isChosen ? '_xuanzhong' : ''}.png`;
    txtLv.text = getLang('{1}级', [maxCnt]);
    txtLeft.text = getLang('剩余:{1}', [leftCnt]);
    grid.showTip = false;
    grid.data = items[0] ?? null;
    grid.marks = { select: state === CLAIMED };
    red.visible = state === READY;
  }

  private drawTarget(target: DabiaoTask | undefined) {
    const { ui, info } = this;
    ui.txtDesc.text = target ? getLang('{1} ({2}/{3})', [target.desc, target.nowCnt, target.maxCnt]) : '';
    ui.items.data = target?.items ?? [];
    set(ui.btnClosed, { visible: target?.state === CLOSED, disabled: true });
    ui.claim.show(target?.state ?? CLOSED, {
      claim: () => target && MsgSender.CG_ABS_DABIAO_GET(info.absID, target.id),
      answer: 'GC_ABS_DABIAO_QUERY',
      tellsUnmet: true,
    });
  }
}

register({ TianMingPanel });
