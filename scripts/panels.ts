import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

const source = fileURLToPath(new URL('../src', import.meta.url));
const target = join(source, 'panels.d.ts');

const screen = /^register\(\{ (\w+) \}\);$/m;

/** Makes `src/panels.d.ts`, which tells the types of `panels` which screens there are: those that register themselves. */
export function writePanels() {
  const files = readdirSync(source, { recursive: true, encoding: 'utf8' }).map((file) => file.replaceAll('\\', '/'));
  const lines = files.sort().flatMap((file) => {
    if (!file.endsWith('.ts') || file.endsWith('.test.ts') || file.startsWith('net/wire/')) return [];
    const name = screen.exec(readFileSync(join(source, file), 'utf8'))?.[1];
    return name ? [`    ${name}: import('./${file.slice(0, -3)}').${name};`] : [];
  });
  const text = `import './core/panel';

declare module './core/panel' {
  interface Panels {
${lines.join('\n')}
  }
}
`;
  if (existsSync(target) && readFileSync(target, 'utf8') === text) return 0;
  writeFileSync(target, text);
  return 1;
}
