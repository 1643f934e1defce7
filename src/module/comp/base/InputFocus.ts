import { Script } from '../../../engine/script';

/** Tells which text field the player is typing into. */
export class InputFocus extends Script {
  static focus: InputFocus | undefined;

  override onEnable() {
    this.owner.on('focus', this.take, this).on('blur', this.leave, this);
  }

  override onDisable() {
    this.owner.offAll(this);
    this.leave();
  }

  private take() {
    InputFocus.focus = this;
  }

  private leave() {
    if (InputFocus.focus === this) InputFocus.focus = undefined;
  }
}
