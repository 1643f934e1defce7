import { spawnSync } from 'node:child_process';
import { needChromium } from '../tests/setup/chromium.ts';
import { generate } from './generate.ts';

/** All that has to hold before a change goes in, quickest first. */
const steps = ['biome ci .', 'tsc --noEmit', 'vitest run'];

needChromium();
generate();
for (const step of steps) {
  console.log(`\n> ${step}`);
  // Windows finds `npx` only through its shell.
  const { status } = spawnSync(`npx ${step}`, { stdio: 'inherit', shell: true });
  if (status !== 0) process.exit(status ?? 1);
}
