import { attach } from '../../../core/Attach';
import { Node } from '../../../engine/ui';
import type { RoleBase } from '../../../net/wire/records';
import { RoleHead } from '../../comp/role/RoleHead';

const PLACES = 3;
/** How large a head is by itself. */
const SIZE = 160;
/** Above, where it leaves the level to be read. */
const CAPTAIN = { skin: 'ui/cn/jjcTeam/duizhang.png', x: 41, y: -2, width: 78, height: 36 };
const EMPTY = { skin: 'ui/com/common/cm_frame_touxiangkuangyuan.png', width: 122, height: 122 };

interface Member {
  roleBase: RoleBase;
  isMaster: number;
}

interface HeadsLook {
  /** Gets the taps on a head; its owner's card opens unless it is set. */
  onTap?: (index: number) => void;
  /** Places without anybody leave nothing to see. */
  hidesEmpty?: boolean;
}

/** The members of a team side by side, the captain with his mark. As high as the node. */
export class TeamHeads extends Node {
  private readonly heads = Array.from({ length: PLACES }, () => this.addChild(new RoleHead()));

  constructor() {
    super();
    this.on('resize', this.place, this);
  }

  show(members: readonly (Member | undefined)[], { onTap, hidesEmpty = false }: HeadsLook = {}) {
    this.heads.forEach((head, index) => {
      const member = members[index];
      head.data = member?.roleBase ?? null;
      head.visible = member !== undefined || !hidesEmpty;
      head.onHeadFun = onTap && member && (() => onTap(index));
      attach(head, 'captain', member?.isMaster && CAPTAIN);
      attach(head, 'empty', !member && EMPTY);
    });
  }

  private place() {
    const step = this.width / PLACES;
    this.heads.forEach((head, index) => {
      head
        .setSize(SIZE, SIZE)
        .setScale(this.height / SIZE)
        .setPos(index * step, 0);
    });
  }
}
