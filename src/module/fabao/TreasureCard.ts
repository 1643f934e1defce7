import { widget } from '../../core/screen';
import { Image, Label } from '../../engine/ui';
import type { FabaoListEntry } from '../../net/wire/records';
import { levelMark, type TreasureState, urlTreasure, urlTreasureJob, urlTreasureLabel } from './treasureRules';

const READY = 'ui/com/fabao/frame_kejihuo.png';

const badges = {
  activate: { skin: READY, text: '可激活' },
  strengthen: { skin: READY, text: '可强化' },
  missing: { skin: 'ui/com/fabao/frame_weijihuo.png', text: '' },
};

/** A treasure in the player's collection. */
export class TreasureCard extends widget({
  scene: 'client/fabao/TreasureCard.scene',
  controls: {
    imgFrame: Image,
    imgArt: Image,
    txtName: Label,
    imgJob: Image,
    imgLimit: Image,
    imgBadge: Image,
    txtBadge: Label,
  },
}) {
  private entry: FabaoListEntry | undefined;
  private state: TreasureState;

  show(entry: FabaoListEntry, state: TreasureState) {
    this.entry = entry;
    this.state = state;
    this.redraw();
  }

  protected override draw() {
    if (!this.entry) return;
    const { ui, state } = this;
    const { icon, name, lv, color, type, biaoQian } = this.entry.faPaoBase;
    const badge = state ? badges[state] : { skin: '', text: '' };
    ui.imgFrame.skin = `ui/com/fabao/frame_dikuang${color}.png`;
    ui.imgArt.skin = urlTreasure(icon);
    ui.txtName.text = name + levelMark(lv);
    ui.imgJob.skin = urlTreasureJob(type);
    ui.imgLimit.skin = urlTreasureLabel(biaoQian);
    ui.imgBadge.skin = badge.skin;
    ui.txtBadge.text = badge.text;
  }
}
