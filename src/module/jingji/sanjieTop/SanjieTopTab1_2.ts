import { countDown } from '../../../core/Countdown';
import { all, getLang, once, panel, register } from '../../../core/screen';
import { CombatType } from '../../../core/tables/CombatType';
import { getStamp2 } from '../../../core/text';
import { SubPanel } from '../../../core/ui/BasePanel';
import { Button, Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { CombatManager } from '../../combat/CombatManager';
import { FigureView } from '../../comp/role/FigureView';
import { campIcon, timeText, zoneOf } from './zones';

// How it stands with the player
const FREE = 0;
const SIGNED = 1;
const REFUSED = 2;

/** Who wants to fight in the next contest signs up here. */
export class SanjieTopTab1_2 extends panel(
  {
    scene: 'ui/panel/jingji/sanjieTop/SanjieTopTab1_2.scene',
    controls: {
      figure: FigureView,
      ...all(Image, 'imgGround', 'imgCamp', 'imgSigned'),
      ...all(Label, 'txtZone', 'txtTime', 'txtRefused'),
      ...all(Button, 'btnSign', 'btnHero', 'btnTeam', 'btnReward'),
    },
  },
  SubPanel,
) {
  private camp = 0;
  private signState = -1;
  private end = -1;

  GC_SANJIETOP_BAOMING_QUERY(camp: number, signState: number, leftTime: number) {
    this.camp = camp;
    this.signState = signState;
    this.end = leftTime > 0 ? getStamp2(leftTime) : -1;
  }

  protected override init() {
    const { btnSign, btnHero, btnTeam, btnReward } = this.ui;
    once(btnSign, () => MsgSender.CG_SANJIETOP_BAOMING_DO(), 'GC_SANJIETOP_BAOMING_QUERY');
    btnHero.onClick = () => MsgSender.CG_SANJIETOP_HERO_QUERY();
    btnTeam.onClick = () => CombatManager.ready(CombatType.COMBAT_TYPE62, '', 1);
    btnReward.onClick = () => MsgSender.CG_SANJIETOP_RANK_REWARD();
  }

  protected override onShow() {
    this.ask();
  }

  protected override draw() {
    const { ui, camp, signState } = this;
    const { name, body } = zoneOf(camp);
    ui.imgGround.skin = camp ? `ui/cn/sanjieTop/tab1_2_${camp}.jpg` : '';
    ui.imgCamp.skin = campIcon(camp);
    ui.txtZone.text = camp ? getLang('老君已根据您的最强阵容，把您分配到{1}赛区', [name]) : '';
    ui.figure.show(camp ? { body, form: 'large' } : null);
    ui.btnSign.visible = signState === FREE;
    ui.imgSigned.visible = signState === SIGNED;
    ui.txtRefused.visible = signState === REFUSED;
    const text = signState === SIGNED ? '距离比赛开始：{1}' : '距离报名截止：{1}';
    countDown(ui.txtTime, this.end, { text, format: timeText, onEnd: () => this.ask() });
  }

  private ask() {
    MsgSender.CG_SANJIETOP_TAB1_QUERY();
  }
}

register({ SanjieTopTab1_2 });
