import { SoundManager } from '../../../core/SoundManager';
import { all, panel, register } from '../../../core/screen';
import { PopupQueue } from '../../../core/ui/PopupQueue';
import { HeroData } from '../../../data/HeroData';
import { Label } from '../../../engine/ui';
import type { AttrPair, HeroSimple } from '../../../net/wire/records';
import { AttrUp } from '../../comp/attrUp/AttrUp';
import { HeroHead } from '../../comp/head/HeroHead';
import { HeroStars } from '../../comp/star/HeroStars';

const SOUND = 150;

/** What a saint has before he is linked. */
const ALONE = { lv: 1, star: 5 };

/** Celebrates that a saint has taken over the level and stars of a core hero. */
export class FaxiangLinkRetPanel extends panel({
  scene: 'ui/panel/hero/faxiang/FaxiangLinkRetPanel.scene',
  res: ['ui/com/hero.atlas', 'ui/com/hero/faxiang.atlas', 'ui/cn/hero.atlas'],
  mask: 0.6,
  dialog: true,
  loading: true,
  queued: true,
  controls: {
    attrs: AttrUp,
    ...all(HeroHead, 'headOwn', 'headCore'),
    ...all(HeroStars, 'starsBefore', 'starsAfter'),
    ...all(Label, 'txtLvBefore', 'txtLvAfter', 'txtLvUp'),
  },
}) {
  private hero: HeroSimple | null = null;
  private changes: readonly [AttrPair[], AttrPair[]] = [[], []];

  /** In its turn: what shows already stays. */
  show(hero: HeroSimple, before: AttrPair[], after: AttrPair[]) {
    PopupQueue.ins.push(() => {
      this.hero = hero;
      this.changes = [before, after];
      this.open();
    });
  }

  protected override onShow() {
    SoundManager.playSound(SOUND);
  }

  protected override draw() {
    const { hero, changes, ui } = this;
    const core = HeroData.getHeroByUuid(hero?.linkHeroUuid ?? '') ?? null;
    const { lv, star } = core ?? hero ?? ALONE;
    ui.attrs.data = changes;
    ui.headOwn.data = hero;
    ui.headCore.data = core;
    ui.starsBefore.data = ALONE.star;
    ui.starsAfter.data = star;
    ui.txtLvBefore.text = String(ALONE.lv);
    ui.txtLvAfter.text = String(lv);
    ui.txtLvUp.text = lv > ALONE.lv ? `+${lv - ALONE.lv}` : '0';
  }
}

register({ FaxiangLinkRetPanel });
