import { Button } from '../controls/Button';
import { CheckBox } from '../controls/CheckBox';
import { List } from '../controls/List';
import { RadioGroup } from '../controls/RadioGroup';
import { ScrollPanel } from '../controls/ScrollPanel';
import { TabStrip } from '../controls/TabStrip';
import { Image } from '../Image';
import { Node } from '../node';
import { DigitClip } from '../text/DigitClip';
import { HtmlText } from '../text/HtmlText';
import { Label } from '../text/Label';
import { TextInput } from '../text/TextInput';

/** The plain controls, by the type that scene files give an element. */
const types = {
  Box: Node,
  View: Node,
  Sprite: Node,
  Image,
  Label,
  Text: Label,
  HtmlText,
  Button,
  CheckBox,
  RadioGroup,
  Tab: TabStrip,
  List,
  Panel: ScrollPanel,
  DigitClip,
  TextInput,
};

export type Controls = typeof types;
export type ControlName = keyof Controls;

export const controls: Record<string, new () => Node> = types;
