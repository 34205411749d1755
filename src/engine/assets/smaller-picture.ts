/** Runs in a worker. */
function answerRequests(): void {
  globalThis.onmessage = async ({ data: [file, size, port] }: MessageEvent<Request>) => {
    const read = async () => createImageBitmap(file, size);
    const picture = await read().catch(() => null);
    port.postMessage(picture, picture ? [picture] : []);
  };
}

type Request = [file: Blob, size: ImageBitmapOptions, port: MessagePort];

let worker: Worker | undefined;
let hasFailed: Promise<null>;

function startWorker(): Worker {
  const script = new Blob([`(${answerRequests})()`], { type: 'text/javascript' });
  const started = new Worker(URL.createObjectURL(script));
  hasFailed = new Promise((resolve) => {
    started.onerror = () => resolve(null);
  });
  return started;
}

/**
 * Reads a picture at another size. Browsers read pictures in the background, but make them smaller while the page waits;
 * so a worker does it. Where there can't be one, the page waits.
 */
export async function readSmaller(file: Blob, size: ImageBitmapOptions): Promise<ImageBitmap> {
  worker ??= startWorker();
  const { port1, port2 } = new MessageChannel();
  const answer = new Promise<ImageBitmap | null>((resolve) => {
    port1.onmessage = ({ data }) => resolve(data);
  });
  worker.postMessage([file, size, port2] satisfies Request, [port2]);
  const picture = await Promise.race([answer, hasFailed]);
  port1.close();
  return picture ?? createImageBitmap(file, size);
}
