const LONGEST = 4;

/** A name that fits into a narrow place: its first four characters and "...". */
export function getSortName(name: string) {
  const characters = [...name];
  return characters.length > LONGEST ? `${characters.slice(0, LONGEST).join('')}...` : name;
}
