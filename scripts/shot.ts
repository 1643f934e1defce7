import { mkdir } from 'node:fs/promises';
import { parseArgs } from 'node:util';
import { contactSheet } from './shot/contactSheet.ts';
import { Studio } from './shot/Studio.ts';
import { screenNames } from './shot/screens.ts';

/**
 * Pictures of screens, as files in `.cache/shots`, with what the console said:
 *
 *     npm run shot -- HeroDetail
 *     npm run shot -- LoginPanel ServerSelectPanel --size=1080x2400
 *     npm run shot -- --all            every screen there is, and a sheet of them all
 */
const folder = '.cache/shots';
const MOST_VISITORS = 4;
const SCREENS_WORTH_A_LOGIN = 8;

const { values, positionals } = parseArgs({
  options: { all: { type: 'boolean' }, size: { type: 'string', default: '720x1280' } },
  allowPositionals: true,
});
const screens = await screenNames();
const names = values.all ? screens : positionals;
const unknown = names.filter((name) => !screens.includes(name));
if (!names.length || unknown.length) {
  console.error(unknown.length ? `There is no ${unknown.join(', ')}.` : 'Which screen? npm run shot -- HeroDetail');
  process.exit(1);
}

await mkdir(folder, { recursive: true });
const [width, height] = values.size.split('x').map(Number);
const studio = await Studio.open(width, height);
try {
  const waiting = [...names];
  const visitors = Math.min(MOST_VISITORS, Math.ceil(names.length / SCREENS_WORTH_A_LOGIN));
  await Promise.all(Array.from({ length: visitors }, (_, index) => photograph(waiting, `shot${index + 1}`)));
  if (values.all) console.log(await contactSheet(folder, names));
} finally {
  await studio.close();
}

/** Takes pictures as long as there are screens that nobody else has taken on. */
async function photograph(waiting: string[], account: string) {
  const visit = await studio.visit(account);
  for (let name = waiting.shift(); name; name = waiting.shift()) {
    const isShown = await visit.show(name);
    await visit.takePicture(`${folder}/${name}.png`);
    const complaints = visit.takeComplaints().map((complaint) => `\n  ${complaint}`);
    console.log(`${folder}/${name}.png${isShown ? '' : '  (the screen did not come up)'}${complaints.join('')}`);
  }
}
