import { panel, rows } from '../../../core/screen';
import { Button, Label } from '../../../engine/ui';
import { type Goal, type GoalActions, showGoals } from '../../comp/feature/goals';
import { RewardRow } from '../../comp/feature/RewardRow';
import { HubPage } from '../../comp/tabs/HubPage';
import { PlatformData } from '../PlatformData';

/** A page of the welfare hub that rewards whoever brings friends or joins in outside the game. */
export abstract class SharePage extends panel(
  {
    scene: 'client/yunying/fuli/SharePage.scene',
    controls: { txtTitle: Label, txtCount: Label, list: rows(RewardRow), btnShare: Button, btnBoard: Button },
  },
  HubPage,
) {
  protected abstract readonly title: string;
  /** Which of the two buttons there are. */
  protected readonly hasShare: boolean = true;
  protected readonly hasBoard: boolean = false;

  override onRefresh() {
    this.askAgain();
  }

  protected share() {
    PlatformData.cur.share();
  }

  protected override init() {
    const { txtTitle, btnShare, btnBoard } = this.ui;
    txtTitle.text = this.title;
    btnShare.visible = this.hasShare;
    btnBoard.visible = this.hasBoard;
    btnShare.onClick = () => this.share();
  }

  protected showRewards(count: string, goals: readonly Goal[], actions: GoalActions) {
    this.ui.txtCount.text = count;
    showGoals(this.ui.list, goals, actions);
  }
}
