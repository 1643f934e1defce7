import { getLang, panel, register, rows } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { getStamp } from '../../../core/text';
import { Button, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { UpStarGiftInfo } from '../../../net/wire/records';
import { drawHeader } from '../../comp/activity/header';
import { CLAIMED } from '../../comp/feature/claims';
import { PanelLinks } from '../../comp/PanelLinks';
import { HubPage } from '../../comp/tabs/HubPage';
import { TaskCard } from '../tasks/TaskCard';

const MAIN = 1;
const OTHERS = 6;

/** One great goal of raising stars, and six on the way there. */
export class StarDiscountPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/star/StarDiscountPanel.scene',
    controls: { txtTime: Label, main: TaskCard, list: rows(TaskCard), btnGo: Button },
  },
  HubPage,
) {
  private goals: readonly UpStarGiftInfo[] = [];
  private end = -1;

  GC_UP_STAR_GIFT_QUERY(goals: readonly UpStarGiftInfo[], leftTime: number) {
    this.goals = goals;
    this.end = leftTime ? getStamp(leftTime) : -1;
  }

  GC_UP_STAR_GIFT_GET(id: number) {
    for (const goal of this.goals) if (goal.id === id) goal.state = CLAIMED;
  }

  protected override init() {
    const { btnGo, list } = this.ui;
    btnGo.onClick = PanelLinks.toPanel(PanelId.PANEL_ID_1103);
    list.renderHandler = (card: TaskCard, _index, goal: UpStarGiftInfo) => this.drawGoal(card, goal);
  }

  protected override draw() {
    const { ui, goals, end } = this;
    const main = goals.find(({ id }) => id === MAIN);
    drawHeader({ time: ui.txtTime }, {}, end, { stays: true });
    ui.main.visible = main !== undefined;
    if (main) this.drawGoal(ui.main, main);
    ui.btnGo.visible = main !== undefined && main.state !== CLAIMED;
    // They lead up to the great one: the first of them stands last.
    ui.list.array = goals
      .filter(({ id }) => id !== MAIN)
      .slice(0, OTHERS)
      .reverse();
  }

  private drawGoal(card: TaskCard, { id, title, desc, reward, state }: UpStarGiftInfo) {
    card.show(
      { title: getLang(title), line: desc, items: [reward], state },
      {},
      {
        claim: () => MsgSender.CG_UP_STAR_GIFT_GET(id),
        answer: 'GC_UP_STAR_GIFT_GET',
      },
    );
  }
}

register({ StarDiscountPanel });
