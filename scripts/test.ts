import { spawnSync } from 'node:child_process';
import { needChromium } from '../tests/setup/chromium.ts';
import { generate } from './generate.ts';

/** All that has to hold before a change goes in, quickest first. */
const steps = [
  ['biome', 'ci', '.'],
  ['tsc', '--noEmit'],
  ['vitest', 'run'],
];

needChromium();
generate();
for (const [command, ...args] of steps) {
  console.log(`\n> ${command} ${args.join(' ')}`);
  const { status } = spawnSync('npx', [command, ...args], { stdio: 'inherit' });
  if (status) process.exit(status);
}
