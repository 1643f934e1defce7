import { all, controlsIn, getLang, once, panel, register } from '../../../core/screen';
import { SubPanel } from '../../../core/ui/BasePanel';
import { set } from '../../../engine/set';
import { Button, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { FigureView } from '../../comp/role/FigureView';
import { clanControls } from '../clans';
import { showPlace } from './clanPlace';
import { XmWarHall } from './XmWarHall';

const FINAL_REWARDS = 2;

const placeParts = {
  ...clanControls,
  figure: FigureView,
  ...all(Label, 'txtMaster', 'txtPost'),
};

/** The three clans that lead the war, and their masters. */
export class XmWarRankTab extends panel(
  {
    scene: 'ui/panel/jingji/xmwar/XmWarRankTab.scene',
    res: ['ui/com/xmwar.atlas', 'ui/cn/xmwar.atlas'],
    controls: { ...all(placeParts, 'boxPlace1', 'boxPlace2', 'boxPlace3'), btnReward: Button },
  },
  SubPanel,
) {
  protected override init() {
    once(this.ui.btnReward, () => MsgSender.CG_XMWAR_HALL_REWARD_QUERY(1, FINAL_REWARDS));
  }

  protected override draw() {
    const { boxPlace1, boxPlace2, boxPlace3 } = this.ui;
    [boxPlace1, boxPlace2, boxPlace3].forEach((place, index) => {
      const leader = XmWarHall.leaders[index];
      const { figure, txtMaster, txtPost } = controlsIn(place, placeParts);
      figure.show(leader ? { body: leader.body, form: 'large' } : null);
      txtPost.text = leader ? '掌门' : '';
      set(txtMaster, { raw: true, fit: true, text: leader?.union.presidentName ?? getLang('虚位以待') });
      showPlace(place, leader?.union, '');
    });
  }
}

register({ XmWarRankTab });
