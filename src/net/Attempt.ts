import { ageOf, countRequests, DOUBT, isAnswered, isQuestion, requests } from './requests';

/** What has been asked since something was chosen, such as a tab: whoever has asked in vain may choose it once more. */
export class Attempt {
  private since = 0;

  begin() {
    this.since = countRequests();
  }

  /** Whether the server has said why not, or nothing for so long. */
  isInVain(ms = DOUBT) {
    return requests.some((one) => {
      return one.number > this.since && isQuestion(one) && !isAnswered(one) && (one.toldAt || ageOf(one) > ms);
    });
  }
}
