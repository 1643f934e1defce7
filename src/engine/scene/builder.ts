import type { Node } from '../node';
import type { ControlName, Controls } from './controls';
import type { PropValue, SceneEntry } from './format';

type PlainFields<T> = {
  [Field in keyof T as T[Field] extends PropValue | undefined ? Field : never]?: T[Field];
};

/** What a scene may say of a control: its plain fields, the name for code, and the class it is made from. */
export type Props<T extends Node = Node> = PlainFields<T> & { var?: string; runtime?: string };

/** An element of a scene file: `element('Image', { x: 10, skin: 'icon.png' })`. */
export function element<Type extends ControlName>(
  type: Type,
  props: Props<InstanceType<Controls[Type]>> = {},
  ...child: SceneEntry[]
): SceneEntry {
  return { type, props: props as Record<string, PropValue>, child };
}

/** A script on the element that it is put into. */
export function script(runtime: string, props: Record<string, PropValue> = {}): SceneEntry {
  return { type: 'Script', props: { runtime, ...props } };
}

/** The same element with further properties. */
export function withProps(entry: SceneEntry, props: Record<string, PropValue>): SceneEntry {
  return { ...entry, props: { ...entry.props, ...props } };
}
