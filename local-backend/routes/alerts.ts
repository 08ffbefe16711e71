import {Hono} from 'hono';
import {z} from 'zod';
import type {AppEnv} from '../backend';
import {listStores} from '../books/stores';
import {getMember, getUser} from '../http/access';
import {refuse} from '../http/refuse';
import {readQuery} from '../http/requests';

interface AlertRow {
  opened: number;
  createdAt: number;
}

export const alertRoutes = new Hono<AppEnv>()
  .get('/orchestrator/notifications/alerts/user/:userId', (c) => {
    const {id: userId} = getUser(c, c.req.param('userId'));
    const {storeId} = getMember(c, readQuery(c, z.object({storeId: z.string()})).storeId);
    const alerts = c.var.backend.db.all<AlertRow>(
      `SELECT id, alertTypeId, alertTitle, body, data, event, opened, createdAt FROM alerts
       WHERE userId = :userId AND storeId = :storeId ORDER BY createdAt DESC, alertTypeId LIMIT 100`,
      {userId, storeId},
    );
    return c.json(
      alerts.map(({opened, createdAt, ...alert}) => ({
        ...alert,
        opened: Boolean(opened),
        createdAt: new Date(createdAt).toISOString(),
      })),
    );
  })

  .get('/orchestrator/notifications/alerts/unopened/:userId', (c) => {
    const {db} = c.var.backend;
    const {id: userId} = getUser(c, c.req.param('userId'));
    const unopened = new Set(
      db
        .all<{storeId: string}>('SELECT DISTINCT storeId FROM alerts WHERE userId = :userId AND opened = 0', {userId})
        .map(({storeId}) => storeId),
    );
    return c.json(listStores(db, userId).map(({id}) => ({storeId: id, hasUnopenedAlerts: unopened.has(id)})));
  })

  .put('/orchestrator/notifications/alerts/open/:id', (c) => {
    const {db} = c.var.backend;
    const {id: userId} = getUser(c);
    const alert = db.get<{id: string}>('SELECT id FROM alerts WHERE id = :id AND userId = :userId', {
      id: c.req.param('id'),
      userId,
    });
    if (!alert) throw refuse(404, 'There is no such alert');
    db.update('alerts', alert.id, {opened: true});
    return c.json({});
  });
