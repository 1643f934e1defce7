/** The second half of a character without its first, or the first alone, can't be encoded. */
const halfCharacters = /[\ud800-\udfff]/gu;

/** Values as the query of an address: "openid=abc&sid=12". They may hold any signs. */
export function queryOf(values: Record<string, string | number>) {
  return Object.entries(values)
    .map(([key, value]) => `${key}=${encodeURIComponent(String(value).replace(halfCharacters, '\ufffd'))}`)
    .join('&');
}

/** The address of a page with these values. It may have a query of its own: "https://a.b/?r=notices". */
export const addressOf = (page: string, values: Record<string, string | number>) =>
  `${page}${`${page}`.includes('?') ? '&' : '?'}${queryOf(values)}`;
