import { all, controlsIn, getLang, panel, register, rows } from '../../../core/screen';
import { Label, type Node } from '../../../engine/ui';
import type { CombatBackupAttrInfo } from '../../../net/wire/records';
import { percent } from './zhuZhenRules';

/** The row counts, but isn't told. */
const HIDDEN = 0;
const AND_MORE = 2;

const rowParts = all(Label, 'txtLv', 'txtName', 'txtValue');

/** What helpers of so many stars or faxiang levels give. */
export class ZhuZhenAttrPanel extends panel({
  scene: 'ui/panel/hero/zhuZhen/ZhuZhenAttrPanel.scene',
  res: ['ui/com/hero/zhuZhen.atlas'],
  mask: 0.6,
  dialog: true,
  controls: all(rows(rowParts), 'listStar', 'listExtra'),
}) {
  private starAttrs: readonly CombatBackupAttrInfo[] = [];
  private shenmoAttrs: readonly CombatBackupAttrInfo[] = [];

  GC_COMBAT_BACKUP_ATTR(starAttrs: readonly CombatBackupAttrInfo[], shenmoAttrs: readonly CombatBackupAttrInfo[]) {
    const isTold = ({ isShow }: CombatBackupAttrInfo) => isShow !== HIDDEN;
    this.starAttrs = starAttrs.filter(isTold);
    this.shenmoAttrs = shenmoAttrs.filter(isTold);
    this.redraw();
  }

  protected override init() {
    const { listStar, listExtra } = this.ui;
    listStar.renderHandler = rowsWith('{1}星', '{1}星及以上', '基础属性加成');
    listExtra.renderHandler = rowsWith('{1}转', '{1}转及以上', '额外基础属性加成');
  }

  protected override draw() {
    this.ui.listStar.array = this.starAttrs;
    this.ui.listExtra.array = this.shenmoAttrs;
  }
}

const rowsWith = (just: string, andMore: string, name: string) => (row: Node) => {
  const { cond, value, isShow } = row.dataSource as CombatBackupAttrInfo;
  const { txtLv, txtName, txtValue } = controlsIn(row, rowParts);
  txtLv.text = getLang(isShow === AND_MORE ? andMore : just, [cond]);
  txtName.text = name;
  txtValue.text = percent(value);
};

register({ ZhuZhenAttrPanel });
