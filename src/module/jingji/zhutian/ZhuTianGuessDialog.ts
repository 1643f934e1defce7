import { all, panel, register, rows, several } from '../../../core/screen';
import { MsgSender } from '../../../net/MsgSender';
import {
  type RoleBase,
  type ZhutiankingGroupInfo,
  type ZhutiankingRoleCnt,
  ZhutiankingSaiqiancaiInfo,
  ZhutiankingSaiqiancaiKing,
} from '../../../net/wire/records';
import { Tab } from '../../comp/base/Tab';
import { PickRow } from '../../comp/contest/PickRow';
import { RoleHead } from '../../comp/role/RoleHead';
import { TabHost } from '../../comp/tabs/TabHost';
import { ZhuTianState } from './ZhuTianState';
import { powerOf, ZonePickRow } from './ZonePickRow';
import { strongest } from './zhutianRules';

// What is guessed
const KING = 1;
const BEST_ZONE = 2;
const WORST_ZONE = 3;

/** The player's own pick comes first, then whom most have picked, then the strongest. */
export const byFavour = (myUuid: string) => (one: ZhutiankingRoleCnt, other: ZhutiankingRoleCnt) =>
  Number(other.role.uuid === myUuid) - Number(one.role.uuid === myUuid) ||
  other.jingCaiCnt - one.jingCaiCnt ||
  other.role.zhandouli - one.role.zhandouli;

/** The same for zones; of those that may do worst the weakest come first. */
export const zonesByFavour =
  (type: number, myZone: number) => (one: ZhutiankingGroupInfo, other: ZhutiankingGroupInfo) =>
    Number(other.group === myZone) - Number(one.group === myZone) ||
    other.jingCaiCnt - one.jingCaiCnt ||
    (type === WORST_ZONE ? powerOf(one) - powerOf(other) : powerOf(other) - powerOf(one));

/** Who will be king, and which zones will do best and worst? */
export class ZhuTianGuessDialog extends panel({
  scene: 'ui/panel/jingji/zhutian/ZhuTianGuessDialog.scene',
  mask: 0.5,
  dialog: true,
  controls: {
    tab: several(3, Tab),
    listKing: rows(PickRow),
    listZone: rows(ZonePickRow),
    ...all(RoleHead, 'head1', 'head2', 'head3'),
  },
}) {
  private type = KING;
  private kings: readonly ZhutiankingRoleCnt[] = [];
  private zones: readonly ZhutiankingGroupInfo[] = [];
  private myKing = '';
  private myZone = 0;
  private isNew = false;
  private tabs!: TabHost;

  GC_ZHUTIANKING_SAIQIANCAI_VIEW(
    type: number,
    kings: readonly ZhutiankingRoleCnt[],
    zones: readonly ZhutiankingGroupInfo[],
    myKing: string,
    myZone: number,
  ) {
    this.type = type;
    this.kings = [...kings].sort(byFavour(myKing));
    this.zones = [...zones].sort(zonesByFavour(type, myZone));
    this.myKing = myKing;
    this.myZone = myZone;
    this.isNew = true;
  }

  /** The order stays until the list is asked for again. */
  GC_ZHUTIANKING_SAIQIANCAI_DO(type: number, myKing: string, myZone: number) {
    const guesses = (ZhuTianState.guesses ??= new ZhutiankingSaiqiancaiInfo());
    const zone = this.zones.find(({ group }) => group === myZone);
    const king = this.kings.find(({ role }) => role.uuid === myKing)?.role;
    if (type === KING && king) guesses.myKing = pickOf(king);
    else if (type === BEST_ZONE && zone) guesses.myKingGroup = pickOfZone(zone);
    else if (type === WORST_ZONE && zone) guesses.myLoseGroup = pickOfZone(zone);
    // An answer about what was looked at before leaves the list alone.
    if (type !== this.type) return;
    this.myKing = myKing;
    this.myZone = myZone;
  }

  protected override init() {
    const { tab, listKing, listZone } = this.ui;
    const rows = [KING, BEST_ZONE, WORST_ZONE].map((type) => ({
      ask: () => MsgSender.CG_ZHUTIANKING_SAIQIANCAI_VIEW(type),
    }));
    this.tabs = new TabHost(tab, { rows, look: 'strip' });
    listKing.renderHandler = (row: PickRow, index, { role, jingCaiCnt }: ZhutiankingRoleCnt) => {
      const isDone = role.uuid === this.myKing;
      row.show({
        place: index + 1,
        role,
        count: jingCaiCnt,
        label: isDone ? '已竞猜' : '竞猜',
        isDone,
        pick: () => MsgSender.CG_ZHUTIANKING_SAIQIANCAI_DO(KING, role.uuid, 0),
        answer: 'GC_ZHUTIANKING_SAIQIANCAI_DO',
      });
    };
    listZone.renderHandler = (row: ZonePickRow, index, zone: ZhutiankingGroupInfo) =>
      row.show({
        place: index + 1,
        zone,
        isPicked: zone.group === this.myZone,
        pick: () => MsgSender.CG_ZHUTIANKING_SAIQIANCAI_DO(this.type, '', zone.group),
      });
  }

  protected override draw() {
    const { ui, type, isNew } = this;
    const isKing = type === KING;
    this.tabs.show(type - 1);
    ui.listKing.visible = isKing;
    ui.listZone.visible = !isKing;
    const list = isKing ? ui.listKing : ui.listZone;
    if (isNew) list.scrollValue = 0;
    this.isNew = false;
    list.array = isKing ? this.kings : this.zones;
    const { myKing, myKingGroup, myLoseGroup } = ZhuTianState.guesses ?? {};
    showPick(ui.head1, myKing?.roleBase);
    showPick(ui.head2, myKingGroup?.roleBase);
    showPick(ui.head3, myLoseGroup?.roleBase);
  }
}

function showPick(head: RoleHead, role: RoleBase | null | undefined) {
  head.showName = true;
  head.visible = Boolean(role);
  head.data = role ?? null;
}

function pickOf(role: RoleBase) {
  const pick = new ZhutiankingSaiqiancaiKing();
  pick.roleBase = role;
  return pick;
}

/** Its strongest player stands for a zone. */
function pickOfZone({ group, svrIndex, roles }: ZhutiankingGroupInfo) {
  const pick = new ZhutiankingSaiqiancaiKing();
  pick.roleBase = strongest(roles)[0] ?? null;
  pick.group = group;
  pick.svrIndex = svrIndex;
  return pick;
}

register({ ZhuTianGuessDialog });
