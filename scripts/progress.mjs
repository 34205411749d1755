/** Milliseconds between two lines where there is no terminal. */
const pause = 20_000;

/**
 * Tells how far a long work is: in a terminal in one line that counts up, elsewhere in a line now and then.
 * @param {string} work
 */
export function createProgress(work) {
  const { stdout } = process;
  let next = 0;
  if (stdout.isTTY) stdout.write(work);
  return {
    /** @param {{ done: number, total: number }} state */
    tell({ done, total }) {
      const line = `${work} ${done} of ${total}`;
      if (stdout.isTTY) stdout.write(`\r${line}`);
      else if (performance.now() >= next) {
        console.log(line);
        next = performance.now() + pause;
      }
    },
    /** Makes room for what is said next. */
    end() {
      if (stdout.isTTY) stdout.write('\r\x1b[K');
    },
  };
}
