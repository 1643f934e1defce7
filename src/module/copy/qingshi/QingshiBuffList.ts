import { Area, panel, register, rows } from '../../../core/screen';
import type { QingshiBuffer } from '../../../net/wire/records';
import { BigBattleBuffItem } from './BigBattleBuffItem';
import { byWorth } from './waveRules';

/** The buffs that the player has won in the waves so far. */
export class QingshiBuffList extends panel({
  scene: 'ui/panel/copy/qingshi/QingshiBuffList.scene',
  res: ['ui/com/qingshi.atlas'],
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: { list: rows(BigBattleBuffItem), boxEmpty: Area },
}) {
  private buffs: readonly QingshiBuffer[] = [];

  override open(buffs: readonly QingshiBuffer[] = this.buffs) {
    this.buffs = buffs;
    super.open();
  }

  /** Also while it is open: the next wave has begun. */
  showList(buffs: readonly QingshiBuffer[]) {
    this.open(buffs);
    this.comeForward();
  }

  /** The fight has come to lie above it. */
  reshow() {
    this.comeForward();
  }

  protected override init() {
    const { list } = this.ui;
    list.renderHandler = (card: BigBattleBuffItem, _index, buff: QingshiBuffer) => card.setData(buff);
    list.mouseHandler = (kind) => kind === 'click' && this.close();
  }

  protected override draw() {
    this.ui.list.array = [...this.buffs].sort(byWorth);
    this.ui.boxEmpty.visible = !this.buffs.length;
  }
}

register({ QingshiBuffList });
