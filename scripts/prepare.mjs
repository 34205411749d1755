// What every command does first: bring along what a fresh clone lacks. Uses nothing but Node itself.
import { existsSync, readFileSync, rmSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { findCure, giveUp } from './give-up.mjs';
import { createProgress } from './progress.mjs';
import { run } from './run.mjs';

process.on('uncaughtException', (error) => giveUp(findCure(String(error)) ?? error.stack));

function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19))
    giveUp(`This game needs Node 20.19 or newer; this is Node ${process.versions.node}.`);
}

const readPackages = (file) => JSON.parse(readFileSync(file, 'utf8')).packages;

/** What npm has installed. It writes this last, so an installation that was stopped has none. */
const installed = 'node_modules/.package-lock.json';

/** Are the packages that the lock file names in place, in the right versions and with their parts for this system? */
function hasPackages() {
  let found;
  try {
    found = readPackages(installed);
  } catch {
    return false;
  }
  return Object.entries(readPackages('package-lock.json')).every(
    ([path, wanted]) => path === '' || !isNeeded(wanted) || found[path]?.version === wanted.version,
  );
}

/** Of the native parts that packages have for many systems, only this one's are needed. */
const isNeeded = ({ optional, ...parts }) =>
  !optional ||
  (parts.os && Object.entries(system).every(([part, name]) => parts[part]?.includes(name) ?? true));

const { glibcVersionRuntime } = process.report.getReport().header;
const system = { os: process.platform, cpu: process.arch, libc: glibcVersionRuntime ? 'glibc' : 'musl' };

export async function installPackages() {
  checkNode();
  if (hasPackages()) return;
  console.log('Installing packages…');
  rmSync(installed, { force: true });
  const args = ['ci', '--include=dev', '--include=optional', '--no-audit', '--no-fund'];
  // told politely, npm goes on for many seconds, in which the next installation would fail
  const { ok, output } = await run('npm', args, { killer: 'SIGKILL' });
  if (!ok) giveUp(findCure(output) ?? `The packages could not be installed: ${reasonOf(output)}.`);
}

/** What kept npm from its work, in a few words. */
function reasonOf(output) {
  const [, code = ''] = output.match(/npm error code (\S+)/) ?? [];
  if (/^(EAI_AGAIN|ENOTFOUND|ECONN|ETIMEDOUT|ENETUNREACH|EHOSTUNREACH|ERR_SOCKET)/.test(code))
    return 'the package registry can not be reached';
  const [, path] = output.match(/npm error path (.+)/) ?? [];
  if (path) return `${code} at ${path}`;
  return output.match(/npm error (?!code|syscall|errno)(\S.*?)\.?$/m)?.[1] ?? 'npm did not finish';
}

/** Builds the pictures, models, sounds, texts and tables whose sources have changed. */
export async function buildContent() {
  const progress = createProgress('Building content…');
  const { ok, output } = await run(process.execPath, ['--import', 'tsx', 'content/build.ts'], {
    hear: progress.tell,
  });
  progress.end();
  const cure = !ok && findCure(output);
  if (cure) giveUp(cure);
  return { ok, output: output.trim() };
}

/** For what only looks at the game: builds its content if that has never been done. */
export async function needContent() {
  if (!existsSync('public/version.json')) console.log((await buildContent()).output);
}

const browserNames = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const usualPlaces = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

function findBrowser() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = browserNames.flatMap((name) => folders.map((folder) => join(folder, name)));
  return [process.env.BROWSER_PATH, ...onPath, ...usualPlaces].find((file) => file && existsSync(file));
}

/** Does nothing where that is not possible. */
async function installOnDebian(packages) {
  if (!existsSync('/usr/bin/apt-get') || process.getuid?.() !== 0) return;
  console.log('Installing a browser for the tests…');
  const env = { DEBIAN_FRONTEND: 'noninteractive' };
  // machines that have just started may be installing something themselves
  const wait = ['-o', 'DPkg::Lock::Timeout=300'];
  await run('apt-get', [...wait, 'update'], { env });
  await run('apt-get', [...wait, 'install', '-y', '--no-install-recommends', ...packages], { env });
}

/** The path of a Chromium, installed on Debian with Chinese fonts when there is none. */
export async function needBrowser() {
  const found = findBrowser();
  if (found) return found;
  await installOnDebian(['chromium', 'fonts-noto-cjk']);
  return (
    findBrowser() ??
    giveUp('No browser was found: install Chromium or Chrome, or name its program in BROWSER_PATH.')
  );
}

/** WebKit and Firefox, with a screen that nobody sees. */
export async function needOtherBrowsers() {
  const programs = ['WebKitWebDriver', 'firefox-esr', 'xvfb-run', 'xauth'];
  const isThere = (name) => existsSync(join('/usr/bin', name));
  if (programs.every(isThere)) return;
  await installOnDebian(['webkit2gtk-driver', 'firefox-esr', 'xvfb', 'xauth']);
  if (!programs.every(isThere)) giveUp(`This needs Debian's packages of ${programs.join(', ')}.`);
}
