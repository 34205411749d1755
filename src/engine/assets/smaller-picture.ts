/** Milliseconds after which a worker that still says nothing never will. */
const patience = 5000;

/** Runs in a worker. */
function answerRequests(): void {
  globalThis.onmessage = async ({ data: [file, size, port] }: MessageEvent<Request>) => {
    const read = async () => createImageBitmap(file, size);
    const picture = await read().catch(() => null);
    port.postMessage(picture, picture ? [picture] : []);
  };
}

type Request = [file: Blob, size: ImageBitmapOptions, port: MessagePort];

/** Null where there can't be one. */
let worker: Worker | null | undefined;

function startWorker(): Worker | null {
  try {
    const script = new Blob([`(${answerRequests})()`], { type: 'text/javascript' });
    return new Worker(URL.createObjectURL(script));
  } catch {
    return null;
  }
}

/** Null when the worker fails or keeps silent; then nobody asks him again. */
function ask(asked: Worker, file: Blob, size: ImageBitmapOptions): Promise<ImageBitmap | null> {
  const { port1, port2 } = new MessageChannel();
  return new Promise((resolve) => {
    const end = (picture: ImageBitmap | null) => {
      clearTimeout(limit);
      asked.removeEventListener('error', giveUp);
      port1.close();
      resolve(picture);
    };
    const giveUp = () => {
      worker = null;
      end(null);
    };
    const limit = setTimeout(giveUp, patience);
    asked.addEventListener('error', giveUp);
    port1.onmessage = ({ data }) => end(data);
    asked.postMessage([file, size, port2] satisfies Request, [port2]);
  });
}

/**
 * Reads a picture at another size. Browsers read pictures in the background, but make them smaller while the page waits;
 * so a worker does it. Where there can't be one, the page waits. Browsers that know no sizes give the whole picture.
 */
export async function readSmaller(file: Blob, size: ImageBitmapOptions): Promise<ImageBitmap> {
  if (worker === undefined) worker = startWorker();
  const picture = worker && (await ask(worker, file, size));
  return picture ?? createImageBitmap(file, size).catch(() => createImageBitmap(file));
}
