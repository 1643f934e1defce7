/** What screens are written with. Engine and core import each file itself. */
export * from './follow';
export * from './LangManager';
export * from './once';
export * from './panel';
export { all, type Controls, controlsIn, type Ui, type WithControls } from './ui/controls';
export { seeFirst } from './ui/freshPages';
export * from './widget';
