import { urlItem } from '../../core/Skins';
import { getLang, panel, panels, register, rows } from '../../core/screen';
import { esc, txtNum } from '../../core/text';
import { FloatTip } from '../../core/ui/FloatTip';
import { CheckBox, Image, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import { type GcldDispatchInfo, ItemData } from '../../net/wire/records';
import { showSkip } from '../comp/contest/showSkip';
import { GcldCityCallItem } from './GcldCityCallItem';
import { GcldData } from './GcldData';

/** The box that tells whether others may dispatch the player. */
export function showDispatchSwitch(box: CheckBox) {
  const send = (isOn: boolean) => MsgSender.CG_GCLD_DISPATCH_STATE(Number(isOn));
  showSkip(box, { isOn: GcldData.state1 === 1, refusal: '', send, answer: 'GC_GCLD_DISPATCH_STATE' });
}

/** Players who can be sent to a city. */
export class GcldCityCallPanel extends panel({
  scene: 'ui/panel/gcld/GcldCityCallPanel.scene',
  res: ['ui/com/gcld.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { txtTitle: Label, list: rows(GcldCityCallItem), ckbSwitch: CheckBox, imgItem: Image, txtItem: Label },
}) {
  private title = '';
  private rows: readonly GcldDispatchInfo[] = [];
  private cost = new ItemData();

  show(title: string) {
    this.title = title;
    MsgSender.CG_GCLD_DISPATCH_QUERY();
  }

  GC_GCLD_DISPATCH_QUERY(rows: readonly GcldDispatchInfo[], cost: ItemData) {
    this.rows = rows;
    this.cost = cost;
  }

  GC_GCLD_DISPATCH(uuid: string) {
    if (!this.isOpen) return 'settled';
    const sent = this.rows.find(({ roleBase }) => roleBase.uuid === uuid);
    if (sent) FloatTip.add(getLang('成功调遣{1}', [esc(sent.roleBase.name)]));
    this.rows = this.rows.filter((row) => row !== sent);
  }

  protected override init() {
    this.ui.list.renderHandler = (row: GcldCityCallItem, _index, info: GcldDispatchInfo) =>
      row.setData(info, this.cost, () => MsgSender.CG_GCLD_DISPATCH(info.roleBase.uuid, panels.GcldCityPanel.id));
  }

  protected override draw() {
    const { ui } = this;
    const [item] = GcldData.items;
    ui.txtTitle.text = getLang('{1}详情', [this.title]);
    ui.list.array = this.rows;
    showDispatchSwitch(ui.ckbSwitch);
    ui.imgItem.skin = item ? urlItem(item.item.icon) : '';
    ui.txtItem.text = item ? `${txtNum(item.cnt)}/${txtNum(item.maxCnt)}` : '';
  }
}

register({ GcldCityCallPanel });
