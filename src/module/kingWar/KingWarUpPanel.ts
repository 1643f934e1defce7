import { setBarWidth } from '../../core/display/bar';
import { Global } from '../../core/Global';
import { all, getLang, Picture, panel, register } from '../../core/screen';
import { tween, tweens } from '../../engine/tweens';
import { Image, Label, Node } from '../../engine/ui';
import type { ItemData, KingbattleFightInfo } from '../../net/wire/records';
import { Grids } from '../comp/grid/Grids';
import { divisionIcon } from './kingWarRules';

const PROMOTED = '1';
const BAR = 347;
const COUNT_MS = 1000;
const DOT = 33;

/** The player's division has changed with the fight that he has just seen. */
export class KingWarUpPanel extends panel({
  scene: 'ui/panel/kingWar/KingWarUpPanel.scene',
  res: ['ui/com/kingWar.atlas', 'ui/cn/kingWar.atlas'],
  mask: 0.8,
  dialog: true,
  queued: true,
  controls: {
    imgTitle: Picture,
    imgDots: Picture,
    ...all(Image, 'imgLv', 'imgBar', 'imgArrow'),
    ...all(Label, 'txtTitle', 'txtLv', 'txtChange', 'txtScore'),
    boxReward: Node,
    grids: Grids,
  },
}) {
  private before: KingbattleFightInfo | undefined;
  private now: KingbattleFightInfo | undefined;
  private items: readonly ItemData[] = [];
  private isPromoted = true;
  /** How many points are shown, on their way to the new ones. */
  private readonly count = { score: 0 };

  GC_KINGBATTLE_FIGHT_FINISH(before: KingbattleFightInfo, now: KingbattleFightInfo, items: readonly ItemData[]) {
    this.before = before;
    this.now = now;
    this.items = items;
  }

  show(flag: string, _score?: string, _change?: string) {
    this.isPromoted = flag === PROMOTED;
    this.open();
  }

  protected override init() {
    const { txtTitle, txtLv, imgTitle } = this.ui;
    for (const label of [txtTitle, txtLv]) label.font = Global.font2;
    imgTitle.onClick = () => this.close();
  }

  protected override onClose() {
    tweens.stop(this.count);
  }

  protected override draw() {
    const { ui, before, now, isPromoted, items } = this;
    if (!before || !now) return;
    ui.txtTitle.text = isPromoted ? '段位提升' : '段位下降';
    ui.imgTitle.skin = `ui/com/kingWar/l_frame_duanwei${isPromoted ? 'tisheng' : 'jiangdi'}.png`;
    ui.imgDots.skin = `ui/com/kingWar/l_frame_duanweidi${isPromoted ? '2' : ''}.png`;
    ui.imgArrow.skin = `ui/com/common/c_icon_${isPromoted ? 'lvjian' : 'hongjian'}.png`;
    ui.txtChange.text = String(Math.abs(now.score - before.score));
    ui.imgLv.skin = divisionIcon(now.lvIcon);
    ui.txtLv.text = now.lvName;
    this.drawDots(now);
    ui.boxReward.visible = items.length > 0;
    ui.grids.data = items;
    this.countUp(before.score, now);
  }

  private drawDots({ jie, maxJie }: KingbattleFightInfo) {
    const { imgDots } = this.ui;
    for (const dot of [...imgDots.children]) dot.destroy();
    const left = (imgDots.width - maxJie * DOT) / 2;
    for (let index = 0; index < maxJie; index++) {
      const dot = imgDots.addChild(new Image(`ui/com/kingWar/dot${index < jie ? 1 : 2}.png`));
      dot.setPos(left + index * DOT, (imgDots.height - DOT) / 2);
    }
  }

  /** Points that were lost are gone at once. */
  private countUp(from: number, now: KingbattleFightInfo) {
    const { count } = this;
    tweens.stop(count);
    count.score = now.maxScore && now.score > from ? from : now.score;
    this.drawScore(now);
    if (count.score === now.score) return;
    tween(count, { score: now.score }, COUNT_MS, { ease: 'linear', update: () => this.drawScore(now) });
  }

  private drawScore({ maxScore }: KingbattleFightInfo) {
    const { txtScore, imgBar } = this.ui;
    const { score } = this.count;
    txtScore.text = maxScore ? `${Math.round(score)}/${maxScore}` : getLang('已满级');
    setBarWidth(imgBar, maxScore ? Math.min(BAR, (BAR * score) / maxScore) : BAR);
  }
}

register({ KingWarUpPanel });
