const LONGEST = 4;

/** A name that fits into a narrow place: its first four characters and "...". */
export function getSortName(name: string) {
  const characters = [...name];
  return characters.length > LONGEST ? `${characters.slice(0, LONGEST).join('')}...` : name;
}

/** Whether a text is written in characters, which stand one below the other as well as side by side. */
export const hasIdeographs = (text: string) => /[\u2e80-\ud7ff\uf900-\ufaff]/.test(text);

/** A name that carries its server in square brackets, taken apart: 长歌[S12] and [S12]长歌 are both 长歌 of [S12]. */
export function clanOf(fullName: string) {
  const [, name, server] = /^(.+)(\[[^[\]]*\])$/su.exec(fullName) ?? [];
  if (server) return { name, server };
  const [, tag, rest] = /^(\[[^[\]]*\])(.+)$/su.exec(fullName) ?? [];
  return { name: rest ?? fullName, server: tag ?? '' };
}
