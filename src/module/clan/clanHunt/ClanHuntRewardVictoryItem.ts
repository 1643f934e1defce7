import { all, widget } from '../../../core/screen';
import { Image } from '../../../engine/ui';
import type { ItemData } from '../../../net/wire/records';
import { Grids } from '../../comp/grid/Grids';

/** Around this they stand. */
const MIDDLE = 404;

/** What winning a hunt brings, or losing it. */
export class ClanHuntRewardVictoryItem extends widget({
  scene: 'ui/panel/clan/clanHunt/ClanHuntRewardVictoryItem.scene',
  controls: { ...all(Image, 'imgBg', 'imgTitle'), items: Grids },
}) {
  private items: readonly ItemData[] = [];
  private hasWon = false;

  setData(items: readonly ItemData[], hasWon: boolean) {
    this.items = items;
    this.hasWon = hasWon;
    this.redraw();
  }

  protected override draw() {
    const { ui, items, hasWon } = this;
    ui.imgBg.skin = `ui/com/clanHunt/p_frame_${hasWon ? 'sl' : 'sb'}.png`;
    ui.imgTitle.skin = `ui/cn/clanHunt/font_${hasWon ? 'shengli' : 'shibai'}.png`;
    ui.items.data = items;
    ui.items.owner.x = MIDDLE - ui.items.displayWidth / 2;
  }
}
