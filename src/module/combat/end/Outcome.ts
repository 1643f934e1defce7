import type { CombatFinishInfo } from '../../../net/wire/records';

const WON = 1;

/** The result of a fight, as the screens after it read it. */
export class Outcome {
  /** The fields of `endParam`; each kind of result has its own. */
  readonly fields: readonly string[];
  readonly hasWon: boolean;
  /** In ms: the figures have the screen for themselves before the content comes. */
  readonly delay: number;

  constructor(
    readonly data: CombatFinishInfo,
    readonly combatType: number,
  ) {
    this.fields = data.endParam.split('|');
    this.hasWon = data.result === WON;
    this.delay = this.hasWon ? 1250 : 700;
  }

  /** A field as a number; 0 if it is none. */
  number(index: number) {
    return Number(this.fields[index]) || 0;
  }

  get titleColor() {
    return this.hasWon ? '#ecdcb5' : '#dbe2e2';
  }

  get player() {
    return this.data.atkRoleBases.at(0);
  }

  get opponent() {
    return this.data.defRoleBases.at(0);
  }
}
