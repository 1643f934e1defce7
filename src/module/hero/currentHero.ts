import { Coming } from '../../core/screen';
import { MsgSender } from '../../net/MsgSender';
import type { HeroDetailInfo } from '../../net/wire/records';

/**
 * The hero whom the hero screen is about. Its pages and the dialogs above them keep none of their own: they show and
 * change the one who is seen, and ask the server about the one who is wanted.
 */
class CurrentHero {
  /** Who is seen, as the server has told of him last; null while the screen is closed. */
  detail: HeroDetailInfo | null = null;
  /** Which tabs of the screen have a red dot, and which of his places for treasures, bit by bit. */
  tabReds = 0;
  treasureReds = 0;
  private readonly coming = new Coming<string>();

  get seenUuid() {
    return this.detail?.heroSimple.heroUuid ?? '';
  }

  /** Who is wanted: he may be on his way. */
  get heroUuid() {
    return this.coming.what ?? this.seenUuid;
  }

  /** Whether something is about the hero who is seen or wanted. What the server tells of others comes too late. */
  isMeant(heroUuid: string) {
    return heroUuid === this.seenUuid || heroUuid === this.heroUuid;
  }

  /** Asks for a hero, who takes the place of the one who is seen when he comes. */
  ask(heroUuid: string) {
    this.coming.ask(heroUuid, () => MsgSender.CG_HERO_DETAIL(heroUuid));
  }

  /** The server tells of a hero. Somebody else than the one who is seen or wanted comes only if he `mayCome`. */
  take(detail: HeroDetailInfo, mayCome = false) {
    const { heroUuid } = detail.heroSimple;
    const { what } = this.coming;
    const isAwaited = what === undefined ? mayCome : heroUuid === what;
    if (!isAwaited && heroUuid !== this.seenUuid) return false;
    this.detail = detail;
    return true;
  }

  forget() {
    this.detail = null;
    this.coming.forget();
  }
}

export const currentHero = new CurrentHero();
