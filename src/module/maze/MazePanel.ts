import { attach } from '../../core/Attach';
import { getBitBool } from '../../core/bits';
import { countDown } from '../../core/Countdown';
import { Global } from '../../core/Global';
import { SoundManager } from '../../core/SoundManager';
import { Area, all, getLang, hold, once, panel, panels, register } from '../../core/screen';
import { CopyStyle } from '../../core/tables/CopyStyle';
import { GuideEvent } from '../../core/tables/GuideEvent';
import { HelpType } from '../../core/tables/HelpType';
import { ShopId } from '../../core/tables/ShopId';
import { esc, getChineseNum, getStamp } from '../../core/text';
import { set } from '../../engine/set';
import { timers } from '../../engine/timers';
import { Button, Label, Node } from '../../engine/ui';
import { ItemConst } from '../../net/ItemConst';
import { MsgSender } from '../../net/MsgSender';
import type { TjMazeInfo, TjMazePoint } from '../../net/wire/records';
import { Cost } from '../comp/item/Cost';
import { ItemNum } from '../comp/item/ItemNum';
import { PanelLinks } from '../comp/PanelLinks';
import { GuideManager } from '../guide/GuideManager';
import { MazeFloor } from './MazeFloor';

const MUSIC = 14;
/** The bits of the red dots. */
const [PASS, MERCHANT] = [0, 1];
/** Where the shop and the pass stand, beside the sweep and without it. */
const LINKS_X = { besideSweep: 314, alone: 254 };
/** The map shows nothing of it; the medicine is gone. */
const REVIVED = ['GC_ITEM_CHANGE', 'GC_TJMAZE_UPDATE', 'GC_TJMAZE_QUERY'] as const;
const CLEARED = { effect: 602044, first: 'show', action: 'idle' };

/** The maze of secrets: the player walks from place to place, and meets what the fog has hidden. */
export class MazePanel extends panel({
  scene: 'ui/panel/maze/MazePanel.scene',
  res: ['ui/com/maze.atlas', 'ui/cn/maze.atlas'],
  name: 'mazePanel',
  mask: 1,
  full: true,
  loading: true,
  controls: {
    ...all(Node, 'boxPass', 'boxLinks', 'redPass', 'redMerchant'),
    boxMap: Area,
    ...all(Label, 'txtTitle', 'txtTime'),
    ...all(ItemNum, 'numJade', 'numCoin'),
    ...all(Button, 'btnBuff', 'btnMerchant', 'btnShop', 'btnPass', 'btnSweep', 'btnRevive', 'btnRule', 'btnBack'),
  },
}) {
  private info: TjMazeInfo | undefined;
  private endTime = -1;
  /** The place that was touched last. */
  private touchId = 0;
  private musicBefore: ReturnType<typeof SoundManager.saveMusic> | undefined;
  private readonly floor = new MazeFloor((id) => this.touch(id));

  GC_TJMAZE_QUERY(info: TjMazeInfo) {
    this.info = info;
    this.endTime = getStamp(info.leftTime);
    this.floor.forget();
  }

  GC_TJMAZE_FINISH() {
    if (this.info) this.info.isFinish = 1;
  }

  /** News of a floor that nobody is on are over with the next one. */
  GC_TJMAZE_UPDATE(nowID: number, points: readonly TjMazePoint[]) {
    if (this.isOpen) this.floor.change(nowID, points);
  }

  /** A fight may have changed what was touched. */
  override onRefresh() {
    this.askForChanges();
    SoundManager.playMusic(MUSIC);
  }

  /** What the last touch has come to. */
  askForChanges() {
    MsgSender.CG_TJMAZE_UPDATE(this.touchId);
  }

  override onResize() {
    super.onResize();
    this.floor.follow();
  }

  protected override init() {
    const { ui } = this;
    ui.boxMap.addChild(this.floor);
    ui.txtTitle.font = Global.font2;
    for (const button of [ui.btnBuff, ui.btnMerchant, ui.btnShop, ui.btnPass, ui.btnSweep, ui.btnRevive]) {
      set(button, { labelFont: Global.font2, labelSize: 26 });
    }
    ui.numJade.removeBtnAdd();
    ui.numCoin.removeBtnAdd();
    ui.numJade.data = ItemConst.ID_ZUANSHI;
    PanelLinks.bind(ui, {
      btnBuff: () => MsgSender.CG_TJMAZE_BUFF_QUERY(),
      btnMerchant: () => MsgSender.CG_TJMAZE_SHOP_QUERY(),
      btnShop: PanelLinks.toShop(ShopId.TYPE_MAZE),
      btnPass: PanelLinks.toPass(CopyStyle.TYPE_TJMAZE),
      btnSweep: () => this.info && MsgSender.CG_TJMAZE_SAODANG_QUERY(this.info.lv),
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE2),
      btnBack: () => this.close(),
    });
    once(ui.btnRevive, () => this.reviveAll());
  }

  protected override onShow() {
    // Fights remember theirs meanwhile.
    this.musicBefore = SoundManager.saveMusic();
    SoundManager.playMusic(MUSIC);
    timers.everyFrames(1, this, this.step);
    GuideManager.check(GuideEvent.MAZE_OPEN);
  }

  protected override draw() {
    const { ui, info, floor } = this;
    if (!info) return;
    floor.show(info);
    ui.txtTitle.text = getLang('第{1}层', [getChineseNum(info.nowIndex)]);
    ui.numCoin.data = info.coinItem;
    ui.redPass.visible = getBitBool(info.tgRed, PASS);
    ui.redMerchant.visible = getBitBool(info.tgRed, MERCHANT);
    ui.btnSweep.visible = info.saodang === 1;
    ui.boxLinks.x = info.saodang === 1 ? LINKS_X.besideSweep : LINKS_X.alone;
    countDown(ui.txtTime, this.endTime, { text: '重置倒计时：', stays: true });
    const isFinished = info.isFinish === 1;
    floor.canDrag = !isFinished;
    ui.boxPass.visible = isFinished;
    attach(ui.boxPass, 'cleared', isFinished && { ...CLEARED, y: ui.boxPass.height - 50 });
  }

  protected override onClose() {
    timers.clearAll(this);
    this.floor.clear();
    SoundManager.playRecordMusic(this.musicBefore);
  }

  private step() {
    if (!this.isCovered) this.floor.step();
  }

  private touch(id: number) {
    this.touchId = id;
    MsgSender.CG_TJMAZE_TOUCH(id);
  }

  private reviveAll() {
    const item = this.info?.reviveItem;
    if (!item || !Cost.check(item)) return;
    const text = '是否消耗{1}个{2}恢复全体英雄状态？<br/>（包含复活已阵亡英雄）';
    panels.Alert.open(2, getLang(text, [item.cnt, esc(item.name)]), () => {
      MsgSender.CG_TJMAZE_REVIVE_DO();
      hold(this.ui.btnRevive, REVIVED);
    });
  }
}

register({ MazePanel });
