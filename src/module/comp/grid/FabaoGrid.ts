import { attach } from '../../../core/Attach';
import { urlBg, urlIcon, urlJob, urlLimit } from '../../../core/Skins';
import { getLang, widget } from '../../../core/screen';
import type { Press } from '../../../engine/input';
import { Image, Label, Node } from '../../../engine/ui';
import type { FabaoDetail, FabaoSlot } from '../../../net/wire/records';

const ANY = 999;
/** The stage does not matter here. */
const UNCHECKED = -1;

/** A place for one of a hero's treasures, which his stars and the treasure's own stages open. */
export class FabaoGrid extends widget({
  scene: 'ui/panel/comp/grid/FabaoGrid.scene',
  controls: {
    bg: Image,
    spFabao: Node,
    gridBg: Image,
    imgIcon: Image,
    spFx: Node,
    spLv: Image,
    txtLv: Label,
    imgJob: Image,
    spLock: Image,
    txtLock: Label,
    imgLimit: Image,
    red: Image,
  },
}) {
  static readonly WIDTH = 110;
  static readonly HEIGHT = 110;

  // What the hero has reached. Set these before `posData`.

  heroStar = ANY;
  heroLianXinJie = ANY;

  private place: FabaoSlot | null = null;
  private treasure: FabaoDetail | null = null;
  private showsLevel = true;
  private hasRed = false;

  /** The place with what is in it, or null for a bare one. */
  set posData(place: FabaoSlot | null) {
    this.change(place, place?.faBao ?? null);
  }

  /** A treasure outside its place. */
  get data() {
    return this.treasure;
  }
  set data(treasure: FabaoDetail | null) {
    this.change(null, treasure);
  }

  /** Until the next treasure or place comes. For dots that look after themselves there is `ui.red`. */
  setRed(hasRed: boolean) {
    if (hasRed === this.hasRed) return;
    this.hasRed = hasRed;
    if (this.isReady) this.ui.red.visible = hasRed;
  }

  set lvVisible(isVisible: boolean) {
    this.showsLevel = isVisible;
    this.redraw();
  }

  protected override init() {
    this.ui.red.visible = this.hasRed;
    this.on('click', (press: Press) => this.treasure && press.stop());
  }

  protected override draw() {
    const { ui, place, treasure } = this;
    const isLocked = place !== null && this.isLocked(place);
    const isWaiting = place !== null && !treasure && !isLocked;
    ui.bg.skin = isWaiting ? 'ui/com/hero/grid_bg_add.png' : 'ui/com/hero/grid_bg.png';
    ui.spLock.visible = isLocked;
    ui.txtLock.text = place ? this.lockText(place) : '';
    if (!place) ui.red.visible = false;
    this.drawTreasure();
  }

  private change(place: FabaoSlot | null, treasure: FabaoDetail | null) {
    this.place = place;
    this.treasure = treasure;
    this.setRed(false);
    this.redraw();
  }

  private drawTreasure() {
    const { ui, treasure } = this;
    const { color = 0, icon = 0, lv = 0, type = 0, biaoQian = 0, effect = '' } = treasure?.faPaoBase ?? {};
    ui.spFabao.visible = treasure !== null;
    ui.imgLimit.skin = biaoQian > 0 ? urlLimit(biaoQian) : '';
    attach(ui.spFx, 'fx', effect && { effect, x: 57, y: 55, scale: 0.94 });
    if (!treasure) return;
    ui.gridBg.skin = urlBg(Math.max(1, color));
    ui.imgIcon.skin = urlIcon(icon);
    ui.imgJob.skin = urlJob(type);
    ui.txtLv.text = `+${lv}`;
    ui.txtLv.visible = this.showsLevel;
    ui.spLv.visible = this.showsLevel;
  }

  private isLocked({ openStar, openJie }: FabaoSlot) {
    return openStar > this.heroStar || this.lacksStage(openJie);
  }

  private lacksStage(openJie: number) {
    return this.heroLianXinJie !== UNCHECKED && openJie > this.heroLianXinJie;
  }

  /** Where a stage counts, it alone is told. */
  private lockText({ openStar, openJie }: FabaoSlot) {
    if (this.heroLianXinJie !== UNCHECKED && openJie) {
      return this.lacksStage(openJie) ? getLang('炼星{1}阶解锁', [openJie]) : '';
    }
    return openStar > this.heroStar ? getLang('{1}星解锁', [openStar]) : '';
  }
}
