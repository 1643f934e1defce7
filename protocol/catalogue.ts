/** A plain kind (`int8`, `string` ...) or the name of a record. */
export interface Field {
  name: string;
  type: string;
  form: 'one' | 'list' | 'optional';
  /** A string that a player wrote, which the client neither takes apart nor translates. */
  written?: 'text' | 'speech';
  /** What a sender puts in when its caller leaves the field out. */
  preset?: string;
}

export interface RecordType {
  name: string;
  area: string;
  comment: string[];
  fields: Field[];
}

/** What the client says is a question, something that may be said freely, or a deed, which is done once. */
export type Kind = 'asks' | 'freely' | 'does';

export interface Message {
  id: number;
  kind: Kind;
  /** Without an answer it goes out again after a lost connection. */
  lasts: boolean;
  name: string;
  area: string;
  fields: Field[];
  /** The dispatch namespace of a server message; none for the parts of long messages. */
  namespace?: string;
}

export interface Catalogue {
  records: Map<string, RecordType>;
  messages: Map<string, Message>;
}

const RECORD = /^(\w+) \{ (.*) \}$/;
const MESSAGE = /^ *(\d+) ((?:CG|GC)_\w+)\((.*)\)(?: -> (\w+)|(?: (asks|freely))?( lasts)?)$/;
const FIELD = /^(\w+): (\w+)(\[\]|\?)?(?: = (\w+))?$/;

/** Names that tell by their ends that they only ask. */
const ASKING = /_(QUERY|LIST|LOGS?|DETAIL|INFO|VIEW|PREVIEW|RANK|RECORD|BOARD|ATTRS?|STATE)$/;

/** The one place that tells a question from a deed, for client and sandbox. */
const kindOf = (name: string, mark?: string) => (mark ?? (ASKING.test(name) ? 'asks' : 'does')) as Kind;

function parseField(text: string): Field {
  const [, name, type, mark, preset] = FIELD.exec(text) ?? [];
  if (!name) throw new Error(`"${text}" is no field`);
  const form = mark === '[]' ? 'list' : mark === '?' ? 'optional' : 'one';
  const written = type === 'text' || type === 'speech' ? type : undefined;
  return written ? { name, type: 'string', form, preset, written } : { name, type, form, preset };
}

function parseFields(text: string) {
  return text === '' ? [] : text.split(', ').map(parseField);
}

/** Reads the catalogue; `areas` holds the text of each file by its name. */
export function parseCatalogue(areas: Record<string, string>): Catalogue {
  const catalogue: Catalogue = { records: new Map(), messages: new Map() };
  for (const [area, text] of Object.entries(areas)) {
    let comment: string[] = [];
    for (const [index, line] of text.split('\n').entries()) {
      if (line.startsWith('#')) {
        comment.push(line.slice(2));
        continue;
      }
      try {
        if (line !== '') parseLine(catalogue, area, line, comment);
      } catch (error) {
        throw new Error(`protocol/${area}.txt:${index + 1}: ${(error as Error).message}`);
      }
      comment = [];
    }
  }
  return catalogue;
}

function parseLine({ records, messages }: Catalogue, area: string, line: string, comment: string[]) {
  const record = RECORD.exec(line);
  const message = MESSAGE.exec(line);
  if (record) {
    const [, name, fields] = record;
    records.set(name, { name, area, comment, fields: parseFields(fields) });
  } else if (message) {
    const [, id, name, fields, namespace, mark, lasts] = message;
    const kind = kindOf(name, mark);
    const more = { name, area, fields: parseFields(fields), namespace };
    messages.set(name, { id: Number(id), kind, lasts: lasts !== undefined, ...more });
  } else {
    throw new Error('neither a message nor a record');
  }
}
