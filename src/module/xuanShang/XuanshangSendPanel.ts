import { urlItem } from '../../core/Skins';
import { all, getLang, panel, register } from '../../core/screen';
import { FloatTip } from '../../core/ui/FloatTip';
import { HeroData } from '../../data/HeroData';
import { set } from '../../engine/set';
import { Button, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { HeroSimple } from '../../net/wire/records';
import { CampSelect } from '../comp/camp/CampSelect';
import { HeroHead } from '../comp/head/HeroHead';
import { HeroHeadList } from '../comp/head/HeroHeadList';
import type { Bounty } from './bountyRules';
import { type BountyBoard, XuanshangTaskItem } from './XuanshangTaskItem';

/** Chooses the hero who goes out on a task. */
export class XuanshangSendPanel extends panel({
  scene: 'ui/panel/xuanShang/XuanshangSendPanel.scene',
  res: ['ui/com/xuanShang.atlas', 'ui/cn/xuanShang.atlas'],
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: {
    task: XuanshangTaskItem,
    camps: CampSelect,
    list: HeroHeadList,
    head: HeroHead,
    imgEmpty: Node,
    imgCost: Image,
    ...all(Label, 'txtNeed', 'txtCost'),
    ...all(Button, 'btnOneKey', 'btnSend'),
  },
}) {
  /** Heroes who are out already. */
  hadSendHeroIDs: ReadonlySet<string> = new Set();

  private bounty: Bounty | undefined;
  private intel: BountyBoard['intel'] = { id: 0, icon: 0, cnt: 0 };
  private intelNeed = 0;
  private star = 0;
  private chosen: HeroSimple | undefined;

  /** The task that the next answer is about. */
  setTask(task: Bounty, intel: BountyBoard['intel'], intelNeed: number) {
    this.bounty = task;
    this.intel = intel;
    this.intelNeed = intelNeed;
  }

  GC_BARTASK_GET_QUERY(star: number) {
    this.star = star;
  }

  protected override init() {
    const { ui } = this;
    ui.task.setType(XuanshangTaskItem.TYPE2);
    ui.list.filterBy(ui.camps);
    ui.list.order = (one, other) => Number(this.isOut(one)) - Number(this.isOut(other)) || other.color - one.color;
    ui.list.marksOf = (hero) => ({ select: hero === this.chosen, task: this.isOut(hero as HeroSimple) });
    ui.list.onTap = (hero) => this.tap(hero as HeroSimple);
    ui.head.onClick = () => this.choose(undefined);
    ui.btnOneKey.onClick = () => this.chooseCheapest();
    ui.btnSend.onClick = () => this.send();
  }

  protected override onShow() {
    this.ui.camps.reset();
    this.ui.list.dataSource = HeroData.heros.filter(({ lv }) => lv > 0);
  }

  protected override draw() {
    const { ui, bounty, intel, intelNeed } = this;
    if (bounty) ui.task.setData(bounty);
    ui.txtNeed.text = getLang('{1}星及以上', [this.star]);
    ui.imgCost.skin = urlItem(intel.icon);
    set(ui.txtCost, { text: String(intelNeed), color: intel.cnt >= intelNeed ? '#66635e' : '#ff4e5b' });
    this.choose(this.chosen);
  }

  protected override onClose() {
    this.chosen = undefined;
  }

  private isOut({ heroUuid }: HeroSimple) {
    return this.hadSendHeroIDs.has(heroUuid);
  }

  private tap(hero: HeroSimple) {
    if (this.isOut(hero)) return;
    if (hero === this.chosen) this.choose(undefined);
    else if (this.chosen) FloatTip.add('已达派遣上限');
    else this.choose(hero);
  }

  private choose(hero: HeroSimple | undefined) {
    const { list, head, imgEmpty } = this.ui;
    this.chosen = hero;
    head.data = hero ?? null;
    head.visible = hero !== undefined;
    imgEmpty.visible = hero === undefined;
    list.refresh();
  }

  /** The best ones come first, so that the last one is missed least. */
  private chooseCheapest() {
    const fitting = (this.ui.list.owner.array as readonly HeroSimple[]).filter(({ star }) => star >= this.star);
    if (!fitting.length) FloatTip.add('符合条件英雄不足');
    this.choose(fitting.filter((hero) => !this.isOut(hero)).at(-1));
  }

  private send() {
    if (!this.chosen || !this.bounty) return FloatTip.add('所选英雄不足');
    MsgSender.CG_BARTASK_GET_DO(this.bounty.taskID, this.chosen.heroUuid);
    this.close();
  }
}

register({ XuanshangSendPanel });
