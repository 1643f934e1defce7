import { miniGameSdk } from './MiniGameSdkHelper';
import { PlatformMini } from './PlatformMini';

/** Alipay. It plays only files that it has downloaded itself. */
export class PlatformAli extends PlatformMini {
  /** Where the files lie that have been asked for, by their addresses. */
  private readonly files = new Map<string, Promise<string | undefined>>();

  constructor() {
    super('my');
    this.playByRuntime(undefined, (address, found) => void this.fileOf(address).then(found));
  }

  private fileOf(address: string) {
    let file = this.files.get(address);
    if (!file) {
      file = this.download(address);
      this.files.set(address, file);
      // What can't be had now may be there the next time.
      void file.then((place) => place ?? this.files.delete(address));
    }
    return file;
  }

  private download(url: string) {
    return new Promise<string | undefined>((resolve) => {
      const success = ({ apFilePath }: { apFilePath: string }) => resolve(apFilePath);
      const download = this.offered('downloadFile');
      if (download) download({ url, success, fail: () => resolve(undefined) });
      else resolve(undefined);
    });
  }
}

export class PlatformAliBwk extends PlatformAli {
  protected override readonly sdk = miniGameSdk();
}
