import { type Catalogue, type Field, type Message, parseCatalogue, type RecordType } from '../../protocol/catalogue';

const PLAIN = new Set(['int8', 'int16', 'int32', 'float64', 'string']);

/** Every file of `src/net/wire/`, its path below that folder and its text. */
export function generate(areas: Record<string, string>): Map<string, string> {
  const catalogue = parseCatalogue(areas);
  const records = [...catalogue.records.values()];
  const messages = [...catalogue.messages.values()];
  const fromServer = messages.filter((message) => message.namespace);
  const toServer = messages.filter((message) => message.name.startsWith('CG_'));

  const files = new Map<string, string>();
  const write = (path: string, lines: string[]) => {
    files.set(path, `// Made by \`npm run generate\` from protocol/*.txt; change those.\n${lines.join('\n')}\n`);
  };
  const writeAreas = <T extends { area: string }>(folder: string, all: T[], body: (mine: T[]) => string[]) => {
    const names = [...new Set(all.map((one) => one.area))];
    for (const area of names) write(`${folder}/${area}.ts`, body(all.filter((one) => one.area === area)));
    return names;
  };

  const recordAreas = writeAreas('records', records, (mine) => recordFile(catalogue, mine));
  write('records/index.ts', exportAll(recordAreas));

  const senderAreas = writeAreas('senders', toServer, senderFile);
  write('senders/index.ts', exportAll(senderAreas));

  const decoderAreas = writeAreas('decoders', fromServer, (mine) => decoderFile(catalogue, mine));
  write('decoders/index.ts', [
    ...decoderAreas.map((area) => `import { ${area} } from './${area}';`),
    '',
    `export const decoders = { ${decoderAreas.map((area) => `...${area}`).join(', ')} };`,
  ]);

  write('messages.ts', messageTypes(catalogue, fromServer, toServer));
  write('catalogue.ts', [
    '/** The text of each catalogue file; for sandbox and tests, the client itself never loads it. */',
    'export const areas: Record<string, string> = {',
    ...Object.entries(areas).map(
      ([area, text]) => `  ${area}: ${JSON.stringify(text.split('\n'), null, 2)}.join('\\n'),`,
    ),
    '};',
  ]);
  return files;
}

function exportAll(areas: string[]) {
  return areas.map((area) => `export * from './${area}';`);
}

/** `import` lines for the records that some fields name, an area a line. */
function importRecords(catalogue: Catalogue, owners: (Message | RecordType)[], from: string, keyword = 'import') {
  const own = new Set(owners.map((owner) => owner.name));
  const needed = new Map<string, Set<string>>();
  for (const { type } of owners.flatMap((owner) => owner.fields)) {
    if (PLAIN.has(type) || own.has(type)) continue;
    const record = catalogue.records.get(type);
    if (!record) throw new Error(`No record is called ${type}`);
    needed.set(record.area, (needed.get(record.area) ?? new Set()).add(type));
  }
  return [...needed].map(([area, names]) => `${keyword} { ${[...names].sort().join(', ')} } from '${from}${area}';`);
}

/** The `import` line for those readers or writers that some code calls. */
function importCalls(lines: string[], calls: string[], from: string) {
  const code = lines.join('\n');
  const used = calls.filter((call) => new RegExp(`\\b${call}\\b`).test(code));
  return `import { ${used.join(', ')} } from '${from}';`;
}

function typeOf({ type, form }: Field) {
  const one = type === 'string' ? 'string' : PLAIN.has(type) ? 'number' : type;
  return form === 'list' ? `${one}[]` : form === 'optional' ? `${one} | null` : one;
}

function emptyValue({ type, form }: Field) {
  if (form !== 'one') return form === 'list' ? '[]' : 'null';
  return type === 'string' ? "''" : PLAIN.has(type) ? '0' : `new ${type}()`;
}

function readCall({ type, form, written }: Field) {
  const read = written ?? (PLAIN.has(type) ? type : `${type}.readData`);
  return form === 'one' ? `${read}()` : form === 'list' ? `array(${read})` : `optional(${read})`;
}

const WRITERS = ['array', 'begin', 'float64', 'int16', 'int32', 'int8', 'string'];
const READERS = ['array', 'float64', 'int16', 'int32', 'int8', 'optional', 'speech', 'string', 'text'];

function recordFile(catalogue: Catalogue, records: RecordType[]) {
  const reads = records.flatMap((record) => record.fields.map(readCall));
  return [
    importCalls(reads, READERS, '../../reader'),
    ...importRecords(catalogue, records, './'),
    ...records.flatMap(recordClass),
  ];
}

function recordClass({ name, comment, fields }: RecordType) {
  return [
    '',
    ...(comment.length > 0 ? [`/** ${comment.join('\n * ')} */`] : []),
    `export class ${name} {`,
    '  constructor(',
    ...fields.map(
      (field) => `    public ${field.name}${field.form === 'one' ? '' : `: ${typeOf(field)}`} = ${emptyValue(field)},`,
    ),
    '  ) {}',
    '  static readData() {',
    `    return new ${name}(${fields.map(readCall).join(', ')});`,
    '  }',
    '}',
  ];
}

function senderFile(messages: Message[]) {
  const senders = messages.flatMap(sender);
  return ["import { send } from '../../socket';", importCalls(senders, WRITERS, '../../writer'), ...senders];
}

function sender({ id, name, kind, lasts, fields }: Message) {
  const marks = lasts ? `, '${kind}', true` : kind === 'does' ? '' : `, '${kind}'`;
  const parameters = fields.map(({ name, type, form, preset }) => {
    const kind = type === 'string' ? 'string' : 'number';
    const list = form === 'list' ? `readonly ${kind}[]` : kind;
    return preset === undefined ? `${name}: ${list}` : `${name} = ${preset}`;
  });
  return [
    '',
    `export function ${name}(${parameters.join(', ')}) {`,
    '  begin();',
    ...fields.map(({ name, type, form }) => (form === 'list' ? `  array(${name}, ${type});` : `  ${type}(${name});`)),
    `  send(${id}, '${name}'${marks});`,
    '}',
  ];
}

function decoderFile(catalogue: Catalogue, messages: Message[]) {
  const rows = messages.map(
    ({ id, name, fields }) => `  ${id}: ['${name}', () => [${fields.map(readCall).join(', ')}]],`,
  );
  return [
    "import type { Decoders } from '../../dispatch';",
    importCalls(rows, READERS, '../../reader'),
    ...importRecords(catalogue, messages, '../records/'),
    '',
    `export const ${messages[0].area}: Decoders = {`,
    ...rows,
    '};',
  ];
}

function messageTypes(catalogue: Catalogue, fromServer: Message[], toServer: Message[]) {
  const members = (fields: Field[], separator: string) =>
    fields.map((field) => `${field.name}: ${typeOf(field)}`).join(separator);
  const named = ({ name, fields }: Message) => `  ${name}: { ${members(fields, '; ')} };`;
  return [
    ...importRecords(catalogue, fromServer, './records/', 'import type'),
    '',
    '/** What the handler of each server message is called with. */',
    'export interface Messages {',
    ...fromServer.map(({ name, fields }) => `  ${name}: [${members(fields, ', ')}];`),
    '}',
    '',
    '/** The fields of each server message by name, as sandbox and tests fill them in. */',
    'export interface ServerFields {',
    ...fromServer.map(named),
    '}',
    '',
    '/** The fields of each client message by name, as sandbox and tests read them. */',
    'export interface ClientFields {',
    ...toServer.map(named),
    '}',
  ];
}
