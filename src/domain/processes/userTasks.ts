/*
 * Loads the tasks waiting for the customer in one request and reads the answer strictly enough to
 * fail when the list can't be read.
 */
import {requireAnswer} from '../../server/errors';
import {Services} from '../../server/Services';
import type {BpmsUserTask} from '../../server/services/bpms';
import {asSent, listOf, moment, record, reference, text, withDefault} from '../../util/readers';

/**
 * A task without a process definition gets an empty one, so callers can read its title without a
 * check.
 */
const readUserTasks = listOf(
  record<BpmsUserTask>(
    {
      id: asSent(text),
      processDefinition: withDefault(
        record<BpmsUserTask['processDefinition']>({}, {title: text, referenceNumber: reference}),
        {},
      ),
    },
    {title: text, creationDate: moment},
  ),
);

/** All steps of the bank's processes that wait for the customer. */
export const loadUserTasks = async (): Promise<BpmsUserTask[]> => {
  // One page is requested, starting at the first task; no further page follows.
  const {data} = await Services.userTasksAfterLogin({length: 1000, offset: 0});
  return requireAnswer(readUserTasks(data.userTasks));
};
