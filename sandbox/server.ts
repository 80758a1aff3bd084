/*
 * Builds the HTTP server, hands one world to the faults and to every service, and then starts to
 * listen. Services throw to refuse a call, and the error handler here turns that into the reply.
 * The port may be picked by the system, so the world learns its own address only after listening
 * has begun. The caller gets that address, the world itself and a way to stop.
 */
import cors from '@fastify/cors';
import files from '@fastify/static';
import Fastify from 'fastify';
import { Server } from 'socket.io';
import { faults } from './control/faults.ts';
import { reachedAt } from './reachedAt.ts';
import { services } from './services.ts';
import { createWorld } from './world.ts';

/** Plays the remote services; with `site`, also serves an exported web app from the same address. */
export async function startSandbox(options: { port?: number; host?: string; site?: string } = {}) {
  const app = Fastify({ forceCloseConnections: true, bodyLimit: 20_000_000 });
  await app.register(cors, {
    origin: true,
    credentials: true,
    maxAge: 600,
    methods: ['GET', 'HEAD', 'POST', 'PUT', 'PATCH', 'DELETE'],
  });
  // The app names a JSON body also where it sends none.
  app.addContentTypeParser('application/json', { parseAs: 'string' }, (_request, body, done) => {
    // An empty body becomes an empty object, so handlers can take fields from it without a check.
    try {
      done(null, body ? JSON.parse(String(body)) : {});
    } catch {
      done(Object.assign(new Error('The body is not JSON'), { statusCode: 400 }));
    }
  });
  // A `Refusal` brings its own status and code. Any other error without them becomes a 500 with
  // the code "ERROR", and only statuses from 500 up are logged.
  app.setErrorHandler((error: Error & { statusCode?: number; code?: string | number }, _request, reply) => {
    const status = error.statusCode ?? 500;
    if (status >= 500) console.error(error);
    return reply.code(status).send({ status, code: error.code ?? 'ERROR', message: error.message });
  });

  const sockets = new Server(app.server, { path: '/v4/socket.io', cors: { origin: true, credentials: true } });
  const world = createWorld();
  faults(app, world);
  for (const service of services) service(app, world, sockets);

  // Only a GET that accepts HTML falls back to the index page, so the web app can open its own
  // routes, while a mistaken service call still gets a JSON 404.
  if (options.site) {
    await app.register(files, { root: options.site });
    app.setNotFoundHandler((request, reply) =>
      request.method === 'GET' && request.headers.accept?.includes('text/html')
        ? reply.sendFile('index.html')
        : reply.code(404).send({ status: 404, code: 'NOT_FOUND', message: `Nothing answers at ${request.url}` }),
    );
  }
  // Port 0 lets the system choose a free one.
  const url = await app.listen({ port: options.port ?? 0, host: options.host ?? '127.0.0.1' });
  world.origin = `http://${reachedAt(options.host)}:${new URL(url).port}`;
  return {
    url: world.origin,
    world,
    // Connections are dropped first, so that closing does not wait for those still open.
    stop: async () => {
      app.server.closeAllConnections();
      await sockets.close();
      await app.close();
    },
  };
}

// Runs only when started directly; importing the module, as the tests do, starts nothing.
if (import.meta.main) {
  const { url, stop } = await startSandbox({
    port: Number(process.env.SANDBOX_PORT ?? 4000),
    host: process.env.SANDBOX_HOST || undefined,
  });
  console.log(`Sandbox services: ${url}`);
  // Each handler works once, so a second signal of the same kind ends the process at once if
  // stopping hangs.
  for (const signal of ['SIGINT', 'SIGTERM'] as const)
    process.once(signal, () => void stop().then(() => process.exit(0)));
}
