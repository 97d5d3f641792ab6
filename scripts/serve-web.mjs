import { existsSync, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize } from 'node:path';
import { gzipSync } from 'node:zlib';

const types = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.wav': 'audio/wav',
  '.mp3': 'audio/mpeg',
};
const compressed = new Set(['.html', '.js', '.css', '.json', '.svg', '.ttf']);

/**
 * Serves a finished web build as a host would: files compressed, every other path is the app.
 * `localPorts` tells the app where the local services listen.
 */
export async function serveWeb({ folder, port = 0, localPorts }) {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const ports = localPorts
    ? `<script>talvoraLocalPorts=${JSON.stringify(localPorts)}</script>`
    : '';
  const html = page.replace('<head>', `<head>${ports}`);
  const packed = new Map();

  const server = createServer((request, response) => {
    const path = decodeURIComponent(new URL(request.url ?? '/', 'http://app').pathname);
    const file = join(folder, normalize(path));
    const isFile =
      file.startsWith(folder) &&
      path !== '/index.html' &&
      existsSync(file) &&
      statSync(file).isFile();
    const ending = isFile ? extname(file) : '.html';
    response.setHeader('Content-Type', types[ending] ?? 'application/octet-stream');
    response.setHeader('Cache-Control', isFile ? 'max-age=31536000, immutable' : 'no-cache');
    const useGzip =
      compressed.has(ending) && /\bgzip\b/.test(request.headers['accept-encoding'] ?? '');
    const read = () => (isFile ? readFileSync(file) : html);
    if (!useGzip) return response.end(read());
    if (!packed.has(path)) packed.set(path, gzipSync(read()));
    response.setHeader('Content-Encoding', 'gzip').end(packed.get(path));
  });
  await new Promise((resolve) => server.listen(port, resolve));
  return {
    port: server.address().port,
    stop: () => new Promise((resolve) => server.close(resolve).closeAllConnections()),
  };
}
