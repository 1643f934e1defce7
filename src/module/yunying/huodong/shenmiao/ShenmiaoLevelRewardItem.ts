import { attach } from '../../../../core/Attach';
import { widget } from '../../../../core/screen';
import { ItemData } from '../../../../net/wire/records';
import { RewardRow } from '../../../comp/feature/RewardRow';

const LIMITED = 1;
const BADGE = 'ui/cn/huodong/shenmiao/icon_xiandingdajiang.png';
const GAP = 20;

/** What clearing so many levels brings; a great reward that is only had here has a badge. */
export class ShenmiaoLevelRewardItem extends widget(
  { scene: 'ui/panel/yunying/huodong/shenmiao/ShenmiaoLevelRewardItem.scene', controls: {} },
  RewardRow,
) {
  protected override draw() {
    super.draw();
    const { txtTitle } = this.ui;
    const [first] = this.line.items;
    const isLimited = first instanceof ItemData && first.jiaobiao === LIMITED;
    attach(txtTitle, 'badge', isLimited && { skin: BADGE, x: txtTitle.contentWidth + GAP, y: -4 });
  }
}
