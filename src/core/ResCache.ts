import { frame } from '../engine/frame';
import { guarded } from '../engine/guard';
import { host } from '../engine/host';
import { loader } from '../engine/loader';
import { scenes } from '../engine/scene/store';
import { loadSkeleton } from '../engine/skeleton/loadSkeleton';
import type { SkeletonTemplate } from '../engine/skeleton/SkeletonTemplate';
import { stage } from '../engine/stage';
import { textures } from '../engine/textures';
import { timers } from '../engine/timers';
import { Global } from './Global';

export const ResType = {
  /** One file. */
  DEFAULT: 1,
  /** The files that a panel needs. */
  UI: 2,
  SPINE: 3,
} as const;

/** One of the two bodies has no files of its own. */
const substitutes: Record<string, string> = { 'res/spine/20041.bin': 'res/spine/90041.bin' };

/** Skeletons that are shown all the time, and the pages of pictures that every panel uses. */
const keptSkeletons = /common|\/(600001|\$loading)\.bin$/;
const keptPictures = /(common|panel)\.png/;

const RETRY_MS = 30_000;

function trace(step: string, key: string) {
  if (Global.debugRes) console.log(`[res] ${step}:`, key);
}

/** What has become of something that was asked for. Whoever needs it looks again until it is ready. */
export class ResCacheItem {
  isReady = false;
  /** It could not be had. It is tried again when it is asked for later. */
  isFailed = false;
  /** A skeleton's content; files are found by their path where the engine keeps them. */
  data: SkeletonTemplate | undefined;
  /** The frame in which it was asked for last. */
  lastUseTime = 0;
  /** Whom to tell that a file of the group can't be had. */
  readonly onErr = new Set<() => void>();

  constructor(
    readonly key: string,
    readonly type: number,
    /** The files of a group. */
    readonly resList: readonly string[] = [],
  ) {}
}

/** Loads what panels and figures need, and gives back what nobody has used for long. */
export class ResCache {
  /** In frames. */
  static spineKeepTime = 10000;
  static imgKeepTime = 100;
  /** In bytes: what decoded pictures may take before the longest unused have to go. */
  static imgBudget = 96 * 2 ** 20;

  private static readonly files = new Map<string, ResCacheItem>();
  private static readonly groups = new Map<string, ResCacheItem>();

  static init() {
    loader.base = Global.RESHOST;
    host.onVisibility(ResCache.waitForRelease);
    ResCache.waitForRelease();
  }

  /**
   * Asks for something and keeps it in use; the first time it starts to load, a body with the loader's `priority`. `list`
   * names the files of a group.
   */
  static checkRes(
    key: string,
    type: number = ResType.DEFAULT,
    list?: readonly string[],
    priority?: number,
  ): ResCacheItem {
    const item = type === ResType.UI ? ResCache.checkGroup(key, list) : ResCache.checkFile(key, type, priority);
    item.lastUseTime = frame.count;
    return item;
  }

  private static checkGroup(key: string, list?: readonly string[]) {
    let group = ResCache.groups.get(key);
    if (!group) {
      group = new ResCacheItem(key, ResType.UI, list);
      ResCache.groups.set(key, group);
    }
    const members = group.resList.map((member) => ResCache.checkRes(member));
    group.isReady = members.every((member) => member.isReady);
    return group;
  }

  private static checkFile(key: string, type: number, priority?: number) {
    const path = substitutes[key] ?? key;
    let file = ResCache.files.get(path);
    if (!file) {
      file = new ResCacheItem(path, type);
      ResCache.files.set(path, file);
      ResCache.load(file, priority);
    }
    return file;
  }

  private static load(file: ResCacheItem, priority?: number) {
    const done = (result: unknown) => (result ? ResCache.complete(file) : ResCache.fail(file));
    trace('load', file.key);
    if (file.type === ResType.SPINE) {
      const take = (template: SkeletonTemplate | undefined) => {
        file.data = template;
        done(template);
      };
      loadSkeleton(file.key, take, priority);
    } else if (/\.(scene|prefab)$/.test(file.key)) scenes.load(file.key, done);
    // A picture that is nowhere keeps no page from opening.
    else loader.load(file.key, (result) => done(result ?? loader.has(file.key)));
  }

  private static complete(file: ResCacheItem) {
    trace('complete', file.key);
    file.isReady = true;
  }

  private static fail(file: ResCacheItem) {
    trace('error', file.key);
    file.isFailed = true;
    const forget = () => ResCache.files.delete(file.key);
    // Figures ask in every frame; panels, once they have been told, only when they are opened again.
    if (file.type === ResType.SPINE) timers.once(RETRY_MS, file, forget);
    else forget();
    for (const group of [...ResCache.groups.values()]) {
      if (group.resList.includes(file.key)) ResCache.failGroup(group);
    }
  }

  private static failGroup(group: ResCacheItem) {
    ResCache.groups.delete(group.key);
    group.isFailed = true;
    for (const tell of group.onErr) guarded(tell);
  }

  /** Looks about once a second, and never just after the page has come back into sight. */
  private static waitForRelease() {
    timers.everyFrames(61, ResCache, ResCache.release);
  }

  private static release() {
    for (const file of [...ResCache.files.values()]) {
      const isIdle = frame.count - file.lastUseTime > ResCache.spineKeepTime;
      if (!file.data || !isIdle || keptSkeletons.test(file.key)) continue;
      ResCache.files.delete(file.key);
      file.data.destroy();
    }
    textures.trim(ResCache.imgBudget, stage.view, ({ path, lastUse }) => {
      return frame.count - lastUse <= ResCache.imgKeepTime || keptPictures.test(path);
    });
  }
}
