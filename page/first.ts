import type { FirstFiles } from '../src/engine/firstFiles';

/**
 * What the login screen is made of is asked for while the code that shows it is still on its way: a build runs this before
 * all else. Only settings that stand in the page by now tell where the files lie.
 */
const { RESHOST = '' } = globalThis.gameSettings ?? {};
const files: FirstFiles = new Map();

/** The whole file is read at once: browsers hold back what nobody reads. */
async function read(address: string) {
  const answer = await fetch(address);
  const { status, headers } = answer;
  return new Response(await answer.blob(), { status, headers });
}

function ask(path: string) {
  const address = `${RESHOST}${/[^/]$/.test(`${RESHOST}`) ? '/' : ''}${path}`;
  const file = read(address).catch(() => undefined);
  files.set(address, file);
  return file;
}

async function askForText(path: string) {
  const answer = await ask(path);
  return answer?.ok ? answer.clone().text() : '';
}

/** The atlas names its pages. */
async function askForPictures() {
  const [, pages] = /"image":\s*"([^"]+)"/.exec(await askForText('ui/com/login.atlas')) ?? [];
  for (const page of pages?.split(',') ?? []) void ask(`ui/com/${page.trim()}`);
}

/** The scene names its large pictures. */
async function askForScene() {
  const scene = await askForText('ui/panel/login/LoginPanel.scene');
  const pictures = new Set(scene.match(/\bres\/image\/com\/[^"]+\.(png|jpe?g|webp)/g));
  for (const picture of pictures) void ask(picture);
}

if (globalThis.gameSettings) {
  Object.assign(globalThis, { firstFiles: files });
  void askForScene();
  void askForPictures();
}
// Any of the first words brings the file with all of them.
for (const face of ['MyFont', 'Microsoft YaHei']) void document.fonts?.load(`20px "${face}"`, '登');
