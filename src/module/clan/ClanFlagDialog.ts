import { urlClan, urlIcon } from '../../core/Skins';
import { controlsIn, panel, rows } from '../../core/screen';
import { ChatFilterScene } from '../../core/tables/ChatFilterScene';
import { greenColor, redColor } from '../../core/text';
import { FloatTip } from '../../core/ui/FloatTip';
import { set } from '../../engine/set';
import { TextInput } from '../../engine/text/TextInput';
import { tween, tweens } from '../../engine/tweens';
import { Button, Image, Label, Node } from '../../engine/ui';
import type { ItemData } from '../../net/wire/records';
import { PlatformData } from '../channel/PlatformData';
import { Cost } from '../comp/item/Cost';

const SWING_MS = 100;
const ASIDE = -90;

const flagControls = { imgFlag: Image, imgChosen: Node };

/** Lets the player choose a clan's name and banner, for a price. It swings in from the side, and out again. */
export abstract class ClanFlagDialog extends panel({
  scene: '',
  res: ['ui/com/clan.atlas'],
  mask: 0.6,
  controls: {
    box: Node,
    input: TextInput,
    list: rows(flagControls),
    imgFlag: Image,
    imgCost: Image,
    txtCost: Label,
    btnOK: Button,
  },
}) {
  protected bannerID = 1;
  protected cost: ItemData | undefined;
  protected banners: readonly number[] = [];
  /** The colours of the price. */
  protected readonly costLook = { enough: greenColor, short: redColor };
  private tries = 0;

  override onBgTouch() {
    const { box } = this.ui;
    tween(box, { rotation: ASIDE, alpha: 0 }, SWING_MS, { ease: 'linear', replace: true, done: () => this.close() });
  }

  protected override init() {
    const { list, btnOK, input } = this.ui;
    input.raw = true;
    list.renderHandler = (cell, _index, bannerID: number) => {
      const { imgFlag, imgChosen } = controlsIn(cell, flagControls);
      imgFlag.skin = urlClan(bannerID);
      imgChosen.visible = bannerID === this.bannerID;
    };
    list.mouseHandler = (kind, index) => {
      if (kind === 'click') this.choose(this.banners[index]);
    };
    btnOK.onClick = () => this.submit();
  }

  protected override onShow() {
    const { box } = this.ui;
    set(box, { rotation: ASIDE, alpha: 1 });
    tween(box, { rotation: 0 }, SWING_MS, { replace: true });
  }

  protected override draw() {
    const { cost, ui } = this;
    ui.list.array = this.banners;
    ui.imgFlag.skin = urlClan(this.bannerID);
    ui.imgCost.skin = cost ? urlIcon(cost.icon) : '';
    if (cost) Cost.price(ui.txtCost, cost, this.costLook);
  }

  protected override onClose() {
    tweens.stop(this.ui.box);
  }

  protected choose(bannerID: number) {
    this.bannerID = bannerID;
    this.redraw();
  }

  protected abstract send(name: string): void;

  /** Why the player can't have it, as far as the client knows. */
  protected get hindrance(): string | undefined {
    return undefined;
  }

  private submit() {
    const name = this.ui.input.text.trim();
    const fault = name ? this.hindrance : '请输门派名称';
    if (fault) return FloatTip.add(fault);
    const own = ++this.tries;
    // The host may take its time: meanwhile the player may have left, or pressed again.
    const pass = () => {
      if (own !== this.tries || !this.isOpen) return;
      this.tries++;
      this.send(name);
    };
    PlatformData.cur.chatFilter(name, pass, ChatFilterScene.rename);
  }
}
