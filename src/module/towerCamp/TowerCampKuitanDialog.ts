import { ActionName } from '../../core/actor/ActionName';
import { Global } from '../../core/Global';
import { urlCampLarge, urlJobLarge, urlQuality } from '../../core/Skins';
import { all, getLang, once, panel, register } from '../../core/screen';
import { HelpType } from '../../core/tables/HelpType';
import { takeOffer } from '../../core/ui/offers';
import { Rect } from '../../engine/geometry';
import { set } from '../../engine/set';
import { Button, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { ServerFields } from '../../net/wire/messages';
import type { HeroSimple, ItemData } from '../../net/wire/records';
import { Grid } from '../comp/grid/Grid';
import { PanelLinks } from '../comp/PanelLinks';
import { FigureView } from '../comp/role/FigureView';

const ALONE_X = 131;
const PAIRED_X = 82;

/** From this quality on, nobody gives up a hero without a thought. */
const PRECIOUS = 5;

/** The hero stands in a window of this size. */
const WINDOW = { x: 0, y: -80, width: 597, height: 556 };
const FEET = 360;

/** A glance at fate: a hero and what he brings, to be taken or rolled anew. */
export class TowerCampKuitanDialog extends panel({
  scene: 'ui/panel/towerCamp/TowerCampKuitanDialog.scene',
  mask: 0.5,
  dialog: true,
  controls: {
    ...all(Label, 'txtPrice', 'txtLeft', 'txtName', 'txtCamp'),
    ...all(Image, 'imgPrice', 'imgCamp', 'imgQuality', 'imgJob'),
    ...all(Grid, 'grid1', 'grid2'),
    ...all(Node, 'boxFigure', 'redRefresh', 'redDo'),
    figure: FigureView,
    ...all(Button, 'btnRefresh', 'btnDo', 'btnRule'),
  },
}) {
  private offer!: ServerFields['GC_CAMPTOWER_KUITAN_QUERY'];

  GC_CAMPTOWER_KUITAN_QUERY(
    curKTCnt: number,
    maxKTCnt: number,
    price: number,
    curRefreshCnt: number,
    maxRefreshCnt: number,
    rewards: readonly ItemData[],
    hero: HeroSimple,
  ) {
    this.offer = { curKTCnt, maxKTCnt, price, curRefreshCnt, maxRefreshCnt, rewards: [...rewards], hero };
    // Also the same hero once more.
    if (this.inStage() && !this.isToldAgain) this.ui.figure.play(ActionName.SHOW);
  }

  protected override init() {
    const { btnRefresh, btnDo, btnRule, boxFigure, figure } = this.ui;
    boxFigure.clip = new Rect(WINDOW.x, WINDOW.y, WINDOW.width, WINDOW.height);
    figure.setScale(0.8).setPos(WINDOW.width / 2, FEET);
    const refresh = () => takeOffer(this, this.offer, MsgSender.CG_CAMPTOWER_KUITAN_REFRESH);
    once(btnRefresh, refresh, 'GC_CAMPTOWER_KUITAN_QUERY');
    once(btnDo, () => MsgSender.CG_CAMPTOWER_KUITAN_DO(), 'GC_CAMPTOWER_KUITAN_QUERY');
    btnRule.onClick = PanelLinks.toRules(HelpType.HELP_TYPE768);
  }

  protected override draw() {
    const { ui } = this;
    const { price, curRefreshCnt, maxRefreshCnt, curKTCnt, maxKTCnt, rewards, hero } = this.offer;
    const isFree = price === 0;
    ui.imgPrice.visible = !isFree;
    ui.txtPrice.text = isFree ? '' : `${price}（${curRefreshCnt}/${maxRefreshCnt}）`;
    ui.btnRefresh.label = isFree ? '免费刷新' : '刷新';
    ui.txtLeft.text = getLang('窥探次数：{1}', [maxKTCnt - curKTCnt]);
    const [first, second] = rewards;
    ui.grid1.data = first ?? null;
    ui.grid2.data = second ?? null;
    ui.grid1.x = second ? PAIRED_X : ALONE_X;
    ui.grid2.visible = second !== undefined;
    ui.redRefresh.visible = isFree && hero.color < PRECIOUS;
    ui.redDo.visible = maxKTCnt > curKTCnt;
    this.drawHero(hero);
  }

  private drawHero({ camp, name, color, job, body }: HeroSimple) {
    const { imgCamp, txtName, imgQuality, imgJob, txtCamp, figure } = this.ui;
    imgCamp.skin = urlCampLarge(camp);
    imgQuality.skin = urlQuality(color);
    imgJob.skin = urlJobLarge(job);
    set(txtName, { fit: true, text: name });
    txtCamp.text = Global.campName[camp] ?? '';
    figure.show({ body, form: 'large', first: 'show' });
  }
}

register({ TowerCampKuitanDialog });
