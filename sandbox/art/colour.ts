type Channels = [red: number, green: number, blue: number];

function channels(colour: string): Channels {
  const value = Number.parseInt(colour.slice(1, 7), 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
}

/** A colour between two "#rrggbb" colours: 0 gives the first, 1 the second. */
export function mix(first: string, second: string, share: number): string {
  const from = channels(first);
  const to = channels(second);
  const blended = from.map((channel, index) => Math.round(channel + ((to[index] as number) - channel) * share));
  return `#${blended.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
}

export function lighten(colour: string, share: number): string {
  return mix(colour, '#fffaf0', share);
}

export function darken(colour: string, share: number): string {
  return mix(colour, '#14100e', share);
}

/** The colour with an opacity from 0 to 1. */
export function fade(colour: string, opacity: number): string {
  const [red, green, blue] = channels(colour);
  return `rgba(${red},${green},${blue},${Number(opacity.toFixed(3))})`;
}
