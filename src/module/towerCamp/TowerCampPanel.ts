import { getBitBool } from '../../core/bits';
import { all, controlsIn, getLang, once, panel, panels, register } from '../../core/screen';
import { BillboardType } from '../../core/tables/BillboardType';
import { CopyStyle } from '../../core/tables/CopyStyle';
import { HelpType } from '../../core/tables/HelpType';
import { PanelId } from '../../core/tables/PanelId';
import { numberToChinese } from '../../core/text';
import { set } from '../../engine/set';
import { Button, HtmlText, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { ServerFields } from '../../net/wire/messages';
import type { ItemData, PataLastBoardEntry } from '../../net/wire/records';
import { Grid } from '../comp/grid/Grid';
import { PanelLinks } from '../comp/PanelLinks';
import { TowerRankBox } from '../tower/TowerRankBox';
import { campTower, ruleOf } from './campTowers';
import { TowerCampItem } from './TowerCampItem';

/** Today's tower comes out from behind the edge of the screen. */
const TODAY_X = -73;

/** Where the first reward lies, and the word for chance below it, alone and beside a second one. */
const alone = { slot: 125, chance: 94 };
const paired = { slot: 74, chance: 43 };

/** The frame that the rule stands in. */
const RULE_WIDTH = 574;

const towerParts = { imgFrame: Image, txtName: Label, txtOpen: Label };

/** Four towers, one for each camp. Each day another one is open. */
export class TowerCampPanel extends panel({
  scene: 'ui/panel/towerCamp/TowerCampPanel.scene',
  res: ['ui/com/towerCamp.atlas'],
  mask: 0.1,
  full: true,
  controls: {
    rankBox: TowerRankBox,
    ...all(Grid, 'grid1', 'grid2'),
    ...all(Node, 'imgChance', 'imgCleared', 'redPeek', 'redPass', 'redReward'),
    ...all(towerParts, 'boxTower1', 'boxTower2', 'boxTower3', 'boxTower4'),
    txtStamina: Label,
    txtRule: HtmlText,
    ...all(TowerCampItem, 'floorNow', 'floorNext'),
    ...all(Button, 'btnFight', 'btnPeek', 'btnPass', 'btnReward', 'btnRule', 'btnHome', 'btnBack'),
  },
}) {
  private info!: ServerFields['GC_CAMPTOWER_QUERY'];
  private reds = 0;

  GC_CAMPTOWER_QUERY(
    nowLv: number,
    nowLvReward: readonly ItemData[],
    nowLvBody: number,
    nextLvBody: number,
    isAllClear: number,
    lastBoardItems: readonly PataLastBoardEntry[],
    myRank: number,
    curTili: number,
    maxTili: number,
    campIDList: readonly number[],
  ) {
    const floor = { nowLv, nowLvReward: [...nowLvReward], nowLvBody, nextLvBody, isAllClear };
    const board = { lastBoardItems: [...lastBoardItems], myRank };
    this.info = { ...floor, ...board, curTili, maxTili, campIDList: [...campIDList] };
  }

  GC_CAMPTOWER_REDFLAG(reds: number) {
    this.reds = reds;
    if (this.inStage()) this.drawReds();
  }

  override onRefresh() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_2247, '');
  }

  protected override init() {
    const { ui } = this;
    const fight = () => panels.CombatReady.show(campTower(this.today).combatType, String(this.info.nowLv));
    once(ui.btnFight, fight, 'GC_COMBAT_READY');
    PanelLinks.bind(ui, {
      btnPeek: () => MsgSender.CG_CAMPTOWER_KUITAN_QUERY(),
      btnPass: PanelLinks.toPass(CopyStyle.TYPE_CAMPTOWER),
      btnReward: () => MsgSender.CG_CAMPTOWER_REWARD_QUERY(this.today),
      rankBox: () => BillboardType.CG_BILLBOARD_QUERY(campTower(this.today).board),
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE769),
      btnHome: PanelLinks.toHome(),
      btnBack: () => this.close(),
    });
  }

  protected override draw() {
    const { ui, info, today } = this;
    const { nowLv, nowLvBody, nextLvBody, curTili, maxTili } = info;
    const isCleared = info.isAllClear === 1;
    ui.rankBox.showFloors(info.lastBoardItems, info.myRank, nowLv - 1);
    this.drawRewards();
    this.drawTowers();
    this.drawReds();
    ui.txtStamina.text = getLang('剩余体力：{1}/{2}', [curTili, maxTili]);
    ui.btnFight.visible = !isCleared;
    ui.imgCleared.visible = isCleared;
    ui.floorNow.setData(today, nowLv, nowLvBody, isCleared, true);
    ui.floorNext.visible = nextLvBody !== 0;
    if (nextLvBody) ui.floorNext.setData(today, nowLv + 1, nextLvBody);
  }

  protected override onClose() {
    this.ui.floorNow.roleDispose();
    this.ui.floorNext.roleDispose();
  }

  /** The towers come in the order in which they open. */
  private get today() {
    return this.info.campIDList[0] ?? 1;
  }

  private drawRewards() {
    const { grid1, grid2, imgChance } = this.ui;
    const [first, second] = this.info.nowLvReward;
    const places = second ? paired : alone;
    grid1.data = first ?? null;
    grid2.data = second ?? null;
    grid1.x = places.slot;
    imgChance.x = places.chance;
    imgChance.visible = first?.cnt === 1;
    grid2.visible = second !== undefined;
  }

  private drawTowers() {
    const { boxTower1, boxTower2, boxTower3, boxTower4, txtRule } = this.ui;
    const boxes = [boxTower1, boxTower2, boxTower3, boxTower4];
    this.info.campIDList.forEach((tower, days) => {
      const box = boxes[tower - 1];
      if (!box) return;
      const { imgFrame, txtName, txtOpen } = controlsIn(box, towerParts);
      const isToday = days === 0;
      box.gray = !isToday;
      set(imgFrame, {
        skin: `ui/com/towerCamp/frame_camp_${isToday ? 'L' : 'B'}_${tower}.png`,
        x: isToday ? TODAY_X : 0,
      });
      set(txtName, { visible: isToday, text: campTower(tower).name });
      set(txtOpen, { visible: !isToday, text: getLang('{1}天后开启', [numberToChinese(days)]) });
    });
    set(txtRule, { fontSize: 28, color: '#2f261c', wordWrap: false, html: ruleOf(this.today) });
    txtRule.x = (RULE_WIDTH - txtRule.layout.width) / 2;
  }

  private drawReds() {
    const { redPeek, redPass, redReward } = this.ui;
    [redPeek, redPass, redReward].forEach((red, bit) => {
      red.visible = getBitBool(this.reds, bit);
    });
  }
}

register({ TowerCampPanel });
