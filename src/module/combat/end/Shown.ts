import type { Node } from '../../../engine/ui';

/** What a kind of result asks of the frame around it. Its own part of the screen it fills itself. */
export interface Shown {
  /** Its parts of the screen, which come in together. */
  areas?: readonly Node[];
  /** A part that comes in a moment later. */
  late?: Node;
  /** Markup; the server's own title unless set. */
  title?: string;
  /** How much higher than usual the title stands. */
  lift?: number;
  /** The rewards make room. */
  isTall?: boolean;
  /** The rewards show also without items. */
  hasReward?: boolean;
  /** Markup above the rewards. */
  rewardDes?: string;
  /** The caption of the button that leads back, or `false` for none. */
  back?: string | false;
  /** The caption of the button that leads on, if there is one. */
  next?: string;
  /** The next fight begins by itself after some seconds. */
  countsDown?: boolean;
  /** Called again and again once the content is there, with the ms since then, until it is done. */
  move?: (ms: number) => boolean;
}
