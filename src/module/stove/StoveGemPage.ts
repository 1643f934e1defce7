import { Area, all, controlsIn, panel, panels, register, several } from '../../core/screen';
import { SubPanel } from '../../core/ui/BasePanel';
import { FloatTip } from '../../core/ui/FloatTip';
import { BagModel } from '../../data/BagModel';
import { HeroData } from '../../data/HeroData';
import { tweenChain, tweens } from '../../engine/tweens';
import { Button, Node } from '../../engine/ui';
import type { HeroSimple, ItemData } from '../../net/wire/records';
import { Grid } from '../comp/grid/Grid';
import { HeroHeadList } from '../comp/head/HeroHeadList';
import { PanelLinks } from '../comp/PanelLinks';
import { FigureView } from '../comp/role/FigureView';
import { PLACES } from './Gear';

const HELP = 150;
const BOB_MS = 600;

/** What a hero wears at a place. */
interface Worn {
  pos: number;
  equip: ItemData | null;
}

const placeParts = { grid: Grid, boxSockets: Node };

/** The gems in the gear of each hero. No tab of the forge shows it as yet. */
export class StoveGemPage extends panel(
  {
    scene: 'ui/panel/stove/StoveGemPage.scene',
    controls: {
      heroes: HeroHeadList,
      figure: FigureView,
      boxPlaces: several(1, Area, placeParts),
      ...all(Node, 'marker', 'imgMarker'),
      btnHelp: Button,
    },
  },
  SubPanel,
) {
  private hero: HeroSimple | undefined;
  private place = PLACES[0];
  /** The heroes with a red dot, by their ids. */
  private reds: readonly number[] = [];
  private readonly worn = new Map<number, ItemData>();

  /** A socket was tapped: offers what is in it, and all gems of the bag. */
  onSelectGem(index: number, color: number, gem: ItemData | null) {
    const gems = [...(gem ? [gem] : []), ...BagModel.getGemsByColor(color)];
    const socket = { heroID: this.hero?.id ?? 0, place: this.place, index, gem };
    if (gems.length) panels.StvoeGemSelectPanel.open(gems, socket);
    else FloatTip.add('没有合适的宝石');
  }

  reflushRed(heroIDs: readonly number[]) {
    this.reds = heroIDs;
    this.redraw();
  }

  /** What a hero wears. It may come after the player has gone on to another one. */
  reflushEquips(heroID: number, list: readonly Worn[]) {
    if (!this.inStage() || heroID !== this.hero?.id) return;
    for (const { pos, equip } of list) {
      if (equip) this.worn.set(pos, equip);
      else this.worn.delete(pos);
    }
    this.redraw();
  }

  protected override init() {
    const { heroes, boxPlaces, btnHelp } = this.ui;
    heroes.marksOf = (hero) => ({ select: hero === this.hero, red: this.reds.includes((hero as HeroSimple).id) });
    heroes.onTap = (hero) => this.choose(hero as HeroSimple);
    btnHelp.onClick = PanelLinks.toRules(HELP);
    boxPlaces.children.forEach((box, index) => {
      box.onClick = () => {
        this.place = PLACES[index];
        this.redraw();
      };
    });
  }

  protected override onShow() {
    const leader = HeroData.leaderData;
    this.ui.heroes.dataSource = [leader, ...HeroData.getMyHeros()];
    this.choose(leader);
    this.bob();
  }

  protected override draw() {
    const { heroes, boxPlaces, marker } = this.ui;
    heroes.refresh();
    boxPlaces.children.forEach((box, index) => {
      const { grid, boxSockets } = controlsIn(box, placeParts);
      const piece = this.worn.get(PLACES[index]) ?? null;
      grid.showTip = false;
      grid.data = piece;
      // Nobody tells yet which sockets a piece has.
      boxSockets.visible = piece !== null;
    });
    const chosen = boxPlaces.childAt(this.place - 1);
    if (chosen) marker.setPos(boxPlaces.x + chosen.x, boxPlaces.y + chosen.y);
  }

  protected override onClose() {
    this.hero = undefined;
    this.place = PLACES[0];
    tweens.stop(this.ui.imgMarker);
  }

  private choose(hero: HeroSimple) {
    if (hero === this.hero) return;
    this.hero = hero;
    this.place = PLACES[0];
    this.worn.clear();
    this.ui.figure.show({ body: hero.body });
    this.redraw();
  }

  private bob() {
    tweenChain(this.ui.imgMarker, [
      { to: { y: -5 }, ms: BOB_MS },
      { to: { y: -2 }, ms: BOB_MS, done: () => this.bob() },
    ]);
  }
}

register({ StoveGemPage });
