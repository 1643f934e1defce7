import { all, panel, register, rows } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { askAgain } from '../../../core/ui/askAgain';
import { Button, Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { BlademasterInfo } from '../../../net/wire/records';
import { ActivityPage } from '../../comp/activity/ActivityPage';
import { ClaimButton } from '../../comp/feature/ClaimButton';
import { showGoals } from '../../comp/feature/goals';
import { RewardRow } from '../../comp/feature/RewardRow';
import { RolePosition } from '../../comp/feature/RolePosition';
import { Grid } from '../../comp/grid/Grid';
import { FigureView } from '../../comp/role/FigureView';
import { HeroVoice } from '../../comp/role/HeroVoice';
import { showHero } from './showHero';

const ANSWER = 'GC_BLADEMASTER_QUERY';
const qualities: Record<number, string> = { 3: '良', 4: '卓', 5: '极', 6: '绝' };

/** Three tasks, and a hero for whoever has done enough of them. */
export class XingLongPanel extends panel(
  {
    scene: 'ui/panel/yunying/offers/XingLongPanel.scene',
    controls: {
      ...all(Label, 'txtTime', 'txtProgress', 'txtHero', 'txtCamp', 'txtQuality'),
      imgCamp: Image,
      figure: FigureView,
      position: RolePosition,
      grid: Grid,
      claim: ClaimButton,
      list: rows(RewardRow),
      ...all(Button, 'btnHero', 'btnBack'),
    },
  },
  ActivityPage<BlademasterInfo>,
) {
  private readonly voice = new HeroVoice();

  GC_BLADEMASTER_QUERY(info: BlademasterInfo) {
    return this.take(info);
  }

  /** A task may have been done elsewhere. */
  override onRefresh() {
    askAgain(this);
  }

  protected override get standsAlone() {
    return true;
  }

  protected override init() {
    this.ui.btnBack.onClick = () => this.close();
    this.ui.btnHero.onClick = () => {
      const { hero } = this.info.showHero[0] ?? {};
      if (hero) MsgSender.CG_HERO_VIEW(hero.id, 0, hero.lv);
    };
  }

  protected override onShow() {
    this.voice.greet(this.info.showHero[0]?.hero.cvSound);
  }

  protected override draw() {
    const { ui, info } = this;
    const { list, maxValue, nowValue, state, item, showHero: heroes } = info;
    this.drawHeader({ time: ui.txtTime }, { text: '{1}后结束', stays: true });
    showHero(ui, heroes[0]);
    ui.txtQuality.text = qualities[heroes[0]?.hero.color ?? 0] ?? '';
    // In a hub, that has the way back.
    ui.btnBack.visible = !this.tab;
    ui.grid.data = item;
    ui.txtProgress.text = `${nowValue}/${maxValue}`;
    ui.claim.show(state, { claim: () => MsgSender.CG_BLADEMASTER_DEGREE_GET(), answer: ANSWER, tellsUnmet: true });
    const goals = list.map((task) => ({ ...task, key: task.id, text: task.desc, items: [task.item] }));
    showGoals(ui.list, goals, {
      claim: (id) => MsgSender.CG_BLADEMASTER_GET(id),
      answer: ANSWER,
      isOrdered: true,
      go: ({ panelID = 0 }) => this.goTo(panelID),
    });
  }

  protected override onClose() {
    this.voice.stop();
  }

  private goTo(panelID: number) {
    const { PANEL_ID_2000, PANEL_ID_2004 } = PanelId;
    if (panelID === PANEL_ID_2004) MsgSender.CG_PANEL_OPEN(PANEL_ID_2000, String(PANEL_ID_2004));
    else MsgSender.CG_PANEL_OPEN(panelID, '');
  }
}

register({ XingLongPanel });
