/**
 * Sets several properties at once: `set(button, { skin, visible: true })`. Unlike `Object.assign`, a misspelt name or a
 * value of the wrong kind does not compile.
 */
export function set<Target extends object>(target: Target, ...values: Partial<NoInfer<Target>>[]): Target {
  return Object.assign(target, ...values);
}
