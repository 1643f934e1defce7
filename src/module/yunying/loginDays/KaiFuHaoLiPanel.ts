import { all, panel, register, rows } from '../../../core/screen';
import { getStamp } from '../../../core/text';
import { Button, Label } from '../../../engine/ui';
import { DayRewardInfo } from '../../../net/wire/records';
import { drawHeader } from '../../comp/activity/header';
import { OPEN } from '../../comp/feature/claims';
import { DayCell } from '../../comp/feature/DayCell';
import { type Figure, FigureView } from '../../comp/role/FigureView';
import { showDays } from './showDays';

type Hosts = readonly (readonly [figure: Figure, scale: number] | undefined)[];

const one: Hosts = [undefined, [{ body: 'ani1005' }, 0.8], undefined];
const three: Hosts = [
  [{ body: 'ani1004', mirrored: true }, 0.6],
  [{ body: 'ani2005' }, 0.55],
  [{ body: 'ani5000', mirrored: true }, 0.6],
];
/** From this one on, more of them come. */
const GATHERING = 2;

/** Gifts for the first days of a server. It opens by itself. */
export class KaiFuHaoLiPanel extends panel({
  scene: 'ui/panel/yunying/huodong/load/KaiFuHaoLiPanel.scene',
  full: true,
  loading: true,
  controls: {
    txtTime: Label,
    ...all(FigureView, 'figure1', 'figure2', 'figure3'),
    list: rows(DayCell),
    btnBack: Button,
  },
}) {
  private info = new DayRewardInfo();
  private end = -1;

  GC_ABS_DAYREWARD_QUERY(info: DayRewardInfo) {
    this.info = info;
    this.end = getStamp(info.leftTime);
  }

  protected override init() {
    this.ui.btnBack.onClick = () => this.close();
  }

  protected override draw() {
    const { ui, info, end } = this;
    const { figure1, figure2, figure3 } = ui;
    drawHeader({ time: ui.txtTime }, info, end);
    const hosts = (info.list[GATHERING]?.state ?? OPEN) > OPEN ? three : one;
    [figure1, figure2, figure3].forEach((view, index) => {
      const [figure, scale] = hosts[index] ?? [null, 1];
      view.show(figure);
      view.setScale(scale);
    });
    showDays(ui.list, info, { hasRed: true, isQuiet: true });
  }
}

register({ KaiFuHaoLiPanel });
