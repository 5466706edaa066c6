/*
 * Pins down how readServices fills gaps and drops entries.
 */
import {readServices} from './readServices';

// The entry {title: 'x'} has no id, so it is dropped while its neighbour stays; a title that is an
// object reads as ''.
test('a service that asks for nothing has no inputs, and one that can’t be named to the bank takes no other with it', () => {
  const charity = {id: 1, title: 'خیریه', foreignTitle: 'Charity'};
  const answer = {payments: [charity, {title: 'x'}], serviceGroups: [{payments: [charity], title: {}}]};
  const service = {...charity, inputParameters: []};
  expect(readServices(answer)).toEqual({
    payments: [service],
    serviceGroups: [{payments: [service], title: '', foreignTitle: ''}],
  });
});

// A maxValueLength of 0 doesn't come through as a limit.
test('a field that may hold nothing at all has no limit', () => {
  const input = {id: 'number', title: 'شماره', foreignTitle: 'Number'};
  const answer = {payments: [{id: 1, inputParameters: [{...input, maxValueLength: 0}]}]};
  expect(readServices(answer)?.payments[0]?.inputParameters).toEqual([input]);
});
