import { urlItem } from '../../core/Skins';
import { all, getLang, once, seeFirst, widget } from '../../core/screen';
import { set } from '../../engine/set';
import { Button, Image, Label } from '../../engine/ui';
import type { GcldDispatchInfo, ItemData } from '../../net/wire/records';
import { HeroHeadList } from '../comp/head/HeroHeadList';
import { GcldData } from './GcldData';

/** A player who can be sent to a city. */
export class GcldCityCallItem extends widget({
  scene: 'ui/panel/gcld/GcldCityCallItem.scene',
  controls: { ...all(Label, 'txtName', 'txtPower', 'txtCost'), imgCost: Image, heroes: HeroHeadList, btnCall: Button },
}) {
  private info: GcldDispatchInfo | undefined;
  private cost: ItemData | undefined;
  private call: () => void = () => {};

  setData(info: GcldDispatchInfo, cost: ItemData, call: () => void) {
    this.info = info;
    this.cost = cost;
    this.call = call;
    this.redraw();
  }

  protected override draw() {
    const { ui, info, cost } = this;
    if (!info || !cost) return;
    const { roleBase, heroInfo } = info;
    set(ui.txtName, { raw: true, fit: true, text: roleBase.name });
    ui.txtPower.text = getLang('战斗力：{1}', [roleBase.zhandouli]);
    ui.imgCost.skin = urlItem(cost.icon);
    const isEnough = (GcldData.items[0]?.cnt ?? 0) > cost.cnt;
    set(ui.txtCost, { text: getLang('{1}调遣', [cost.cnt]), color: isEnough ? '#55a08c' : '#d25b5b' });
    ui.heroes.dataSource = heroInfo;
    // Whoever has been sent leaves the list, and the next ones move up.
    seeFirst(ui.btnCall, roleBase.uuid);
    once(ui.btnCall, this.call, 'GC_GCLD_DISPATCH');
  }
}
