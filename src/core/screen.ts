/** What screens are written with. Engine and core import each file itself. */
export * from './Coming';
export * from './follow';
export * from './LangManager';
export * from './once';
export * from './panel';
export {
  Area,
  all,
  type Controls,
  controlsIn,
  Picture,
  rows,
  several,
  type Ui,
  type WithControls,
  withParts,
} from './ui/controls';
export { seeFirst } from './ui/freshPages';
export * from './widget';
