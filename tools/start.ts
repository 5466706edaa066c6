/*
 * Builds or serves the web app, starts the sandbox bank, and puts a web host in front of both, all
 * for one build. The order matters: the host needs the app's place and the bank's address before
 * it can start. The printed text takes its addresses from the running servers, since either may
 * have ended up on a later port than the one asked for.
 */
import {demoCustomers} from '../bank/customers';
import {DEMO_CARDS, DEMO_SECOND_PASSWORD} from '../bank/data/customers/DemoCustomer';
import {demoBills} from '../bank/data/demoBills';
import {demoNote} from '../bank/data/note';
import {isOwnBank} from '../bank/data/ownBanks';
import {startBank} from '../bank/server';
import {startDevServer} from './devServer';
import {buildNames, exportApp, requireBuild} from './exportApp';
import {startWebHost} from './webHost';

const PORT = Number(process.env.PORT ?? 8080);
/** The README names it: whoever tries the app on a phone types it. */
const BANK_PORT = 8090;

/** Starts a server on this port or, where another program has it, on the next free one. */
const startOnFreePort = async <Server>(
  port: number,
  start: (port: number) => Promise<Server>,
): Promise<Server> => {
  try {
    // Without await, a rejected start would leave this function before the catch could see it.
    return await start(port);
  } catch (error) {
    if ((error as {code?: string}).code !== 'EADDRINUSE') throw error;
    console.log(`Port ${port} is in use: trying ${port + 1}.`);
    // With 8090 and 8091 taken, the third call starts on 8092. The callback must therefore use the
    // port it is handed, not the constant.
    return startOnFreePort(port + 1, start);
  }
};

const main = async () => {
  const args = process.argv.slice(2);
  const isDev = args.includes('--dev');
  // The flag may stand before or after the build name; of several names, the first counts.
  const build = args.find(arg => arg !== '--dev') ?? 'narvan';
  requireBuild(build);
  // Checked before the build begins, so a name without bank codes fails at once.
  if (!isOwnBank(build))
    throw new Error(`The sandbox bank has no codes for "${build}": see bank/data/ownBanks.ts.`);
  console.log(`Building ${build} …`);
  const app = isDev ? await startDevServer(build) : await exportApp({build, platform: 'web'});
  const bank = await startOnFreePort(BANK_PORT, port =>
    startBank({note: demoNote, build, onMisfit: console.warn, port}),
  );
  const host = await startOnFreePort(PORT, port => startWebHost({app, bankAddress: bank.address, port}));
  console.log(`
  The app:          ${host.address}
  The sandbox bank: ${bank.address}

  Log in as:
${demoCustomers.map(({username, password, about}) => `    ${username} / ${password}  (${about})`).join('\n')}

  Pay from a deposit with the second password ${DEMO_SECOND_PASSWORD}, from a card with ${DEMO_CARDS.pin} and CVV2 ${DEMO_CARDS.cvv2}.
  Bills to try, each with its bill id and payment id:
${demoBills.map(({about, billId, payId}) => `    ${billId} / ${payId}  (${about})`).join('\n')}

  The bank's SMS messages: ${bank.address}/sandbox/messages
  Digital cheques in every state: ${bank.address}/sandbox/digitalCheques
  The next code of bamdad's device: ${bank.address}/sandbox/otpToken/bamdad

  ${isDev ? 'A change in src shows as soon as its file is saved; the bank keeps its memory. After a change in bank, start again.' : 'After a change, start it again; npm run dev shows each change at once.'}
  Other builds: npm ${isDev ? 'run dev' : 'start'} -- ${buildNames()
    .filter(name => name !== build)
    .join(' | ')}
  Ctrl+C stops everything.
`);
};

// The exit has to be explicit: if the host fails to start, the bank is already listening and would
// keep the process alive.
main().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});
