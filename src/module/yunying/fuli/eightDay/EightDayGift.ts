import { urlFigure } from '../../../../core/Skins';
import { Area, all, getLang, once, panel, register } from '../../../../core/screen';
import { PanelId } from '../../../../core/tables/PanelId';
import { set } from '../../../../engine/set';
import { Image, Label, Node } from '../../../../engine/ui';
import type { EightdaygiftInfo } from '../../../../net/wire/records';
import { FirstChargeHeroInfo } from '../../../../net/wire/records';
import { CLAIMED, READY } from '../../../comp/feature/claims';
import { HeroHead } from '../../../comp/head/HeroHead';
import { FigureView } from '../../../comp/role/FigureView';
import { HeroVoice } from '../../../comp/role/HeroVoice';
import { HubPage } from '../../../comp/tabs/HubPage';
import { EightDayItem } from './EightDayItem';

/** Beside the last one, which stands apart. */
const DAYS = 7;
const GAP = 6;

const lit = { color: '#dcdad0', skin: 'ui/com/fuli/eightDay/q_frame_bnlqkda1.png' };
const dim = { color: '#928f8a', skin: 'ui/com/fuli/eightDay/q_frame_bnlqkda2.png' };
const taken = { color: '#928f8a', skin: 'ui/com/fuli/eightDay/q_frame_bnlqkda3.png' };

/** Gifts for the first eight days; the last one is a hero, who stands beside them. */
export class EightDayGift extends panel(
  {
    scene: 'ui/panel/yunying/fuli/eightDay/EightDayGift.scene',
    res: ['ui/com/fuli.atlas', 'ui/panel/yunying/fuli/eightDay/EightDayItem.scene'],
    controls: {
      ...all(Image, 'imgBg', 'imgLast'),
      redLast: Node,
      ...all(Area, 'boxDays', 'boxLast'),
      ...all(Label, 'txtLast', 'txtDay'),
      figure: FigureView,
      head: HeroHead,
    },
  },
  HubPage,
) {
  private list: readonly EightdaygiftInfo[] = [];
  private nowDay = 0;
  private hero = new FirstChargeHeroInfo();
  private showName = '';
  private bg = 0;
  private readonly voice = new HeroVoice();
  private readonly days: EightDayItem[] = [];

  GC_EIGHTDAYGIFT_QUERY(
    list: readonly EightdaygiftInfo[],
    _unused: number,
    _unused2: number,
    nowDay: number,
    showHero: FirstChargeHeroInfo,
    showName: string,
    bg: number,
  ) {
    this.list = list;
    this.nowDay = nowDay;
    this.hero = showHero;
    this.showName = showName;
    this.bg = bg;
  }

  GC_EIGHTDAYGIFT_GET(day: number) {
    for (const entry of this.list) if (entry.day === day) entry.state = CLAIMED;
  }

  protected override get home() {
    return [PanelId.PANEL_ID_2100, PanelId.PANEL_ID_2115] as const;
  }

  protected override onShow() {
    this.voice.greet(this.hero.hero.cvSound);
  }

  protected override draw() {
    const { ui, list, hero, bg } = this;
    const { body } = hero.hero;
    ui.imgBg.skin = `res/image/com/fuli/eightDay/${bg}.jpg`;
    ui.figure.show(body ? { body: urlFigure(body), mirrored: true } : null);
    this.drawDays(list.slice(0, DAYS));
    this.drawLast(list[DAYS]);
  }

  protected override onClose() {
    this.voice.stop();
  }

  private drawDays(entries: readonly EightdaygiftInfo[]) {
    const { nowDay, days } = this;
    for (const day of days.splice(entries.length)) day.destroy();
    let y = 0;
    entries.forEach((entry, index) => {
      days[index] ??= this.ui.boxDays.addChild(new EightDayItem());
      days[index].y = y;
      days[index].show(entry, nowDay);
      y += EightDayItem.heightOf(entry, nowDay) + GAP;
    });
  }

  private drawLast(entry: EightdaygiftInfo | undefined) {
    const { ui, nowDay } = this;
    ui.boxLast.visible = entry !== undefined;
    if (!entry) return;
    const { day, hero, state } = entry;
    const look = state === CLAIMED ? taken : nowDay === day ? lit : dim;
    ui.imgLast.skin = look.skin;
    ui.head.data = hero;
    ui.head.mouseEnabled = false;
    set(ui.txtLast, { text: this.showName, color: look.color });
    set(ui.txtDay, { text: getLang('第{1}天', [day]), color: look.color, visible: state !== CLAIMED });
    ui.redLast.visible = state === READY;
    once(ui.boxLast, () => EightDayItem.clickItem(entry), 'GC_EIGHTDAYGIFT_GET');
  }
}

register({ EightDayGift });
