/** What a text from outside says, or nothing where it is no JSON. */
export function parseJson(text: string | undefined): unknown {
  try {
    return text === undefined ? undefined : JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** A text or number from outside as text; nothing for whatever else may stand in its place. */
export const textOf = (value: unknown) => (typeof value === 'object' || value === undefined ? '' : String(value));
