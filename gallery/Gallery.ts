/*
 * Shows one section at a time on a scrolling page beneath a menu of all sections. The menu's
 * selected index decides what is open: `open` only sets that index and relies on the list to call
 * `selectHandler`, which leads to `show`. That replaces the page, lets the section fill it and
 * then emits 'change' with the name. Menu, handlers and lookup share the key order of `sections`,
 * so an index means the same section everywhere.
 */
import { List } from '../src/engine/controls/List';
import { Node } from '../src/engine/node';
import { set } from '../src/engine/set';
import { Label } from '../src/engine/text/Label';
import { colors } from './looks';
import { Page } from './Page';

/** Every file in `sections` exports `show`, which fills a page; its name is the page's title. */
const files = import.meta.glob<{ show(page: Page): void }>('./sections/*.ts', { eager: true });
/**
 * The pattern cuts the folders and the extension, so './sections/buttons.ts' becomes 'buttons'.
 */
const sections = new Map(Object.entries(files).map(([file, { show }]) => [file.replace(/^.*\/|\.ts$/g, ''), show]));

const COLUMNS = 6;
const MENU_ROWS = 6;
const MARGIN = 12;

class MenuEntry extends Node {
  private readonly title = this.addChild(new Label());

  constructor() {
    super();
    this.setSize(112, 40);
    set(this.title, { fontSize: 19, centerX: 0, centerY: 0 });
  }

  show(title: string, isOpen: boolean) {
    this.title.text = title;
    this.title.color = isOpen ? colors.ground : colors.text;
    this.graphics.clear().rect(0, 0, 112, 40, isOpen ? colors.accent : colors.field);
  }
}

/** The engine's controls, a page for each kind, to be seen and touched. Emits 'change' with the page's name. */
export class Gallery extends Node {
  private readonly menu = this.addChild(new List());
  private page: Page | undefined;

  constructor() {
    super();
    this.width = 720;
    Object.assign(this, { top: 0, bottom: 0, centerX: 0 });
    this.on('resize', this.drawGround, this);
    this.buildMenu();
  }

  /** Without a name that it knows it opens the first page. */
  open(name: string) {
    // `indexOf` gives -1 for an unknown or empty name, which `Math.max` lifts to 0.
    const index = Math.max(0, [...sections.keys()].indexOf(name));
    this.menu.selectedIndex = index;
    if (!this.menu.cellOf(index)) this.menu.scrollTo(index);
  }

  private buildMenu() {
    const names = [...sections.keys()];
    const { menu } = this;
    const rows = Math.min(MENU_ROWS, Math.ceil(names.length / COLUMNS));
    // A row takes 40 and a gap of 4, and the last gap is dropped: two rows make 84. Across, six
    // entries of 112 with five gaps need 692 of the 696 there are.
    menu.setPos(MARGIN, MARGIN).setSize(720 - 2 * MARGIN, rows * 44 - 4);
    set(menu, { spaceX: 4, spaceY: 4, selectEnable: true });
    menu.template = () => new MenuEntry();
    menu.renderHandler = (entry: MenuEntry, index) => entry.show(names[index], index === menu.selectedIndex);
    menu.selectHandler = (index) => this.show(names[index]);
    // Set last, so that the template and both handlers are in place when the list gets its
    // entries.
    menu.array = names;
  }

  private show(name: string) {
    this.page?.destroy();
    const page = this.addChild(new Page());
    this.page = page;
    page.width = 720;
    set(page, { top: this.menu.height + 2 * MARGIN, bottom: 0 });
    sections.get(name)?.(page);
    this.emit('change', name);
  }

  private drawGround() {
    this.graphics.clear().rect(0, 0, this.width, this.height, colors.ground);
  }
}
