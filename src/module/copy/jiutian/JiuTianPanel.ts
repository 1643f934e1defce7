import { getBitBool } from '../../../core/bits';
import { SoundManager } from '../../../core/SoundManager';
import { all, once, panel, panels, register } from '../../../core/screen';
import { BillboardType } from '../../../core/tables/BillboardType';
import { CombatType } from '../../../core/tables/CombatType';
import { GuideEvent } from '../../../core/tables/GuideEvent';
import { HelpType } from '../../../core/tables/HelpType';
import { PanelId } from '../../../core/tables/PanelId';
import { FloatTip } from '../../../core/ui/FloatTip';
import { set } from '../../../engine/set';
import { timers } from '../../../engine/timers';
import { Button, Image, Label, Node, ScrollPanel } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { MagicseaInfo, MagicseaNowInfo, StarRewardInfo } from '../../../net/wire/records';
import { ChestBar } from '../../comp/feature/ChestBar';
import { GridList } from '../../comp/grid/GridList';
import { PanelLinks } from '../../comp/PanelLinks';
import { GuideManager } from '../../guide/GuideManager';
import { JiuTianContainer } from './JiuTianContainer';
import { starsReached } from './jiuTianRules';
import { StarMap } from './StarMap';

const MUSIC = 15;
/** After a fight the player sees the chapter that he comes from for a moment. */
const TURN_DELAY = 300;

const chestLook = {
  picture: (isOpen: boolean, index: number) => `ui/com/jiutian/box${index + 1}_${isOpen ? 1 : 0}.png`,
  stretches: [150, 130, 170],
  size: 66,
};

const litLook = { color: '#8aa8ac', skin: 'ui/com/jiutian/star1.png' };
const unlitLook = { color: '#4d7187', skin: 'ui/com/jiutian/star0.png' };

const openChapter = (chapterID: number) => MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1002, String(chapterID));

/** The star map of the nine heavens: a constellation for each, with a fight at each of its stars. */
export class JiuTianPanel extends panel({
  scene: 'ui/panel/copy/jiutian/JiuTianPanel.scene',
  res: ['ui/com/jiutian.atlas', 'ui/panel/copy/jiutian/JiuTianItem.scene'],
  name: 'jiutianPanel',
  mask: 1,
  full: true,
  loading: true,
  controls: {
    map: ScrollPanel,
    ...all(JiuTianContainer, 'stars', 'starsIn', 'starsOut'),
    ...all(Label, 'txtName', 'txtNameIn', 'txtNameOut', 'txtLevel', 'txtStars'),
    ...all(Label, 'txtCond1', 'txtCond2', 'txtCond3'),
    ...all(Image, 'imgCond1', 'imgCond2', 'imgCond3'),
    ...all(Node, 'redDaily', 'redAll'),
    chests: ChestBar,
    items: GridList,
    ...all(Button, 'btnFight', 'btnPrev', 'btnNext', 'btnAll', 'btnDaily', 'btnRank', 'btnRule', 'btnHome', 'btnBack'),
  },
}) {
  private chapter: MagicseaInfo | undefined;
  /** Goes out of sight while the next one comes. */
  private former: MagicseaInfo | undefined;
  private level!: MagicseaNowInfo;
  private map!: StarMap;
  private nextChapterID = 0;
  /** The next chapter comes in from the side. */
  private turns = false;

  /** The chapter in sight; 0 for none. */
  get chapterID() {
    return this.inStage() ? (this.chapter?.chapterID ?? 0) : 0;
  }

  GC_MAGICSEA_QUERY(chapter: MagicseaInfo) {
    if (this.turns && this.chapter?.chapterID !== chapter.chapterID) this.former = this.chapter;
    this.turns = false;
    this.chapter = chapter;
    this.level = chapter.nowData;
    this.nextChapterID = chapter.chapterID;
  }

  GC_MAGICSEA_TG_QUERY(level: MagicseaNowInfo) {
    this.level = level;
    this.redraw();
  }

  GC_MAGICSEA_STARREWARD_GET(
    chapterID: number,
    _isAllGet: number,
    chests: readonly StarRewardInfo[],
    redChapterID: number,
    reds: number,
  ) {
    const { chapter } = this;
    if (!chapter) return;
    if (chapterID === chapter.chapterID) {
      chapter.starRewards = chapter.starRewards.map((chest) => chests.find(({ id }) => id === chest.id) ?? chest);
    }
    if (redChapterID === chapter.chapterID) chapter.redflags = reds;
    this.level = chapter.nowData;
    this.redraw();
  }

  /** "3|1": the player goes on in the third chapter, and sees how it comes. */
  GC_COMBAT_FINISH(endParam: string) {
    if (!this.chapter) return;
    const [chapterID, turns] = endParam.split('|').map(Number);
    this.nextChapterID = chapterID || this.chapter.chapterID;
    this.turns = turns === 1;
  }

  override onRefresh() {
    const { nextChapterID } = this;
    if (!nextChapterID) return;
    if (this.turns) timers.once(TURN_DELAY, this, () => openChapter(nextChapterID), { key: 'next' });
    else openChapter(nextChapterID);
  }

  protected override init() {
    const { ui } = this;
    this.map = new StarMap(ui);
    ui.stars.onTap = (item, { isOpen }) => {
      if (isOpen !== 1) return FloatTip.add('需先通关上一关');
      item.pop();
      MsgSender.CG_MAGICSEA_TG_QUERY(item.slot + 1);
    };
    ui.items.marksOf = () => ({ select: this.level.condList[0]?.isActive === 1 });
    const fight = () => panels.CombatReady.show(CombatType.COMBAT_TYPE2, `${this.chapter?.chapterID}|${this.level.lv}`);
    once(ui.btnFight, fight, 'GC_COMBAT_READY');
    once(ui.btnPrev, () => this.turn(-1, '已没有上一重天'), 'GC_MAGICSEA_QUERY');
    once(ui.btnNext, () => this.turn(1, '已触边际，此关尽矣！'), 'GC_MAGICSEA_QUERY');
    PanelLinks.bind(ui, {
      btnAll: () => MsgSender.CG_MAGICSEA_LIST(),
      btnDaily: () => panels.JiuTianRewardDayPanel.open(),
      btnRank: PanelLinks.toBoard(BillboardType.TYPE_MAGICSEA),
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE704),
      btnHome: PanelLinks.toHome(),
      btnBack: () => this.close(),
    });
  }

  protected override onShow() {
    this.map.seen = '';
    SoundManager.playMusic(MUSIC);
    GuideManager.check(GuideEvent.JIUTIAN_OPEN);
  }

  protected override draw() {
    const { ui, chapter, former, map } = this;
    if (!chapter) return;
    const { nowStarSum, starRewards, redflags } = chapter;
    ui.txtStars.text = `${nowStarSum}/${starRewards[2]?.needStar ?? 0}`;
    this.drawChests(chapter);
    ui.redDaily.visible = getBitBool(redflags, 0);
    ui.redAll.visible = getBitBool(redflags, 1);
    map.show(chapter);
    if (former) map.turn(former, chapter);
    this.former = undefined;
    map.select(this.level.lv);
    this.drawLevel(chapter);
  }

  protected override onClose() {
    this.turns = false;
    this.former = undefined;
    this.map.stop();
  }

  private drawChests({ nowStarSum, starRewards }: MagicseaInfo) {
    const chests = starRewards.map(({ needStar, state, items }) => ({ need: needStar, state, items }));
    const openChests = () => MsgSender.CG_MAGICSEA_STARREWARD_QUERY(this.chapterID);
    const actions = { claim: openChests, preview: openChests, answer: 'GC_MAGICSEA_STARREWARD_QUERY' } as const;
    this.ui.chests.show(starsReached(nowStarSum, chests), chests, chestLook, actions);
  }

  private drawLevel({ list }: MagicseaInfo) {
    const { ui, level } = this;
    ui.txtLevel.text = list[level.lv - 1]?.name ?? '';
    ui.btnFight.disabled = level.state === 0;
    ui.items.list.array = level.items;
    const texts = [ui.txtCond1, ui.txtCond2, ui.txtCond3];
    [ui.imgCond1, ui.imgCond2, ui.imgCond3].forEach((star, index) => {
      const condition = level.condList[index];
      const { color, skin } = condition?.isActive === 1 ? litLook : unlitLook;
      set(texts[index], { text: condition?.desc ?? '', color });
      star.skin = condition ? skin : '';
    });
  }

  /** To a neighbouring chapter, if there is one and the present one has arrived. */
  private turn(way: -1 | 1, refusal: string) {
    const { chapter, map } = this;
    if (!chapter) return;
    const { chapterID, maxChapterID } = chapter;
    const next = way < 0 ? Math.max(1, chapterID - 1) : Math.min(maxChapterID, chapterID + 1);
    if (next === chapterID || map.isTurning) return FloatTip.add(refusal);
    this.turns = true;
    openChapter(next);
  }
}

register({ JiuTianPanel });
