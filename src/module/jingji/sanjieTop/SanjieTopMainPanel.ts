import { getBitBool } from '../../../core/bits';
import { panel, register } from '../../../core/screen';
import type { SanjietopStateInfo } from '../../../net/wire/records';
import { ContestHost } from '../../comp/contest/ContestHost';
import type { HostTab } from '../../comp/tabs/StateHost';
import { SanjieTopTab1_1 } from './SanjieTopTab1_1';
import { SanjieTopTab1_2 } from './SanjieTopTab1_2';
import { SanjieTopTab1_3 } from './SanjieTopTab1_3';
import { SanjieTopTab2 } from './SanjieTopTab2';
import { SanjieTopTab3 } from './SanjieTopTab3';

/** What the first tab is, as long as the contest hasn't begun, while players sign up, and while they fight. */
const halls = [
  { label: '展厅', page: () => SanjieTopTab1_1.getInstance() },
  { label: '报名', page: () => SanjieTopTab1_2.getInstance() },
  { label: '比赛', page: () => SanjieTopTab1_3.getInstance() },
];

/** The contest of the three realms. */
export class SanjieTopMainPanel extends panel(
  { scene: 'ui/panel/jingji/sanjieTop/SanjieTopMainPanel.scene' },
  ContestHost,
) {
  protected override readonly rules = 115;
  private hallState = 0;
  private redBits = 0;

  GC_SANJIETOP_STATE(_state: SanjietopStateInfo, hallState: number, redBits: number, tabIndex: number) {
    this.hallState = hallState;
    this.redBits = redBits;
    this.showTab(tabIndex - 1);
  }

  protected override get rows(): HostTab[] {
    const red = (bit: number) => () => getBitBool(this.redBits, bit);
    const hall = () => halls[this.hallState - 1];
    return [
      { label: () => hall()?.label ?? '', red: red(0), page: () => hall()?.page() },
      { red: red(1), page: () => SanjieTopTab2.getInstance() },
      { red: red(2), page: () => SanjieTopTab3.getInstance() },
    ];
  }
}

register({ SanjieTopMainPanel });
