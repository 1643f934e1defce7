import { read } from './cache';

const columns: Record<string, number> = { en: 1, tw: 2 };

/** The language pack of a code: Chinese source texts with their translations. */
export async function languagePack(code: string) {
  const column = columns[code];
  if (!column) return undefined;
  const lines = (await read('sandbox/resources/translations.txt')).split('\n');
  const rows = lines.filter((line) => !line.startsWith('#') && line.includes(' | ')).map((line) => line.split(' | '));
  return JSON.stringify({ lang: Object.fromEntries(rows.map((row) => [row[0], row[column]])) });
}
