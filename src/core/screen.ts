/** What screens are written with. Engine and core import each file itself. */
export * from './Coming';
export * from './follow';
export * from './LangManager';
export * from './once';
export * from './panel';
export * from './ui/controls';
export { seeFirst } from './ui/freshPages';
export * from './widget';
