import { askOnce } from '../../../core/askOnce';
import { getBitBool, setBit } from '../../../core/bits';
import { Global } from '../../../core/Global';
import { Area, getLang, once, panel, register, several } from '../../../core/screen';
import { font, greenColor } from '../../../core/text';
import { FloatTip } from '../../../core/ui/FloatTip';
import { Button, CheckBox, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { yufuAtlases } from './yufuTabs';

/** Takes all yufu of a camp apart that have one of the chosen qualities. */
export class YufuFenjiePanel extends panel({
  scene: 'ui/panel/assistan/yufu/YufuFenjiePanel.scene',
  res: yufuAtlases,
  name: 'yufuFenjie',
  mask: 0.5,
  dialog: true,
  loading: true,
  controls: { txtTitle: Label, boxColors: several(1, Area, CheckBox), btnOK: Button, btnCancel: Button },
}) {
  private camp = 0;
  /** The boxes that were ticked the last time. */
  private bits = 0;
  /** What the server was asked about, and hasn't answered yet. */
  private asked: { camp: number; colors: number[] } | undefined;

  show(camp: number) {
    this.camp = camp;
    MsgSender.CG_YUFU_FENJIE_CHOOSE();
  }

  GC_YUFU_FENJIE_CHOOSE(bits: number) {
    this.bits = bits;
  }

  GC_YUFU_FENJIE_QUERY(count: number, gain: string) {
    const { asked } = this;
    if (!asked) return;
    this.close();
    const takeApart = () => MsgSender.CG_YUFU_FENJIE(asked.camp, asked.colors);
    const gained = font(gain, greenColor);
    const question = getLang('本次分解了{1}件玉符，获得{2}，是否确认分解？', [count, gained]);
    askOnce('take many talismans apart', question, takeApart);
  }

  /** A press beside it does nothing. */
  override onBgTouch() {}

  protected override init() {
    const { txtTitle, btnOK, btnCancel } = this.ui;
    txtTitle.font = Global.font2;
    once(btnOK, () => this.confirm(), 'GC_YUFU_FENJIE_QUERY');
    btnCancel.onClick = () => this.close();
  }

  /** From now on the player ticks them, whatever is told anew. */
  protected override onShow() {
    this.boxes.forEach((box, index) => {
      box.selected = getBitBool(this.bits, index);
    });
  }

  /** What comes later is about something that the player doesn't look at any more. */
  protected override onClose() {
    this.asked = undefined;
  }

  private confirm() {
    const { boxes } = this;
    const ticked = boxes.filter(({ selected }) => selected);
    if (!ticked.length) return FloatTip.add('请先选择需要分解的玉符品质');
    const asked = { camp: this.camp, colors: ticked.map(({ name }) => Number(name)) };
    this.asked = asked;
    this.bits = boxes.reduce((bits, { selected }, index) => (selected ? setBit(bits, index) : bits), 0);
    MsgSender.CG_YUFU_FENJIE_QUERY(asked.camp, asked.colors, this.bits);
  }

  /** Each is called by the quality that it stands for. */
  private get boxes() {
    return this.ui.boxColors.children.filter((box) => box instanceof CheckBox);
  }
}

register({ YufuFenjiePanel });
