import { Global } from '../../../../core/Global';
import { all, getLang, once, panel, register, rows, seeFirst } from '../../../../core/screen';
import { font } from '../../../../core/text';
import { set } from '../../../../engine/set';
import { Button, HtmlText, Image, Label } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { AbsShopItem, AbsShopresetInfo } from '../../../../net/wire/records';
import { ActivityPage } from '../../../comp/activity/ActivityPage';
import { PackRow } from '../../../comp/draw/PackRow';
import { isSoldOut, showPack } from '../../packs/packs';

const ACCENT = '#f0b861';

/** Packs that can be bought anew once they are reset; payments earn the resets. */
export class ZhizunTeHui extends panel(
  {
    scene: 'ui/panel/yunying/huodong/shop/ZhizunTeHui.scene',
    controls: {
      ...all(Label, 'txtTime', 'txtLeft'),
      ...all(HtmlText, 'txtDesc', 'txtNote'),
      imgBg: Image,
      list: rows(PackRow),
      btnReset: Button,
    },
  },
  ActivityPage<AbsShopresetInfo>,
) {
  protected override readonly endless: number = -1;

  GC_ABS_SHOPRESET_QUERY(info: AbsShopresetInfo) {
    return this.take(info);
  }

  protected override init() {
    const { ui } = this;
    ui.list.renderHandler = (row: PackRow, _index, pack: AbsShopItem) => this.drawPack(row, pack);
    once(ui.btnReset, () => MsgSender.CG_ABS_SHOPRESET_DO(this.info.absID), 'GC_ABS_SHOPRESET_QUERY');
  }

  protected override onShow() {
    this.ui.list.scrollValue = 0;
  }

  protected override draw() {
    const { ui, info } = this;
    const { ad, desc, needCharge, resetCnt, list } = info;
    this.drawHeader({ time: ui.txtTime }, { stays: true });
    seeFirst(ui.btnReset, info);
    if (ad > 0) ui.imgBg.skin = `ui/cn/fuli/tehui/bg${ad}.jpg`;
    set(ui.txtDesc, { align: 'center', html: desc });
    const note = Global.isCN ? '再充值{1}元获得重置次数' : '再储值{1}仙玉获得重置次数';
    ui.txtNote.html = getLang(note, [font(needCharge, ACCENT)]);
    ui.txtLeft.text = getLang('剩余次数：{1}', [resetCnt]);
    ui.list.array = list;
  }

  private drawPack(row: PackRow, pack: AbsShopItem) {
    const tell = ({ curCnt, maxCnt, zhekou }: AbsShopItem) => ({
      limit: `${getLang('限购')}(${curCnt}/${maxCnt})`,
      discount: `${getLang('性价比')}${Math.floor(zhekou)}%`,
    });
    const isForMoney = Boolean(pack.buyItem);
    showPack(row, pack, { buy() {}, answer: 'GC_ABS_SHOPRESET_QUERY', tell });
    // What has no price in money comes with the others.
    if (!row.isReady) return;
    row.ui.price.visible = isForMoney || isSoldOut(pack);
    for (const slot of row.ui.items.list) slot.marks = { select: !isForMoney };
  }
}

register({ ZhizunTeHui });
