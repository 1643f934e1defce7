import { all, getLang, hold, isWaiting, onceAtATime, panels, widget } from '../../../core/screen';
import { FloatTip } from '../../../core/ui/FloatTip';
import { HeroData } from '../../../data/HeroData';
import { Label } from '../../../engine/ui';
import { MsgSender } from '../../../net/MsgSender';
import type { TutengZhuzhanInfo } from '../../../net/wire/records';
import { heroOf } from '../../comp/head/headLook';
import { Skill } from '../../comp/skill/Skill';
import { candidatesFor, redSeats } from './attachRules';
import { HeroSeat } from './HeroSeat';
import { LingshiGrid } from './LingshiGrid';
import { countCommands, flipCommand, isSaint } from './lingshiRules';
import { SaintSkill } from './SaintSkill';

const seatNames = ['seat1', 'seat2', 'seat3', 'seat4', 'seat5'] as const;
/** Below the seats of a saint there are the marks of his commands. */
const SAINT_Y = 48;
const SEAT_Y = 59;

/** A spirit with the heroes whom it assists. */
export class LingshiAttachItem extends widget({
  scene: 'client/assistan/lingshi/LingshiAttachItem.scene',
  controls: {
    spirit: LingshiGrid,
    ...all(Label, 'txtName', 'txtCommands'),
    skill: Skill,
    saintSkill: SaintSkill,
    ...all(HeroSeat, ...seatNames),
  },
}) {
  private row: TutengZhuzhanInfo | undefined;

  show(row: TutengZhuzhanInfo) {
    this.row = row;
    this.redraw();
  }

  protected override init() {
    const answers = ['GC_TUTENG_ZHUZHAN_PUT', 'GC_TUTENG_ZHUZHAN_QUERY'] as const;
    seatNames.forEach((name, place) => {
      const seat = this.ui[name];
      seat.onClick = () => this.choose(place);
      seat.onCommand = onceAtATime(this, () => this.command(place), answers);
    });
  }

  protected override draw() {
    const { row, ui } = this;
    if (!row) return;
    const { base, heroList, skill, yumingList, yumingCnt } = row;
    const hasCommands = isSaint(base);
    ui.spirit.setData(base);
    ui.txtName.text = base.name;
    ui.skill.data = skill[0] ?? null;
    ui.skill.hideType();
    ui.saintSkill.show(base, skill[1]);
    ui.txtCommands.text = hasCommands ? getLang('御命人数：{1}/{2}', [countCommands(yumingList), yumingCnt]) : '';
    const reds = redSeats(row);
    seatNames.forEach((name, place) => {
      ui[name].y = hasCommands ? SAINT_Y : SEAT_Y;
      ui[name].show(heroList[place], hasCommands ? yumingList[place] : undefined, reds[place] ?? false);
    });
  }

  /** Who is still on his way to a seat must not be offered for the next one. */
  private choose(place: number) {
    const { row } = this;
    const seat = row?.heroList[place];
    if (!row || !seat || isWaiting(this)) return;
    if (seat.star > 0) {
      FloatTip.add(getLang('{1}星解锁', [seat.star]));
      return;
    }
    const seated = HeroData.getHeroByUuid(seat.heroUuid);
    panels.HeroSelectPanel.hideCamp6 = false;
    panels.HeroSelectPanel.show(
      candidatesFor(row, seated),
      seated ? [seated] : null,
      1,
      ([chosen]) => {
        const heroUuid = chosen ? heroOf(chosen).heroUuid : '';
        if (!heroUuid && !seat.heroUuid) return;
        MsgSender.CG_TUTENG_ZHUZHAN_PUT(row.base.id, seat.pos, heroUuid);
        hold(this, 'GC_TUTENG_ZHUZHAN_PUT');
      },
      '英雄达到11星才能上阵灵侍',
    );
  }

  /** The row changes when the server sends it anew. */
  private command(place: number) {
    if (!this.row) return;
    const flags = flipCommand(this.row, place);
    if (flags) MsgSender.CG_TUTENG_ZHUZHAN_YUMING(this.row.base.id, flags);
    else FloatTip.add('圣灵御命人数已满');
  }
}
