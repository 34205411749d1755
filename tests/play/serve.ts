import { join } from 'node:path';
import { preview } from 'vite';
import type { TestProject } from 'vitest/node';

declare module 'vitest' {
  interface ProvidedContext {
    address: string;
  }
}

/** Serves the built game while the journeys run. */
export default async function serve(project: TestProject) {
  const server = await preview({
    root: join(import.meta.dirname, '../..'),
    logLevel: 'error',
    preview: { port: 0, host: '127.0.0.1' },
  });
  project.provide('address', server.resolvedUrls!.local[0]!);
  return () => server.close();
}
