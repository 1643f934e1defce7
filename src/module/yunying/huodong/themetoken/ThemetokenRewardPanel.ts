import { attach } from '../../../../core/Attach';
import { countDown } from '../../../../core/Countdown';
import { all, panel, panels, register } from '../../../../core/screen';
import { SubPanel } from '../../../../core/ui/BasePanel';
import { Button, Image, Label } from '../../../../engine/ui';
import { PassTrack } from '../../../comp/feature/PassTrack';
import { Rail } from '../../../comp/feature/Rail';
import { ACT_TYPE1 } from './tokenActs';
import { firstSeen, listLength, passTier, reachedLength, STEP } from './trackRules';

const FOLDER = 'ui/com/huodong/themetoken/';
const answer = ['GC_THEMETOKEN_REWARD_GET', 'GC_GCLD_FLAG_REWARD_GET'] as const;
const GLOW = { effect: 603073 };
/** The art number of the lesser of the passes that events have. */
const LESSER = 2;

/** The rewards of a pass for its points, from left to right. */
export class ThemetokenRewardPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/themetoken/ThemetokenRewardPanel.scene',
    controls: { imgBg: Image, ...all(Label, 'txtTime', 'txtPaid'), btnUnlock: Button, track: PassTrack, bar: Rail },
  },
  SubPanel,
) {
  /** Opens the page that unlocks the paid rewards. */
  onBuy() {
    const { actType, track } = panels.ThemetokenPanel;
    panels.ThemetokenJHSPanel.show(actType, track.ad, track.isUnlocked);
  }

  protected override init() {
    const { btnUnlock, track } = this.ui;
    btnUnlock.onClick = () => this.onBuy();
    track.on('scroll', () => this.drawBar());
  }

  protected override onShow() {
    const { tiers, points } = panels.ThemetokenPanel.track;
    this.drawTrack();
    this.ui.track.scrollTo(firstSeen(tiers, points));
  }

  protected override draw() {
    const { ui } = this;
    const { act, track } = panels.ThemetokenPanel;
    if (!track.tiers.length) return;
    ui.imgBg.skin = `res/image/com/huodong/themetoken/bg_${track.ad}.jpg`;
    ui.txtPaid.text = act.paid;
    ui.btnUnlock.label = act.unlock;
    ui.btnUnlock.visible = !track.isUnlocked;
    attach(ui.btnUnlock, 'glow', !track.isUnlocked && GLOW);
    countDown(ui.txtTime, track.end, { text: '剩余时间：{1}' });
    this.drawTrack();
  }

  private drawTrack() {
    const { act, actType, track } = panels.ThemetokenPanel;
    const { tiers, points, isUnlocked, ad } = track;
    const name = `${FOLDER}${actType === ACT_TYPE1 && ad === LESSER ? 'tyxll' : 'dlxl'}_frame_`;
    this.ui.track.show(
      { tiers: tiers.map((tier) => passTier(tier, isUnlocked)), value: points, isLocked: !isUnlocked },
      {
        ...{ isLying: true, step: STEP, filled: listLength(tiers, points) },
        marker: () => `${name}dengji.png`,
        ground: () => `${name}jiangli.png`,
      },
      { claim: act.claim, answer, together: this.ui.track, unlock: true },
    );
    this.drawBar();
  }

  /** The second bar stays in sight below the list, and tells the same. */
  private drawBar() {
    const { bar, track } = this.ui;
    const { tiers, points } = panels.ThemetokenPanel.track;
    bar.show(Math.max(0, reachedLength(tiers, points) - track.scrollValue));
  }
}

register({ ThemetokenRewardPanel });
