// Pins the fields of all messages and the slots of all table records as they are declared now.
import { ensurePackages } from './lib/packages.mjs';
import { bin } from './lib/run.mjs';

await ensurePackages();
const tests = ['src/protocol/catalogue.test.ts', 'src/config/schema/schema.test.ts'];
const { code } = await bin('vitest', ['run', '--testNamePattern=pinned', ...tests], { env: { RENEW_PINS: 'yes' } });
process.exit(code);
