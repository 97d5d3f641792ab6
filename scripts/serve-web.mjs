import { existsSync, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize, sep } from 'node:path';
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

/** A browser can start a sound in its middle only where it may ask for a part of the file. */
function sendRange(response, whole, range = '') {
  const { length } = whole;
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(range) ?? [];
  response.setHeader('Accept-Ranges', 'bytes');
  if (!from && !to) return response.end(whole);
  const start = from ? Number(from) : Math.max(length - Number(to), 0);
  const end = from && to ? Math.min(Number(to), length - 1) : length - 1;
  if (start > end) return response.writeHead(416, { 'Content-Range': `bytes */${length}` }).end();
  response.statusCode = 206;
  response.setHeader('Content-Range', `bytes ${start}-${end}/${length}`);
  response.end(whole.subarray(start, end + 1));
}

/**
 * Serves a finished web build to this machine as a host would: files compressed, every other path
 * is the app. `localPorts` tells the app where the local services listen.
 */
export async function serveWeb({ folder, port = 0, localPorts }) {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const ports = localPorts
    ? `<script>talvoraLocalPorts=${JSON.stringify(localPorts)}</script>`
    : '';
  const html = page.replace('<head>', `<head>${ports}`);
  const packed = new Map();

  function answer(request, response) {
    const [address] = request.url.split('?');
    const path = decodeURIComponent(address);
    const file = join(folder, normalize(path));
    const isFile =
      file.startsWith(join(folder, sep)) &&
      path !== '/index.html' &&
      existsSync(file) &&
      statSync(file).isFile();
    const ending = isFile ? extname(file) : '.html';
    response.setHeader('Content-Type', types[ending] ?? 'application/octet-stream');
    response.setHeader('Cache-Control', isFile ? 'max-age=31536000, immutable' : 'no-cache');
    const read = () => (isFile ? readFileSync(file) : html);
    if (!compressed.has(ending)) return sendRange(response, read(), request.headers.range);
    if (!/\bgzip\b/.test(request.headers['accept-encoding'] ?? '')) return response.end(read());
    const key = isFile ? file : '';
    if (!packed.has(key)) packed.set(key, gzipSync(read()));
    response.setHeader('Content-Encoding', 'gzip').end(packed.get(key));
  }

  const server = createServer((request, response) => {
    try {
      answer(request, response);
    } catch (error) {
      const isUnreadable = error instanceof URIError;
      if (!isUnreadable) console.error(error);
      response
        .writeHead(isUnreadable ? 400 : 500, {
          'Content-Type': 'text/plain',
          'Cache-Control': 'no-store',
        })
        .end(isUnreadable ? 'The address is not readable.' : 'The file could not be read.');
    }
  });
  await new Promise((resolve, reject) =>
    server.once('error', reject).listen(port, '127.0.0.1', resolve),
  );
  return {
    port: server.address().port,
    stop: () => new Promise((resolve) => server.close(resolve).closeAllConnections()),
  };
}
