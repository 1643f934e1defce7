import { Global } from '../../../../core/Global';
import { Area, controlsIn, follow, getLang, panel, panels, register, rows, several } from '../../../../core/screen';
import { shouchongPay } from '../../../../core/shouchongPay';
import { font, toDayHour2 } from '../../../../core/text';
import { set } from '../../../../engine/set';
import { timers } from '../../../../engine/timers';
import { Button, HtmlText, Label, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { Messages } from '../../../../net/wire/messages';
import type { AbsEggRecordInfo, ItemData } from '../../../../net/wire/records';
import { ActivityPage } from '../../../comp/activity/ActivityPage';
import type { ActivityHeader } from '../../../comp/activity/header';
import { DrawRun } from '../../../comp/draw/DrawRun';
import { Wheel } from '../../../comp/draw/Wheel';
import { Grid } from '../../../comp/grid/Grid';

const SECTORS = 8;
const SECTOR = 360 / SECTORS;
const TURNS = 2;
const SPIN_MS = 2500;
const REST_MS = 500;
const SPEED = 100;

interface RoundInfo extends ActivityHeader {
  spins: number;
  /** What has to be paid for the next spin; 0 if there can't be any more. */
  needCharge: number;
  items: readonly ItemData[];
  /** The sector of the great prize, from 1 on. */
  bigIndex: number;
  records: readonly AbsEggRecordInfo[];
}

const recordParts = { txt: HtmlText };
const line = { align: 'center', wordWrap: false, fit: 'whole' } as const;
const recordLook = { ...line, width: 600, fontSize: 24, color: '#a37a44' } as const;
const chargeLook = { ...line, width: 350, fontSize: 22, color: '#9d6b3e' } as const;

/** The sector that the wheel points at: each lies around its own middle. */
export const sectorAt = (angle: number) => Math.floor((angle + SECTOR / 2) / SECTOR) % SECTORS;

/** The sector of what was won; -1 for none of them. */
export const sectorOf = (items: readonly ItemData[], won: ItemData) =>
  items.slice(0, SECTORS).findIndex(({ id, cnt }) => id === won.id && cnt === won.cnt);

/** The wheel of the dragon palace, whose turns are earned by paying. */
export class LonggongRoundPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/longgong/LonggongRoundPanel.scene',
    controls: {
      txtTime: Label,
      txtSpins: Label,
      txtCharge: HtmlText,
      wheel: Wheel,
      btnSpin: Area,
      sectors: several(1, Area, Grid),
      lights: Area,
      imgBig: Node,
      list: rows(recordParts),
      btnPay: Button,
      btnRules: Button,
    },
  },
  ActivityPage<RoundInfo>,
) {
  private readonly run = new DrawRun<ItemData>(this, {
    play: (item, done) => this.spin(item, done),
    show: (item) => {
      this.ui.wheel.idle();
      panels.CommonRewardPanel.show([item]);
      this.askAgain();
    },
    answer: 'GC_ABS_CAISHEN_ZHUANPAN_DO',
  });

  GC_ABS_CAISHEN_ZHUANPAN_QUERY(...message: Messages['GC_ABS_CAISHEN_ZHUANPAN_QUERY']) {
    const [absID, leftTime, , helpMiscID, spins, needCharge, items, bigIndex, records] = message;
    return this.take({ absID, leftTime, helpMiscID, spins, needCharge, items, bigIndex, records });
  }

  GC_ABS_CAISHEN_ZHUANPAN_DO(_absID: number, item: ItemData) {
    this.run.take(item);
  }

  protected override init() {
    const { ui } = this;
    ui.btnPay.onClick = () => shouchongPay();
    ui.btnSpin.onClick = () => this.run.ask(() => MsgSender.CG_ABS_CAISHEN_ZHUANPAN_DO(this.info.absID!));
    // A turn that is paid for stops it until the answer has come.
    follow(
      ui.wheel,
      () => this.run.isBusy && this.info.spins > 0,
      (isAsked) => {
        ui.wheel.speed = isAsked ? 0 : SPEED;
      },
    );
    ui.wheel.onTurn = (angle) => this.light(sectorAt(angle));
    ui.list.renderHandler = (row, _index, { record }: AbsEggRecordInfo) => {
      set(controlsIn(row, recordParts).txt, recordLook, { html: record });
    };
  }

  protected override onShow() {
    this.ui.wheel.halt(0);
    this.ui.wheel.idle();
  }

  protected override draw() {
    const { ui, info } = this;
    const { spins, needCharge, items, bigIndex, records } = info;
    this.drawHeader({ time: ui.txtTime, rules: ui.btnRules }, { format: toDayHour2, stays: true });
    ui.txtSpins.text = `${getLang('剩余次数：')}${spins}`;
    set(ui.txtCharge, chargeLook, { html: needCharge ? chargeLine(needCharge) : getLang('次数已达上限') });
    ui.list.array = records;
    ui.sectors.children.forEach((slot, index) => {
      slot.visible = index < items.length;
      (slot as Grid).data = items[index] ?? null;
    });
    const big = ui.sectors.children[bigIndex - 1];
    ui.imgBig.visible = big !== undefined;
    if (big) ui.imgBig.setPos(big.x, big.y);
  }

  private light(sector: number) {
    this.ui.lights.children.forEach((light, index) => {
      light.visible = index === sector;
    });
  }

  /** What lies on no sector is shown at once. */
  private spin(item: ItemData, done: () => void) {
    const { wheel } = this.ui;
    const sector = sectorOf(this.info.items, item);
    if (sector < 0) return undefined;
    this.light(-1);
    wheel.spin(360 * TURNS + SECTOR * sector, SPIN_MS, 'quartOut', () => {
      this.light(sector);
      timers.once(REST_MS, this.run, done);
    });
    return () => {
      timers.clear(this.run, done);
      wheel.halt(SECTOR * sector);
      this.light(sector);
    };
  }
}

function chargeLine(amount: number) {
  const [text, unit] = Global.isCN ? ['再充值{1}即可获得聚宝次数', '元'] : ['再储值{1}即可获得聚宝次数', '仙玉'];
  return getLang(text, [font(`${amount}${getLang(unit)}`, '#508769', 22)]);
}

register({ LonggongRoundPanel });
