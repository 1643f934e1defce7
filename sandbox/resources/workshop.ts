import { once } from 'node:events';
import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';
import { type Files, stateOf } from './cache';

type Makers = typeof import('./makers').makers;

export interface Order {
  kind: keyof Makers;
  given: unknown[];
}

/** Each takes about a second to get ready, and something is left to the server and the browser. */
const MOST_WORKERS = Math.max(1, Math.min(3, availableParallelism() - 1));

/** Threads that know the sources as they were when they were hired. */
class Crew {
  private readonly free: Worker[] = [];
  private readonly waiting: ((worker: Worker) => void)[] = [];
  private hired = 0;

  constructor(readonly state: string) {}

  async make(order: Order): Promise<Files> {
    const worker = await this.find();
    worker.ref();
    worker.postMessage(order);
    const [{ files, fault }] = await once(worker, 'message');
    this.release(worker);
    if (fault) throw new Error(fault);
    return files;
  }

  private find(): Worker | Promise<Worker> {
    const free = this.free.pop();
    if (free) return free;
    if (this.hired < MOST_WORKERS) return this.hire();
    return new Promise((resolve) => this.waiting.push(resolve));
  }

  private hire() {
    this.hired++;
    const worker = new Worker(new URL('./thread.mjs', import.meta.url), { execArgv: [] });
    worker.once('exit', () => this.hired--);
    return worker;
  }

  private release(worker: Worker) {
    const next = this.waiting.shift();
    if (next) next(worker);
    else if (this !== crew) worker.terminate();
    else this.free.push(worker);
    // A thread without work keeps no program running.
    worker.unref();
  }

  /** Lets those go who have nothing to do; the others finish first. */
  dismiss() {
    for (const worker of this.free) worker.terminate();
  }
}

let crew: Crew | undefined;

/** Makes files in a thread of its own, so that the server goes on answering. */
export async function make<Kind extends keyof Makers>(kind: Kind, ...given: Parameters<Makers[Kind]>) {
  const state = await stateOf('sandbox/art', 'sandbox/maps', 'sandbox/skeletons', 'sandbox/sounds');
  if (crew?.state !== state) {
    crew?.dismiss();
    crew = new Crew(state);
  }
  return crew.make({ kind, given });
}
