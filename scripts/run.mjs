// Runs other programs for a command.
import { spawn } from 'node:child_process';
import { join } from 'node:path';

for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => process.exit(1));

/**
 * Runs a program to its end: `{ ok, output }`. Its output is kept back unless `show` is set. `hear` gets its messages,
 * `killer` is the signal that ends it when the command is stopped.
 * @param {string} program
 * @param {string[]} args
 * @param {{ show?: boolean, env?: Record<string, string>, hear?: (message: any) => void, killer?: NodeJS.Signals }} [options]
 * @returns {Promise<{ ok: boolean, output: string }>}
 */
export function run(program, args, { show = false, env = {}, hear, killer } = {}) {
  return new Promise((resolve) => {
    const out = show ? 'inherit' : 'pipe';
    const child = spawn(program, args, {
      stdio: ['ignore', out, out, ...(hear ? ['ipc'] : [])],
      env: { ...process.env, ...(show ? {} : { NO_COLOR: '1' }), ...env },
      shell: process.platform === 'win32' && program === 'npm', // a script there; others take paths with spaces
    });
    // nothing goes on by itself after the command was stopped
    const stop = () => child.kill(killer);
    process.once('exit', stop);
    let output = '';
    const keep = (text) => {
      output += text;
    };
    child.stdout?.on('data', keep);
    child.stderr?.on('data', keep);
    if (hear) child.on('message', hear);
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
