import { ButtonGroup } from './ButtonGroup';
import { CheckBox } from './CheckBox';

/** Choices of which one holds, each a box with its text beside it. */
export class RadioGroup extends ButtonGroup {
  protected override createButton() {
    const choice = new CheckBox();
    choice.displayOnly = true;
    return choice;
  }
}
