import { PhaseBar } from '../comp/contest/PhaseBar';

/** The phase of the god arena, as its scenes name it. */
export class JjcGodPhase extends PhaseBar {}
