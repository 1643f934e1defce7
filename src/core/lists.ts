/** A list cut into lists of 100: one message to the server holds no more ids. */
export function slice<Item>(list: readonly Item[]): Item[][] {
  const parts: Item[][] = [];
  for (let start = 0; start < list.length; start += 100) parts.push(list.slice(start, start + 100));
  return parts;
}

/** The place of the last entry that fits; -1 for none. */
export function lastIndexOf<Item>(list: readonly Item[], fits: (item: Item) => boolean) {
  let index = list.length - 1;
  while (index >= 0 && !fits(list[index])) index--;
  return index;
}
