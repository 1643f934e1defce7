import { Global } from '../../core/Global';
import { host } from '../../engine/host';
import { verdictOf } from './filterText';
import { miniGameSdk } from './MiniGameSdkHelper';
import { offered } from './offered';
import { PlatformData } from './PlatformData';

/** The sites whose kit looks through texts. */
const filtering = ['bramwick3', 'bramwick5'];

const ofKit = (name: string) => offered(name, host.global.h5Sdk);

/** A web page with the publisher's kit. Payment is the page's own. */
export class PlatformH5 extends PlatformData {
  protected override readonly sdk = {
    ...miniGameSdk({
      report() {
        const dataReport = offered('dataReport');
        return dataReport && ((report) => dataReport(withoutEmptyTimes(report)));
      },
      filter() {
        const checkContent = filtering.includes(Global.GAME_PLATFORM) ? ofKit('checkContent') : undefined;
        return (
          checkContent && ((text, _scene, answer) => checkContent(text, (said: unknown) => answer(verdictOf(said))))
        );
      },
    }),
    pay: undefined,
  };

  override logout() {
    ofKit('logout')?.();
  }
}

/** Before the login there are no times, and this host wants no empty ones. */
function withoutEmptyTimes(report: object) {
  return Object.fromEntries(Object.entries(report).filter(([name, value]) => value !== '' || !name.endsWith('time')));
}
