import type { Control } from '../../../core/ui/controls';
import type { Direction } from '../../../engine/controls/ScrollArea';
import { List as ListControl } from '../../../engine/ui';
import { BaseComp } from './BaseComp';

/** Gives a scene's list its scrolling. Subclasses fill the cells, unless the panel does so itself. */
export class List extends BaseComp {
  static override works = ListControl;
  /** What its rows are. */
  static row?: Control;
  declare owner: ListControl;

  /** The panel draws the cells. */
  stopDefaultRander = false;
  /** The panel handles the presses on cells. */
  stopDefaultEvent = false;

  get list() {
    return this.owner;
  }

  /** Rows let go of what they show. */
  override onDisable() {
    this.owner.array = [];
  }

  set scroll(direction: Direction) {
    this.owner.direction = direction;
    this.owner.elasticBackTime = 100;
    this.owner.elasticDistance = 200;
  }

  set mouseHandler(handler: ListControl['mouseHandler']) {
    this.stopDefaultEvent = true;
    this.owner.mouseHandler = handler;
  }

  set renderHandler(handler: ListControl['renderHandler']) {
    this.stopDefaultRander = true;
    this.owner.renderHandler = handler;
  }

  set selectHandler(handler: ListControl['selectHandler']) {
    this.owner.selectHandler = handler;
  }

  set dataSource(entries: readonly unknown[]) {
    this.owner.array = entries;
  }

  set selectEnable(enabled: boolean) {
    this.owner.selectEnable = enabled;
  }

  refresh() {
    this.owner.refresh();
  }
}
