import { follow } from '../../core/screen';
import type { BasePanel } from '../../core/ui/BasePanel';
import { HeroData } from '../../data/HeroData';

/**
 * Closes a screen when the player loses the hero whom it shows: the furnace above it may take him, or another device. A
 * hero who was never the player's own can't be lost.
 */
export function closeWithHero(screen: BasePanel, shown: () => string) {
  let owned = '';
  const ownedNow = () => (HeroData.getHeroByUuid(shown()) ? shown() : '');
  follow(screen, ownedNow, (heroUuid) => {
    const isLost = !heroUuid && owned !== '' && owned === shown();
    owned = heroUuid;
    if (isLost) screen.close();
  });
}
