import {publish, subscribe} from './topics';

test('hands each topic to those who listen at that moment, once for each', () => {
  const heard: unknown[] = [];
  publish(['KARTABL_BADGE'], 1);
  const both = subscribe(['KARTABL_BADGE', 'otpAddItem'], message => heard.push(message));
  publish(['KARTABL_BADGE', 'otpAddItem']);
  both.unsubscribe();
  publish(['KARTABL_BADGE'], 2);
  expect(heard).toEqual([
    {topic: 'KARTABL_BADGE', data: undefined},
    {topic: 'otpAddItem', data: undefined},
  ]);
});

test('does not call a subscriber that an earlier one has just ended', () => {
  const heard: string[] = [];
  const first = subscribe(['otpAddItem'], () => second.unsubscribe());
  const second = subscribe(['otpAddItem'], () => heard.push('second'));
  publish(['otpAddItem']);
  first.unsubscribe();
  expect(heard).toEqual([]);
});
