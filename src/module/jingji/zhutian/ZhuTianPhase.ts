import { PhaseBar } from '../../comp/contest/PhaseBar';

/** The phase of the contest, as its scenes name it. */
export class ZhuTianPhase extends PhaseBar {}
