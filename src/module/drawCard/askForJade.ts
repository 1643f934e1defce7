import { panels } from '../../core/panel';

/** The player wants no more questions before a draw takes his jade, as long as the page lives. */
let noLonger = false;

/** Draws for jade once the player has agreed. */
export function askForJade(question: string, draw: () => void) {
  if (noLonger) return draw();
  const onYes = (isTicked = false) => {
    noLonger = isTicked;
    draw();
  };
  panels.Alert.open(2, question, onYes, null, true);
}
