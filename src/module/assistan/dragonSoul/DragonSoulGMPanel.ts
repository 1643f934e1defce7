import { setBarWidth } from '../../../core/display/bar';
import { all, controlsIn, getLang, panel, register, rows } from '../../../core/screen';
import { font } from '../../../core/text';
import { AttrSet } from '../../../data/AttrSet';
import { set } from '../../../engine/set';
import { HtmlText, Image, Label } from '../../../engine/ui';
import type { LonghunGongmingInfo } from '../../../net/wire/records';
import { SoulDialog } from './SoulPage';

const BAR = 503;

const rowParts = { imgBg: Image, ...all(Label, 'txtTier', 'txtNeed', 'txtBonus') };
const looks = {
  now: { skin: 'ui/com/assistan/dragonSoul/frame_leibiao1.png', text: '#508769', tier: '#fffce9' },
  other: { skin: 'ui/com/assistan/dragonSoul/frame_leibiao2.png', text: '#88847e', tier: '#dcd2b6' },
};

/** The tiers of resonance: what the levels of all slots bring together. */
export class DragonSoulGMPanel extends panel(
  {
    scene: 'ui/panel/assistan/dragonSoul/DragonSoulGMPanel.scene',
    name: 'dragonSoulGM',
    controls: {
      ...all(Label, 'txtNow', 'txtProgress'),
      imgBar: Image,
      txtDesc: HtmlText,
      list: rows(rowParts),
    },
  },
  SoulDialog,
) {
  private gongmingLv = 0;
  private tiers: readonly LonghunGongmingInfo[] = [];
  private cnt = 0;
  private maxCnt = 0;
  private lv = 0;

  GC_LONGHUN_GONGMING(
    gongmingLv: number,
    tiers: readonly LonghunGongmingInfo[],
    cnt: number,
    maxCnt: number,
    lv: number,
  ) {
    this.gongmingLv = gongmingLv;
    this.tiers = tiers;
    this.cnt = cnt;
    this.maxCnt = maxCnt;
    this.lv = lv;
  }

  protected override init() {
    const { txtDesc, list } = this.ui;
    set(txtDesc, { width: 673, fontSize: 20, color: '#f1e9ba', stroke: 2, strokeColor: '#542723' });
    txtDesc.style.align = 'center';
    list.renderHandler = (row, _index, { gongmingLv, cnt, lv, attr }: LonghunGongmingInfo) => {
      const { imgBg, txtTier, txtNeed, txtBonus } = controlsIn(row, rowParts);
      const look = gongmingLv === this.gongmingLv ? looks.now : looks.other;
      imgBg.skin = look.skin;
      set(txtTier, { text: String(gongmingLv), color: look.tier });
      set(txtNeed, { text: getLang('条件：{1}件龙魂强化至{2}级', [cnt, lv]), color: look.text });
      const bonus = AttrSet.getValue(attr.key, attr.value);
      set(txtBonus, { text: getLang('加成：龙魂强化加成+{1}', [bonus]), color: look.text });
    };
  }

  protected override draw() {
    const { gongmingLv, tiers, cnt, maxCnt, lv, ui } = this;
    const next = gongmingLv < tiers.length ? gongmingLv + 1 : gongmingLv;
    ui.txtNow.text = gongmingLv;
    ui.txtProgress.text = `${cnt}/${maxCnt}`;
    setBarWidth(ui.imgBar, BAR * (cnt < maxCnt ? cnt / maxCnt : 1));
    ui.txtDesc.html = getLang('{1}个龙魂强化等级达到{2}以上激活龙魂共鸣{3}', [
      maxCnt,
      font(getLang('{1}级', [lv]), '#69c496'),
      font(getLang('{1}阶', [next]), '#ecbd60'),
    ]);
    ui.list.array = tiers;
    ui.list.scrollTo(
      Math.max(
        0,
        tiers.findIndex((tier) => tier.gongmingLv === gongmingLv),
      ),
    );
  }
}

register({ DragonSoulGMPanel });
