import { parseCatalogue } from '../../protocol/catalogue';
import { areas } from '../../src/net/wire/catalogue';

export const { messages, records } = parseCatalogue(areas);

export const messageOf = (name: string) => messages.get(name);
export const messageNames = (prefix: 'CG_' | 'GC_') => [...messages.keys()].filter((name) => name.startsWith(prefix));
