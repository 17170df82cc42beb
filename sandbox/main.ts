// The local exchange as a command:
//
//   tsx sandbox/main.ts --port 8080 --client dist/browser
//
// --port     of the client and the exchange; 8080 if not given
// --outside  port of the stand-ins for outside pages; the next one if not given
// --client   directory of the built browser client
// --host     0.0.0.0 lets phones in the same network reach it; else only this machine can
// --seed     another number gives other prices
// --speed    price moves a second, up to 300
//
// POST /control/<operation> makes it misbehave; GET /control lists the operations.
import { parseArgs } from 'node:util';
import { startSandbox } from './startSandbox';
import { EVERY_CODE } from './world/codes';
import { DEMO_EMAIL, DEMO_PASSWORD } from './world/users';

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '8080' },
    outside: { type: 'string' },
    client: { type: 'string', default: 'dist/browser' },
    host: { type: 'string' },
    seed: { type: 'string' },
    speed: { type: 'string' },
  },
});

const port = Number(values.port);
const optionalNumber = (text?: string) => (text === undefined ? undefined : Number(text));

startSandbox({
  port,
  outsidePort: Number(values.outside ?? (port && port + 1)),
  clientDir: values.client,
  host: values.host,
  seed: optionalNumber(values.seed),
  movesPerSecond: optionalNumber(values.speed),
}).then(
  (sandbox) => {
    console.log(`
  Client      ${sandbox.origin}
  Demo login  ${DEMO_EMAIL}
  Password    ${DEMO_PASSWORD}
  Any code    ${EVERY_CODE}
  Sent codes  ${sandbox.outsideOrigin}/messages
`);
    for (const signal of ['SIGINT', 'SIGTERM'] as const) {
      process.once(signal, () => sandbox.close().then(() => process.exit(0)));
    }
  },
  (error: Error) => {
    console.error(`The exchange could not start: ${error.message}`);
    process.exit(1);
  },
);
