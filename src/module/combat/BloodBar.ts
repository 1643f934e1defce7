import { widget } from '../../core/screen';
import { set } from '../../engine/set';
import { tween } from '../../engine/tweens';
import { Image, Label } from '../../engine/ui';

const HP_WIDTH = 88;
const MP_WIDTH = 82;
const TWEEN_MS = 100;

/** A length that is a number whatever the figures are: somebody without any health has an empty bar. */
const share = (value: number, full: number, width: number) =>
  full > 0 ? (Math.min(Math.max(value / full, 0), 1) || 0) * width : 0;

function grow(bar: Image, width: number) {
  tween(bar, { width }, TWEEN_MS, { ease: 'quadOut', replace: true });
}

/** The bar over a figure's head: health, shield and rage, or health and level. */
export class BloodBar extends widget({
  scene: 'ui/panel/combat/BloodBar.prefab',
  controls: { imgBg: Image, hdBar: Image, hpBar: Image, jobIcon: Image, label: Label, mpBar: Image },
}) {
  lv = 0;
  job = 0;

  // What is drawn
  private hp = Number.NaN;
  private hpMax = 0;
  private shield = 0;
  private mp = Number.NaN;
  private mpMax = 0;

  constructor(readonly side = 0) {
    super();
  }

  /** In every frame: only what has changed is drawn. */
  update(hp: number, hpMax: number, mp: number, mpMax: number, shield: number) {
    if (!this.isReady) return;
    if (hp !== this.hp || hpMax !== this.hpMax || shield !== this.shield) this.setHp(hp, hpMax, shield);
    if (mp !== this.mp || mpMax !== this.mpMax) this.setMp(mp, mpMax);
  }

  /** Begins anew, with another level and job. */
  update2(lv: number, job: number) {
    this.lv = lv;
    this.job = job;
    this.redraw();
  }

  protected override draw() {
    const { imgBg, hdBar, hpBar, jobIcon, label, mpBar } = this.ui;
    const { lv, job, side } = this;
    hdBar.visible = false;
    set(hpBar, { skin: `ui/com/combat/hpBar${side === 1 ? 'G' : 'R'}.png`, width: 0 });
    imgBg.skin = `ui/com/combat/zd_frame_xuetiao${lv ? '' : '1'}.png`;
    mpBar.visible = !lv;
    set(label, { visible: lv > 0, text: String(lv) });
    set(jobIcon, { visible: job > 0, skin: job > 0 ? `ui/com/common/cm_zhiye${job}.png` : '' });
    this.hp = Number.NaN;
  }

  private setHp(hp: number, hpMax: number, shield: number) {
    const { hpBar, hdBar } = this.ui;
    const full = Math.max(hp + shield, hpMax);
    grow(hpBar, share(hp, full, HP_WIDTH));
    hdBar.visible = shield > 0;
    if (shield > 0) grow(hdBar, share(hp + shield, full, HP_WIDTH));
    this.hp = hp;
    this.hpMax = hpMax;
    this.shield = shield;
  }

  private setMp(mp: number, mpMax: number) {
    grow(this.ui.mpBar, share(mp, mpMax, MP_WIDTH));
    this.mp = mp;
    this.mpMax = mpMax;
  }
}
