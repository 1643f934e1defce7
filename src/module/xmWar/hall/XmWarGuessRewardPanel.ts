import { all, controlsIn, getLang, panel, register, rows } from '../../../core/screen';
import { greenColor, redColor } from '../../../core/text';
import { set } from '../../../engine/set';
import { HtmlText, Image, Label } from '../../../engine/ui';
import type { XmwarJingcaiInfo } from '../../../net/wire/records';
import { byMail } from '../../comp/contest/TierDialog';
import { Grid } from '../../comp/grid/Grid';
import { verdictOf } from './guessRules';
import { XmWarHall } from './XmWarHall';

const parts = { imgMark: Image, ...all(Label, 'txtQuestion', 'txtAnswer'), grid: Grid };

/** All questions of the round, what the player has answered, and what each brings. */
export class XmWarGuessRewardPanel extends panel({
  scene: 'ui/panel/jingji/xmwar/XmWarGuessRewardPanel.scene',
  res: ['ui/com/xmwar.atlas', 'ui/cn/xmwar.atlas'],
  mask: 0.5,
  dialog: true,
  controls: { list: rows(parts), txtNote: HtmlText },
}) {
  protected override init() {
    this.ui.list.renderHandler = (row, _index, question: XmwarJingcaiInfo) => {
      const ui = controlsIn(row, parts);
      const { rightIndex, selectIndex, desc, rewards } = question;
      const { isRight } = verdictOf(question);
      const clan = XmWarHall.guessClans?.union[selectIndex - 1];
      ui.imgMark.skin = rightIndex ? `ui/com/common/cm_ico_${isRight ? 'gou' : 'cha'}.png` : '';
      ui.txtQuestion.text = desc;
      const text = clan ? getLang('已竞猜：') + clan.unionName : getLang('未竞猜');
      set(ui.txtAnswer, { raw: true, fit: true, text, color: clan && isRight ? greenColor : redColor });
      ui.grid.data = rewards[0] ?? null;
    };
  }

  protected override draw() {
    this.ui.txtNote.html = byMail('本轮比赛结束后，奖励通过{1}');
    this.ui.list.array = XmWarHall.questions;
  }
}

register({ XmWarGuessRewardPanel });
