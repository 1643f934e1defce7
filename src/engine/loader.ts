import type { Texture } from 'pixi.js';
import { takeFirstFile } from './firstFiles';
import { frame } from './frame';
import { host } from './host';
import { installed } from './install';
import { ownFolder } from './ownFolder';
import { timers } from './timers';

/** What a file of each kind becomes. */
export interface Results {
  text: string;
  json: unknown;
  bytes: Uint8Array<ArrayBuffer>;
  image: Texture;
  /** The paths of the pictures in it. */
  atlas: readonly string[];
  sound: AudioBuffer;
}

export type Kind = keyof Results;

export interface LoadOptions<K extends Kind = Kind> {
  /** By the path's ending unless given. */
  kind?: K;
  /** 0 goes before 1, the usual. From 2 on a file also waits for those on their way that have a lower one. */
  priority?: number;
  /** A picture that lies in no atlas. */
  isLoose?: boolean;
  /** The rest of something that has begun: it goes before all others of its priority. */
  isRest?: boolean;
}

/** Somebody who waits for an answer. */
export interface LoadRequest {
  /** No answer will come. */
  cancel(): void;
}

type Bytes = Uint8Array<ArrayBuffer>;

/** A picture may come as a Blob, which browsers decode without a copy of its bytes. */
type Content<K extends Kind> = K extends 'image' ? Bytes | Blob : Bytes;

type Decoder = (content: never, path: string) => unknown;

interface Waiting {
  readonly done: (result: never) => void;
  cancelled: boolean;
}

/** One file on its way, for everybody who has asked for it. */
interface Job {
  readonly path: string;
  /** Before it was resolved: what the build brings has one language. */
  readonly origin: string;
  readonly kind: Kind;
  readonly isLoose: boolean;
  readonly isRest: boolean;
  readonly waiting: Waiting[];
  priority: number;
  tries: number;
  /** The resource tree doesn't have it: the build may have brought one. */
  isSpare: boolean;
  /** The atlas in which it may lie could not be had: nobody knows whether the tree has it. */
  isUnsure: boolean;
}

/** The atlas in which a picture of the tree lies as a rule: it has the name of its folder. */
const atlasOf = (path: string) => /^(ui\/.+)\/[^/]+\.png$/.exec(path)?.[1].concat('.atlas');

/** What the client brings along itself. */
export const OWN = 'client/';

/** Whole addresses don't lie in the resource tree either. */
const isWhole = /^([a-z][a-z\d+.-]*:|\/)/i;

const isTheirs = (path: string) => !path.startsWith(OWN) && !isWhole.test(path);

/** For operators who have no scene or picture of their own there, or a scene that lacks something. */
export const spareOf = (path: string) => OWN + path.replace(/\.prefab$/, '.scene');

const endings: [RegExp, Kind][] = [
  [/\.(bin|dat)/, 'bytes'],
  [/\.(json|scene|prefab)(\?|$)/, 'json'],
  [/\.atlas(\?|$)/, 'atlas'],
  [/\.(png|jpe?g|webp)(\?|$)/, 'image'],
  [/\.(mp3|ogg|wav|m4a)(\?|$)/, 'sound'],
];

const kindOf = (path: string) => endings.find(([ending]) => ending.test(path))?.[1] ?? 'text';

/** In ms. A host that has gone silent must not hold up the files behind; a slow line may need long for a large one. */
const LONGEST_DOWNLOAD = 60_000;

/** In ms, how long a file may hold up what can wait. */
const LONGEST_HURRY = 15_000;

/** What can wait leaves room for what is asked for next. */
const MOST_PATIENT = 4;

/** The host has no such file. */
class Absence extends Error {}

/** Some hosts say so in other words: stores that list their files to nobody refuse them, others send a page instead. */
const isAbsent = ({ status, ok, headers }: Response, kind?: Kind) =>
  status === 404 ||
  (kind !== undefined && (status === 403 || (ok && headers.get('content-type')?.startsWith('text/html'))));

/** Browsers have few connections to a host: what can wait may not take them. */
const urgencyOf = (priority: number): RequestPriority => (priority > 1 ? 'low' : priority < 1 ? 'high' : 'auto');

async function readFile(address: string, kind?: Kind, priority = 1): Promise<ArrayBuffer | Blob> {
  const download = new AbortController();
  const limit = setTimeout(() => download.abort(), LONGEST_DOWNLOAD);
  try {
    const options = { signal: download.signal, priority: urgencyOf(priority) };
    const response = (await takeFirstFile(address)) ?? (await fetch(address, options));
    if (isAbsent(response, kind)) throw new Absence(`there is no such file (${response.status})`);
    if (!response.ok) throw new Error(`${response.status} ${response.statusText}`);
    return await (kind === 'image' ? response.blob() : response.arrayBuffer());
  } finally {
    clearTimeout(limit);
  }
}

/**
 * Fetches files and keeps what they became. Every request gets exactly one answer, always later than the call and
 * between frames, also when the file is there already.
 */
class Loader {
  /** Stands before every relative path. */
  base = '';
  /** How often a file is asked for before it counts as missing, and the pause between in ms. */
  tries = 5;
  retryDelay = 2000;
  /**
   * Files on their way at once. Browsers hold back by themselves what is too much for a host; files that they have kept
   * come the sooner the earlier they are asked for.
   */
  parallel = 24;
  /** Something of the resource tree has been had: its address is right. */
  hasTree = false;
  /** Replaceable where the platform has no `fetch`. Rejects when the file can't be had. Only pictures may be Blobs. */
  read: (address: string, kind?: Kind, priority?: number) => Promise<ArrayBuffer | Blob> = readFile;

  private readonly kept = new Map<string, unknown>();
  private readonly jobs = new Map<string, Job>();
  private queue: Job[] = [];
  private reading = 0;
  /** On their way: nothing that can wait longer shares a slow line with them. */
  private readonly hurrying = new Set<Job>();
  private readonly others = new Map<string, () => Promise<unknown>>();
  private readonly decoders: Partial<Record<Kind, Decoder>> = {
    bytes: (bytes: Bytes) => bytes,
    text: (bytes: Bytes) => new TextDecoder().decode(bytes),
    json: (bytes: Bytes) => JSON.parse(new TextDecoder().decode(bytes)),
  };

  /** Teaches the loader a kind. */
  decode<K extends Kind>(kind: K, decoder: (content: Content<K>, path: string) => Results[K] | Promise<Results[K]>) {
    this.decoders[kind] = decoder;
  }

  /** Lets something else that needs the line take its turn among the files: it comes when this path is asked for. */
  provide(path: string, other: () => Promise<unknown>) {
    this.others.set(path, other);
  }

  load<K extends Kind>(
    path: string,
    done: (result: Results[K] | undefined) => void,
    { kind, priority = 1, isLoose = false, isRest = false }: LoadOptions<K> = {},
  ): LoadRequest {
    const final = installed.resolvePath(path);
    const waiting: Waiting = { done, cancelled: false };
    if (this.kept.has(final)) this.answer(waiting, this.kept.get(final));
    else this.join({ path: final, origin: path, kind: kind ?? kindOf(final), isLoose, isRest }, priority, waiting);
    return {
      cancel: () => {
        waiting.cancelled = true;
      },
    };
  }

  /** The same as a promise, for loads that need others. */
  request<K extends Kind>(path: string, options: LoadOptions<K> = {}) {
    return new Promise<Results[K] | undefined>((resolve) => this.load(path, resolve, options));
  }

  get(path: string): unknown {
    return this.kept.get(installed.resolvePath(path));
  }

  has(path: string) {
    return this.kept.has(installed.resolvePath(path));
  }

  /** Keeps something under a path as if it had been loaded from there. Nobody waits for its file any longer. */
  keep(path: string, result: unknown) {
    this.kept.set(path, result);
    const job = this.jobs.get(path);
    if (job) this.end(job, result);
  }

  /** Forgets a file; the next request loads it again. Whoever still uses it may go on. */
  unload(path: string) {
    this.kept.delete(installed.resolvePath(path));
  }

  /** Whether any file is on its way. */
  get isBusy() {
    return this.jobs.size > 0;
  }

  entries(): Iterable<[string, unknown]> {
    return this.kept.entries();
  }

  private join(file: Pick<Job, 'path' | 'origin' | 'kind' | 'isLoose' | 'isRest'>, priority: number, waiting: Waiting) {
    const job = this.jobs.get(file.path);
    if (job) {
      job.waiting.push(waiting);
      job.priority = Math.min(job.priority, priority);
      return;
    }
    const started: Job = { ...file, waiting: [waiting], priority, tries: 0, isSpare: false, isUnsure: false };
    this.jobs.set(file.path, started);
    const atlas = file.isLoose ? undefined : atlasOf(file.path);
    if (!atlas || this.kept.has(atlas)) return this.enqueue(started);
    // What that holds is found under its own path, as if it had been loaded from there.
    const seek = (pictures: readonly string[] | undefined) => {
      started.isUnsure = !pictures;
      if (this.isOpen(started)) this.enqueue(started);
    };
    this.load(atlas, seek, { kind: 'atlas', priority });
  }

  private enqueue(job: Job) {
    if (job.isRest) this.queue.unshift(job);
    else this.queue.push(job);
    // To ask for dozens of files takes a while: what a frame shows comes first.
    if (frame.room === Number.POSITIVE_INFINITY) this.startWaiting();
    else frame.post(() => this.startWaiting());
  }

  private startWaiting() {
    while (this.reading < this.parallel && this.queue.length) {
      if (frame.room <= 0) {
        frame.post(() => this.startWaiting());
        return;
      }
      const job = this.queue.reduce((first, other) => (other.priority < first.priority ? other : first));
      if (this.mustWait(job)) return;
      this.queue.splice(this.queue.indexOf(job), 1);
      if (!this.isOpen(job)) continue;
      if (job.waiting.every((waiting) => waiting.cancelled)) this.jobs.delete(job.path);
      else void this.run(job);
    }
  }

  private mustWait({ priority }: Job) {
    if (priority <= 1) return false;
    const others = [...this.hurrying];
    return others.some((other) => other.priority < priority) || others.length >= MOST_PATIENT;
  }

  /** Lets the job hold up others until the function that it returns is called, or for a while. */
  private hurry(job: Job) {
    const end = () => {
      clearTimeout(limit);
      if (this.hurrying.delete(job)) this.startWaiting();
    };
    const limit = setTimeout(end, LONGEST_HURRY);
    this.hurrying.add(job);
    return end;
  }

  private async run(job: Job) {
    job.tries++;
    this.reading++;
    const endHurry = this.hurry(job);
    const outcome = await this.fetch(job).then(
      (content) => ({ content }),
      (fault: unknown) => ({ fault }),
    );
    this.reading--;
    endHurry();
    this.startWaiting();
    this.hasTree ||= 'content' in outcome && !job.isSpare && isTheirs(job.path) && !this.others.has(job.path);
    if (!this.isOpen(job)) return;
    if ('content' in outcome) await this.finish(job, outcome.content);
    else if (outcome.fault instanceof Absence) this.replace(job, outcome.fault);
    else this.tryAgain(job, () => this.fail(job, outcome.fault));
  }

  private tryAgain(job: Job, giveUp: () => void) {
    if (job.tries < this.tries) timers.once(this.retryDelay, job, () => this.enqueue(job));
    else giveUp();
  }

  private fetch(job: Job): Promise<ArrayBuffer | Blob> {
    const other = this.others.get(job.path);
    if (other) return other().then(() => new ArrayBuffer(0));
    return this.read(this.placeOf(job), job.kind, job.priority);
  }

  private placeOf({ path, origin, isSpare }: Job) {
    return this.addressOf(isSpare ? spareOf(origin) : path);
  }

  /** Not every operator has the same files: that must keep no page from opening. */
  private replace(job: Job, fault: unknown) {
    const { path, kind } = job;
    if (job.isUnsure) return this.fail(job, fault);
    const isScene = /\.(scene|prefab)$/.test(path);
    const isPicture = kind === 'image' && !job.isLoose;
    // Each build has all of its scenes and atlases. Its pictures lie in those, and not of every one there is a spare.
    const isLost = (job.isSpare || path.startsWith(OWN)) && !isPicture && fault instanceof Absence;
    if (isLost && host.reloadFor(this.placeOf(job))) return;
    job.isSpare = (isScene || isPicture) && !job.isSpare && isTheirs(path);
    if (!job.isSpare && kind !== 'atlas') {
      // Nobody need ask again for what is nowhere, but for scenes, without which nothing opens.
      if (!isScene) this.kept.set(path, undefined);
      return this.fail(job, fault);
    }
    // What is absent the browser itself says.
    if (!(fault instanceof Absence)) this.report(job, fault);
    // The pictures of a folder that isn't packed are files of their own.
    if (kind === 'atlas') this.succeed(job, []);
    else this.enqueue(job);
  }

  /** What the file holds may have come another way, as a part of an atlas. */
  private isOpen(job: Job) {
    return this.jobs.get(job.path) === job;
  }

  private async finish(job: Job, file: ArrayBuffer | Blob) {
    try {
      const content = 'arrayBuffer' in file ? file : new Uint8Array(file);
      const result = await this.decoders[job.kind]?.(content as never, job.path);
      if (result === undefined) throw new Error(`Nothing reads files of the kind "${job.kind}".`);
      this.succeed(job, result);
    } catch (fault) {
      // A scene or an atlas that nobody can read is as good as none. So is an atlas's picture, but it may only want for
      // memory at first.
      if (job.isLoose) this.tryAgain(job, () => this.replace(job, fault));
      else if (fault instanceof SyntaxError || fault instanceof TypeError) this.replace(job, fault);
      else this.fail(job, fault);
    }
  }

  private succeed(job: Job, result: unknown) {
    this.kept.set(job.path, result);
    this.end(job, result);
  }

  private fail(job: Job, fault: unknown) {
    this.report(job, fault);
    this.end(job, undefined);
  }

  private report({ path }: Job, fault: unknown) {
    // Consoles call an error by its class, whose name the build has shortened.
    const reason = fault instanceof Absence ? fault.message : fault;
    console.warn(`Could not load ${this.addressOf(path)}:`, reason);
  }

  private end(job: Job, result: unknown) {
    if (!this.isOpen(job)) return;
    this.jobs.delete(job.path);
    for (const waiting of job.waiting) this.answer(waiting, result);
  }

  private answer(waiting: Waiting, result: unknown) {
    frame.post(() => {
      if (!waiting.cancelled) waiting.done(result as never);
    });
  }

  /**
   * To be called when a part of the code can't be had: the host may have lost all of this build for a newer one, and with
   * it the script that asks. Then the page starts anew, and no answer comes. So it does, once a minute at most, where the
   * host has the build, but the browser may no longer ask for that part.
   */
  async checkBuild(script: string, isStuck: boolean) {
    // Browsers keep what they have run.
    const state = await this.read(`${script}?${Date.now()}`, 'text').then(
      () => 'there',
      (fault: unknown) => (fault instanceof Absence ? 'gone' : 'unknown'),
    );
    const minute = Math.floor(Date.now() / 60_000);
    const startsAnew =
      state === 'gone' ? host.reloadFor(script) : state === 'there' && isStuck && host.reloadFor(`${script} ${minute}`);
    if (startsAnew) await new Promise(() => {});
  }

  /** A picture's file anew, past everything that is kept. */
  async readPicture(path: string) {
    const file = await this.read(this.addressOf(path), 'image');
    return file instanceof Blob ? file : new Blob([file]);
  }

  private addressOf(path: string) {
    if (path.startsWith(OWN)) return ownFolder + path.slice(OWN.length);
    if (!this.base || isWhole.test(path)) return path;
    return this.base.endsWith('/') ? this.base + path : `${this.base}/${path}`;
  }
}

export const loader = new Loader();
