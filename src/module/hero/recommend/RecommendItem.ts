import { controlsIn, getLang, once, rows, widget } from '../../../core/screen';
import type { Press } from '../../../engine/input';
import { set } from '../../../engine/set';
import { tween } from '../../../engine/tweens';
import { Button, HtmlText, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { TuiJianZhenRongHeroInfo, YunxiMidianRewardInfo } from '../../../net/wire/records';
import { CLAIMED, READY } from '../../comp/feature/claims';
import { Grid } from '../../comp/grid/Grid';
import { HeroHead } from '../../comp/head/HeroHead';
import { collected, rewardState } from './recommendRules';

const FOLDED = 162;
const UNFOLDED = 501;

const heroParts = { head: HeroHead, txtName: Label, imgCore: Node };

/** A line-up that others use, with a reward for whoever collects its heroes. It folds out to tell more. */
export class RecommendItem extends widget({
  scene: 'ui/panel/hero/recommend/RecommendItem.scene',
  controls: {
    txtTitle: Label,
    list: rows(heroParts),
    boxMore: Node,
    txtDesc: HtmlText,
    reward: Grid,
    txtCnt: Label,
    red: Node,
    btnFold: Button,
  },
}) {
  info: YunxiMidianRewardInfo | undefined;
  /** Its height has changed. */
  onFold: (() => void) | undefined;

  private isOpen = false;

  /** Told of the same group again, it stays folded as it is. */
  show(info: YunxiMidianRewardInfo, isOpen = this.isOpen && info.index === this.info?.index) {
    this.info = info;
    this.isOpen = isOpen;
    this.redraw();
  }

  protected override init() {
    const { list, txtDesc, reward, btnFold } = this.ui;
    set(txtDesc, { width: 587, height: 160, fontSize: 22, color: '#88756a', leading: 6 });
    list.renderHandler = (cell, _index, entry) => showHero(cell, entry as TuiJianZhenRongHeroInfo);
    list.mouseHandler = (kind, index) => {
      const hero = this.info?.tuiJianZhenRongHero[index]?.hero;
      if (kind === 'click' && hero) MsgSender.CG_HERO_VIEW(hero.id, hero.star, hero.lv);
    };
    reward.showTip = false;
    once(reward, () => this.tapReward(), 'GC_YUNXIMIDIAN_TEAM_REWARD');
    btnFold.onClick = (press: Press) => {
      press.stop();
      this.isOpen = !this.isOpen;
      this.fold();
      tween(btnFold, { rotation: this.isOpen ? 0 : 180 }, 200, { replace: true });
    };
  }

  protected override draw() {
    const { info, ui } = this;
    if (!info) return;
    const state = rewardState(info);
    const count = collected(info);
    ui.txtTitle.text = info.title;
    ui.list.array = info.tuiJianZhenRongHero;
    ui.txtDesc.html = info.desc;
    ui.reward.data = info.reward;
    ui.reward.marks = { red: state === READY, select: state === CLAIMED };
    ui.red.visible = state === READY;
    ui.txtCnt.text = `${count}/${info.needCnt}`;
    ui.txtCnt.color = count >= info.needCnt ? '#508769' : '#9d6b3e';
    ui.btnFold.rotation = this.isOpen ? 0 : 180;
    this.fold();
  }

  private fold() {
    this.ui.boxMore.visible = this.isOpen;
    this.height = this.isOpen ? UNFOLDED : FOLDED;
    this.onFold?.();
  }

  private tapReward() {
    const { info } = this;
    if (!info) return;
    if (rewardState(info) === READY) MsgSender.CG_YUNXIMIDIAN_TEAM_REWARD(info.index);
    else Grid.onOpenTip(info.reward);
  }
}

function showHero(cell: Node, { hero, isActive, isHeXin }: TuiJianZhenRongHeroInfo) {
  const { head, txtName, imgCore } = controlsIn(cell, heroParts);
  head.isLV = false;
  head.data = hero;
  head.setStar(0);
  head.setBg(hero.star);
  head.marks = { gray: isActive !== 1 };
  set(txtName, { fit: true, text: getLang(hero.name) });
  imgCore.visible = isHeXin === 1;
}
