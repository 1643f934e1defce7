import { getLang, hold, panel, register } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { set } from '../../engine/set';
import { Button, HtmlText } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import { mark } from './julingRules';

const COLLECT = 1;

/** The room for the text in the box. */
const ROOM = { width: 649, y: 146, height: 138 };

/** Asks before the player collects more adventure points than he can keep. */
export class StoveAlert extends panel({
  scene: 'ui/panel/stove/StoveAlert.scene',
  res: ['ui/com/common/cm_frame_tanchuang2.png'],
  mask: 0.5,
  dialog: true,
  controls: { txtContent: HtmlText, btnGet: Button, btnGo: Button },
}) {
  private operation = COLLECT;
  private points = 0;
  private most = 0;

  GC_STOVE_JULING_QINGBAO_FULL(operation: number, points: number, most: number) {
    this.operation = operation;
    this.points = points;
    this.most = most;
  }

  protected override init() {
    const { txtContent, btnGet, btnGo } = this.ui;
    set(txtContent, { width: 450, height: 207, fontSize: 24, color: '#5f5c56', align: 'center', leading: 4 });
    btnGet.onClick = () => {
      MsgSender.CG_STOVE_JULING_QINGBAO_FULL(this.operation);
      // The message of that name asks anew, about the next time.
      hold(btnGet, ['GC_STOVE_JULING_GET', 'GC_STOVE_JULING_LIAN_QUERY']);
      this.close();
    };
    btnGo.onClick = () => {
      MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1022, '');
      this.close();
    };
  }

  protected override draw() {
    const { txtContent, btnGet } = this.ui;
    const name = mark(getLang('奇遇值'), 24);
    const marks = [name, mark(`${this.points}/${this.most}`, 24), name, mark(getLang('12小时'), 24)];
    txtContent.html = getLang('领取后{1}会溢出({2})是否领取？<br/>(溢出后的{3}只能保留{4})', marks);
    txtContent.setPos((ROOM.width - txtContent.width) / 2, ROOM.y + (ROOM.height - txtContent.contentHeight) / 2);
    btnGet.label = this.operation === COLLECT ? '领取' : '快速领取';
  }
}

register({ StoveAlert });
