import { attach } from '../../../../core/Attach';
import { urlItem } from '../../../../core/Skins';
import { Area, all, controlsIn, getLang, once, panel, panels, register, several } from '../../../../core/screen';
import { font, txtNum } from '../../../../core/text';
import { BagModel } from '../../../../data/BagModel';
import { set } from '../../../../engine/set';
import { Button, HtmlText, Image, Label, Node } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { XuanjiBoxInfo, XuanjiBoxSlot } from '../../../../net/wire/records';
import { drawHeader } from '../../../comp/activity/header';
import { Grid } from '../../../comp/grid/Grid';
import { ItemNum } from '../../../comp/item/ItemNum';

const FIGURE = { effect: 'ani4007', scale: 0.75 };
const GLOW = { effect: '$anniu3', scale: 0.68 };
/** The world's tab of the chat. */
const WORLD = 1;
const parts = { imgBox: Image, slot: Grid, imgBig: Node, btnOpen: Button, imgCost: Image, txtCost: Label };

/** Three boxes, of which the player may open two a day. */
export class XuanJiBoxPanel extends panel({
  scene: 'ui/panel/yunying/huodong/draws/XuanJiBoxPanel.scene',
  full: true,
  loading: true,
  controls: {
    ...all(Button, 'btnBack', 'btnRules', 'btnShare'),
    ...all(HtmlText, 'txtMore', 'txtChat'),
    ...all(Label, 'txtTime', 'txtNews', 'txtCnt'),
    ...all(Node, 'boxCnt', 'figure'),
    boxes: several(3, Area, parts),
    numCost: ItemNum,
  },
}) {
  private info!: XuanjiBoxInfo;
  private end = 0;
  /** What was told after a box was opened, until the event has something else to say. */
  private news = '';

  GC_ABS_XUANJI_BOX_QUERY(info: XuanjiBoxInfo) {
    if (info.desc !== this.info?.desc) this.news = '';
    this.info = info;
    this.end = Date.now() + info.leftTime * 1000;
  }

  GC_ABS_XUANJI_BOX_OPEN(text: string) {
    if (this.inStage()) this.news = text;
  }

  protected override init() {
    const { ui } = this;
    ui.btnBack.onClick = () => this.close();
    ui.txtChat.onClick = () => panels.ChatPanel.open(WORLD);
    ui.btnShare.onClick = () => this.share();
    this.redrawOn(() => BagModel.version);
    attach(ui.figure, 'figure', { ...FIGURE, x: 0, y: 0 });
    ui.numCost.removeBtnAdd();
    const link = getLang("<a style='color:#2e9420;' href=' '>公共频道</a>");
    const count = font(getLang('2个'), '#ff6e1f');
    ui.txtChat.html = getLang('每天能开任意{1}宝箱（可在{2}和别人交流情报）', [count, link]);
  }

  protected override onShow() {
    this.news = '';
  }

  protected override draw() {
    const { ui, info, news } = this;
    const { desc, box, cnt, consume, isShare } = info;
    const [first, more = ''] = desc.split('|');
    drawHeader({ time: ui.txtTime, rules: ui.btnRules }, info, this.end);
    ui.txtNews.text = news || first;
    ui.txtMore.html = more;
    ui.numCost.data = consume;
    ui.boxes.children.forEach((node, index) => {
      this.drawBox(node, index, box[index]);
    });
    ui.boxCnt.visible = cnt > 0;
    set(ui.txtCnt, { text: String(cnt), color: '#418d23' });
    ui.btnShare.visible = cnt === 0;
    ui.btnShare.disabled = isShare === 1;
  }

  private share() {
    MsgSender.CG_ABS_XUANJI_BOX_SHARE(this.info.absID);
    this.info = { ...this.info, isShare: 1 };
    this.redraw();
  }

  private drawBox(node: Node, index: number, box: XuanjiBoxSlot | undefined) {
    const { imgBox, slot, imgBig, btnOpen, imgCost, txtCost } = controlsIn(node, parts);
    const { absID, consume, cnt } = this.info;
    const reward = box?.reward ?? null;
    node.visible = box !== undefined;
    if (!box) return;
    imgBox.skin = `ui/com/huodong/xuanJi/${2 * (index + 1) - (reward ? 0 : 1)}.png`;
    slot.visible = reward !== null;
    slot.data = reward;
    imgBig.visible = reward !== null && box.isBig === 1;
    btnOpen.visible = !reward && cnt > 0;
    for (const part of [imgCost, txtCost]) part.visible = btnOpen.visible;
    imgCost.skin = urlItem(consume.icon);
    txtCost.text = txtNum(consume.cnt);
    attach(btnOpen, 'glow', BagModel.getCountByID(consume.id) >= consume.cnt && GLOW);
    once(btnOpen, () => MsgSender.CG_ABS_XUANJI_BOX_OPEN(absID, box.id), 'GC_ABS_XUANJI_BOX_QUERY');
  }
}

register({ XuanJiBoxPanel });
