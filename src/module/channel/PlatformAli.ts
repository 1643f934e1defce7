import { miniGameSdk } from './MiniGameSdkHelper';
import { PlatformMini } from './PlatformMini';

/** Alipay. It plays only files that it has downloaded itself. */
export class PlatformAli extends PlatformMini {
  private readonly stored = new Map<string, string>();

  constructor() {
    super('my');
    this.playByRuntime(undefined, (address, found) => this.download(address, found));
  }

  private download(url: string, found: (place?: string) => void) {
    const place = this.stored.get(url);
    if (place) return found(place);
    const success = ({ apFilePath }: { apFilePath: string }) => {
      this.stored.set(url, apFilePath);
      found(apFilePath);
    };
    const download = this.offered('downloadFile');
    if (download) download({ url, success, fail: () => found() });
    else found();
  }
}

export class PlatformAliBwk extends PlatformAli {
  protected override readonly sdk = miniGameSdk();
}
