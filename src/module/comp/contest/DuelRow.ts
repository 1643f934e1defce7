import { Global } from '../../../core/Global';
import { all, controlsIn, once, widget } from '../../../core/screen';
import { set } from '../../../engine/set';
import { Button, Image, Label, Node } from '../../../engine/ui';
import type { RoleBase } from '../../../net/wire/records';
import { RoleHead } from '../role/RoleHead';

/** One of the two who have fought. */
export interface Side {
  role?: RoleBase | null;
  /** In place of the player's own, as for teams. */
  name?: string;
  /** Below the name; his power unless it is set. */
  note?: string;
  /** What the fight has changed, with an arrow; a text has none. */
  change?: number | string;
  /** What he has lost has a minus, too. */
  isSigned?: boolean;
  /** The player has bet on him. */
  isBetOn?: boolean;
}

export interface Duel {
  left: Side;
  right: Side;
  /** Who has won; unset, nobody yet. */
  won?: 1 | 2;
  /** They are fighting now. */
  isOn?: boolean;
  /** The head of whoever has lost is grey. */
  greysLoser?: boolean;
  /** Tells the server where the two were tapped. */
  queryType?: number;
  /** When it was, and what it was. The first has the room of both where there is no title. */
  time?: string;
  /** In place of the scene's own. */
  timeColor?: string;
  title?: string;
  /** What has become of a bet. */
  verdict?: { text: string; isGood: boolean };
  replay?: () => void;
  share?: () => void;
}

const WON = { text: '胜', color: '#f7dc80', strokeColor: '#844338' };
const LOST = { text: '败', color: '#e9e7dd', strokeColor: '#4e6579' };

/** For the time, beside a title and alone. */
const TIME = 170;
const TIME_ALONE = 426;

/** How wide the texts are, and what they have besides where there is no head. */
const TEXT = 122;
const HEAD = 84;
const EDGE = 8;

/** Between a change and its arrow, and how wide that is. */
const GAP = 4;
const ARROW = 22;

const sideControls = {
  head: RoleHead,
  imgArrow: Image,
  imgBet: Node,
  ...all(Label, 'txtName', 'txtNote', 'txtChange'),
};

/**
 * Who has fought whom, and how it ended, as a row of a list. A replay goes through `CombatManager`: none starts during a
 * fight.
 *
 *     row.show({ left: { role: atkRoleBase, change: 12 }, right: { role: defRoleBase, change: -12 }, won: 1,
 *       time: toClockHMSBefore(time), replay: () => CombatManager.CG_COMBAT_VIDEO_REPEAT(videoUuid, 0) });
 */
export class DuelRow extends widget({
  scene: 'client/comp/contest/DuelRow.scene',
  controls: {
    imgGround: Image,
    txtOn: Node,
    ...all(sideControls, 'boxLeft', 'boxRight'),
    ...all(Label, 'txtTime', 'txtTitle', 'txtLeft', 'txtRight', 'txtVerdict'),
    ...all(Button, 'btnPlay', 'btnShare'),
    imgVerdict: Image,
  },
}) {
  private duel: Duel | undefined;
  private usualColor = '';

  show(duel: Duel) {
    this.duel = duel;
    this.redraw();
  }

  protected override init() {
    const { txtLeft, txtRight, btnPlay, btnShare } = this.ui;
    for (const stamp of [txtLeft, txtRight]) stamp.font = Global.font2;
    this.usualColor = this.ui.txtTime.color;
    once(btnPlay, () => this.duel?.replay?.());
    once(btnShare, () => this.duel?.share?.());
  }

  protected override draw() {
    const { ui, duel } = this;
    if (!duel) return;
    const { left, right, won, isOn = false, time = '', title = '', greysLoser, verdict, replay, share } = duel;
    const { queryType } = duel;
    ui.imgGround.skin = `ui/com/jjc/log/s_frame_dadi${won === 2 ? '1' : ''}.png`;
    set(ui.txtTime, { text: time, color: duel.timeColor ?? this.usualColor, width: title ? TIME : TIME_ALONE });
    ui.txtTitle.text = title;
    set(ui.txtLeft, { visible: won !== undefined }, won === 1 ? WON : LOST);
    set(ui.txtRight, { visible: won !== undefined }, won === 2 ? WON : LOST);
    ui.txtOn.visible = isOn;
    ui.txtVerdict.text = verdict?.text ?? '';
    ui.imgVerdict.skin = verdict ? `ui/com/common/cm_tag_${verdict.isGood ? 'lvse' : 'hongse'}.png` : '';
    ui.btnPlay.visible = replay !== undefined;
    ui.btnShare.visible = share !== undefined;
    showSide(ui.boxLeft, left, queryType, greysLoser && won === 2);
    showSide(ui.boxRight, right, queryType, greysLoser && won === 1);
  }
}

function showSide(box: Node, side: Side, queryType = 0, isGrey = false) {
  const { role = null, name = role?.name ?? '', note, change, isSigned, isBetOn = false } = side;
  const ui = controlsIn(box, sideControls);
  const isNumber = typeof change === 'number';
  const hasRisen = isNumber && change >= 0;
  ui.head.data = role;
  ui.head.queryType = queryType;
  ui.head.visible = role !== null;
  ui.head.gray = isGrey;
  set(ui.txtName, { raw: true, fit: true, text: name });
  ui.txtNote.text = note ?? (role ? String(role.zhandouli) : '');
  ui.imgArrow.skin = isNumber ? `ui/com/common/c_icon_${hasRisen ? 'lvjian' : 'hongjian'}.png` : '';
  ui.txtChange.text = isNumber ? String(isSigned ? change : Math.abs(change)) : (change ?? '');
  ui.txtChange.color = isNumber ? (hasRisen ? '#448c68' : '#9b4e41') : '#646670';
  const isRight = ui.txtChange.align === 'right';
  const x = isRight ? 0 : role ? HEAD + EDGE : EDGE;
  for (const text of [ui.txtName, ui.txtNote, ui.txtChange]) set(text, { x, width: role ? TEXT : TEXT + HEAD });
  const end = ui.txtChange.textWidth + GAP;
  ui.imgArrow.x = ui.txtChange.x + (isRight ? ui.txtChange.width - end - ARROW : end);
  ui.imgBet.visible = isBetOn;
}
