import { Area, getLang, panel, register } from '../../core/screen';
import { Image, Label } from '../../engine/ui';
import type { ItemData } from '../../net/wire/records';
import { announce } from '../comp/contest/announce';
import { Grid } from '../comp/grid/Grid';
import { KingWarFightHelper } from './KingWarFightHelper';

const WON = 1;

/** What has become of the player's stake. */
export class KingWarFightGuessResultPanel extends panel({
  scene: 'ui/panel/kingWarFight/KingWarFightGuessResultPanel.scene',
  res: ['ui/cn/kingWarFight.atlas'],
  mask: 0.5,
  dialog: true,
  queued: true,
  controls: { box: Area, imgFrame: Image, imgTitle: Image, imgWord: Image, grid: Grid, txtText: Label },
}) {
  private state = 0;
  private item: ItemData | undefined;
  private coins = 0;
  private hasWon = false;

  GC_KINGWAR_GOD_JINGCAI_WIN(state: number, item: ItemData, coins: number, isWin: number) {
    announce(() => {
      this.state = state;
      this.item = item;
      this.coins = coins;
      this.hasWon = isWin === WON;
      this.open();
    });
  }

  protected override init() {
    this.ui.box.onClick = () => this.close();
  }

  protected override draw() {
    const { ui, hasWon, coins } = this;
    const word = hasWon ? 'chenggong' : 'shibai';
    ui.imgFrame.skin = `ui/com/stoveResult/yyl_frame_${word}.jpg`;
    ui.imgTitle.skin = `ui/com/stoveResult/yyl_biaoti_${word}.png`;
    ui.imgWord.skin = `ui/cn/kingWarFight/font_jingcai${word}.png`;
    ui.grid.data = this.item ?? null;
    ui.grid.marks = { text: '' };
    const line = hasWon ? '恭喜你在{1}中押注成功，获得竞猜币{2}' : '很遗憾，您在{1}竞猜中押注失败，您本次失去竞猜币';
    ui.txtText.text = getLang(line, [KingWarFightHelper.getStateName(this.state), coins]);
  }
}

register({ KingWarFightGuessResultPanel });
