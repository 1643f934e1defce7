import { attach } from '../../../core/Attach';
import { getBitBool } from '../../../core/bits';
import { all, getLang, panel, register, rows } from '../../../core/screen';
import { SubPanel } from '../../../core/ui/BasePanel';
import { FloatTip } from '../../../core/ui/FloatTip';
import { Button, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ZhutiankingStageInfo, ZhutiankingTopInfo, ZhutiankingTopRole } from '../../../net/wire/records';
import { PlayerStand } from '../../comp/contest/PlayerStand';
import { openPlayerCard } from '../../comp/head/openPlayerCard';
import { RankRow } from '../../comp/rank/RankRow';
import { ZhuTianState } from './ZhuTianState';
import { TITLE } from './zhutianRules';

const PLACES = 4;
/** Thanks from the hall, not from the advert. */
const HERE = 0;
const RED = { skin: 'ui/com/common/cm_icon_hongdian.png', x: 64, y: -6 };
/** Who stands there as long as there is no king. */
const NOBODY = 2014;

const seasons = ['xiusaiqi', 'saiqian'];
/** The season in which players guess how the next one will end. */
const GUESSES = 1;

/** The king, and those who came closest to him. */
export class ZhuTianTab5 extends panel(
  {
    scene: 'ui/panel/jingji/zhutian/ZhuTianTab5.scene',
    controls: {
      stand: PlayerStand,
      imgSeason: Image,
      ...all(Node, 'boxFame', 'boxGuess'),
      txtRank: Label,
      txtDesc: Label,
      list: rows(RankRow),
      btnView: Button,
      btnThank: Button,
      btnReward: Button,
    },
  },
  SubPanel,
) {
  private info: ZhutiankingTopInfo | null = null;
  private state: ZhutiankingStageInfo | undefined;
  private hasThanked = false;

  GC_ZHUTIANKING_TOP(info: ZhutiankingTopInfo | null, state: ZhutiankingStageInfo, isGet: number) {
    this.info = info;
    this.state = state;
    this.hasThanked = isGet === 1;
  }

  GC_ZHUTIANKING_TOP_DO() {
    this.hasThanked = true;
  }

  protected override init() {
    const { btnView, btnThank, btnReward, list } = this.ui;
    btnReward.onClick = () => MsgSender.CG_ZHUTIANKING_RANK_REWARD();
    btnView.onClick = () => this.info && openPlayerCard(this.info.king);
    btnThank.onClick = () => this.thank();
    list.renderHandler = (row: RankRow, _index, placed: ZhutiankingTopRole | undefined) => {
      if (!placed) return row.show({ rank: 0, unranked: '' });
      const { roleBase, paiWei } = placed;
      const server = `[${roleBase.svrIndex}]`;
      row.show({ rank: paiWei, role: roleBase, server, value: roleBase.zhandouli, title: '战力' });
    };
  }

  protected override onShow() {
    MsgSender.CG_ZHUTIANKING_TOP();
  }

  protected override draw() {
    const { ui, info, state, hasThanked } = this;
    const king = info?.king;
    for (const part of [ui.stand, ui.list]) part.visible = state !== undefined;
    ui.stand.show(king, {
      place: 1,
      lines: king && [getLang('战力：') + king.zhandouli],
      figure: { first: 'show', form: 'large', title: TITLE, ...(king ? {} : { body: NOBODY }) },
      scale: 0.54,
    });
    ui.txtRank.text = info ? getLang('本次战区赛季排名第{1}', [info.groupRank]) : '';
    ui.txtDesc.visible = state !== undefined && !info;
    for (const button of [ui.btnView, ui.btnThank]) button.visible = info !== null;
    ui.btnThank.skin = `ui/com/zhutian/s_btn_dianzan${hasThanked ? 'off' : 'on'}.png`;
    attach(ui.btnThank, 'red', getBitBool(ZhuTianState.redBits, 2) && !hasThanked && RED);
    ui.list.array = Array.from({ length: PLACES }, (_, index) => info?.roles[index]);
    const season = state?.state.state;
    ui.boxFame.visible = season !== undefined && season !== GUESSES;
    ui.boxGuess.visible = season === GUESSES;
    ui.imgSeason.skin = state ? `ui/cn/zhutian/font_${seasons[state.state.state] ?? 'bisaiqi'}.png` : '';
  }

  private thank() {
    if (this.hasThanked) FloatTip.add('大佬已经收到你的敬意，无需再谢');
    else MsgSender.CG_ZHUTIANKING_TOP_DO(HERE);
  }
}

register({ ZhuTianTab5 });
