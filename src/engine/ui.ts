/** What scenes are made of, for those who write screens. Engine and core import each file itself. */
export * from './controls/Button';
export { CheckBox } from './controls/CheckBox';
export { List, type TapKind } from './controls/List';
export { ScrollPanel } from './controls/ScrollPanel';
export { Image } from './Image';
export * from './node';
export { HtmlText } from './text/HtmlText';
export { Label } from './text/Label';
