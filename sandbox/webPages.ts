import { readdirSync, readFileSync } from 'node:fs';
import { extname, join } from 'node:path';

import type { Answer } from './routes.ts';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};

/** The build puts a hash of the content into the names of files, so that browsers can keep them. */
const hashed = /[.-][\da-f]{32}\./;

function decoded(path: string) {
  try {
    return decodeURI(path);
  } catch {
    return '';
  }
}

/** Serves the web build in a folder. Any path without a file is the app's page. */
export function webPages(folder: string) {
  const files = new Set(folder && readdirSync(folder, { recursive: true, encoding: 'utf8' }));
  const answer = (file: string): Answer => ({
    status: 200,
    body: readFileSync(join(folder, file)),
    headers: {
      'content-type': types[extname(file)] ?? 'application/octet-stream',
      ...(hashed.test(file) && { 'cache-control': 'max-age=31536000, immutable' }),
    },
  });
  return {
    folder,
    files,
    page: () => answer('index.html'),
    /** Returns undefined for a path without a file. */
    file(path: string) {
      const name = decoded(path);
      return extname(name) && files.has(name) ? answer(name) : undefined;
    },
  };
}

export type WebPages = ReturnType<typeof webPages>;
