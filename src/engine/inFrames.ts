import { frame } from './frame';

/** Does as much of the work in each frame as that has time for, beginning now. */
export function inFrames<Result>(
  work: Generator<unknown, Result>,
  done: (result: Result) => void,
  fail: (fault: unknown) => void,
) {
  let step: IteratorResult<unknown, Result>;
  try {
    do step = work.next();
    while (!step.done && frame.room > 0);
  } catch (fault) {
    fail(fault);
    return;
  }
  if (step.done) done(step.value);
  else frame.post(() => inFrames(work, done, fail));
}
