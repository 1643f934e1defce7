import { getLang, panel, panels, register, rows } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { MsgSender } from '../../../net/MsgSender';
import type { StarRewardInfo } from '../../../net/wire/records';
import { RewardRow } from '../../comp/feature/RewardRow';

/** The star chests of one heaven. */
export class JiuTianRewardPanel extends panel({
  scene: 'ui/panel/copy/jiutian/JiuTianRewardPanel.scene',
  mask: 0.5,
  dialog: true,
  controls: { list: rows(RewardRow) },
}) {
  private chapterID = 0;
  private chests: readonly StarRewardInfo[] = [];
  private stars = 0;

  GC_MAGICSEA_STARREWARD_QUERY(chapterID: number, chests: readonly StarRewardInfo[], stars: number) {
    this.chapterID = chapterID;
    this.chests = chests;
    this.stars = stars;
  }

  GC_MAGICSEA_STARREWARD_GET(chapterID: number, _isAllGet: number, claimed: readonly StarRewardInfo[]) {
    this.chapterID = chapterID;
    this.chests = this.chests.map((chest) => {
      const state = claimed.find(({ id }) => id === chest.id)?.state ?? chest.state;
      return { ...chest, state };
    });
    this.redraw();
  }

  protected override init() {
    this.ui.list.renderHandler = (row: RewardRow, _index, { needStar, items, state }: StarRewardInfo) =>
      row.show({
        title: getLang('点亮{1}颗星 ({2}/{3})', [needStar, this.stars, needStar]),
        items,
        state,
        claim: () => MsgSender.CG_MAGICSEA_STARREWARD_GET(this.chapterID, panels.JiuTianPanel.chapterID),
        answer: 'GC_MAGICSEA_STARREWARD_GET',
        go: () => this.enterChapter(),
      });
  }

  protected override draw() {
    this.ui.list.array = this.chests;
  }

  private enterChapter() {
    this.close();
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1002, String(this.chapterID));
  }
}

register({ JiuTianRewardPanel });
