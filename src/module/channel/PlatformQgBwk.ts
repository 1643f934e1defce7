import { miniGameSdk } from './MiniGameSdkHelper';
import { offered } from './offered';
import { PlatformMini } from './PlatformMini';

/** The quick games of phone makers. */
export class PlatformQgBwk extends PlatformMini {
  protected override readonly sdk = miniGameSdk();

  constructor() {
    super('qg');
    this.playByRuntime();
  }

  override addToDesktop() {
    offered('toDesk')?.();
  }
}

export class PlatformHonorBwk extends PlatformQgBwk {}
