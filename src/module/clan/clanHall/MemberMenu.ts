import { Area, all, getLang, hold, once, panels, type Ui } from '../../../core/screen';
import { esc } from '../../../core/text';
import { set } from '../../../engine/set';
import { Button, Node } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { UnionUpdateMemberMsgInfo } from '../../../net/wire/records';
import { ELDER, EXPEL, HAND_OVER, LEADER, PROMOTE } from '../clanRules';

export const menuControls = {
  boxManage: Area,
  boxMenu: Node,
  ...all(Button, 'btnLeader', 'btnElder', 'btnExpel'),
};

const ANSWER = 'GC_UNION_UPDATE_MEMBER_MSG';

const SCREEN = 1280;
/** How far above the press the menu begins, and how high it is for a leader and for an elder. */
const MARGIN = 25;
const FULL = 222;
const SHORT = 80;
const [LAST_Y, ONLY_Y] = [152, 10];

/** What the player can do with a member. Nothing is done before he has been asked, by the member's name. */
export class MemberMenu {
  private member: UnionUpdateMemberMsgInfo | undefined;

  /** `find` gives a member as he is by now. */
  constructor(
    private readonly ui: Ui<typeof menuControls>,
    private readonly find: (uuid: string) => UnionUpdateMemberMsgInfo | undefined,
  ) {
    const { boxManage, btnLeader, btnElder, btnExpel } = ui;
    // Any press ends the choice.
    boxManage.onClick = () => this.close();
    this.bind(btnExpel, EXPEL, () => '是否确认将【{1}】逐出门派？');
    this.bind(btnElder, PROMOTE, ({ post }) =>
      post === ELDER ? '是否确认解除【{1}】的长老之位？' : '是否确认任命【{1}】为长老？',
    );
    this.bind(btnLeader, HAND_OVER, () => `${getLang('是否确认转让掌门？')}<br/>【{1}】`);
  }

  open(member: UnionUpdateMemberMsgInfo, myPost: number, y: number) {
    const { boxManage, boxMenu, btnLeader, btnElder, btnExpel } = this.ui;
    const isLeader = myPost === LEADER;
    this.member = member;
    boxManage.visible = true;
    boxMenu.height = isLeader ? FULL : SHORT;
    boxMenu.y = y - MARGIN + FULL > SCREEN ? SCREEN - FULL - MARGIN : y - MARGIN;
    btnLeader.visible = isLeader;
    set(btnElder, { visible: isLeader, label: member.post === ELDER ? '解除长老' : '任命长老' });
    btnExpel.y = isLeader ? LAST_Y : ONLY_Y;
  }

  close() {
    this.ui.boxManage.visible = false;
  }

  private bind(button: Button, op: number, question: (member: UnionUpdateMemberMsgInfo) => string) {
    once(button, () => {
      const { member } = this;
      if (!member) return;
      const { uuid, name } = member.roleBase;
      panels.Alert.open(2, getLang(question(member), [esc(name)]), () => {
        // The same request appoints and dismisses: it must still mean what the player was asked.
        if (this.find(uuid)?.post !== member.post) return;
        MsgSender.CG_UNION_MEMBER_MAN(op, uuid);
        hold(button, ANSWER);
      });
    });
  }
}
