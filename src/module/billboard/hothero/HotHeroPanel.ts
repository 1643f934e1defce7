import { Global } from '../../../core/Global';
import { Area, all, panel, panels, register } from '../../../core/screen';
import { PanelId } from '../../../core/tables/PanelId';
import { Rect } from '../../../engine/geometry';
import { Button } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { HotHeroBody, HotHeroInfo } from '../../../net/wire/records';
import { FigureView } from '../../comp/role/FigureView';
import { HotPlayerHead } from './HotPlayerHead';

/** Where the three heroes stand: the first in front, the others cut off by what lies before them. */
const places = [
  { x: 360, y: 330, scale: 0.65, isCut: false },
  { x: 130, y: 410, scale: 0.55, isCut: true },
  { x: 590, y: 410, scale: 0.55, isCut: true },
];

/** After the login: the heroes whom most players trust, and the best players. */
export class HotHeroPanel extends panel({
  scene: 'ui/panel/billboard/hothero/HotHeroPanel.scene',
  res: ['ui/com/billboard/hothero.atlas'],
  layer: 'top',
  mask: 0.6,
  dialog: true,
  loading: true,
  controls: {
    ...all(Area, 'boxHero1', 'boxHero2', 'boxHero3'),
    ...all(HotPlayerHead, 'player1', 'player2', 'player3'),
    btnLook: Button,
  },
}) {
  private adID = 0;
  private heroes: readonly HotHeroBody[] = [];
  private players: readonly HotHeroInfo[] = [];
  private figures: readonly FigureView[] = [];

  GC_HOT_HERO_LOGIN(adID: number, heroes: readonly HotHeroBody[], players: readonly HotHeroInfo[]) {
    this.adID = adID;
    this.heroes = heroes;
    this.players = players;
    this.setParent(Global.topLayer);
  }

  protected override init() {
    const { boxHero1, boxHero2, boxHero3, player1, player2, player3, btnLook } = this.ui;
    this.figures = [boxHero1, boxHero2, boxHero3].map((box, index) => {
      const { x, y, scale, isCut } = places[index];
      if (isCut) box.clip = new Rect(0, 0, box.width, box.height);
      box.onClick = () => {
        const hero = this.heroes[index];
        if (!hero) return;
        this.stepBack();
        panels.HeroBookPanel.show(hero.heroID);
      };
      return box
        .addChild(new FigureView())
        .setPos(x - box.x, y - box.y)
        .setScale(scale);
    });
    for (const place of [player1, player2, player3]) place.onLook = () => this.stepBack();
    btnLook.onClick = () => {
      this.stepBack();
      panels.RecommendMainPanel.show(PanelId.PANEL_ID_1054);
    };
  }

  protected override draw() {
    const { player1, player2, player3 } = this.ui;
    [player1, player2, player3].forEach((place, index) => {
      place.setRank(index + 1);
      place.data = this.players[index] ?? null;
    });
    this.figures.forEach((figure, index) => {
      const hero = this.heroes[index];
      figure.show(hero ? { body: hero.heroBody, form: 'large', first: 'show' } : null);
    });
  }

  protected override onClose() {
    MsgSender.CG_COMMON_AD_CLOSE(this.adID);
  }

  /** What it leads to opens above it. */
  private stepBack() {
    if (this.getParent() === Global.uiLayer) return;
    this.setParent(Global.uiLayer);
    this.open();
  }
}

register({ HotHeroPanel });
