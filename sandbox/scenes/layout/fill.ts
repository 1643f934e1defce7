import { Button } from '../../../src/engine/controls/Button';
import { ButtonGroup } from '../../../src/engine/controls/ButtonGroup';
import { List } from '../../../src/engine/controls/List';
import type { Node } from '../../../src/engine/node';
import { originOf } from '../../../src/engine/scene/build';
import { DigitClip } from '../../../src/engine/text/DigitClip';
import { HtmlText } from '../../../src/engine/text/HtmlText';
import { Label } from '../../../src/engine/text/Label';
import { longestOf } from '../hints';

/** The longest text that an element of a name shows, by the first word that is found in the name. */
const longestByName: [name: RegExp, text: string][] = [
  [/title/i, '天命秘境探宝'],
  [/time|cd$/i, '23:59:59'],
  [/lv|level/i, '100'],
  [/name/i, '慕容雪见长歌行'],
  [/cnt|num|count|val|pri|cost|need|zdl|power|score/i, '888888'],
];

/** More than any list shows at once. */
const MANY = 40;

const isLonger = (text: string, other: string) => new Label(text).textWidth > new Label(other).textWidth;

function longestText(node: Node, text: string) {
  const given = longestOf(originOf(node));
  if (given !== undefined) return String(given);
  const [, usual] = longestByName.find(([name]) => name.test(node.name)) ?? [];
  return usual && isLonger(usual, text) ? usual : text;
}

/** Shows in a node and all in it the most that it will ever hold. */
export function fill(node: Node) {
  const given = longestOf(originOf(node));
  if (node instanceof Label) node.text = longestText(node, node.text);
  else if (node instanceof HtmlText) node.html = longestText(node, node.html);
  else if (node instanceof DigitClip) node.value = longestText(node, node.value);
  else if (node instanceof List) fillList(node, Number(given ?? cellsIn(node)));
  else if (node instanceof ButtonGroup && given) node.labels = String(given);
  else if (node instanceof Button && given) node.label = String(given);
  if (!(node instanceof Button)) for (const child of node.cellHolder.children) fill(child);
}

/** The cells show what the scene has in them: there is no data that code could draw. */
function fillList(list: List, count: number) {
  list.renderHandler = undefined;
  list.array = Array(count);
}

/** As many as it has room for; one line where it grows with its cells. */
function cellsIn({ repeatX, repeatY, width, height }: List) {
  return width && height ? MANY : (repeatX || 1) * (repeatY || 1);
}
