import { Area, all, controlsIn, getLang, once, panel, panels, register, several } from '../../../core/screen';
import { GuideEvent } from '../../../core/tables/GuideEvent';
import { HelpType } from '../../../core/tables/HelpType';
import { PanelId } from '../../../core/tables/PanelId';
import { FloatTip } from '../../../core/ui/FloatTip';
import { RoleData } from '../../../data/RoleData';
import { timers } from '../../../engine/timers';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { ThroneInfo, ThroneRankInfo } from '../../../net/wire/records';
import { PanelLinks } from '../../comp/PanelLinks';
import { GuideManager } from '../../guide/GuideManager';
import { freePlace, ownSeat } from './throneRules';
import type { ZddHufaItem } from './ZddHufaItem';
import { ZddSeat } from './ZddSeat';

const YES_NO = 2;
const GUIDE_MS = 200;
/** Each seat comes so much later than the one below it. */
const STEP_MS = 200;

const rankParts = { txtDesc: Label, txtRank: Label };

/** The throne: six seats that players hold, each with those who protect him. */
export class ZddPanel extends panel({
  scene: 'ui/panel/jingji/zdd/ZddPanel.scene',
  res: ['ui/com/zdd.atlas'],
  name: 'zddPanel',
  mask: 1,
  full: true,
  loading: true,
  controls: {
    ...all(ZddSeat, 'seat1', 'seat2', 'seat3', 'seat4', 'seat5', 'seat6'),
    imgRed: Node,
    boxRanks: several(3, Area, rankParts),
    ...all(Button, 'btnApply', 'btnRule', 'btnClose'),
  },
}) {
  /** The seat that the player holds; 0 for none. */
  idMy = 0;

  private seats: readonly ThroneInfo[] = [];
  private ranks: readonly ThroneRankInfo[] = [];
  private hasApplicants = false;
  private isHolder = false;

  GC_THRONE_QUERY(seats: readonly ThroneInfo[], ranks: readonly ThroneRankInfo[], isRed: number, applyShow: number) {
    this.seats = seats;
    this.ranks = ranks;
    this.hasApplicants = isRed === 1;
    this.isHolder = applyShow === 1;
    this.idMy = ownSeat(seats, RoleData.data?.uuid ?? '');
  }

  override onRefresh() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2228, '');
  }

  protected override init() {
    const { ui } = this;
    this.places.forEach((place, index) => {
      once(place, () => this.seats[index] && MsgSender.CG_THRONE_DETAIL(this.seats[index].id));
    });
    once(ui.btnApply, () => MsgSender.CG_THRONE_HUFA_APPLY_LIST(this.idMy));
    PanelLinks.bind(ui, {
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE606),
      btnClose: () => this.close(),
    });
  }

  protected override onShow() {
    const { places } = this;
    places.forEach((place, index) => {
      if (place.isReady) place.playEntrance((places.length - 1 - index) * STEP_MS);
    });
    timers.once(GUIDE_MS, this, () => GuideManager.check(GuideEvent.ZDD_OPEN), { key: 'guide' });
  }

  protected override draw() {
    const { ui, seats, ranks, idMy } = this;
    const hint = freePlace(seats, RoleData.data?.uuid ?? '');
    this.places.forEach((place, index) => {
      const seat = seats[index];
      const canFight = seat?.state === 1 && seat.id !== idMy;
      place.show(seat, canFight, (item, slot) => {
        this.drawProtector(item, seat, slot, hint?.seat === index && hint.slot === slot);
      });
    });
    ui.boxRanks.children.forEach((row, index) => {
      const { desc = '', rank } = ranks[index] ?? {};
      const { txtDesc, txtRank } = controlsIn(row, rankParts);
      txtDesc.text = desc;
      txtRank.text = rank === undefined ? '' : getLang('前{1}名', [rank]);
    });
    ui.btnApply.visible = this.isHolder;
    ui.imgRed.visible = this.hasApplicants;
  }

  private get places() {
    const { seat1, seat2, seat3, seat4, seat5, seat6 } = this.ui;
    return [seat1, seat2, seat3, seat4, seat5, seat6];
  }

  private drawProtector(item: ZddHufaItem, seat: ThroneInfo, slot: number, hasHint: boolean) {
    const role = seat.hufaList[slot];
    const caption = this.isHolder ? '招募护法' : '自荐护法';
    item.show({ role, caption, hasHint, onTap: () => (role ? lookAt(seat, slot) : this.tapFree(seat)) });
  }

  private tapFree({ id, ownerUuid }: ThroneInfo) {
    if (!this.isHolder) return MsgSender.CG_THRONE_HUFA_QUERY(id, ownerUuid);
    if (id !== this.idMy) return FloatTip.add('您已是道台之主，无法成为他人护法');
    panels.Alert.open(YES_NO, '是否确认发起招募？', () => MsgSender.CG_THRONE_HUFA_RECRUIT(id));
  }
}

const lookAt = ({ id }: ThroneInfo, slot: number) => MsgSender.CG_THRONE_HUFA_ROLE_QUERY(id, slot + 1);

register({ ZddPanel });
