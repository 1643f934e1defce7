import { attach } from '../../core/Attach';
import { all, widget } from '../../core/screen';
import { Image, Label } from '../../engine/ui';

/** The teams of one side, by lane: how many are placed, and how many there can be. */
export interface Lanes {
  readonly teamCnt: readonly number[];
  readonly teamAllCnt: readonly number[];
}

const OWN = 1;
const [PLACING, , RESULT] = [1, 2, 3];
const lanes = ['上路', '中路'];
/** How a lane has ended for the player's side. */
const [LOST, WON, DRAW] = [0, 1, 2];
const FIRE = { effect: '$qingqiu_fire', x: 65, y: 100 };

function stampOf(result: number | undefined, isOwn: boolean) {
  if (result === DRAW) return 'ui/cn/terr/zb_font_ping.png';
  if (result !== LOST && result !== WON) return '';
  return `ui/cn/terr/zb_font_${(result === WON) === isOwn ? 'sheng' : 'bai'}.png`;
}

/** A tower that guards one of the three lanes of the war for territories. */
export class TerrWarTower extends widget({
  scene: 'ui/panel/terr/TerrWarTower.scene',
  controls: { ...all(Image, 'imgTower', 'imgBanner', 'imgPlace', 'imgResult'), ...all(Label, 'txtLane', 'txtCount') },
}) {
  /** The lane: 0, 1 or 2. */
  index = 0;
  private side = OWN;
  private type = 1;
  private isEnemy = false;
  private data: Lanes | undefined;
  private phase = PLACING;
  private results: readonly number[] = [];

  setIcon(side: number, type: number) {
    this.side = side;
    this.type = type;
    this.redraw();
  }

  setEnemyBanner() {
    this.isEnemy = true;
    this.mouseEnabled = false;
    this.redraw();
  }

  /** `phase` is 1 while teams are placed, 2 in the fight, 3 afterwards. */
  setData(data: Lanes, phase: number, results: readonly number[]) {
    this.data = data;
    this.phase = phase;
    this.results = results;
    this.redraw();
  }

  protected override draw() {
    const { ui, index, side, type, data, phase } = this;
    const isOwn = side === OWN;
    const isPlacing = phase === PLACING;
    const [placed, allowed] = [data?.teamCnt[index] ?? 0, data?.teamAllCnt[index] ?? 0];
    ui.txtLane.text = this.isEnemy ? '' : (lanes[index] ?? '下路');
    if (this.isEnemy) ui.imgBanner.skin = 'ui/cn/terr/icon_zhushou2.png';
    ui.imgTower.skin = `ui/com/terr/zlzz_${isPlacing && isOwn ? 'border' : 'build'}${side}${type}.png`;
    ui.txtCount.text = data && (isOwn || !isPlacing) ? `${placed}/${allowed}` : '';
    ui.imgPlace.visible = isPlacing && isOwn && placed < allowed;
    ui.imgResult.skin = phase === RESULT ? stampOf(this.results[index], isOwn) : '';
    ui.imgResult.x = isOwn ? 90 : -65;
    attach(this, 'fire', phase === RESULT && placed === 0 && FIRE);
  }
}
