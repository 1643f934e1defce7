import { Box } from './box';

/**
 * Sets several properties at once: `set(button, { skin, visible: true })`. Unlike `Object.assign`, a misspelt name or a
 * value of the wrong kind does not compile, and a node is laid out only once.
 */
export function set<Target extends object>(target: Target, ...values: Partial<NoInfer<Target>>[]): Target {
  if (target instanceof Box) target.atOnce(() => Object.assign(target, ...values));
  else Object.assign(target, ...values);
  return target;
}
