import { getLang, panels } from '../../../core/screen';
import { esc } from '../../../core/text';
import { HeroData } from '../../../data/HeroData';
import { MsgSender } from '../../../net/MsgSender';
import type { HeroSimple } from '../../../net/wire/records';

/** Offers to unlock a hero, who can't be chosen before. */
export function askToUnlock({ heroUuid, name }: HeroSimple) {
  panels.Alert.open(2, getLang('{1}已锁定，是否解锁？', [esc(name)]), () => {
    // The same message would lock one who has been unlocked meanwhile.
    if (HeroData.getHeroByUuid(heroUuid)?.isLock) MsgSender.CG_HERO_LOCK(heroUuid);
  });
}
