import { getBitBool } from '../../core/bits';
import { Area, all, panel, panels, register } from '../../core/screen';
import { CombatType } from '../../core/tables/CombatType';
import { CopyStyle } from '../../core/tables/CopyStyle';
import { PanelId } from '../../core/tables/PanelId';
import { PanelManager } from '../../core/ui/PanelManager';
import { RoleData } from '../../data/RoleData';
import { Button, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { MineInfo } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { PanelLinks } from '../comp/PanelLinks';
import { RoleHead } from '../comp/role/RoleHead';
import { PointLayer } from '../places/PointLayer';
import { MineFigures } from './MineFigures';
import { MinePoint } from './MinePoint';
import { recommended } from './mineRules';
import { SceneHomeReturn } from './SceneHomeReturn';

const RULES = 607;
const LOGS = 1;
/** The bits of the red dots. */
const [RECORD, PASS, GOURD] = [0, 3, 4];
/** Where the player's head hangs on his furnace. */
const HEAD = { x: 34, y: 171 };

/** The furnaces of the heavens: whoever beats the guards of one refines in it, until others rob him. */
export class MineMainPanel extends panel({
  scene: 'ui/panel/mine/MineMainPanel.scene',
  res: ['ui/com/mine.atlas', 'ui/panel/mine/MinePoint.scene'],
  name: 'minePanel',
  full: true,
  mask: 1,
  loading: true,
  controls: {
    boxMap: Area,
    ownHead: RoleHead,
    ...all(Button, 'btnBack', 'btnHome', 'btnGourd', 'btnPass', 'btnRecord', 'btnTeam', 'btnRule'),
    ...all(Node, 'redGourd', 'redPass', 'redRecord'),
  },
}) {
  private list: readonly MineInfo[] = [];
  private redflags = 0;
  private best: MineInfo | undefined;
  private readonly points = new PointLayer<MineInfo, MinePoint>({
    key: ({ mineID }) => mineID,
    make({ mineID }) {
      const point = new MinePoint();
      point.onClick = () => MsgSender.CG_MINE_TOUCH(mineID);
      return point;
    },
    draw: (point, mine) => point.setData(mine, mine === this.best),
  });

  GC_MINE_QUERY(list: readonly MineInfo[], redflags: number) {
    this.list = list;
    this.redflags = redflags;
  }

  GC_MINE_UPDATE(info: MineInfo) {
    this.list = this.list.map((mine) => (mine.mineID === info.mineID ? info : mine));
  }

  GC_MINE_REDFLAGS(redflags: number) {
    this.redflags = redflags;
  }

  override onRefresh() {
    CombatManager.CG_PANEL_OPEN(PanelId.PANEL_ID_2219, '');
  }

  protected override init() {
    const { ui } = this;
    SceneHomeReturn.register(this);
    ui.boxMap.addChildAt(new MineFigures(), 0);
    ui.boxMap.addChildAt(this.points, 1);
    ui.ownHead.isClick = false;
    PanelLinks.bind(ui, {
      btnBack: () => this.close(),
      btnHome: () => SceneHomeReturn.toHome(),
      btnGourd: PanelLinks.toPanel(PanelId.PANEL_ID_1104),
      btnPass: PanelLinks.toPass(CopyStyle.TYPE_MINE),
      btnRecord: () => MsgSender.CG_MINE_LOGS(LOGS),
      btnTeam: () => panels.CombatReady.show(CombatType.COMBAT_TYPE35, '', 1),
      btnRule: PanelLinks.toRules(RULES),
    });
  }

  protected override draw() {
    const { ui, list, redflags, points } = this;
    const { data } = RoleData;
    this.best = recommended(list, data?.lv ?? 0, data?.zhandouli ?? 0);
    points.show(list);
    const own = list.find(({ ownerInfo }) => ownerInfo);
    const furnace = own && points.get(own.mineID);
    ui.ownHead.visible = furnace !== undefined;
    if (furnace) ui.ownHead.setPos(furnace.x + HEAD.x, furnace.y + HEAD.y);
    ui.ownHead.data = data ?? null;
    ui.redRecord.visible = getBitBool(redflags, RECORD);
    ui.redPass.visible = getBitBool(redflags, PASS);
    ui.redGourd.visible = getBitBool(redflags, GOURD);
  }

  protected override onClose() {
    this.points.clear();
    // Also on the way home from a page above it, such as that of the gourds.
    if (!PanelManager.isClear) MsgSender.CG_LEAVE_SCENE();
  }
}

register({ MineMainPanel });
