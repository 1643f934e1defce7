import { attach } from '../../core/Attach';
import { ActionName } from '../../core/actor/ActionName';
import { urlClan } from '../../core/Skins';
import { getLang, widget } from '../../core/screen';
import { BillboardType } from '../../core/tables/BillboardType';
import { set } from '../../engine/set';
import { Image, Label, Node } from '../../engine/ui';
import type { BillboardEntry } from '../../net/wire/records';
import { FigureView } from '../comp/role/FigureView';
import { isClanBoard } from './boardRules';

const NAME_Y = 214;
const NOBODY_Y = 232;

/** Whoever leads a board, as large as life. */
export class BillboardTopItem extends widget({
  scene: 'ui/panel/billboard/BillboardTopItem.scene',
  controls: { imgClan: Image, boxPower: Node, txtPower: Label, txtValue: Label, txtName: Label },
}) {
  private readonly figure = new FigureView();
  private entry: BillboardEntry | undefined;
  private boardType = 0;

  /** Nobody leads it if there is none. */
  setData(entry: BillboardEntry | undefined, boardType: number) {
    this.entry = entry;
    this.boardType = boardType;
    this.redraw();
  }

  protected override init() {
    this.addChildAt(this.figure, 0).setPos(127, 210).setScale(0.7);
  }

  protected override draw() {
    const { ui, entry, boardType } = this;
    const role = entry?.roleBase;
    const isClan = isClanBoard(boardType);
    const player = isClan ? undefined : role;
    const hasPlainValue = boardType === BillboardType.TYPE_UNIONHUNT;
    this.figure.show(player ? { body: player.body, companion: player.tuTengBody } : null);
    const effect = player?.chenghaoIcon;
    attach(this, 'title', effect && { effect, action: ActionName.ANIMATION, x: 127, y: 10, above: 1 });
    ui.imgClan.skin = isClan && role ? urlClan(role.head) : '';
    set(ui.txtName, { raw: true, fit: true, text: role?.name ?? getLang('虚位以待'), y: role ? NAME_Y : NOBODY_Y });
    ui.boxPower.visible = role !== undefined && !hasPlainValue;
    ui.txtPower.text = player?.zhandouli ?? entry?.value ?? '';
    ui.boxPower.width = ui.txtPower.x + ui.txtPower.textWidth;
    ui.txtValue.text = hasPlainValue ? (entry?.value ?? '') : '';
  }
}
