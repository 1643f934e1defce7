import { attach } from '../../core/Attach';
import { ActionName } from '../../core/actor/ActionName';
import { countDown } from '../../core/Countdown';
import { all, getLang, widget } from '../../core/screen';
import { toDateTwo2 } from '../../core/text';
import { Label, Node } from '../../engine/ui';
import { FigureView } from '../comp/role/FigureView';

export interface Tower {
  /** 1 to 3 are the first side's, 4 to 6 the second's. */
  readonly towerID: number;
  readonly name: string;
  /** 0 stands, 1 is under attack, 2 is destroyed. */
  readonly state: number;
  /** When it falls, in ms; 0 or less for never. */
  leftTime: number;
}

const ON_A_SIDE = 3;
const DESTROYED = 2;
const actions = [ActionName.STAND, ActionName.HIT, 'die'];

/** A tower of the fierce war. */
export class FierceWarTower extends widget({
  scene: 'ui/panel/fierceWar/FierceWarTower.scene',
  controls: all(Label, 'txtName', 'txtTime'),
}) {
  /** What ties the tower to its boss. The map that holds the tower places it. */
  readonly chain = new Node();
  private readonly figure = new FigureView();
  private tower: Tower | undefined;

  setData(tower: Tower) {
    this.tower = tower;
    this.redraw();
  }

  clear() {
    this.tower = undefined;
    this.figure.show(null);
    attach(this.chain, 'effect', null);
    this.chain.removeSelf();
    if (this.isReady) countDown(this.ui.txtTime, -1);
  }

  protected override init() {
    this.addChildAt(this.figure.setPos(98, 300), 0);
  }

  protected override draw() {
    const { ui, tower, chain } = this;
    if (!tower) return;
    const { towerID, name, state, leftTime } = tower;
    const isFirst = towerID <= ON_A_SIDE;
    ui.txtName.text = name;
    this.figure.show({ body: isFirst ? '$tiandi_xian' : '$tiandi_mo', action: actions[state] ?? ActionName.STAND });
    const effect = isFirst ? `$tiandi_lan${towerID}` : `$tiandi_hong${towerID - ON_A_SIDE}`;
    chain.scaleX = isFirst ? 1 : -1;
    attach(chain, 'effect', state !== DESTROYED && { effect, x: 0, y: 0 });
    countDown(ui.txtTime, leftTime > 0 ? leftTime : -1, {
      format: (seconds) => getLang('摧毁倒计时：') + toDateTwo2(seconds),
      onEnd: () => {
        tower.leftTime = -1;
      },
    });
  }
}
