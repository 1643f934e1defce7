import { countDown } from '../../../core/Countdown';
import { getLang, once, panel, rows } from '../../../core/screen';
import { BasePanel } from '../../../core/ui/BasePanel';
import { Button, Label, Node } from '../../../engine/ui';
import type { Messages } from '../../../net/wire/messages';
import type { ItemData, LiugenDrawLibaoInfo, LongtengLibaoInfo, RuyipaintLibaoInfo } from '../../../net/wire/records';
import { showDailyGift } from '../feature/dailyGift';
import { PanelLinks } from '../PanelLinks';
import { PackRow } from './PackRow';

export type Pack = LiugenDrawLibaoInfo | LongtengLibaoInfo | RuyipaintLibaoInfo;

const DAILY = 1;

/** How a shop of packs looks, and how it asks the server. */
export interface PackRules {
  /** "活动限购{1}/{2}": for packs that aren't limited by the day. */
  limit: string;
  /** Pays with an item; money goes its own way. */
  buy(pack: Pack): void;
  /** Asked before that. */
  question?(pack: Pack): string;
  answer: keyof Messages;
  /** The folder with the pictures of the daily gift. */
  folder: string;
  /** What stands before the time that is left: "重置倒计时：". */
  time: string;
  /** Writes that time, given in seconds; as its two largest units unless set. */
  format?(seconds: number): string;
  /** The time is over. */
  onEnd?(): void;
  /** Takes the daily gift. */
  claim?(): void;
}

/** What the server tells of the packs. */
export interface Packs {
  /** When they change, as `getStamp` gives it. */
  end: number;
  isTaken: boolean;
  daily: ItemData | null;
  list: readonly Pack[];
}

/**
 * The packs that go with a draw, and a gift for each day. A message, whose route `opens` the shop, calls `showPacks`. Its
 * scene is made with `packShop`.
 */
export abstract class PackShop extends panel(
  {
    full: true,
    controls: {
      btnBack: Button,
      btnHome: Button,
      btnDaily: Button,
      redDaily: Node,
      txtTime: Label,
      list: rows(PackRow),
    },
  },
  BasePanel,
) {
  protected packs: Packs | undefined;

  /** May depend on whose packs were shown last. */
  protected abstract get rules(): PackRules;

  protected showPacks(packs: Packs) {
    this.packs = packs;
  }

  protected override init() {
    const { ui } = this;
    ui.list.renderHandler = (row, _index, pack) => this.drawPack(row as PackRow, pack as Pack);
    PanelLinks.bind(ui, { btnBack: () => this.close(), btnHome: PanelLinks.toHome() });
  }

  protected override draw() {
    const { packs, rules, ui } = this;
    if (!packs) return;
    const { isTaken, daily, end, list } = packs;
    ui.btnDaily.visible = daily !== null;
    showDailyGift(ui.btnDaily, ui.redDaily, rules.folder, daily !== null && !isTaken);
    once(ui.btnDaily, () => rules.claim?.(), rules.answer);
    countDown(ui.txtTime, end, { text: rules.time, format: rules.format, onEnd: rules.onEnd });
    ui.list.array = list;
    ui.list.refresh();
  }

  private drawPack(row: PackRow, pack: Pack) {
    const { limit, buy, question, answer } = this.rules;
    const { type, nowCnt: bought, maxCnt: most } = pack;
    const offer = {
      ...pack,
      bought,
      most,
      limit: getLang(type === DAILY ? '每日限购{1}/{2}' : limit, [bought, most]),
      isBest: 'jiaoBiao' in pack && pack.jiaoBiao === 1,
    };
    row.show(offer, { buy: () => buy(pack), answer, question: question?.(pack) });
  }
}
