import {Hono} from 'hono';
import {bodyLimit} from 'hono/body-limit';
import {except} from 'hono/combine';
import {compress} from 'hono/compress';
import {cors} from 'hono/cors';
import {createMiddleware} from 'hono/factory';
import {HTTPException} from 'hono/http-exception';
import {getPath} from 'hono/utils/url';
import type {AppEnv, Backend} from './backend';
import {guard} from './http/access';
import {completeAddresses} from './http/completeAddresses';
import {failOnDemand} from './http/failures';
import {closingRoutes, writeOnce} from './http/idempotency';
import {isLoopbackOrigin} from './http/loopbackOnly';
import {refuse} from './http/refuse';
import {alertRoutes} from './routes/alerts';
import {attributeRoutes} from './routes/attributes';
import {balanceRoutes} from './routes/balance';
import {browserAppRoutes} from './routes/browserApp';
import {categoryRoutes} from './routes/categories';
import {codeRoutes} from './routes/codes';
import {companionRoutes} from './routes/companions';
import {contactRoutes} from './routes/contacts';
import {controlRoutes} from './routes/control';
import {debtRoutes} from './routes/debts';
import {employeeRoutes} from './routes/employees';
import {fileRoutes, UPLOAD_PATH} from './routes/files';
import {helpRoutes} from './routes/help';
import {homeRoutes} from './routes/home';
import {identityRoutes} from './routes/identity';
import {paymentRoutes} from './routes/payments';
import {pictureRoutes} from './routes/pictures';
import {productRoutes} from './routes/products';
import {receiptRoutes} from './routes/receipts';
import {reportRoutes} from './routes/reports';
import {serviceRoutes} from './routes/services';
import {statisticsRoutes} from './routes/statistics';
import {storeHourRoutes} from './routes/storeHours';
import {storeRoutes} from './routes/stores';
import {surveyRoutes} from './routes/surveys';
import {transactionRoutes} from './routes/transactions';
import {userRoutes} from './routes/users';
import {actionRoutes} from './wallet/actionRoutes';
import {walletControlRoutes} from './wallet/controlRoutes';
import {recordRoutes} from './wallet/recordRoutes';
import {payoutReportRoutes} from './wallet/reportRoutes';
import {viewRoutes} from './wallet/viewRoutes';
import {walletRoutes} from './wallet/walletRoutes';

// The first match answers, so fixed paths such as "/transactions/payment-types" come before "/transactions/:id".
const services = [
  controlRoutes,
  walletControlRoutes,
  closingRoutes,
  identityRoutes,
  codeRoutes,
  userRoutes,
  storeRoutes,
  storeHourRoutes,
  employeeRoutes,
  balanceRoutes,
  statisticsRoutes,
  debtRoutes,
  transactionRoutes,
  paymentRoutes,
  contactRoutes,
  categoryRoutes,
  attributeRoutes,
  productRoutes,
  fileRoutes,
  pictureRoutes,
  homeRoutes,
  surveyRoutes,
  alertRoutes,
  helpRoutes,
  walletRoutes,
  recordRoutes,
  actionRoutes,
  serviceRoutes,
  companionRoutes,
];

const GUARDED = ['/core/*', '/orchestrator/*', '/web-api/*', '/home-service/*'];

const limitBody = (megabytes: number) =>
  bodyLimit({
    maxSize: megabytes * 1024 * 1024,
    onError: () => {
      throw refuse(413, `The body is larger than ${megabytes} MB`);
    },
  });

/** What stands in a browser's cache is still there after signing out. */
const keepOutOfCaches = createMiddleware(async (c, next) => {
  await next();
  c.header('Cache-Control', 'no-store');
});

export function createApp(backend: Backend) {
  // Some clients join base and path with two slashes.
  const app = new Hono<AppEnv>({getPath: (request) => getPath(request).replace(/\/{2,}/g, '/')});

  app.use(async (c, next) => {
    c.set('backend', backend);
    await next();
  });
  app.use(cors({origin: (origin) => (isLoopbackOrigin(origin) ? origin : null), maxAge: 600}));
  app.use(compress({encoding: 'gzip', contentTypeFilter: /^application\/json/}));
  app.use(UPLOAD_PATH, limitBody(20));
  app.use(except(UPLOAD_PATH, limitBody(1)));
  app.use(failOnDemand);
  for (const path of GUARDED) app.use(path, keepOutOfCaches, completeAddresses, guard);
  // Documents and views take their time and change nothing, so no write has to wait for them.
  for (const routes of [receiptRoutes, reportRoutes, payoutReportRoutes, viewRoutes]) app.route('/', routes);
  app.use(writeOnce);

  for (const routes of services) app.route('/', routes);
  for (const path of GUARDED) app.all(path, (c) => c.json({message: 'There is no such address'}, 404));
  app.route('/', browserAppRoutes);

  app.onError((error, c) => {
    if (error instanceof HTTPException) {
      const {status, message, cause} = error;
      return c.json({message, error: message, ...(cause as object)}, status);
    }
    console.error(error);
    return c.json({message: 'Something broke in the back end'}, 500);
  });
  return app;
}
