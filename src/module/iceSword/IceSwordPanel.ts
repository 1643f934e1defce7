import { attach } from '../../core/Attach';
import { EffectActor } from '../../core/actor/EffectActor';
import { getBitBool } from '../../core/bits';
import { countDown } from '../../core/Countdown';
import { Area, all, onceAtATime, panel, panels, register } from '../../core/screen';
import { HelpType } from '../../core/tables/HelpType';
import { PanelId } from '../../core/tables/PanelId';
import { ShopId } from '../../core/tables/ShopId';
import { getStamp } from '../../core/text';
import { Button, Image, Label, Node } from '../../engine/ui';
import { MsgSender } from '../../net/MsgSender';
import type { Messages } from '../../net/wire/messages';
import type { IceSwordPointInfo, IceswordInfo, ItemData } from '../../net/wire/records';
import { PanelLinks } from '../comp/PanelLinks';
import { PanView } from '../places/PanView';
import { PointLayer } from '../places/PointLayer';
import { IceSwordNode } from './IceSwordNode';
import { climb, goesOn, isEmpty, MAP } from './iceRules';

/** The ground: columns of the same three pictures, each higher than the one on its left. */
const COLUMNS = [820, 410, 0];
const TILE = { width: 720, height: 879 };
const GLOW = { effect: 602031, above: 0 };
const CLEARED = { effect: 602044, first: 'show', action: 'idle', y: 1330 };
/** The bit of the pass's red dot. */
const PASS = 0;
const ANSWERS = ['GC_ICESWORD_BOX_DO', 'GC_ICESWORD_COPY_CHECK'] as const;

/** The icy path of the sword: treasures and enemies, one after the other. */
export class IceSwordPanel extends panel({
  scene: 'ui/panel/iceSword/IceSwordPanel.scene',
  res: ['ui/com/iceSword.atlas', 'ui/cn/iceSword.atlas'],
  name: 'iceSwordPanel',
  mask: 0.1,
  full: true,
  loading: true,
  controls: {
    ...all(Node, 'boxPass', 'redPass'),
    boxMap: Area,
    ...all(Image, 'imgDiff', 'imgDiffBg'),
    txtTime: Label,
    ...all(Button, 'btnGo', 'btnCure', 'btnShop', 'btnFriend', 'btnPass', 'btnRule', 'btnBack'),
  },
}) {
  private endTime = -1;
  private diff = 1;
  private reds = 0;
  private list: readonly IceSwordPointInfo[] = [];
  private decorations: readonly IceswordInfo[] = [];
  /** What the map shows. */
  private shown: readonly IceSwordPointInfo[] = [];
  private readonly map = new PanView(MAP.width, MAP.height, climb);
  private readonly tiles = this.map.addChild(new Node());
  private readonly scenery = this.map.addChild(new Node());
  private readonly nodes = this.map.addChild(
    new PointLayer<IceSwordPointInfo, IceSwordNode>({
      key: ({ id }) => id,
      make: (point) => {
        const node = new IceSwordNode();
        node.setData(point);
        node.onClick = onceAtATime(node, () => this.act(point), ANSWERS);
        return node;
      },
      draw: () => {},
      leave: (node, done) =>
        node.end(() => {
          done();
          this.showNext();
        }),
    }),
  );

  GC_ICESWORD_QUERY(...fields: Messages['GC_ICESWORD_QUERY']) {
    const [leftTime, , diff, list, decorations] = fields;
    this.endTime = getStamp(leftTime);
    this.diff = diff;
    this.list = list;
    this.decorations = decorations;
  }

  GC_ICESWORD_RED(bits: number) {
    this.reds = bits;
  }

  /** A treasure opens before the player sees what was in it. */
  openBox(id: number, items: readonly ItemData[]) {
    const askAgain = PanelLinks.toPanel(PanelId.PANEL_ID_1085);
    const isLast = this.list.at(-1)?.id === id;
    this.nodes.get(id)?.end(() => {
      panels.CommonRewardPanel.show(items, isLast ? askAgain : null);
      if (!isLast) askAgain();
    });
  }

  override onRefresh() {
    MsgSender.CG_PANEL_OPEN(PanelId.PANEL_ID_1085, '');
  }

  protected override init() {
    const { ui } = this;
    ui.boxMap.addChild(this.map);
    ui.btnPass.visible = false;
    attach(ui.btnGo, 'glow', GLOW);
    PanelLinks.bind(ui, {
      btnGo: () => this.goOn(),
      btnCure: () => MsgSender.CG_ICESWORD_CURE_QUERY(),
      btnShop: PanelLinks.toShop(ShopId.TYPE_ICESWORD),
      btnFriend: () => panels.IceSwordFriendPanel.open(),
      btnRule: PanelLinks.toRules(HelpType.HELP_TYPE723),
      btnBack: () => this.close(),
    });
  }

  protected override draw() {
    const { ui, diff, list } = this;
    ui.imgDiff.skin = `ui/cn/iceSword/font_diff${diff}.png`;
    ui.imgDiffBg.skin = `ui/com/iceSword/l_frame_diff${diff}.png`;
    ui.redPass.visible = getBitBool(this.reds, PASS);
    countDown(ui.txtTime, this.endTime, { text: '剩余时间：{1}', stays: true });
    if (!goesOn(list, this.shown) || !this.shown.length) this.build();
    this.shown = list;
    this.nodes.show(list);
    this.showNext();
  }

  protected override onClose() {
    this.shown = [];
    this.nodes.clear();
    this.mouseEnabled = undefined;
    for (const part of [...this.tiles.children, ...this.scenery.children]) part.destroy();
  }

  /** A map of its own for every run. */
  private build() {
    this.onClose();
    for (const [column, top] of COLUMNS.entries()) {
      for (const row of [0, 1, 2]) {
        const tile = this.tiles.addChild(new Image(`ui/com/iceSword/${this.diff}-${row + 1}.jpg`));
        tile.setPos(column * TILE.width, top + row * TILE.height).setSize(TILE.width, TILE.height);
      }
    }
    for (const { x, y, rate, icon, body } of this.decorations) {
      const part = this.scenery.addChild(body ? new EffectActor() : new Image(`res/image/com/iceSword/${icon}.png`));
      part.setPos(x, y).setScale(rate / 100);
      if (!(part instanceof EffectActor)) continue;
      part.loadBody(body);
      part.play();
    }
    const [next] = this.list;
    if (next) this.map.lookAt(next);
  }

  /** The next place shows once the one before it is empty; until then nothing else begins. */
  private showNext() {
    const { isLeaving } = this.nodes;
    this.mouseEnabled = isLeaving ? false : undefined;
    if (isLeaving) return;
    const { ui, list } = this;
    const [next] = list;
    const isCleared = isEmpty(next);
    ui.boxPass.visible = isCleared;
    attach(ui.boxPass, 'cleared', isCleared && CLEARED);
    ui.btnGo.visible = !isCleared;
    ui.btnGo.label = next?.fightBody ? '挑战' : '前往';
    for (const { id } of list) {
      const node = this.nodes.get(id);
      if (node) node.isNext = id === next.id;
    }
  }

  private act({ id, boxBody, fightBody }: IceSwordPointInfo) {
    if (boxBody) MsgSender.CG_ICESWORD_BOX_DO(id);
    else if (fightBody) panels.IceSwordEnemyPanel.show(id, fightBody);
  }

  private goOn() {
    const [next] = this.list;
    if (isEmpty(next)) return;
    this.map.lookAt(next);
    this.nodes.get(next.id)?.emit('click');
  }
}

register({ IceSwordPanel });
