import { widget } from '../../../core/screen';
import type { TutengBase } from '../../../net/wire/records';
import { HeroHead } from '../../comp/head/HeroHead';

/** The head of a spirit. */
export class LingshiGrid extends widget({ scene: 'ui/panel/assistan/lingshi/LingshiGrid.scene' }, HeroHead) {
  setData(base: TutengBase) {
    this.data = base;
  }
}
