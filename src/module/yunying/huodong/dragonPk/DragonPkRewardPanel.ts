import { countDown } from '../../../../core/Countdown';
import { getLang, panel, register, rows } from '../../../../core/screen';
import { Button, Label } from '../../../../engine/ui';
import { MsgSender } from '../../../../net/MsgSender';
import type { HerowarBoxInfo } from '../../../../net/wire/records';
import { showGoals } from '../../../comp/feature/goals';
import { RewardRow } from '../../../comp/feature/RewardRow';

/** What so many wins of the contest bring. */
export class DragonPkRewardPanel extends panel({
  scene: 'ui/panel/yunying/huodong/dragonpk/DragonPkRewardPanel.scene',
  full: true,
  loading: true,
  controls: { txtTime: Label, list: rows(RewardRow), btnBack: Button },
}) {
  private winCnt = 0;
  private end = 0;
  private boxes: readonly HerowarBoxInfo[] = [];

  GC_HEROWAR_BOX_QUERY(leftTime: number, boxes: readonly HerowarBoxInfo[]) {
    this.end = Date.now() + leftTime * 1000;
    this.boxes = boxes;
  }

  show(winCnt: number) {
    this.winCnt = winCnt;
    MsgSender.CG_HEROWAR_BOX_QUERY();
  }

  protected override init() {
    this.ui.btnBack.onClick = () => this.close();
  }

  protected override draw() {
    const { ui, boxes, winCnt } = this;
    countDown(ui.txtTime, this.end, { text: '剩余完成时间：{1}' });
    const goals = boxes.map(({ id, needCnt, items, state }) => ({
      ...{ key: id, text: getLang('累计胜利{1}场', [needCnt]), now: winCnt, need: needCnt },
      ...{ items, state },
    }));
    showGoals(ui.list, goals, {
      claim: (id) => MsgSender.CG_HEROWAR_BOX_GET(id),
      answer: 'GC_HEROWAR_BOX_QUERY',
      go: () => this.close(),
    });
  }
}

register({ DragonPkRewardPanel });
