/*
 * Tests how the files and password marks of a step are kept while the customer goes forward and
 * back through a process. `step` builds a form, `send` turns it into what the customer leaves
 * behind there, and `fileIn` reads what a trail gives back for the step in view. `goOn` and
 * `goBack` return a new trail and leave the given one as it was, so a test can continue several
 * times from the same trail. The last table checks on its own which passwords have to be typed
 * again.
 */
import type {BpmsInput} from '../../components/inputs/formField/contract';
import type {BpmsParameter} from '../../server/services/bpmsForms';
import {readForm} from './stepForm';
import {
  begin,
  goBack,
  goOn,
  isNeededAgain,
  lacksFiles,
  paperFor,
  takePapers,
  type Papers,
  type Trail,
} from './papers';

/**
 * All four end up in the name by which `papers.ts` tells steps apart, so a change to any of them
 * makes another step.
 */
interface Words {
  whose?: string;
  group?: string;
  amount?: number;
  paper?: string;
}

/**
 * The id of the file stays 'file' whatever `paper` says, because that sets only the title. Papers
 * are stored by id and kind, so those of one guarantor would fit the field of the next: only the
 * name of the step keeps them apart.
 */
const step = (title: string, {whose = '', group = '', amount = 5, paper = 'Identity card'}: Words) =>
  readForm({
    title,
    groupedParameters: [
      {
        name: group,
        parameters: [
          {id: 'whose', title: 'For', type: 'CONSTANT', value: {valueType: 'DESCRIPTION', values: whose}},
          {id: 'amount', title: 'Amount', type: 'CONSTANT', value: {valueType: 'AMOUNT', values: amount}},
          {id: 'file', title: paper, value: {valueType: 'FILE'}},
          {id: 'code', title: 'Password', value: {valueType: 'PASSWORD'}},
        ],
      },
    ],
  });

const controlOf = ({id}: BpmsParameter, value: string) =>
  ({getValue: () => ({id, value})}) as unknown as BpmsInput;
/**
 * Gives the same value to the password field too. `takePapers` keeps just an empty mark of that
 * one.
 */
const send = (form: ReturnType<typeof step>, value: string): Papers =>
  takePapers(form, parameter => controlOf(parameter, value));

/**
 * Constants have no paper and a password has '', so the filter leaves the file alone: undefined,
 * undefined, "Ali's card", '' becomes ["Ali's card"].
 */
const fileIn = (form: ReturnType<typeof step>, {here}: Trail) =>
  form.groups[0]!.parameters.map(parameter => paperFor(parameter, here.papers)?.value).filter(Boolean);

test('each step of a process gets its own papers again, and no other step does', () => {
  const ali = step('Guarantor', {whose: 'Ali'});
  const sara = step('Guarantor', {whose: 'Sara'});
  const terms = step('Terms', {});
  const toSara = goOn(begin(ali), send(ali, "Ali's card"), sara);
  expect(fileIn(sara, toSara)).toEqual([]);
  const toTerms = goOn(toSara, send(sara, "Sara's card"), terms);

  // Leaving the terms with no papers doesn't touch what was stored for Sara when her step was
  // left.
  const backAtSara = goBack(toTerms, {}, sara);
  expect(fileIn(sara, backAtSara)).toEqual(["Sara's card"]);
  const backAtAli = goBack(backAtSara, send(sara, "Sara's new card"), ali);
  expect(fileIn(ali, backAtAli)).toEqual(["Ali's card"]);

  // Each call starts from `backAtAli`, where Sara's step lies ahead with her new card. Only the
  // first form says exactly the same as that step; each of the others differs in one thing and
  // begins empty.
  const goOnTo = (next: ReturnType<typeof step>) => fileIn(next, goOn(backAtAli, send(ali, 'New'), next));
  expect(goOnTo(step('Guarantor', {whose: 'Sara'}))).toEqual(["Sara's new card"]);
  expect(goOnTo(step('Guarantor', {whose: 'Sara', amount: 7}))).toEqual([]);
  expect(goOnTo(step('Guarantor', {whose: 'Reza'}))).toEqual([]);
  expect(goOnTo(step('Guarantor', {whose: 'Sara', group: 'His brother'}))).toEqual([]);
  expect(goOnTo(step('Witness', {whose: 'Sara'}))).toEqual([]);
  expect(goOnTo(step('Guarantor', {whose: 'Sara', paper: 'Payslip'}))).toEqual([]);

  // Reza's step is new, so nothing is taken from the steps ahead, and Sara's is still found after
  // his.
  const added = goOn(backAtAli, send(ali, 'New'), step('Guarantor', {whose: 'Reza'}));
  expect(fileIn(sara, goOn(added, {}, sara))).toEqual(["Sara's new card"]);
});

test('whoever replaces a guarantor is told once to attach the files again', () => {
  const [names, ali, reza, sara] = ['', 'Ali', 'Reza', 'Sara'].map(whose => step('Guarantor', {whose}));
  const isTold = (form: typeof ali, trail: Trail) => lacksFiles(form!, trail);
  const toAli = goOn(begin(names!), {}, ali!);
  expect(isTold(ali, toAli)).toBe(false);
  const back = goBack(toAli, send(ali!, "Ali's card"), names!);

  // Ali's step lies ahead with a card and no step behind has replaced it, so it becomes the former
  // step of Reza's. Reza's has no file yet: the customer is told.
  const toReza = goOn(back, {}, reza!);
  expect([fileIn(reza!, toReza), isTold(reza, toReza)]).toEqual([[], true]);
  // Ali's step is still ahead, but Reza's, now behind, already counts as its replacement. Sara's
  // therefore gets no former step, and the message isn't repeated.
  const toSara = goOn(toReza, send(reza!, "Reza's card"), sara!);
  expect(isTold(sara, toSara)).toBe(false);
  const backAtReza = goBack(toSara, {}, reza!);
  expect([fileIn(reza!, backAtReza), isTold(reza, backAtReza)]).toEqual([["Reza's card"], false]);

  // Ahead now lie Reza, Sara and Ali, in this order.
  const backAtNames = goBack(backAtReza, send(reza!, "Reza's card"), names!);
  const toAliAgain = goOn(backAtNames, {}, ali!);
  expect([fileIn(ali!, toAliAgain), isTold(ali, toAliAgain)]).toEqual([["Ali's card"], false]);
  // Now he stands before the other.
  const toRezaAgain = goOn(toAliAgain, send(ali!, "Ali's card"), reza!);
  expect([fileIn(reza!, toRezaAgain), isTold(reza, toRezaAgain)]).toEqual([["Reza's card"], false]);

  // Only the title of the file differs from the default. No step ahead has this name, but Reza's
  // has a file for the same field, so it counts as replaced.
  const renamed = step('Guarantor', {paper: "Hassan's identity card"});
  expect(isTold(renamed, goOn(backAtNames, {}, renamed))).toBe(true);
});

/**
 * `payslipCode` comes right after a file and belongs to it. `pin` comes after a text field, so it
 * is never needed again, although it is given each time.
 */
const twoFiles = readForm({
  groupedParameters: [
    {
      name: '',
      parameters: [
        {id: 'payslip', value: {valueType: 'FILE'}},
        {id: 'payslipCode', value: {valueType: 'PASSWORD'}},
        {id: 'lease', value: {valueType: 'FILE'}},
        {id: 'note', value: {valueType: 'STRING'}},
        {id: 'pin', value: {valueType: 'PASSWORD'}},
      ],
    },
  ],
});
const answersOf =
  (given: Record<string, string>) =>
  ({id}: BpmsParameter) =>
    ({getValue: () => ({id, value: given[id] ?? ''})}) as unknown as BpmsInput;

// In the first row the kept 'locked.pdf' equals the present one and a password was given for it.
// In the second the file differs, and in the third no mark was kept.
test.each([
  ['the same file', 'locked.pdf', 'secret', ['payslipCode']],
  ['another file', 'open.pdf', 'secret', []],
  ['the same file, which had none', 'locked.pdf', '', []],
])('whoever returns and sends %s has to type these passwords again', (_, payslip, payslipCode, expected) => {
  const papers = takePapers(
    twoFiles,
    answersOf({payslip: 'locked.pdf', payslipCode, lease: 'lease.pdf', pin: 'secret'}),
  );
  expect(JSON.stringify(papers)).not.toContain('secret');
  // The passwords are left out here, as their fields are empty when the customer returns.
  const now = answersOf({payslip, lease: 'lease.pdf'});
  const needed = twoFiles.groups[0]!.parameters.filter(parameter =>
    isNeededAgain(parameter, twoFiles, now, papers),
  );
  expect(needed.map(({id}) => id)).toEqual(expected);
});
