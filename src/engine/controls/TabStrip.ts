import { Button } from './Button';
import { ButtonGroup } from './ButtonGroup';

/** A row or column of tabs. */
export class TabStrip extends ButtonGroup {
  protected override createButton() {
    return new Button();
  }
}
