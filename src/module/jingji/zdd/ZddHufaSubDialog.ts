import { all, hold, once, panel, panels, register } from '../../../core/screen';
import { Button, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { ChenghaoInfo, RoleBase } from '../../../net/wire/records';
import { holderControls, showHolder } from './holder';
import { ZddHufaSubItem } from './ZddHufaSubItem';

const YES_NO = 2;
const STEP = 181;
/** Where the first place lies, by how many there are. */
const starts = [0, 297, 206, 116];

/** Another player's seat, for whoever wants to protect it. */
export class ZddHufaSubDialog extends panel({
  scene: 'ui/panel/jingji/zdd/ZddHufaSubDialog.scene',
  res: ['ui/com/zdd.atlas'],
  mask: 0.5,
  dialog: true,
  controls: {
    ...holderControls,
    ...all(ZddHufaSubItem, 'item1', 'item2', 'item3'),
    btnApply: Button,
    imgApplied: Node,
  },
}) {
  private id = 0;
  private owner = new RoleBase();
  private protectors: readonly RoleBase[] = [];
  private title = new ChenghaoInfo();
  private hasApplied = false;
  private places = 0;

  GC_THRONE_HUFA_QUERY(
    id: number,
    owner: RoleBase,
    protectors: readonly RoleBase[],
    title: ChenghaoInfo,
    isApply: number,
    places: number,
  ) {
    this.id = id;
    this.owner = owner;
    this.protectors = protectors;
    this.title = title;
    this.hasApplied = isApply === 1;
    this.places = places;
  }

  GC_THRONE_HUFA_APPLY(id: number) {
    if (id !== this.id) return 'settled';
    this.hasApplied = true;
  }

  protected override init() {
    const { btnApply } = this.ui;
    const send = () => {
      MsgSender.CG_THRONE_HUFA_APPLY(this.id);
      hold(btnApply, 'GC_THRONE_HUFA_APPLY');
    };
    once(btnApply, () => panels.Alert.open(YES_NO, '是否确认申请？', send), 'GC_THRONE_HUFA_APPLY');
  }

  protected override draw() {
    const { ui, places } = this;
    showHolder(ui, this.id, this.owner, this.title);
    [ui.item1, ui.item2, ui.item3].forEach((item, index) => {
      item.visible = index < places;
      item.x = (starts[places] ?? starts[3]) + index * STEP;
      item.show(this.protectors[index]);
    });
    ui.btnApply.visible = !this.hasApplied;
    ui.imgApplied.visible = this.hasApplied;
  }
}

register({ ZddHufaSubDialog });
