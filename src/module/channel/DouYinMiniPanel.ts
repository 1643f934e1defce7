import { Global } from '../../core/Global';
import { panel, panels, register } from '../../core/screen';
import { ReportEvent } from '../../core/tables/ReportEvent';
import { Button, type Node } from '../../engine/ui';
import { ThousandRaffleItem } from '../yunying/fuli/thousandRaffle/ThousandRaffleItem';
import { PlatformData } from './PlatformData';
import { tasteDraws } from './tasteDraws';

const SUMMONING = 2;

/** A first taste of the game before the login: four draws, always the same, of which nobody keeps anything. */
export class DouYinMiniPanel extends panel({
  scene: 'ui/panel/login/DouYinMiniPanel.scene',
  res: ['ui/com/hero.atlas', 'ui/cn/hero.atlas', 'ui/com/fuli/thousandRaffle.atlas'],
  layer: 'top',
  mask: 0.6,
  dialog: true,
  controls: {
    btnDraw: Button,
    item1: ThousandRaffleItem,
    item2: ThousandRaffleItem,
    item3: ThousandRaffleItem,
    item4: ThousandRaffleItem,
  },
}) {
  /** The draw that was shown last. */
  private index = -1;

  protected override init() {
    this.ui.btnDraw.labelFont = Global.font2;
    this.ui.btnDraw.onClick = () => this.next();
  }

  protected override onShow() {
    PlatformData.cur.report(ReportEvent.douyin_scene, SUMMONING);
    panels.DrawCardList.loadFx();
    this.index = -1;
    liftReveal(Global.topLayer);
  }

  protected override draw() {
    const { btnDraw, item1, item2, item3, item4 } = this.ui;
    btnDraw.label = this.isOver ? '进入游戏' : '召唤';
    [item1, item2, item3, item4].forEach((place, index) => {
      place.setMiniData(index <= this.index ? tasteDraws[index].best : null);
    });
  }

  protected override onClose() {
    liftReveal(Global.uiLayer);
  }

  private get isOver() {
    return this.index >= tasteDraws.length - 1;
  }

  private next() {
    // A second tap, before the cards have come.
    if (panels.DrawCardList.isOpen) return;
    if (this.isOver) return this.close();
    this.index++;
    panels.DrawCardList.open(tasteDraws[this.index].results, 0);
    this.redraw();
  }
}

/** The login screen lies above all that belongs to the game itself. */
function liftReveal(layer: Node) {
  panels.DrawCardList.setParent(layer);
  panels.HeroTip.setParent(layer);
}

register({ DouYinMiniPanel });
