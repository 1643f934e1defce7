import { attach } from '../../core/Attach';
import { urlRank } from '../../core/Skins';
import { Area, all, getLang, once, panel, register } from '../../core/screen';
import { SubPanel } from '../../core/ui/BasePanel';
import { set } from '../../engine/set';
import { Button, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { ItemData, KingwarGodBoardInfo, KingwarGodMobaiInfo } from '../../net/wire/records';
import { PlayerStand } from '../comp/contest/PlayerStand';
import { LogList } from '../comp/feature/LogList';
import { GridList } from '../comp/grid/GridList';
import { enterHall } from './enterHall';
import { KingWarFightHelper } from './KingWarFightHelper';

/** The outlines of the numbers 1 to 3. */
const STROKES = ['#7b5b32', '#624a68', '#7f4c4b'];

const RED = { skin: 'ui/com/common/cm_icon_hongdian.png', x: 176, y: -8 };

/** The best of the player's server, one after the other, whom everybody may worship. */
export class HonorServerPage extends panel(
  {
    scene: 'client/kingWarFight/HonorServerPage.scene',
    controls: {
      stand: PlayerStand,
      imgMedal: Image,
      txtRank: Label,
      ...all(Node, 'boxBest', 'boxSide'),
      boxLog: Area,
      listPool: GridList,
      btnPrev: Button,
      btnNext: Button,
      btnWorship: Button,
      btnGift: Button,
      btnFire: Button,
    },
  },
  SubPanel,
) {
  private best: readonly KingwarGodBoardInfo[] = [];
  private pool: readonly ItemData[] = [];
  private lines: readonly KingwarGodMobaiInfo[] = [];
  private gifts: readonly number[] = [];
  private fireRank = 0;
  private hasFireRed = false;
  private index = 0;
  private log!: LogList;

  /** Somebody waits for worship, or the player for a gift or a firework. */
  get hasRed() {
    return this.best.some(({ isMobai }) => isMobai === 0) || this.gifts.length > 0 || this.hasFireRed;
  }

  GC_KINGWAR_MINGREN_LOGIC(
    best: readonly KingwarGodBoardInfo[],
    pool: readonly ItemData[],
    lines: readonly KingwarGodMobaiInfo[],
    gifts: readonly number[],
    fireRank: number,
    fireRed: number,
  ) {
    this.best = best;
    this.pool = pool;
    this.lines = lines;
    this.gifts = gifts;
    this.fireRank = fireRank;
    this.hasFireRed = fireRed === 1;
    this.index = Math.min(this.index, Math.max(0, best.length - 1));
  }

  GC_KINGWAR_GOD_MOBAI_DO(rank: number, lines: readonly KingwarGodMobaiInfo[]) {
    this.lines = lines;
    const praised = this.best.find((entry) => entry.rank === rank && !entry.isMobai);
    if (praised) set(praised, { mobaiCnt: praised.mobaiCnt + 1, isMobai: 1 });
  }

  GC_KINGWAR_MINGREN_LIHUA_GET(rank: number) {
    this.gifts = this.gifts.filter((gift) => gift !== rank);
  }

  GC_KINGWAR_MINGREN_LIHUA_DO(fireRank: number, fireRed: number) {
    this.fireRank = fireRank;
    this.hasFireRed = fireRed === 1;
  }

  protected override init() {
    const { btnPrev, btnNext, btnWorship, btnGift, btnFire, boxLog } = this.ui;
    this.log = new LogList(boxLog);
    btnPrev.onClick = () => this.turn(-1);
    btnNext.onClick = () => this.turn(1);
    once(btnWorship, () => MsgSender.CG_KINGWAR_GOD_MOBAI_DO(this.rank), 'GC_KINGWAR_GOD_MOBAI_DO');
    once(btnGift, () => MsgSender.CG_KINGWAR_MINGREN_LIHUA_GET(this.rank), 'GC_KINGWAR_MINGREN_LIHUA_GET');
    btnFire.onClick = () => MsgSender.CG_KINGWAR_MINGREN_LIHUA_QUERY(1);
  }

  protected override onShow() {
    this.index = 0;
    enterHall(this.ui);
  }

  protected override draw() {
    const { ui, best, rank, lines } = this;
    const shown = best[this.index];
    const place = rank || 1;
    const strokeColor = STROKES[place - 1];
    ui.imgMedal.skin = urlRank(Math.min(place, 4));
    set(ui.txtRank, { text: String(place), stroke: strokeColor ? 2 : 0, strokeColor });
    const popularity = getLang('人气：{1}', [shown?.mobaiCnt ?? getLang('无')]);
    ui.stand.show(shown?.roleBase, {
      place,
      pedestal: `ui/com/kingWarFight/jjc_frame_dizuo0${Math.min(place, 3)}.png`,
      lines: shown ? [popularity, getLang('战力：') + shown.roleBase.zhandouli] : [popularity],
      other: { name: getLang('虚位以待') },
      scale: 0.74,
      queryType: KingWarFightHelper.QUERY,
    });
    for (const arrow of [ui.btnPrev, ui.btnNext]) arrow.visible = best.length > 0;
    const canWorship = shown?.isMobai === 0;
    ui.btnWorship.disabled = !canWorship;
    attach(ui.btnWorship, 'red', canWorship && RED);
    ui.btnGift.visible = this.gifts.includes(rank);
    ui.btnFire.visible = rank > 0 && rank === this.fireRank;
    attach(ui.btnFire, 'red', this.hasFireRed && RED);
    this.log.lines = lines.length ? lines.map(({ desc }) => ({ html: desc })) : [{ html: getLang('暂无信息') }];
    ui.listPool.data = this.pool;
  }

  private get rank() {
    return this.best[this.index]?.rank ?? 0;
  }

  private turn(by: number) {
    const { length } = this.best;
    if (length) this.index = (this.index + by + length) % length;
    this.redraw();
  }
}

register({ HonorServerPage });
