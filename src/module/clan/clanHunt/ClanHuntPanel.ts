import { attach } from '../../../core/Attach';
import { getBitBool } from '../../../core/bits';
import { countDown } from '../../../core/Countdown';
import { setBarWidth } from '../../../core/display/bar';
import { Global } from '../../../core/Global';
import { urlClan } from '../../../core/Skins';
import { Area, all, getLang, panel, panels, register } from '../../../core/screen';
import { BillboardType } from '../../../core/tables/BillboardType';
import { CombatType } from '../../../core/tables/CombatType';
import { HelpType } from '../../../core/tables/HelpType';
import { PanelId } from '../../../core/tables/PanelId';
import { font, getStamp, toDateTwo2, txtNum } from '../../../core/text';
import { set } from '../../../engine/set';
import { timers } from '../../../engine/timers';
import { Button, CheckBox, HtmlText, Image, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { Messages } from '../../../net/wire/messages';
import type { AtkMemberInfo, UnionHuntInfo } from '../../../net/wire/records';
import { challenge } from '../../comp/contest/challenge';
import { Barrage } from '../../comp/feature/Barrage';
import { PanelLinks } from '../../comp/PanelLinks';
import { FigureView } from '../../comp/role/FigureView';
import { ClanBossHurtItem } from '../clanBoss/ClanBossHurtItem';
import { HuntFigure } from './HuntFigure';
import { fullName, OVER, otherPlaces, ownPlaces, RUNNING, SHUT_OUT, shareOf } from './huntRules';

const BAR_WIDTH = 108;
const WEAKNESS_MS = 5000;
const ROAR_MS = 6000;
const STEP_MS = 200;

const won = { skin: 'ui/com/clanHunt/m_frame_sheng.png', text: '胜', color: '#f7dc80', strokeColor: '#844338' };
const lost = { skin: 'ui/com/clanHunt/m_frame_bai .png', text: '败', color: '#e9e7dd', strokeColor: '#4e6579' };

const ask = () => MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2241, '');

/** Two clans hunt one beast: whose members strike harder in all. */
export class ClanHuntPanel extends panel({
  scene: 'ui/panel/clan/clanHunt/ClanHuntPanel.scene',
  res: [
    ...['ui/com/clanHunt.atlas', 'ui/com/clan.atlas', 'ui/com/clanBoss.atlas', 'ui/panel/comp/role/RoleHead.scene'],
    'ui/panel/clan/clanBoss/ClanBossHurtItem.scene',
  ],
  name: 'clanHuntPanel',
  full: true,
  loading: true,
  controls: {
    ...all(Node, 'boxWeak', 'redFight', 'redReward'),
    ...all(Area, 'imgBg', 'boxFigures', 'boxTips', 'btnWeak'),
    boss: FigureView,
    ...all(Image, 'imgOwnFlag', 'imgOtherFlag', 'imgHurt', 'imgOwnResult', 'imgOtherResult'),
    ...all(Label, 'txtOwnName', 'txtOtherName', 'txtOwnHurt', 'txtOtherHurt', 'txtOwnResult', 'txtOtherResult'),
    ...all(Label, 'txtTime', 'txtNew', 'txtWeak'),
    ...all(HtmlText, 'txtHurt', 'txtWeakDesc'),
    ...all(CheckBox, 'ckbSkip', 'ckbTips'),
    ...all(Button, 'btnFight', 'btnMembers', 'btnReward', 'btnLog', 'btnRank', 'btnRule', 'btnBack'),
  },
}) {
  private info: UnionHuntInfo | undefined;
  private endTime = -1;
  private result: Messages['GC_UNION_HUNT_RESULT'] | undefined;
  private own: readonly HuntFigure[] = [];
  private others: readonly HuntFigure[] = [];
  private tips!: Barrage<AtkMemberInfo>;

  GC_UNION_HUNT_QUERY(info: UnionHuntInfo) {
    this.info = info;
    this.endTime = getStamp(info.leftTime);
  }

  /** Shows as soon as the hunt is seen. */
  GC_UNION_HUNT_RESULT(...result: Messages['GC_UNION_HUNT_RESULT']) {
    this.result = result;
  }

  override onRefresh() {
    ask();
  }

  protected override init() {
    const { ui } = this;
    const { width, height } = ui.imgBg;
    for (const effect of [501402, 501403]) attach(ui.imgBg, `fx${effect}`, { effect, x: width / 2, y: height });
    const place = (isOwn: boolean) => (spot: readonly [number, number]) =>
      ui.boxFigures.addChild(new HuntFigure(isOwn, ...spot));
    this.own = ownPlaces.map(place(true));
    this.others = otherPlaces.map(place(false));
    // Whoever stands nearer hides those behind him.
    for (const figure of [...this.own, ...this.others].sort((one, other) => one.y - other.y))
      ui.boxFigures.addChild(figure);
    this.tips = ui.boxTips.addChild(
      new Barrage<AtkMemberInfo>({
        lanes: 2,
        every: 1000,
        make: () => new ClanBossHurtItem(),
        show: (row, { roleBase, hurt }) => (row as ClanBossHurtItem).setData2(roleBase, '', hurt),
      }),
    );
    ui.ckbTips.on('change', (isOff) => {
      this.tips.isOn = !isOff;
    });
    ui.btnWeak.onClick = (press) => {
      press.stop();
      this.showWeakness(!ui.boxWeak.visible);
    };
    ui.imgBg.onClick = () => this.showWeakness(false);
    PanelLinks.bind(ui, {
      btnFight: () => {
        const isSkipped = ui.ckbSkip.selected;
        challenge(ui.btnFight, CombatType.COMBAT_TYPE64, isSkipped ? '1' : '0', isSkipped);
      },
      btnMembers: () => panels.ClanHuntMemPanel.open(),
      btnReward: () => MsgSender.CG_UNION_HUNT_DABIAO(),
      btnLog: () => panels.ClanHuntLogPanel.open(),
      btnRank: PanelLinks.toBoard(BillboardType.TYPE_UNIONHUNT),
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE746),
      btnBack: () => this.close(),
    });
  }

  protected override onShow() {
    const { info } = this;
    if (!info) return;
    this.showWeakness(info.isFirstToday === 1);
    if (info.isFirstToday) timers.once(WEAKNESS_MS, this, () => this.showWeakness(false), { key: 'weakness' });
    info.isFirstToday = 0;
    this.drawFigures(info);
    const roar = () => this.ui.boss.play('show');
    this.ui.boss.show({ body: info.body });
    this.ui.boss.play('jump1', roar);
    timers.loop(ROAR_MS, this, roar, { key: 'roar' });
    const inOrder = this.own.flatMap((figure, index) => [figure, this.others[index]]);
    inOrder
      .filter(({ visible }) => visible)
      .forEach((figure, order) => {
        figure.jumpIn(order * STEP_MS);
      });
  }

  protected override draw() {
    const { ui, info } = this;
    if (!info) return;
    const { state, dot, buffName, buffDesc } = info;
    this.drawFigures(info);
    this.drawClans(info);
    ui.boss.show({ body: info.body });
    ui.redReward.visible = getBitBool(dot, 1);
    ui.redFight.visible = getBitBool(dot, 2);
    ui.txtNew.visible = state === RUNNING && info.isNew === 1;
    ui.btnFight.gray = state === OVER;
    attach(ui.btnFight, 'glow', state === RUNNING && { effect: 602031, above: 0 });
    const [now, next] = info.nextHurt ? [info.myHurt, info.nextHurt] : [info.myHurt, info.myHurt];
    ui.txtHurt.html = `${font(txtNum(now), '#508769')}/${txtNum(next)}`;
    setBarWidth(ui.imgHurt, BAR_WIDTH * (info.nextHurt ? shareOf(now, next) : 1));
    ui.txtWeak.text = buffName + getLang('（每天随机更换破绽）');
    ui.txtWeakDesc.html = buffDesc;
    const text = state === RUNNING ? '本轮结束：{1}' : '下轮开启：{1}';
    countDown(ui.txtTime, this.endTime, { text, over: getLang(text, [toDateTwo2(0)]) });
    this.tips.lines = info.atkMembers;
    this.showResult();
  }

  protected override onClose() {
    timers.clearAll(this);
  }

  private drawFigures({ state, atkMembers, defMembers, defUnion }: UnionHuntInfo) {
    const isSeen = state !== SHUT_OUT;
    this.own.forEach((figure, index) => {
      figure.show(isSeen ? atkMembers[index]?.roleBase : undefined);
    });
    this.others.forEach((figure, index) => {
      figure.show(isSeen && defUnion ? defMembers[index]?.roleBase : undefined);
    });
  }

  private drawClans({ state, atkUnion, defUnion, isWin }: UnionHuntInfo) {
    const { ui } = this;
    const total = (hurt: number) => getLang('总伤害：') + txtNum(hurt);
    ui.imgOwnFlag.skin = urlClan(atkUnion.bannerID);
    set(ui.txtOwnName, { raw: true, fit: true, text: fullName(atkUnion) });
    ui.txtOwnHurt.text = total(atkUnion.hurt);
    const other = state === SHUT_OUT ? null : defUnion;
    const nobody = state === SHUT_OUT ? '匹配已结束，请下轮再参与' : '本轮匹配轮空，自动获胜';
    ui.imgOtherFlag.skin = other ? urlClan(other.bannerID) : '';
    set(ui.txtOtherName, { raw: true, fit: true, text: other ? fullName(other) : getLang(nobody) });
    ui.txtOtherHurt.text = other ? total(other.hurt) : '';
    const hasResult = state === OVER;
    for (const [image, text, isShown, hasWon] of [
      [ui.imgOwnResult, ui.txtOwnResult, hasResult, isWin === 1],
      [ui.imgOtherResult, ui.txtOtherResult, hasResult && other !== null, isWin !== 1],
    ] as const) {
      const { skin, ...look } = hasWon ? won : lost;
      set(image, { visible: isShown, skin });
      set(text, { visible: isShown, font: Global.font2 }, look);
    }
  }

  private showWeakness(isShown: boolean) {
    timers.clear(this, 'weakness');
    this.ui.boxWeak.visible = isShown;
  }

  private showResult() {
    const { result } = this;
    this.result = undefined;
    if (result) panels.ClanHuntEndPanel.open(result);
  }
}

register({ ClanHuntPanel });
