/*
 * Starts the platform from the command line. The options are read and checked before anything is
 * started, and an error from either step ends in one place, which prints a single explanation and
 * exits with code 1.
 */
import { parseArgs } from 'node:util';
import { type PlatformOptions, startPlatform } from './startPlatform';

const USAGE = 'Options: --port <number> --app <folder> --scale <number> --scenario <name>';

function readOptions(): PlatformOptions {
  // `||` makes an empty PORT fall back to 8080 as well. Parsing is strict, so an unknown option
  // throws.
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: process.env.PORT || '8080' },
      app: { type: 'string' },
      scale: { type: 'string', default: '1' },
      scenario: { type: 'string' },
    },
  });
  const [port, scale] = [Number(values.port), Number(values.scale)];
  if (!Number.isInteger(port) || port < 0 || port > 65535) {
    throw new Error(`"${values.port}" is no port. ${USAGE}`);
  }
  if (!Number.isInteger(scale) || scale < 1 || scale > 20) {
    throw new Error(`"${values.scale}" is no scale from 1 to 20. ${USAGE}`);
  }
  return { ...values, port, scale, scenario: values.scenario as PlatformOptions['scenario'] };
}

function explain(error: NodeJS.ErrnoException, port?: number): string {
  if (error.code === 'EADDRINUSE') return `Port ${port} is taken. Choose another: PORT=8081.`;
  if (error.code === 'EACCES') return `Port ${port} is not allowed here. Choose one above 1023.`;
  // Keeps the first sentence only: a message that begins "Unknown option '--colour'. To…" is cut
  // at the first full stop.
  if (error.code?.startsWith('ERR_PARSE_ARGS')) return `${error.message.split('.')[0]}. ${USAGE}`;
  return error.message;
}

async function main() {
  // Stands outside the `try` so that the `catch` can name the port. It stays undefined when the
  // options themselves were wrong.
  let port: number | undefined;
  try {
    const options = readOptions();
    port = options.port;
    const { address } = await startPlatform(options);
    console.log(`${options.app ? 'The app' : 'The platform'} is running at ${address}`);
    console.log(`Sign in as anna@example.com: her mail arrives at ${address}/_test/mailbox,`);
    console.log('or take her ticket number, 1002003004.');
  } catch (error) {
    console.error(explain(error as NodeJS.ErrnoException, port));
    process.exit(1);
  }
}

main();
