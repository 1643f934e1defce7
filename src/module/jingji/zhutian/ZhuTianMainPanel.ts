import { getBitBool } from '../../../core/bits';
import { panel, register } from '../../../core/screen';
import { askAgain } from '../../../core/ui/askAgain';
import type { SubPanel } from '../../../core/ui/BasePanel';
import { ContestHost } from '../../comp/contest/ContestHost';
import type { HostTab } from '../../comp/tabs/StateHost';
import { ZhuTianState } from './ZhuTianState';
import { ZhuTianTab1 } from './ZhuTianTab1';
import { ZhuTianTab2 } from './ZhuTianTab2';
import { ZhuTianTab3 } from './ZhuTianTab3';
import { ZhuTianTab4 } from './ZhuTianTab4';
import { ZhuTianTab5 } from './ZhuTianTab5';

/** Until the next contest there is a hall in the place of the player's matches. */
const HALL = 0;

/** The first tab's pages and the second one's, by the states that choose them. */
const ownPages: readonly (() => SubPanel)[] = [() => ZhuTianTab5.getInstance(), () => ZhuTianTab1.getInstance()];
const guessPages: readonly (() => SubPanel)[] = [
  () => ZhuTianTab2.getInstance(),
  () => ZhuTianTab2.getInstance(),
  () => ZhuTianTab4.getInstance(),
];

/** The contest for the title of king. */
export class ZhuTianMainPanel extends panel({ scene: 'ui/panel/jingji/zhutian/ZhuTianMainPanel.scene' }, ContestHost) {
  protected override readonly rules = 236;
  private jingCaiState = 0;
  private tab1State = HALL;

  GC_ZHUTIANKING_MAIN_QUERY(tabIndex: number, redBits: number, jingCaiState: number, tab1State: number) {
    ZhuTianState.redBits = redBits;
    this.jingCaiState = jingCaiState;
    this.tab1State = tab1State;
    const former = this.tabs?.page;
    this.showTab(tabIndex - 1);
    // What a page shows may be out of date. One that has just come asks by itself.
    if (former && former === this.tabs.page) askAgain(former);
  }

  protected override get rows(): HostTab[] {
    return [
      {
        label: () => (this.tab1State === HALL ? '展厅' : '我的比赛'),
        red: () => getBitBool(ZhuTianState.redBits, 2),
        page: () => ownPages[this.tab1State]?.(),
      },
      { red: () => getBitBool(ZhuTianState.redBits, 1), page: () => guessPages[this.jingCaiState]?.() },
      { page: () => ZhuTianTab3.getInstance() },
    ];
  }
}

register({ ZhuTianMainPanel });
