import { parentPort } from 'node:worker_threads';
import { makers } from './makers';
import type { Order } from './workshop';

/** A thread of the workshop: makes one thing after the other. */
parentPort!.on('message', ({ kind, given }: Order) => {
  try {
    const make = makers[kind] as (...given: unknown[]) => object;
    parentPort!.postMessage({ files: make(...given) });
  } catch (error) {
    parentPort!.postMessage({ fault: String((error as Error).stack) });
  }
});
