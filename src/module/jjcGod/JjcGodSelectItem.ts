import { PickRow } from '../comp/contest/PickRow';

/** Somebody to pick, as the list names him. */
export class JjcGodSelectItem extends PickRow {}
