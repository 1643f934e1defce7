import { all, once, type Ui } from '../../../core/screen';
import { HeroData } from '../../../data/HeroData';
import { Button } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import { heroesOfCamp } from '../heroRules';

export const arrowControls = all(Button, 'btnLeft', 'btnRight');

/** Lead to the hero before and the next one, as on the hero's screen. He comes with the answer. */
export class HeroArrows {
  private heroUuid = '';

  constructor(
    private readonly ui: Ui<typeof arrowControls>,
    onStep?: () => void,
  ) {
    const lead = (button: Button, way: -1 | 1) => {
      const go = () => {
        const hero = this.neighbour(way);
        if (!hero) return;
        onStep?.();
        MsgSender.CG_HERO_DETAIL(hero.heroUuid);
      };
      once(button, go, 'GC_HERO_DETAIL');
    };
    lead(ui.btnLeft, -1);
    lead(ui.btnRight, 1);
  }

  show(heroUuid: string) {
    this.heroUuid = heroUuid;
    this.ui.btnLeft.disabled = !this.neighbour(-1);
    this.ui.btnRight.disabled = !this.neighbour(1);
  }

  private neighbour(way: -1 | 1) {
    const heroes = heroesOfCamp(HeroData.selectCamp);
    return heroes[heroes.findIndex((hero) => hero.heroUuid === this.heroUuid) + way];
  }
}
