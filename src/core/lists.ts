/** A list cut into lists of 100: one message to the server holds no more ids. */
export function slice<Item>(list: readonly Item[]): Item[][] {
  const parts: Item[][] = [];
  for (let start = 0; start < list.length; start += 100) parts.push(list.slice(start, start + 100));
  return parts;
}
