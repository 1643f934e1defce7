import { panels } from '../../core/panel';

const YES_NO = 2;

/** Questions that the player can have enough of, for as long as the client runs. */
export class Questions<Name extends string> {
  private readonly waived = new Set<Name>();

  isWaived(name: Name) {
    return this.waived.has(name);
  }

  /** Whichever button the player presses, the box tells whether he wants to be asked again. */
  ask(name: Name, text: string, onYes: () => void) {
    const settle = (noLonger?: boolean) => {
      if (noLonger) this.waived.add(name);
      else this.waived.delete(name);
    };
    const agree = (noLonger?: boolean) => {
      settle(noLonger);
      onYes();
    };
    panels.Alert.open(YES_NO, text, agree, settle, true);
  }
}
