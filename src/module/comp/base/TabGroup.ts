import type { Button, Node } from '../../../engine/ui';

/** Makes tabs of any buttons: one is selected, and lies above the others. */
export class TabGroup {
  private buttons: readonly Button[] = [];
  private handler: ((button: Button, index: number) => void) | undefined;
  private selected: Button | undefined;

  initButtons(...buttons: Button[]) {
    this.buttons = buttons;
    for (const button of buttons) button.onClick = () => this.setTab(button);
  }

  initChildren(container: Node) {
    this.initButtons(...(container.children as readonly Button[]));
  }

  setHandler(handler: (button: Button, index: number) => void) {
    this.handler = handler;
  }

  setTab(button: Button) {
    this.select(button);
    this.refresh();
  }

  /** Tells the panel only if `run` is true. */
  selectDefault(run: boolean, index = 0) {
    this.select(this.buttons[index]);
    if (run) this.refresh();
  }

  /** Tells the panel of the selected tab once more. */
  refresh() {
    if (this.selected) this.handler?.(this.selected, this.buttons.indexOf(this.selected));
  }

  private select(selected: Button) {
    this.selected = selected;
    for (const button of this.buttons) button.selected = button === selected;
    selected.parent?.addChild(selected);
  }
}
