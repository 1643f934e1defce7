import { answering } from '../net/answers';
import { isOpen, type Request, requestsOf } from '../net/requests';

/**
 * What the player has asked to see in place of what a page shows, such as another hero or slot. Until it is there nothing
 * may be done to the former one; after a refusal that is what he sees, and there is nothing to wait for:
 *
 *     private readonly coming = new Coming<number>();
 *
 *     this.coming.ask(gourdID, () => MsgSender.CG_BAOYU_DETAIL_QUERY(gourdID, 0));
 *     const chosen = this.coming.what ?? this.gourdID;
 */
export class Coming<What> {
  private asked: What | undefined;
  private questions: readonly Request[] = [];

  ask(what: What, send: () => unknown) {
    this.asked = what;
    this.questions = requestsOf(send);
  }

  forget() {
    this.questions = [];
  }

  /** None if the server has told it, or why not. */
  get what() {
    const isComing = this.questions.some((question) => isOpen(question) || question === answering());
    return isComing ? this.asked : undefined;
  }
}
