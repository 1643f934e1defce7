import { SAINTS } from '../../../core/Skins';
import { all, follow, once, panel, panels, register, rows } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { AttrSet } from '../../../data/AttrSet';
import { HeroData } from '../../../data/HeroData';
import { Button, Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { AttrPair, HeroDetailInfo, HeroSimple } from '../../../net/wire/records';
import { HeroHead } from '../../comp/head/HeroHead';
import { askToUnlock } from '../../comp/heroSelect/askToUnlock';
import { CommonSelectItem } from '../../comp/heroSelect/CommonSelectItem';
import { HeroStars } from '../../comp/star/HeroStars';
import { linkTargets } from '../starUp/materials';
import { FaxiangLinkItem } from './FaxiangLinkItem';

const { HP, ATK, PHY_DEF, MAGIC_DEF } = AttrSet;
const shownAttrs: readonly number[] = [HP, ATK, PHY_DEF, MAGIC_DEF];

/** What the server says a link would do. */
interface Preview {
  own: HeroSimple;
  core: HeroSimple;
  now: readonly AttrPair[];
  after: readonly AttrPair[];
}

/** Lets the player choose the core hero from whom a saint takes his level and stars. */
export class FaxiangLinkPanel extends panel({
  scene: 'ui/panel/hero/faxiang/FaxiangLinkPanel.scene',
  res: ['ui/com/hero.atlas', 'ui/cn/hero.atlas'],
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: {
    list: rows(CommonSelectItem),
    listAttrs: rows(FaxiangLinkItem),
    ...all(HeroHead, 'headOwn', 'headCore'),
    ...all(HeroStars, 'starsOwn', 'starsCore'),
    ...all(Label, 'txtOwn', 'txtCore'),
    ...all(Button, 'btnOK', 'btnNo'),
  },
}) {
  private hero: HeroDetailInfo | null = null;
  /** The core hero that he had when the panel opened. */
  private linked = '';
  /** The one that the player has chosen. */
  private chosen = '';
  /** Shown on the right while there is no preview. */
  private core: HeroSimple | null = null;
  private preview: Preview | undefined;
  /** The button parts the two in place of linking others. */
  private isParting = false;

  show(hero: HeroDetailInfo) {
    this.hero = hero;
    this.linked = hero.heroSimple.linkHeroUuid;
    this.open();
  }

  GC_HERO_SHENMO_LINK_QUERY(
    heroUuid: string,
    coreUuid: string,
    own: HeroSimple,
    core: HeroSimple,
    now: AttrPair[],
    after: AttrPair[],
  ) {
    if (heroUuid !== this.heroUuid || coreUuid !== this.chosen) return;
    this.preview = { own, core, now, after };
    this.redraw();
  }

  GC_HERO_LOCK(_hero: HeroSimple) {
    this.redraw();
  }

  protected override init() {
    const { list, listAttrs, btnOK, btnNo } = this.ui;
    let targets = new Set<string>();
    follow(
      this,
      () => HeroData.version,
      () => {
        targets = linkTargets();
        this.redraw();
      },
    );
    list.renderHandler = (cell, _index, entry) => {
      const row = cell as CommonSelectItem;
      const hero = entry as HeroSimple;
      row.setData(hero, false);
      row.setSelected(hero.heroUuid === this.chosen);
      row.setLink(targets.has(hero.heroUuid));
    };
    list.mouseHandler = (kind, index) => {
      if (kind === 'click') this.tap(list.array[index] as HeroSimple, targets);
    };
    listAttrs.renderHandler = (row, _index, now) => {
      const { key } = now as AttrPair;
      const after = this.preview?.after.find((attr) => attr.key === key);
      (row as FaxiangLinkItem).setAttrs(now as AttrPair, after);
    };
    once(btnOK, () => this.confirm(), 'GC_HERO_SHENMO_LINK_DO');
    btnNo.onClick = () => this.close();
  }

  protected override onShow() {
    this.choose(null);
    this.core = HeroData.getHeroByUuid(this.linked) ?? null;
  }

  protected override draw() {
    const { hero, preview, ui } = this;
    if (!hero) return;
    const own = preview?.own ?? hero.heroSimple;
    const core = preview?.core ?? this.core;
    ui.list.array = HeroData.heros.filter(({ colorBiaoQian, camp }) => colorBiaoQian === 1 && camp !== SAINTS);
    ui.headOwn.data = own;
    ui.starsOwn.data = own.star;
    ui.txtOwn.text = own.name;
    ui.headCore.data = core;
    ui.starsCore.data = core?.star ?? 0;
    ui.txtCore.text = preview ? preview.core.name : '';
    ui.listAttrs.array = preview?.now ?? hero.attrs.filter(({ key }) => shownAttrs.includes(key));
    ui.btnOK.label = this.isParting ? '解除' : '确认';
  }

  protected override onClose() {
    this.hero = null;
    this.choose(null);
  }

  private get heroUuid() {
    return this.hero?.heroSimple.heroUuid ?? '';
  }

  private choose(core: HeroSimple | null) {
    this.chosen = core?.heroUuid ?? '';
    this.core = core;
    this.preview = undefined;
    this.isParting = false;
  }

  private tap(hero: HeroSimple, targets: ReadonlySet<string>) {
    this.isParting = false;
    if (targets.has(hero.heroUuid)) this.tapLinked(hero);
    else if (hero.isLock) askToUnlock(hero);
    else if (hero.heroUuid === this.chosen) this.choose(null);
    else {
      this.choose(hero);
      MsgSender.CG_HERO_SHENMO_LINK_QUERY(this.heroUuid, hero.heroUuid);
    }
    this.redraw();
  }

  private tapLinked(hero: HeroSimple) {
    if (hero.heroUuid !== this.linked) return FloatTip.add('不能选择其它链接英雄');
    this.choose(null);
    this.core = hero;
    this.isParting = true;
  }

  private confirm() {
    const { heroUuid, chosen } = this;
    if (!heroUuid) return;
    if (this.isParting) panels.FaxiangUnlinkPanel.show(heroUuid);
    else if (chosen) MsgSender.CG_HERO_SHENMO_LINK_DO(heroUuid, chosen);
    else FloatTip.add('请选择英雄');
  }
}

register({ FaxiangLinkPanel });
