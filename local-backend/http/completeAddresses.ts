import {createMiddleware} from 'hono/factory';

/** The demo's pictures are stored without the part of their address that depends on who asks, and for which port. */
export const completeAddresses = createMiddleware(async (c, next) => {
  await next();
  if (!c.res.headers.get('Content-Type')?.startsWith('application/json')) return;
  const text = await c.res.text();
  const {origin} = new URL(c.req.url);
  c.res = new Response(text.replaceAll('"/pictures/', `"${origin}/pictures/`), c.res);
});
