import { Global } from '../../../core/Global';
import { getLang } from '../../../core/screen';
import { pool } from '../../../engine/pool';
import { set } from '../../../engine/set';
import { Image, Label, Node } from '../../../engine/ui';
import type { TaskAttrInfo } from '../../../net/wire/records';

const POOL = 'TaskChapterItem';
const ACTIVE_TEXT = '#543513';
const CHOSEN_TEXT = '#69501b';
const WAITING_TEXT = '#112422';

/** A chapter in the list of bonuses. */
export class TaskChapterItem extends Node {
  private readonly ground = this.addChild(new Image()).setPos(10, 0);
  private readonly txtName = this.addChild(new Label()).setPos(8, 25);
  private readonly txtNumber = this.addChild(new Label()).setPos(-34, 3);
  private isActive = false;

  static take() {
    return pool.take(POOL, () => new TaskChapterItem());
  }

  static put(item: TaskChapterItem) {
    item.onClick = undefined;
    pool.put(POOL, item);
  }

  constructor() {
    super();
    this.setSize(200, 80);
    set(this.txtName, { font: Global.font2, fontSize: 34, align: 'center', width: 170, fit: true });
    set(this.txtNumber, { fontSize: 18, align: 'center', width: 150 });
    set(this.txtNumber, { color: '#fffae7', stroke: 2, strokeColor: '#653520' });
  }

  /** The player has come so far. */
  show({ chapterID, name }: TaskAttrInfo, isActive: boolean) {
    this.isActive = isActive;
    this.txtName.text = name;
    this.txtNumber.text = getLang('第{1}卦', [chapterID]);
    set(this.txtName, { stroke: isActive ? 2 : 0, strokeColor: '#edd280' });
    this.select(false);
  }

  select(isChosen: boolean) {
    const { ground, txtName, isActive } = this;
    ground.skin = `ui/com/mainTask/itemBg${Number(isActive)}${isChosen ? '_s' : ''}.png`;
    ground.x = isChosen ? -2 : 10;
    const activeText = isChosen ? CHOSEN_TEXT : ACTIVE_TEXT;
    txtName.color = isActive ? activeText : WAITING_TEXT;
  }
}
