import { all, controlsIn, getLang, panel, panels, register } from '../../core/screen';
import { HelpType } from '../../core/tables/HelpType';
import { ShopId } from '../../core/tables/ShopId';
import { font, greenColor, toDayHour } from '../../core/text';
import { HeroData } from '../../data/HeroData';
import { Button, HtmlText, Label, Node } from '../../engine/ui';
import type { KingbattleGroupInfo } from '../../net/wire/records';
import { Grids } from '../comp/grid/Grids';
import { PanelLinks } from '../comp/PanelLinks';
import { FigureView } from '../comp/role/FigureView';
import { BATTLE, CLOSED } from './kingWarRules';

const GUARD = 3007;
const tricks = ['skill1', 'skill2'];

const arenaControls = { txtName: Label, txtRule: HtmlText, grids: Grids, txtNote: Label, btnEnter: Button };

const hasHeroes = ({ heroCnt, heroStar }: KingbattleGroupInfo) =>
  HeroData.heros.filter(({ star }) => star >= heroStar).length >= heroCnt;

/** At the start of a season each player chooses one of its arenas. */
export class KingWarDoorPanel extends panel({
  scene: 'ui/panel/kingWar/KingWarDoorPanel.scene',
  res: ['ui/com/kingWar.atlas', 'ui/cn/kingWar.atlas'],
  mask: 0.5,
  dialog: true,
  controls: {
    figure: FigureView,
    imgClosed: Node,
    ...all(arenaControls, 'box1', 'box2', 'box3'),
    txtTime: Label,
    ...all(Button, 'btnRule', 'btnShop', 'btnClose'),
  },
}) {
  private arenas: readonly KingbattleGroupInfo[] = [];
  private leftTime = 0;
  private state = 0;

  GC_KINGBATTLE_SELECT_QUERY(arenas: readonly KingbattleGroupInfo[], leftTime: number, state: number) {
    this.arenas = arenas;
    this.leftTime = leftTime;
    this.state = state;
  }

  protected override init() {
    PanelLinks.bind(this.ui, {
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE113),
      btnShop: PanelLinks.toShop(ShopId.TYPE_LADDER),
      btnClose: () => this.close(),
    });
  }

  protected override onShow() {
    this.ui.figure.show({ body: GUARD });
    this.ui.figure.play(tricks[Math.floor(Math.random() * tricks.length)]);
  }

  protected override draw() {
    const { ui, state } = this;
    for (const [index, box] of [ui.box1, ui.box2, ui.box3].entries()) this.drawArena(box, this.arenas[index]);
    ui.txtTime.text = getLang(state === BATTLE ? '战斗阶段:' : '预备阶段:') + toDayHour(this.leftTime);
    ui.imgClosed.visible = state === CLOSED;
  }

  /** Too few heroes are only told of: the server decides. */
  private drawArena(box: Node, arena: KingbattleGroupInfo | undefined) {
    box.visible = arena !== undefined;
    if (!arena) return;
    const ui = controlsIn(box, arenaControls);
    const [count, star] = [arena.heroCnt, arena.heroStar].map((value) => font(value, greenColor));
    ui.txtName.text = arena.name;
    ui.txtRule.html = getLang('・至少上阵{1}名英雄<br/>・只能上阵{2}星及以上的英雄。', [count, star]);
    ui.grids.data = arena.showItems;
    ui.txtNote.visible = !hasHeroes(arena);
    ui.btnEnter.disabled = this.state === CLOSED;
    ui.btnEnter.onClick = () => panels.KingWarHeroListDialog.open(arena);
  }
}

register({ KingWarDoorPanel });
