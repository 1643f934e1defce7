import { Area, panel, register, rows } from '../../core/screen';
import type { TjmazeBuffInfo } from '../../net/wire/records';
import { MazeBuffItem } from './MazeBuffItem';

/** The buffs of the present walk. */
export class MazeBuffPanel extends panel({
  scene: 'ui/panel/maze/MazeBuffPanel.scene',
  res: ['ui/com/maze.atlas'],
  mask: 0.6,
  dialog: true,
  controls: { list: rows(MazeBuffItem), boxEmpty: Area },
}) {
  private buffs: readonly TjmazeBuffInfo[] = [];

  GC_TJMAZE_BUFF_QUERY(buffs: readonly TjmazeBuffInfo[]) {
    this.buffs = buffs;
  }

  protected override init() {
    this.ui.list.renderHandler = (card: MazeBuffItem, _index, buff: TjmazeBuffInfo) => card.setData(buff);
  }

  protected override draw() {
    this.ui.list.array = this.buffs;
    this.ui.boxEmpty.visible = !this.buffs.length;
  }
}

register({ MazeBuffPanel });
