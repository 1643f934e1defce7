import { host } from '../../engine/host';
import { offered } from './offered';
import { PlatformData } from './PlatformData';
import { type Locate, playByRuntime } from './runtimeSounds';

/** A mini game: its runtime has functions of its own, and no web page that could be loaded anew. */
export class PlatformMini extends PlatformData {
  /** `name` is where the runtime lies on the global object. */
  constructor(private readonly name: string) {
    super();
  }

  protected get runtime() {
    return host.global[this.name];
  }

  override reload() {
    return this.runtime ? false : super.reload();
  }

  protected offered(name: string) {
    return offered(name, this.runtime);
  }

  protected playByRuntime(soundOptions?: object, locate?: Locate) {
    if (this.offered('createInnerAudioContext')) playByRuntime(this.runtime, soundOptions, locate);
  }
}
