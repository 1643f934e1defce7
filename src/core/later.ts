import type { Later } from './panel';

/** The screens that are still to come. Whoever builds one takes its line away: the compiler asks for it. */
declare module './panel' {
  interface Panels {
    FBShare: Later;
  }
}
