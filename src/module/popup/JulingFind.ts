import { all, once, panel, register } from '../../core/screen';
import { toDayHour2 } from '../../core/text';
import { Button, Label } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import { AdviseData, type ItemData } from '../../net/wire/records';
import { GridList } from '../comp/grid/GridList';

const GAP = 4;

const preciousFirst = (one: ItemData, other: ItemData) => other.color - one.color || other.id - one.id;

/** Tells how much has collected while the player was away. */
export class JulingFind extends panel({
  scene: 'ui/panel/popup/JulingFind.scene',
  res: ['ui/cn/stove.atlas'],
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: { ...all(Label, 'txtTime', 'txtFull'), list: GridList, btnGo: Button },
}) {
  private advert = new AdviseData();
  private isMost = false;
  private idleSeconds = 0;
  private hasJumped = false;

  override open(advert = this.advert, isFull = 0, idleSeconds = 0) {
    this.advert = advert;
    this.isMost = isFull === 1;
    this.idleSeconds = idleSeconds;
    super.open();
  }

  protected override init() {
    once(this.ui.btnGo, () => this.go());
  }

  protected override onShow() {
    this.hasJumped = false;
  }

  protected override draw() {
    const { txtTime, txtFull, list } = this.ui;
    txtTime.text = toDayHour2(this.idleSeconds);
    txtFull.text = this.isMost ? '(已达上限)' : '';
    txtFull.x = txtTime.x + txtTime.textWidth + GAP;
    list.data = [...this.advert.showItems].sort(preciousFirst);
  }

  protected override onClose() {
    if (!this.hasJumped) MsgSender.CG_COMMON_AD_CLOSE(this.advert.adID);
  }

  private go() {
    const { panelID, panelParam } = this.advert;
    this.hasJumped = true;
    MsgSender.CG_PANEL_OPEN(panelID, panelParam);
    this.close();
  }
}

register({ JulingFind });
