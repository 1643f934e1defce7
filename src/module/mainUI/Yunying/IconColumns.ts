import { Global } from '../../../core/Global';
import { follow } from '../../../core/screen';
import { pool } from '../../../engine/pool';
import { set } from '../../../engine/set';
import { tween } from '../../../engine/tweens';
import type { Button, Node } from '../../../engine/ui';
import { placeIcons } from './iconPlaces';
import type { YunyingIcon } from './YunyingIcon';
import { YunyingIcon1 } from './YunyingIcon1';
import { YunyingIcon2 } from './YunyingIcon2';
import { type YunyingData, YunyingManager } from './YunyingManager';

interface Controls {
  /** Holds the rows and the large icons. */
  boxIcon1: Node;
  /** Holds the column at the side. */
  boxIcon2: Node;
  btnYunying: Button;
  /** Tells that one of the hidden icons calls the player. */
  imgYyRed: Node;
}

const SLIDE_MS = 100;
/** Where the boxes stand, and how far to the right they come from. */
const UPPER_X = 0;
const UPPER_WAY = 120;
const LOWER_X = 605;
const LOWER_WAY = 115;

const SHOWN_SKIN = 'ui/com/mainUI/menu/zjm_btn_kaiguan1.png';
const HIDDEN_SKIN = 'ui/com/mainUI/menu/zjm_btn_kaiguan2.png';

/** The marks that still call the player when the icons are hidden: red dot and ten draws. */
const CALLING = [1, 4];

function takeIcon({ pos }: YunyingData): YunyingIcon {
  if (pos === YunyingManager.POS_LARGE) return pool.take('YunyingIcon2', () => new YunyingIcon2());
  return pool.take('YunyingIcon1', () => new YunyingIcon1());
}

/** The activities on the main screen, in step with the server's list, and the button with which the player hides them. */
export class IconColumns {
  private areShown = true;
  private icons: YunyingIcon[] = [];

  constructor(private readonly ui: Controls) {
    ui.btnYunying.onClick = () => this.toggle();
    follow(
      ui.boxIcon1,
      () => YunyingManager.version,
      () => this.redraw(),
    );
  }

  /** The main screen has closed. */
  clear() {
    // What the pool gets last it gives first: each comes back to its place, also while a finger rests on it.
    for (const icon of this.icons.reverse())
      pool.put(icon instanceof YunyingIcon2 ? 'YunyingIcon2' : 'YunyingIcon1', icon);
    this.icons = [];
  }

  private redraw() {
    this.clear();
    const { upper, lower } = placeIcons(YunyingManager.datas);
    for (const place of upper) this.add(this.ui.boxIcon1, place);
    for (const place of lower) this.add(this.ui.boxIcon2, place);
    this.drawButton();
  }

  private add(box: Node, { icon: data, x, y }: ReturnType<typeof placeIcons>['upper'][number]) {
    const icon = takeIcon(data);
    // The time under an icon reaches into the one below it, which therefore lies beneath.
    box.addChildAt(icon, 0).setPos(x, y);
    icon.setData(data);
    this.icons.push(icon);
  }

  private drawButton() {
    const { btnYunying, imgYyRed } = this.ui;
    const { datas } = YunyingManager;
    btnYunying.visible = datas.length > 0 && !Global.IS_TISHEN;
    btnYunying.skin = this.areShown ? SHOWN_SKIN : HIDDEN_SKIN;
    imgYyRed.visible = !this.areShown && datas.some(({ red }) => CALLING.includes(red));
  }

  private toggle() {
    this.areShown = !this.areShown;
    this.drawButton();
    this.slide(this.ui.boxIcon1, UPPER_X, UPPER_WAY);
    this.slide(this.ui.boxIcon2, LOWER_X, LOWER_WAY);
  }

  private slide(box: Node, rest: number, way: number) {
    const { areShown } = this;
    box.visible = true;
    if (areShown) set(box, { x: rest + way, alpha: 0 });
    tween(box, { x: areShown ? rest : rest + way, alpha: Number(areShown) }, SLIDE_MS, {
      replace: true,
      done: () => {
        box.visible = areShown;
      },
    });
  }
}
