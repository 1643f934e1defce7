import { Global } from '../../../core/Global';
import { getLang } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { Drag } from '../../../engine/drag';
import type { Press } from '../../../engine/input';
import type { Node } from '../../../engine/ui';
import type { TeamDetail } from '../../../net/wire/records';
import { JjcTeamCd } from './JjcTeamCd';
import { JjcTeamState } from './JjcTeamState';

type Members = readonly (TeamDetail | undefined)[];

interface Carrying {
  /** What of a place the finger has to take hold of; any of it unless set. */
  handleOf?: (index: number) => Node;
  /** Why this player may not change the order. */
  forbids?: () => string | undefined;
  /** What the finger carries about, and where on it that lies. */
  copyOf: (member: TeamDetail, index: number) => Node;
  grip: (copy: Node) => { x: number; y: number };
  /** The order has changed. */
  onChange: () => void;
}

const uuidsOf = (members: Members) => members.map((member) => member?.roleBase.uuid).join();

function refusal(forbids: Carrying['forbids']) {
  return forbids?.() ?? (JjcTeamCd.cd > 0 ? getLang('{1}秒之后才可操作', [JjcTeamCd.cd]) : undefined);
}

/**
 * Lets the player carry a member of his team from one place to another: the two change places. It ends with the finger or
 * with the page. Whoever has left the team meanwhile is not sent back into it.
 */
export function carryMembers(places: readonly Node[], { handleOf, forbids, copyOf, grip, onChange }: Carrying) {
  places.forEach((place, from) => {
    let copy: Node | undefined;
    let isHeld = false;
    let before = '';
    const follow = (press: Press) => {
      if (!copy) return;
      const { x, y } = press.at(Global.topLayer);
      const hold = grip(copy);
      copy.setPos(x - hold.x, y - hold.y);
    };
    const begin = (press: Press) => {
      const { members } = JjcTeamState;
      before = uuidsOf(members);
      copy = Global.topLayer.addChild(copyOf(members[from]!, from));
      copy.mouseEnabled = false;
      follow(press);
    };
    const release = (press: Press | undefined, wasCarried: boolean) => {
      copy?.destroy();
      copy = undefined;
      const to = wasCarried && press ? places.findIndex((other) => holds(other, press.target)) : -1;
      if (to < 0 || to === from) return;
      const order = [...JjcTeamState.members];
      if (uuidsOf(order) !== before) return JjcTeamState.ask();
      [order[from], order[to]] = [order[to], order[from]];
      JjcTeamState.reorder(order);
      onChange();
    };
    const hold = (press: Press) => {
      isHeld = !handleOf || liesOn(press, handleOf(from));
      const reason = isHeld && refusal(forbids);
      if (reason) FloatTip.add(reason);
    };
    const takes = () => isHeld && !refusal(forbids) && JjcTeamState.members[from] !== undefined;
    new Drag(place, { hold, takes, begin, move: follow, release }).listen(true);
  });
}

function liesOn(press: Press, handle: Node) {
  const { x, y } = press.at(handle);
  return x >= 0 && y >= 0 && x <= handle.width && y <= handle.height;
}

function holds(place: Node, target: Node | null) {
  for (let node = target; node; node = node.parent) if (node === place) return true;
  return false;
}
