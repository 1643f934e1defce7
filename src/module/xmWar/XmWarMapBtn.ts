import { getLang, panels, widget } from '../../core/screen';
import { esc, font } from '../../core/text';
import { tween } from '../../engine/tweens';
import { Button } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { XmwarCityInfo } from '../../net/wire/records';
import { CLOSED, FIGHTING, isOwn, MEMBER, XmWarState } from './XmWarState';

const POP_MS = 300;

/** What can be done about another clan's city. */
export class XmWarMapBtn extends widget({
  scene: 'ui/panel/jingji/xmwar/map/XmWarMapBtn.scene',
  controls: { btnAct: Button, btnGather: Button },
}) {
  private city: XmwarCityInfo | undefined;

  show(city: XmwarCityInfo) {
    this.city = city;
    this.setSize(140, 124).setAnchor(0.5, 0);
    this.setPos(city.x + 103, city.y + 196).setScale(0);
    tween(this, { scaleX: 1, scaleY: 1 }, POP_MS, { replace: true });
    this.redraw();
  }

  /** What can be done changes with the city; nothing is left once it is closed, or the player's clan holds it. */
  follow(cities: readonly XmwarCityInfo[]) {
    const { city } = this;
    this.city = city && cities.find(({ id }) => id === city.id);
    if (this.city && !isOwn(this.city) && this.city.state !== CLOSED) this.redraw();
    else this.removeSelf();
  }

  protected override draw() {
    const { ui, city } = this;
    if (!city) return;
    const isOpen = city.state <= FIGHTING;
    ui.btnAct.label = isOpen ? '进攻' : '布防';
    ui.btnAct.onClick = () => {
      MsgSender.CG_XMWAR_CITY_QUERY(city.id);
      this.removeSelf();
    };
    ui.btnGather.visible = isOpen && XmWarState.POST < MEMBER;
    ui.btnGather.label = city.isGather ? '取消集结' : '集结';
    ui.btnGather.onClick = () => this.gather(city);
  }

  private gather({ id, name, isGather }: XmwarCityInfo) {
    const question = isGather ? '确认取消{1}的集结标识？' : '确认在{1}显示集结标识？';
    panels.Alert.open(2, getLang(question, [font(esc(name), '#4f6c91')]), () => {
      MsgSender.CG_XMWAR_GATHER(id);
      this.removeSelf();
    });
  }
}
