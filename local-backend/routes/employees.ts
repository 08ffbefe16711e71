import {Hono} from 'hono';
import {randomUUID} from 'node:crypto';
import {z} from 'zod';
import {isManager, ROLE} from '@/modules/core/tables/roles';
import type {StoreEmployee} from '@/modules/Employees/types';
import type {AppEnv} from '../backend';
import {defaultPermissions} from '../books/rolePermissions';
import {getMember, type AppContext, type Member} from '../http/access';
import {mergeChanges, wasSchema} from '../http/mergeChanges';
import {refuse} from '../http/refuse';
import {readBody, readQuery, type FieldsOf} from '../http/requests';

const ACTIVE = 2;
const WAITING = 1;

const employeeSchema = z.object({
  name: z.string().trim().min(1),
  phone: z.string().regex(/^\+\d{8,15}$/),
  phoneCode: z.string().optional(),
  numberPhone: z.string().optional(),
  // 7 delivers; there is only one owner.
  role: z.number().int().min(ROLE.ADMIN).max(7),
  permissions: z.array(z.string()).optional(),
  tipPercentage: z.number().min(0).max(1).optional(),
} satisfies FieldsOf<StoreEmployee, 'id' | 'userId' | 'status' | 'enabled' | 'roleLabel' | 'statusLabel'>);

interface EmployeeRow {
  id: string;
  storeId: string;
  userId: string | null;
  role: number;
  permissions: string;
  enabled: number;
}

const columns = `id, storeId, userId, name, phone, phoneCode, numberPhone, role, permissions, tipPercentage, enabled`;

const describeEmployee = ({permissions, enabled, storeId, ...employee}: EmployeeRow) => ({
  ...employee,
  permissions: JSON.parse(permissions) as string[],
  status: employee.userId ? ACTIVE : WAITING,
});

/** Only owner and administrators choose who works in a store. */
function getManager(c: AppContext) {
  const member = getMember(c, c.req.param('storeId')!);
  if (!isManager(member.role)) throw refuse(403, 'Only a manager may do this');
  return member;
}

function findEmployee(c: AppContext, storeId: string, id: string) {
  const employee = c.var.backend.db.get<EmployeeRow>(
    `SELECT ${columns} FROM employees WHERE id = :id AND storeId = :storeId AND deletedAt IS NULL`,
    {id, storeId},
  );
  if (!employee) throw refuse(404, 'There is no such employee');
  return employee;
}

/** Neither the owner nor the caller: nobody takes a store over or locks themselves out. */
function getManagedEmployee(c: AppContext, id: string) {
  const manager = getManager(c);
  const employee = findEmployee(c, manager.storeId, id);
  if (employee.role === ROLE.OWNER || employee.userId === manager.userId) {
    throw refuse(403, 'This employee cannot be changed');
  }
  return {manager, employee};
}

/** Nobody passes on a right that they lack; what somebody has already may stay. */
const grant = (wanted: string[], manager: Member, held: string[] = []) =>
  wanted.filter((right) => manager.permissions.includes(right) || held.includes(right));

export const employeeRoutes = new Hono<AppEnv>()
  .get('/core/employees/get-employees/:storeId', (c) => {
    const {storeId} = getMember(c, c.req.param('storeId'));
    const {onlyEmployees} = readQuery(c, z.object({onlyEmployees: z.stringbool().optional()}));
    const employees = c.var.backend.db.all<EmployeeRow & {hasLeft: number}>(
      `SELECT ${columns}, deletedAt IS NOT NULL AS hasLeft FROM employees
       WHERE storeId = :storeId AND (deletedAt IS NULL OR (:withFormer AND userId IS NOT NULL))
         AND (NOT :onlyEmployees OR role <> ${ROLE.OWNER})
       ORDER BY hasLeft, createdAt, name`,
      // What they have recorded stays, and is shown with their names.
      {storeId, onlyEmployees: onlyEmployees ?? false, withFormer: onlyEmployees === false},
    );
    return c.json(
      employees.map(({hasLeft, ...employee}) => ({
        employee: describeEmployee(employee),
        enabled: Boolean(employee.enabled) && !hasLeft,
      })),
    );
  })

  .post('/core/employees/create-employee/:storeId', async (c) => {
    const {db} = c.var.backend;
    const employee = await readBody(c, employeeSchema);
    const manager = getManager(c);
    const {storeId} = manager;
    const {phone, role} = employee;
    const permissions = grant(employee.permissions ?? defaultPermissions(role), manager);
    const samePhone = 'SELECT id FROM employees WHERE storeId = :storeId AND phone = :phone AND deletedAt IS NULL';
    if (db.get(samePhone, {storeId, phone})) throw refuse(409, 'Somebody with this phone works here already');

    const user = db.get<{id: string}>(
      'SELECT users.id FROM users JOIN accounts USING (uid) WHERE accounts.phoneNumber = :phone',
      {phone},
    );
    const id = randomUUID();
    db.insert('employees', {id, storeId, userId: user?.id, ...employee, permissions, createdAt: Date.now()});
    return c.json(describeEmployee(findEmployee(c, storeId, id)), 201);
  })

  .post('/core/employees/update-employee/:storeId', async (c) => {
    // The phone is who they are: another one is another employee.
    const {id, was, ...body} = await readBody(
      c,
      employeeSchema.omit({phone: true, phoneCode: true, numberPhone: true}).extend({id: z.string(), was: wasSchema}),
    );
    const {manager, employee} = getManagedEmployee(c, id);
    const stored = {...employee, permissions: JSON.parse(employee.permissions)};
    const changes = mergeChanges(stored, body, was, {lists: {permissions: (right) => right}});
    const permissions = changes.permissions && grant(changes.permissions, manager, JSON.parse(employee.permissions));
    c.var.backend.db.update('employees', id, {...changes, permissions});
    return c.json(describeEmployee(findEmployee(c, manager.storeId, id)));
  })

  .post('/core/employees/delete-employee/:storeId', async (c) => {
    const {id} = getManagedEmployee(c, (await readBody(c, z.object({id: z.string()}))).id).employee;
    c.var.backend.db.update('employees', id, {deletedAt: Date.now()});
    return c.json({id});
  });
