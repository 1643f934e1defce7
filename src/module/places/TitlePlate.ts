import { Global } from '../../core/Global';
import { urlRed } from '../../core/Skins';
import { follow, getLang } from '../../core/screen';
import { PanelId } from '../../core/tables/PanelId';
import { RoleSystemId } from '../../core/tables/RoleSystemId';
import { RoleData } from '../../data/RoleData';
import { set } from '../../engine/set';
import { Image, Label, Node } from '../../engine/ui';
import type { MapTitle } from './MapFile';

/** The role system of the building that opens a panel. */
const systems: Record<number, number> = {
  [PanelId.PANEL_ID_1004]: RoleSystemId.ROLE_SYS_ID_203,
  [PanelId.PANEL_ID_1039]: RoleSystemId.ROLE_SYS_ID_204,
  [PanelId.PANEL_ID_1081]: RoleSystemId.ROLE_SYS_ID_205,
  [PanelId.PANEL_ID_1008]: RoleSystemId.ROLE_SYS_ID_206,
  [PanelId.PANEL_ID_1017]: RoleSystemId.ROLE_SYS_ID_207,
  [PanelId.PANEL_ID_1109]: RoleSystemId.ROLE_SYS_ID_209,
  [PanelId.PANEL_ID_1103]: RoleSystemId.ROLE_SYS_ID_212,
  [PanelId.PANEL_ID_1057]: RoleSystemId.ROLE_SYS_ID_10005,
};

/** Badges that hang out to the left of a plate; of some there is a form made for it. */
const hanging: Record<number, string> = {
  3: 'ui/cn/common/img_xin1.png',
  4: 'ui/cn/common/img_10lian1.png',
  6: urlRed(6),
  7: urlRed(7),
};

const hasLetters = /\p{Script=Latin}/u;

/** A building as the player presses it, with its name on an upright plate, its badge and its lock. */
export class TitlePlate extends Node {
  private readonly bg = this.addChild(new Image());
  private readonly txt = this.addChild(new Label());
  private readonly red = this.addChild(new Image());
  private readonly lock = this.addChild(new Image());

  constructor({ text, x, y, width, height, plateX, plateY, panelID }: MapTitle, color: string) {
    super();
    this.name = String(panelID);
    this.visible = getLang(text) !== '';
    this.setPos(x, y).setSize(width, height);
    this.bg.setPos(plateX, plateY);
    set(this.txt, { font: Global.font2, fontSize: 30, leading: 2, color, text });
    if (hasLetters.test(getLang(text))) {
      // A word can't be read letter by letter: it lies on its side.
      this.txt.setPos(plateX + 36, plateY + 70 - this.txt.textWidth / 2).rotation = 90;
    } else {
      // Its width lets one character into each line.
      set(this.txt, { width: 30, wordWrap: true });
      this.txt.setPos(plateX + 3, plateY + 70 - this.txt.textHeight / 2);
    }
    this.lock
      .setPos(plateX + 1, this.txt.y + 2)
      .setScale(0.9)
      .setAnchor(0, 1);
    this.lock.skin = 'ui/com/common/cm_icon_suobai2.png';
    this.follow(systems[panelID]);
  }

  set skin(skin: string) {
    this.bg.skin = skin;
  }

  private follow(system: number) {
    follow(
      this.red,
      () => RoleData.getRedIcon(system),
      (state) => this.showBadge(state),
    );
    follow(
      this.lock,
      () => !RoleData.isOpen(system),
      (isLocked) => {
        this.lock.visible = isLocked;
      },
    );
  }

  private showBadge(state: number) {
    const { red, bg } = this;
    const hangs = state in hanging;
    red.skin = hanging[state] ?? urlRed(state);
    red.setAnchor(hangs ? 1 : 0, 0).setPos(bg.x + (hangs ? 3 : 18), bg.y - (hangs ? 8 : 0));
  }
}
