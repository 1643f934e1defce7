import { panels } from '../core/panel';
import { lateCode } from '../engine/lateCode';
import { loader } from '../engine/loader';

type Load = () => Promise<unknown>;

/** In the loader's queue. */
const OTHERS = 'others';
/** After the pictures of the menu, before the city's buildings. */
const PRIORITY = 3;

let load: Load = async () => {};
let loading: Promise<unknown> | undefined;

/**
 * Starts loading what lies behind the login screen: the city, and what reads the server's messages. The `others` can only
 * be reached from there.
 */
export function loadFeatures(source: Load, others?: Load) {
  load = source;
  if (others) {
    loader.provide(OTHERS, others);
    lateCode.announce();
  }
  whenFeaturesReady().catch(() => console.warn('The features could not be loaded; they are asked for again later.'));
}

/** Resolves when the city can be entered. A load that has failed starts anew at the next call. */
export function whenFeaturesReady() {
  loading ??= load().catch((fault: unknown) => {
    loading = undefined;
    throw fault;
  });
  return loading;
}

/** Starts loading all others, once nothing that the player sees needs the line. */
export function loadOthers() {
  if (!lateCode.isComing) return;
  const done = (content: unknown) => {
    if (content) lateCode.arrive();
    else panels.Alert.insist('游戏加载失败，请检查网络后重试', loadOthers);
  };
  loader.load(OTHERS, done, { kind: 'bytes', priority: PRIORITY });
}
