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

/** A white pixel as a .gif, for a first try. */
const dot = Uint8Array.from(atob('R0lGODlhAQABAIAAAP///wAAACwAAAAAAQABAAACAkQBADs='), (letter) =>
  letter.charCodeAt(0),
);

/** Null where there can't be one, or where his pictures are of no use. */
let worker: Promise<Worker | null> | undefined;

async function startWorker(canShow: (picture: ImageBitmap) => boolean): Promise<Worker | null> {
  try {
    const script = new Blob([`(${answerRequests})()`], { type: 'text/javascript' });
    const started = new Worker(URL.createObjectURL(script));
    const picture = await ask(started, new Blob([dot]), { resizeWidth: 1 });
    if (picture && canShow(picture)) return started;
    started.terminate();
  } catch {
    // the page does his work
  }
  return null;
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
      worker = Promise.resolve(null);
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
 * so a worker does it. Where there can't be one, or his pictures can't be shown, the page waits. Browsers that know no
 * sizes give the whole picture.
 */
export async function readSmaller(
  file: Blob,
  size: ImageBitmapOptions,
  canShow = (_: ImageBitmap) => true,
): Promise<ImageBitmap> {
  worker ??= startWorker(canShow);
  const asked = await worker;
  const picture = asked && (await ask(asked, file, size));
  return picture ?? createImageBitmap(file, size).catch(() => createImageBitmap(file));
}
