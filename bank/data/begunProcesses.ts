import type {Customers} from '../customers';
import type {Runs} from '../processes/Runs';

const HOUR = 3_600_000;

/** Processes that customers have begun before the sandbox starts. */
export const beginProcesses = (runs: Runs, customers: Customers, now = Date.now()): void => {
  const sara = customers.find('sara');
  if (!sara) return;
  runs.remember(sara, 'marriageLoan', 1, now - 48 * HOUR);
  runs.remember(sara, 'replaceCard', 0, now - 5 * HOUR);
};
