import { setBarWidth } from '../../core/display/bar';
import { all, getLang, onceAtATime, panel, register } from '../../core/screen';
import { CombatType } from '../../core/tables/CombatType';
import { txtNum } from '../../core/text';
import { frame } from '../../engine/frame';
import { set } from '../../engine/set';
import { timers } from '../../engine/timers';
import { Button, CheckBox, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { DevilBossInfo } from '../../net/wire/records';
import { challenge } from '../comp/contest/challenge';
import { showSkip } from '../comp/contest/showSkip';
import { Grids } from '../comp/grid/Grids';
import { PanelLinks } from '../comp/PanelLinks';
import { RankRow } from '../comp/rank/RankRow';
import { FigureView } from '../comp/role/FigureView';
import { RoleHead } from '../comp/role/RoleHead';
import { RoomBoss } from '../places/mmo/RoomBoss';

const BAR = 262;
const TOP = 3;
/** In ms. A boss whom many strike changes all the time. */
const PAUSE = 2000;

/** A demon boss: who has struck him hardest, and the way to do so, too. */
export class DevilFightPanel extends panel({
  scene: 'ui/panel/devil/DevilFightPanel.scene',
  res: ['ui/cn/devil.atlas', 'ui/com/devil.atlas'],
  mask: 0.6,
  dialog: true,
  controls: {
    figure: FigureView,
    ...all(Label, 'txtName', 'txtHp', 'txtLeft', 'txtKiller', 'txtKillerPower'),
    ...all(RankRow, 'top1', 'top2', 'top3'),
    rewards: Grids,
    ...all(Node, 'boxFight', 'boxKiller', 'imgKilled'),
    imgHp: Image,
    killer: RoleHead,
    ckbSkip: CheckBox,
    ...all(Button, 'btnFight', 'btnRank'),
  },
}) {
  private boss: DevilBossInfo | undefined;
  private readonly askDetail = onceAtATime(
    this,
    () => this.boss && MsgSender.CG_DEVIL_BOSS_DETAIL(this.boss.bossID),
    'GC_DEVIL_BOSS_DETAIL',
  );

  GC_DEVIL_BOSS_DETAIL(boss: DevilBossInfo) {
    this.boss = boss;
  }

  GC_DEVIL_SET_QUICK(isQuick: number) {
    if (this.boss) this.boss.isQuick = isQuick;
  }

  /** Asks for what has become of him, however often he is struck meanwhile only once in a while. */
  GC_DEVIL_BOSS_UPDATE(bossID: number) {
    if (!this.isOpen || bossID !== this.boss?.bossID || timers.has(this, this.askDetail)) return;
    timers.once(PAUSE, this, this.askDetail);
  }

  override onRefresh() {
    this.askDetail();
  }

  protected override init() {
    PanelLinks.bind(this.ui, {
      btnFight: () => this.fight(),
      btnRank: () => this.boss && MsgSender.CG_DEVIL_BOSS_BOARD(this.boss.bossID),
    });
  }

  protected override onShow() {
    RoomBoss.triggerStamp = Number.MAX_SAFE_INTEGER;
  }

  protected override draw() {
    const { ui, boss } = this;
    if (!boss) return;
    const { killerData, hpRate, body, bodyRate } = boss;
    ui.txtName.text = getLang('{1}（{2}级）', [boss.name, boss.lv]);
    ui.figure.setScale(bodyRate / 100);
    ui.figure.show({ body, mirrored: true });
    ui.imgKilled.visible = hpRate <= 0;
    ui.rewards.data = boss.killItems;
    this.drawTop(boss);
    ui.boxFight.visible = killerData === null;
    ui.boxKiller.visible = killerData !== null;
    ui.txtHp.text = `${hpRate}%`;
    setBarWidth(ui.imgHp, (BAR * Math.max(0, hpRate)) / 100);
    ui.txtLeft.text = getLang('剩余：{1}次', [boss.nowCnt]);
    const send = (isOn: boolean) => MsgSender.CG_DEVIL_SET_QUICK(Number(isOn));
    showSkip(ui.ckbSkip, { isOn: boss.isQuick === 1, refusal: '', send, answer: 'GC_DEVIL_SET_QUICK' });
    ui.killer.data = killerData;
    set(ui.txtKiller, { raw: true, fit: true, text: killerData?.name ?? '' });
    ui.txtKillerPower.text = getLang('战力：{1}', [txtNum(killerData?.zhandouli ?? 0)]);
  }

  protected override onClose() {
    timers.clearAll(this);
    RoomBoss.triggerStamp = frame.now;
  }

  /** Places that nobody holds are shown, too. */
  private drawTop({ topList }: DevilBossInfo) {
    const { top1, top2, top3 } = this.ui;
    for (const [index, row] of [top1, top2, top3].slice(0, TOP).entries()) {
      const entry = topList[index];
      const value = entry ? getLang('伤害：{1}', [txtNum(entry.value)]) : '';
      row.show({ rank: entry?.rank ?? index + 1, role: entry?.roleBase, value });
    }
  }

  private fight() {
    const { boss } = this;
    if (boss) challenge(this.ui.btnFight, CombatType.COMBAT_TYPE44, String(boss.bossID), boss.isQuick === 1);
  }
}

register({ DevilFightPanel });
