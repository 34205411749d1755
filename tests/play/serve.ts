import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Plugin, preview } from 'vite';
import type { TestProject } from 'vitest/node';

declare module 'vitest' {
  interface ProvidedContext {
    address: string;
  }
}

/** No browser's window gets as narrow as a phone, but a frame does: `phone?width=375&height=667&query=…`. */
const phoneFrame: Plugin = {
  name: 'phone-frame',
  configurePreviewServer({ middlewares }) {
    middlewares.use('/phone', (request, response) => {
      const { searchParams } = new URL(request.url!, 'http://phone');
      const [width, height, query] = ['width', 'height', 'query'].map((name) => searchParams.get(name));
      response.setHeader('content-type', 'text/html');
      response.end(`<!doctype html><body style="margin: 0">
        <iframe src="./${query}" style="border: 0; width: ${width}px; height: ${height}px"></iframe>`);
    });
  },
};

const root = join(import.meta.dirname, '../..');

/** The content security policy that publishers are told to use. */
function publishedPolicy(): string {
  return /^default-src .+$/m.exec(readFileSync(join(root, 'PUBLISHING.md'), 'utf8'))![0];
}

/** Serves the built game while the journeys run, as a publisher would. */
export default async function serve(project: TestProject) {
  const server = await preview({
    root,
    logLevel: 'error',
    preview: {
      port: 0,
      host: '127.0.0.1',
      headers: { 'content-security-policy': publishedPolicy() },
    },
    plugins: [phoneFrame],
  });
  project.provide('address', server.resolvedUrls!.local[0]!);
  return () => server.close();
}
