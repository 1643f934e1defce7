import { follow, getLang, onceAtATime, seeFirst } from '../../../core/screen';
import { set } from '../../../engine/set';
import { HtmlText, Image, Label, Node } from '../../../engine/ui';
import type { Messages } from '../../../net/wire/messages';
import type { RoleBase } from '../../../net/wire/records';
import { openPlayerCard } from '../head/openPlayerCard';
import { type Figure, FigureView } from '../role/FigureView';
import { type Like, LikeButton } from './LikeButton';

const WIDTH = 220;
const HEIGHT = 430;
/** How far above the lower edge his feet are, the name begins, and the lines below it. */
const FEET = 114;
const NAME = 82;
const LINES = 52;
const LINE_HEIGHT = 26;
const SCALE = 0.7;
/** So much of a pedestal of full size lies below the feet. */
const BELOW_FEET = 64;
/** So much of a pedestal may lie behind the name. */
const HIDDEN = 24;

export interface Standing {
  /** 1 to 3 have a pedestal of their own, all others the fourth; without one he stands on the ground. */
  place?: number;
  /** The picture of that, in place of the arena's. */
  pedestal?: string;
  /** Markup, one line below the other; two fit. */
  lines?: readonly (string | number)[];
  /** How large he is. */
  scale?: number;
  /** What he does, and in which form. With a body of its own it also stands where there is nobody. */
  figure?: Partial<Figure>;
  /** Tells the server where the player was tapped. */
  queryType?: number;
  /** What a tap does in place of asking for his card. `answer` is what it waits for. */
  onTap?: (role: RoleBase) => void;
  answer?: keyof Messages;
  like?: Like;
  /** Who holds the place if that is no player whom one may see, such as a server, and the picture in his stead. */
  other?: { name: string; picture?: string };
}

/**
 * A player as he stands on a podium, in a hall or among the opponents: figure, companion and title, name, and what he can
 * be praised for. Whoever taps him gets his card. Nobody there: "虚位以待". The scene gives the stand as much height as he
 * needs: the texts keep to its lower edge.
 *
 *     this.ui.stand1.show(top[0]?.roleBase, { place: 1, lines: [power], queryType: 7,
 *       like: { count, isDone, send: () => MsgSender.CG_JJC_LADDER_MOBAI(1), answer: 'GC_JJC_LADDER_MOBAI' } });
 */
export class PlayerStand extends Node {
  private readonly pedestal = this.addChild(new Image());
  private readonly nobody = this.addChild(new Image());
  private readonly figure = this.addChild(new FigureView());
  private readonly nameText = this.addChild(new Label());
  private readonly lines = this.addChild(new HtmlText());
  private readonly like = this.addChild(new LikeButton());
  private role: RoleBase | undefined;
  private standing: Standing = {};
  private feet = FEET;

  constructor() {
    super();
    this.setSize(WIDTH, HEIGHT);
    this.pedestal.centerX = 0;
    set(this.nobody, { centerX: 0, bottom: FEET - 8, scaleX: 0.7, scaleY: 0.7 });
    const text = { centerX: 0, align: 'center', stroke: 4, strokeColor: '#2b211a' } as const;
    set(this.nameText, {
      ...text,
      height: 30,
      bottom: NAME - 30,
      raw: true,
      fit: true,
      fontSize: 24,
      color: '#fff6e0',
    });
    set(this.lines, {
      ...text,
      height: 52,
      bottom: LINES - 52,
      fontSize: 20,
      lineHeight: LINE_HEIGHT,
      color: '#ffeec6',
    });
    set(this.like, { right: -4, bottom: FEET });
    follow(
      this.nameText,
      () => this.figure.isInAir,
      (isInAir) => (this.nameText.visible = !isInAir),
    );
    this.on('resize', this.place, this);
    this.place();
  }

  show(role: RoleBase | null | undefined, standing: Standing = {}) {
    const { place, lines = [], scale = SCALE, figure, like, other, answer = 'GC_ROLE_PLAYER_INFO' } = standing;
    const { pedestal = place ? `ui/com/arena/jjc_frame_dizuo0${Math.min(place, 4)}.png` : '' } = standing;
    this.role = role ?? undefined;
    seeFirst(this, role?.uuid);
    this.standing = standing;
    this.pedestal.skin = pedestal;
    const below = (BELOW_FEET * scale) / SCALE;
    this.feet = place ? Math.max(FEET, NAME - HIDDEN + below) : FEET;
    this.figure.setScale(scale);
    this.place();
    this.pedestal.setScale(scale / SCALE).bottom = this.feet - below;
    const { body = 0, tuTengBody: companion = 0, chenghaoIcon: title = 0 } = role ?? {};
    this.figure.show(role || figure?.body ? { body, companion, title, ...figure } : null);
    this.nameText.text = role?.name ?? other?.name ?? getLang('虚位以待');
    this.lines.html = role || other ? lines.join('<br/>') : '';
    this.like.show(role ? like : undefined);
    this.onClick = role ? onceAtATime(this, () => this.tap(), answer) : undefined;
    this.nobody.skin = role || figure?.body ? '' : (other?.picture ?? 'client/com/common/img_kongbai.png');
  }

  private place() {
    this.nameText.width = this.lines.width = this.width;
    this.figure.setPos(this.width / 2, this.height - this.feet);
  }

  private tap() {
    const { role, standing } = this;
    if (!role) return;
    if (standing.onTap) standing.onTap(role);
    else openPlayerCard(role, standing.queryType);
  }
}
