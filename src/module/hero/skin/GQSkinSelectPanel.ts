import { Area, all, panel, register, rows } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { Button, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroSkinInfo } from '../../../net/wire/records';
import { SkinCard } from './SkinCard';
import { SkinChoice } from './SkinChoice';

/** Lets the player choose the skin that a festival's wheel can bring. */
export class GQSkinSelectPanel extends panel({
  scene: 'ui/panel/hero/skin/GQSkinSelectPanel.scene',
  res: ['ui/com/hero.atlas', 'ui/com/hero/skin.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { list: rows(SkinCard), txtCnt: Label, imgNone: Area, ...all(Button, 'btnOK', 'btnClose') },
}) {
  private absID = 0;
  /** The skin that the server knows as chosen. */
  private nowSkinID = 0;
  private datas: readonly HeroSkinInfo[] = [];
  private choice!: SkinChoice;

  GC_ABS_ZHUANPAN_SELECT_QUERY(absID: number, nowSkinID: number, datas: readonly HeroSkinInfo[]) {
    this.absID = absID;
    this.nowSkinID = nowSkinID;
    this.datas = datas;
  }

  protected override init() {
    const { list, btnOK, btnClose } = this.ui;
    this.choice = new SkinChoice(list, () => this.redraw());
    btnOK.onClick = () => this.confirm();
    btnClose.onClick = () => this.close();
  }

  protected override onShow() {
    this.choice.show(this.datas, ({ skinID }) => skinID === this.nowSkinID);
    this.ui.imgNone.visible = this.datas.length === 0;
  }

  protected override draw() {
    this.ui.txtCnt.text = this.choice.skin ? '1' : '0';
  }

  private confirm() {
    const { skin } = this.choice;
    if (!skin) return FloatTip.add('请选择一个幻化');
    MsgSender.CG_ABS_ZHUANPAN_SELECT_DO(this.absID, skin.skinID);
    this.close();
  }
}

register({ GQSkinSelectPanel });
