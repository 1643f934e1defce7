import { all, controlsIn, widget } from '../../core/screen';
import { set } from '../../engine/set';
import { Button, Image, Label, Node } from '../../engine/ui';
import type { HeroSimple, RoleBase } from '../../net/wire/records';
import { CombatManager } from '../combat/CombatManager';
import { HeroTeam } from '../comp/head/HeroTeam';
import { RoleHead } from '../comp/role/RoleHead';

export interface Report {
  readonly atkRoleBase: RoleBase;
  readonly defRoleBase: RoleBase;
  /** 1 the attacker has won, 0 he has lost, 2 nobody has. */
  readonly result: number;
  readonly videoUuid: string;
  readonly teamList: readonly Team[];
}

interface Team {
  readonly teamIndex: number;
  /** `side` 1 is the left one. */
  readonly objList: readonly { readonly side: number; readonly heroSimple: HeroSimple }[];
}

const [WON, DRAW] = [1, 2];
const [CLOSED, OPEN] = [140, 231];
const parts = {
  ...all(Image, 'imgGround', 'imgPlate', 'imgStamp'),
  head: RoleHead,
  ...all(Label, 'txtName', 'txtPower'),
};

function showFighter(box: Node, role: RoleBase, result: number) {
  const ui = controlsIn(box, parts);
  const look = result === WON ? 'sheng' : 'bai';
  ui.imgPlate.skin = `ui/com/warReport/zb_frame_${look}mingzi.png`;
  ui.imgGround.skin = `ui/com/warReport/zb_frame_${look}.png`;
  ui.imgGround.scaleX = result === WON ? 1 : -1;
  ui.imgStamp.skin = `ui/cn/warReport/zb_font_${result === DRAW ? 'ping' : look}.png`;
  ui.head.data = role;
  set(ui.txtName, { raw: true, fit: true, text: role.name });
  ui.txtPower.text = String(role.zhandouli);
}

/** A fight of the war for territories. It opens to show who has fought. */
export class TerrWarReportItem extends widget({
  scene: 'ui/panel/terr/TerrWarReportItem.scene',
  controls: {
    ...all(Node, 'boxHeroes', 'imgFight'),
    ...all(parts, 'boxLeft', 'boxRight'),
    ...all(HeroTeam, 'teamLeft', 'teamRight'),
    ...all(Button, 'btnOpen', 'btnPlay'),
  },
}) {
  /** The row has another height now. */
  onReflush: () => void = () => {};
  private report: Report | undefined;
  private isFight = false;
  private isUnfolded = false;

  /** `isFight`: it still goes on. */
  setData(report: Report, isFight: boolean) {
    this.report = report;
    this.isFight = isFight;
    this.isUnfolded = false;
    this.redraw();
  }

  protected override init() {
    const { btnOpen, btnPlay } = this.ui;
    btnOpen.onClick = () => {
      this.isUnfolded = !this.isUnfolded;
      this.redraw();
      this.onReflush();
    };
    btnPlay.onClick = () => this.report && CombatManager.CG_COMBAT_VIDEO_REPEAT(this.report.videoUuid, 0);
  }

  protected override draw() {
    const { ui, report, isFight, isUnfolded } = this;
    if (!report) return;
    const { atkRoleBase, defRoleBase, result, teamList } = report;
    showFighter(ui.boxLeft, atkRoleBase, result);
    showFighter(ui.boxRight, defRoleBase, result === DRAW ? DRAW : 1 - result);
    this.height = isUnfolded ? OPEN : CLOSED;
    ui.btnOpen.rotation = isUnfolded ? 180 : 0;
    ui.boxHeroes.visible = isUnfolded;
    ui.btnPlay.visible = !isFight;
    ui.imgFight.visible = isFight;
    const heroes = (teamList[0]?.objList ?? []).map(({ side, heroSimple }) => ({ isLeft: side === 1, heroSimple }));
    const of = (isLeft: boolean) => heroes.filter((hero) => hero.isLeft === isLeft).map(({ heroSimple }) => heroSimple);
    ui.teamLeft.data = of(true);
    ui.teamRight.data = of(false);
  }
}
