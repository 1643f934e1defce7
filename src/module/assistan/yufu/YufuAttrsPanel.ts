import { Global } from '../../../core/Global';
import { controlsIn, getLang, panel, register, rows } from '../../../core/screen';
import { set } from '../../../engine/set';
import { HtmlText, Image, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { YufuTianfuInfo, YufuTianfuLevel } from '../../../net/wire/records';
import { coloured } from './strengthView';
import { yufuAtlases } from './yufuTabs';

const reached = { ground: 'ui/com/assistan/yufu/frame_hengtiao2.png', text: '#53514b', value: '#48765f' };
const ahead = { ground: 'ui/com/common/cm_frame_rongqi1.png', text: '#9f9c91', value: '#9f9c91' };

const row = { imgBg: Image, txtFirst: HtmlText, txtSecond: HtmlText };

/** What the levels of a camp bring. */
export class YufuAttrsPanel extends panel({
  scene: 'ui/panel/assistan/yufu/YufuAttrsPanel.scene',
  res: yufuAtlases,
  name: 'yufuAttrs',
  mask: 0.5,
  dialog: true,
  loading: true,
  controls: {
    txtTitle: Label,
    txtLv: Label,
    txtName: Label,
    imgCamp: Image,
    imgIcon: Image,
    list: rows(row),
  },
}) {
  private camp = 0;
  private info: YufuTianfuInfo | undefined;

  show(camp: number) {
    this.camp = camp;
    MsgSender.CG_YUFU_TIANFU_LIST(camp);
  }

  GC_YUFU_TIANFU_LIST(info: YufuTianfuInfo) {
    if (info.camp !== this.camp) return 'not yet';
    this.info = info;
  }

  protected override init() {
    this.ui.list.renderHandler = (cell, _index, { lv, attrs: [first, second] }: YufuTianfuLevel) => {
      const { imgBg, txtFirst, txtSecond } = controlsIn(cell, row);
      const { ground, text, value } = lv <= (this.info?.lv ?? 0) ? reached : ahead;
      const look = { fontSize: 22, width: cell.width / 2, color: text };
      imgBg.skin = ground;
      set(txtFirst, look, { html: first ? getLang('{1}级天赋:{2}', [lv, coloured(first, value)]) : '' });
      set(txtSecond, look, { html: second ? coloured(second, value) : '' });
    };
  }

  protected override draw() {
    const { info, ui } = this;
    if (!info) return;
    for (const text of [ui.txtTitle, ui.txtLv]) text.font = Global.font2;
    ui.txtLv.text = getLang('{1}级', [info.lv]);
    ui.txtName.text = info.name;
    ui.imgCamp.skin = `ui/com/common/cm_type${info.camp}.png`;
    ui.imgIcon.skin = `res/image/com/assistan/yufu/icon/${info.yufuIcon}.png`;
    ui.list.array = info.list;
  }
}

register({ YufuAttrsPanel });
