import { Area, all, once, panel, panels, register, rows } from '../../../core/screen';
import { getStamp } from '../../../core/text';
import { FloatTip } from '../../../core/ui/FloatTip';
import { HeroData } from '../../../data/HeroData';
import { Button, Label, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroSimple, HeroStarPlanInfo } from '../../../net/wire/records';
import { drawHeader } from '../../comp/activity/header';
import { OPEN } from '../../comp/feature/claims';
import { showDailyGift } from '../../comp/feature/dailyGift';
import { showListRail } from '../../comp/feature/listRail';
import { HeroHead } from '../../comp/head/HeroHead';
import { type HeroEntry, heroOf } from '../../comp/head/headLook';
import { HubPage } from '../../comp/tabs/HubPage';
import { StarPlanItem } from './StarPlanItem';

const ANSWER = 'GC_HEROSTAR_PLAN_QUERY';
/** In place of a row, the gift of the day. */
const DAILY = 0;

/** A hero of the player's choice: each of his stars brings something. */
export class StarPlanPanel extends panel(
  {
    scene: 'ui/panel/yunying/huodong/star/StarPlanPanel.scene',
    controls: {
      txtTime: Label,
      head: HeroHead,
      list: rows(StarPlanItem),
      imgDaily: Button,
      ...all(Node, 'redHero', 'redDaily'),
      imgAdd: Area,
      ...all(Button, 'btnHero', 'btnGo'),
    },
  },
  HubPage,
) {
  private rows: readonly HeroStarPlanInfo[] = [];
  private end = -1;
  private hero: HeroSimple | null = null;
  private maxStar = 0;
  private calls = { hero: false, gift: false };

  GC_HEROSTAR_PLAN_QUERY(
    rows: readonly HeroStarPlanInfo[],
    leftTime: number,
    _helpMiscID: number,
    hero: HeroSimple | null,
    maxStar: number,
    btnHeroRed: number,
    btnGiftRed: number,
  ) {
    this.rows = rows;
    this.end = getStamp(leftTime);
    this.hero = hero;
    this.maxStar = maxStar;
    this.calls = { hero: btnHeroRed !== 0, gift: btnGiftRed === 1 };
  }

  /** Lets the player choose among these. */
  GC_HEROSTAR_PLAN_HERO_QUERY(heroes: readonly HeroSimple[]) {
    if (!this.inStage()) return;
    const { HeroSelectPanel } = panels;
    const { hero } = this;
    const isBetter = ({ bagIndex, star }: HeroSimple) => (hero?.bagIndex ? star > hero.star : bagIndex > 0);
    HeroSelectPanel.onRenderCallback = (head) => {
      head.marks = { ...head.marks, red: isBetter(heroOf(head.dataSource as HeroEntry)) };
    };
    const present = heroes.filter(({ id }) => id === hero?.id).slice(0, 1);
    HeroSelectPanel.show([...heroes].sort(HeroData.heroSort), present, 1, ([chosen]) => {
      if (chosen) MsgSender.CG_HEROSTAR_PLAN_HERO_SELECT(heroOf(chosen).id);
      else FloatTip.add('英雄未选择');
    });
  }

  protected override init() {
    const { ui } = this;
    const ask = () => MsgSender.CG_HEROSTAR_PLAN_HERO_QUERY();
    once(ui.btnHero, ask, 'GC_HEROSTAR_PLAN_HERO_QUERY');
    once(ui.imgAdd, ask, 'GC_HEROSTAR_PLAN_HERO_QUERY');
    once(ui.imgDaily, () => MsgSender.CG_HEROSTAR_PLAN_GET(DAILY), ANSWER);
    ui.btnGo.onClick = () => {
      this.parentPanel?.close();
      panels.HeroListPanel.open();
    };
    ui.list.renderHandler = (item: StarPlanItem, _index, row: HeroStarPlanInfo) =>
      item.setData(row, this.maxStar, this.hero);
  }

  protected override draw() {
    const { ui, rows, end, hero, maxStar, calls } = this;
    drawHeader({ time: ui.txtTime }, {}, end, { stays: true });
    ui.head.visible = hero !== null;
    ui.head.data = hero;
    ui.imgAdd.visible = hero === null;
    ui.btnHero.label = hero ? '替换' : '选择';
    ui.redHero.visible = calls.hero;
    showDailyGift(ui.imgDaily, ui.redDaily, 'ui/com/drawGift/', calls.gift);
    ui.list.array = rows;
    ui.list.refresh();
    // Half a step brings nothing: the rail ends at the last star that counts.
    const reached = rows.filter(({ star }) => star <= maxStar).at(-1)?.star ?? 0;
    showListRail(
      ui.list,
      reached,
      rows.map(({ star }) => ({ need: star, state: OPEN })),
    );
  }
}

register({ StarPlanPanel });
