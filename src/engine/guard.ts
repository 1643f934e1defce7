/** Runs game code so that one fault neither stops the loop nor the handlers behind it. */
export function guarded(work: () => void) {
  try {
    work();
  } catch (fault) {
    console.error(fault);
  }
}
