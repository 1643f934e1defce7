import { Global } from '../../core/Global';
import type { Vars } from '../../engine/scene/build';
import { SceneNode } from '../../engine/scene/SceneNode';
import { Label } from '../../engine/ui';
import { PanelLinks } from '../comp/PanelLinks';
import { JjcGodState } from './JjcGodState';

/** A heading that scenes may give the pages of the god arena: its title, and a button for the rules. */
export class JjcGodTitle extends SceneNode {
  static override scene = 'ui/panel/jjcGod/JjcGodTitle.scene';

  override onBuilt(parts: Vars) {
    for (const [name, part] of parts) {
      if (name.startsWith('btn')) part.onClick = PanelLinks.toRules(JjcGodState.RULES);
      else if (part instanceof Label) part.font = Global.font2;
    }
  }
}
