import { ActionName } from '../../core/actor/ActionName';
import { timers } from '../../engine/timers';
import { Node } from '../../engine/ui';
import { FigureView } from '../comp/role/FigureView';
import { HeroTalk, HOLD_MS } from './HeroTalk';

const TALK_MS = 12_000;

/** The hero on his screen: he shows off when he is touched, and says something now and then. */
export class HeroFigure extends Node {
  private readonly figure = this.addChild(new FigureView());
  private readonly talk = this.addChild(new HeroTalk()).setPos(100, -200);

  /** `ask` asks the server for a line, also one for a hero who has been touched. */
  constructor(private readonly ask: (isTapped: boolean) => void) {
    super();
  }

  show(body: number) {
    this.figure.show({ body, mirrored: true });
  }

  /** He takes another one's place. */
  arrive(body: number) {
    this.show(body);
    this.figure.play(ActionName.JUMP, () => this.react(false));
  }

  react(isTapped: boolean) {
    if (!this.onStage) return;
    this.figure.play(ActionName.SHOW);
    this.startTalk(isTapped);
  }

  /** One line now, the next after a while, and so on. */
  startTalk(isTapped = false) {
    this.ask(isTapped);
    this.waitToTalk();
  }

  /** After an answer to a touch he is quiet for as long again. */
  say(text: string, soundID: number, wasTapped: boolean) {
    this.talk.say(text, soundID);
    if (wasTapped) timers.once(HOLD_MS, this, this.waitToTalk);
  }

  hush() {
    timers.clearAll(this);
    this.talk.hush();
  }

  private waitToTalk() {
    timers.loop(TALK_MS, this, () => this.ask(false), { key: 'talk' });
  }
}
