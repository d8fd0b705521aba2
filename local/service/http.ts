/*
 * Joins Node's HTTP server to a service written in terms of the web's Request and Response. Each
 * message passes the host check, becomes a Request, and its Response is copied back. An error that
 * reaches this level is logged and answered with a plain 500, so one failed request does not end
 * the process.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { Readable } from 'node:stream';

/** A page on the web can have its own host name lead to this machine, and would then read what the service answers. */
const OWN_HOST = /^(localhost|[\d.]+)(:\d+)?$/;
const MISDIRECTED = 421;

function toRequest(message: IncomingMessage) {
  const { method = 'GET', url, headers } = message;
  // Request throws if a GET or HEAD is given a body; a streamed body in turn needs duplex "half".
  const hasBody = method !== 'GET' && method !== 'HEAD';
  return new Request(`http://${headers.host}${url}`, {
    method: method === 'HEAD' ? 'GET' : method,
    headers: headers as Record<string, string>,
    ...(hasBody && { body: Readable.toWeb(message) as ReadableStream, duplex: 'half' }),
  });
}

async function send(answer: Response, reply: ServerResponse) {
  reply.statusCode = answer.status;
  reply.setHeaders(answer.headers);
  // The whole body is read into memory first, so an endless response would never be sent.
  reply.end(new Uint8Array(await answer.arrayBuffer()));
}

/** Listens on this machine only; another program's port is no reason to give up. */
export async function listen(port: number, answer: (request: Request) => Promise<Response>) {
  const server = createServer(async (message, reply) => {
    if (!OWN_HOST.test(message.headers.host ?? '')) {
      reply.writeHead(MISDIRECTED).end('Please open this as "localhost"');
      return;
    }
    try {
      await send(await answer(toRequest(message)), reply);
    } catch (error) {
      console.error(error);
      reply.writeHead(500, { 'content-type': 'application/json' }).end('{"error":"The service failed"}');
    }
  });
  const open = (wanted: number) =>
    new Promise<void>((resolve, reject) => {
      server.once('error', reject).listen(wanted, '127.0.0.1', resolve);
    });
  // A taken port leads to a second try with port 0, for which the system picks a free one. The
  // address is therefore read from the server afterwards, not from the port asked for.
  await open(port).catch((error: NodeJS.ErrnoException) => {
    if (error.code !== 'EADDRINUSE') throw error;
    return open(0);
  });
  return {
    url: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    async close() {
      // Connections that are kept alive or still waiting for an answer would hold up the callback
      // of close.
      server.closeAllConnections();
      await new Promise((resolve) => server.close(resolve));
    },
  };
}
