// What every command does first: bring along what a fresh clone lacks. Uses nothing but Node itself.
import { spawn } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/** Ends the command with one sentence that says what is missing. */
export function giveUp(sentence) {
  console.error(`\n${sentence}`);
  process.exit(1);
}

/**
 * Runs a program to its end: `{ ok, output }`. Its output is kept back unless `show` is set.
 * @param {string} program
 * @param {string[]} args
 * @param {{ show?: boolean, env?: Record<string, string> }} [options]
 * @returns {Promise<{ ok: boolean, output: string }>}
 */
export function run(program, args, { show = false, env = {} } = {}) {
  return new Promise((resolve) => {
    const child = spawn(program, args, {
      stdio: ['ignore', show ? 'inherit' : 'pipe', show ? 'inherit' : 'pipe'],
      env: { ...process.env, ...(show ? {} : { NO_COLOR: '1' }), ...env },
      shell: process.platform === 'win32' && program === 'npm', // a script there; others take paths with spaces
    });
    // nothing goes on by itself after the command was stopped
    const stop = () => child.kill();
    process.once('exit', stop);
    let output = '';
    const keep = (text) => {
      output += text;
    };
    child.stdout?.on('data', keep);
    child.stderr?.on('data', keep);
    child.on('error', (error) => resolve({ ok: false, output: String(error) }));
    child.on('close', (code) => {
      process.off('exit', stop);
      resolve({ ok: code === 0, output });
    });
  });
}

/** Runs a tool of the project's packages with Node. */
export const tool = (file, args = [], options) =>
  run(process.execPath, [join('node_modules', file), ...args], options);

for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => process.exit(1));

function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19))
    giveUp(`This game needs Node 20.19 or newer; this is Node ${process.versions.node}.`);
}

const readPackages = (file) => JSON.parse(readFileSync(file, 'utf8')).packages;

/** Are the packages that the lock file names in place, in the right versions? */
function hasPackages() {
  const installed = 'node_modules/.package-lock.json';
  if (!existsSync(installed)) return false;
  const found = readPackages(installed);
  return Object.entries(readPackages('package-lock.json')).every(
    ([path, { version, optional }]) => path === '' || optional || found[path]?.version === version,
  );
}

export async function installPackages() {
  checkNode();
  if (hasPackages()) return;
  console.log('Installing packages…');
  const fresh = !existsSync('node_modules');
  const { ok, output } = await run('npm', [fresh ? 'ci' : 'install', '--no-audit', '--no-fund']);
  if (!ok) giveUp(`The packages could not be installed: ${reasonOf(output)}.`);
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
  const { ok, output } = await run(process.execPath, ['--import', 'tsx', 'content/build.ts']);
  return { ok, output: output.trim() };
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
