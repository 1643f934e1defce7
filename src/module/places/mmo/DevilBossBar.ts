import { setBarWidth } from '../../../core/display/bar';
import { widget } from '../../../core/screen';
import { Image, Label } from '../../../engine/ui';

const FULL = 382;

/** The name of a demon boss, and how much of it is left. */
export class DevilBossBar extends widget({
  scene: 'ui/panel/devil/DevilBossBar.scene',
  controls: { txtName: Label, imgHp: Image, txtDesc: Label },
}) {
  private title = '';
  private health = 0;
  private state = '';

  setName(title: string) {
    this.title = title;
    this.redraw();
  }

  /** In percent. */
  setHealth(health: number) {
    this.health = health;
    this.redraw();
  }

  setState(state: string) {
    this.state = state;
    this.redraw();
  }

  protected override draw() {
    const { txtName, txtDesc, imgHp } = this.ui;
    txtName.text = this.title;
    txtDesc.text = this.state;
    setBarWidth(imgHp, (FULL * this.health) / 100);
  }
}
