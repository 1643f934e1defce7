import { widget } from '../../core/screen';
import { HtmlText, Image, Label } from '../../engine/ui';
import type { DailyTaskInfo } from '../../net/wire/records';
import { type ClaimActions, ClaimButton } from '../comp/feature/ClaimButton';
import { progress } from '../comp/feature/goals';
import { Grids } from '../comp/grid/Grids';

/** The slots lie so large in the row, and have so much room beside the button. */
const SCALE = 0.7;
const ROOM = 410;

/** A task: how far it is, what it brings, and its button. */
export class DailyTaskItem extends widget({
  scene: 'ui/panel/dailyTask/DailyTaskItem.scene',
  controls: {
    imgBg: Image,
    txtDesc: Label,
    txtProgress: HtmlText,
    txtLiveness: Label,
    grids: Grids,
    claim: ClaimButton,
  },
}) {
  show({ desc, curCnt, needCnt, status, reward }: DailyTaskInfo, skin: string, actions: ClaimActions) {
    const { imgBg, txtDesc, txtProgress, txtLiveness, grids, claim } = this.ui;
    imgBg.skin = skin;
    txtDesc.text = desc;
    txtProgress.html = progress(curCnt, needCnt);
    txtLiveness.text = reward.length ? `+${reward[0].cnt}` : '';
    grids.data = reward;
    grids.owner.setScale(Math.min(SCALE, ROOM / (grids.owner.width || 1)));
    claim.show(status, actions);
  }
}
