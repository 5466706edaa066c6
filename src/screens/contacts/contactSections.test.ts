/*
 * Checks how people are grouped by the beginning of their first names and how a search finds them.
 * Both must treat Arabic and Persian forms of a letter alike.
 */
import type {ContactPerson} from '../../domain/contacts/contactBook';
import {searchPeople, toSections} from './contactSections';

const named = (firstName?: string, lastName?: string): ContactPerson => ({
  id: `${firstName} ${lastName}`,
  firstName,
  lastName,
  infoList: [],
});

test('people stand under what their names begin with, whatever keyboard typed it', () => {
  const people = [
    named('ياسر'),
    named('bob'),
    named('۱۱۰'),
    named('Bahar'),
    named('یلدا'),
    named(),
    named('هما'),
    named('110'),
  ];
  // Each row is a title followed by first names; `undefined` is the person without one. Bob stays
  // before Bahar because list order is kept.
  const shown = toSections(people).map(({title, data}) => [title, ...data.map(({firstName}) => firstName)]);
  expect(shown).toEqual([
    ['', '۱۱۰', undefined],
    ['1', '110'],
    ['b', 'bob', 'Bahar'],
    ['ه', 'هما'],
    ['ی', 'ياسر', 'یلدا'],
  ]);
});

test.each([
  ['', 4],
  ['ALI AM', 1],
  ['علي', 1],
  ['(', 0],
  ['shop 2', 1],
  ['0912', 1],
])('"%s" finds %i', (text, found) => {
  // The last person has no name and is found by the mobile number.
  const people = [named('Ali', 'Amini'), named('علی'), named('Shop ۲'), {...named(), mobileNumber: '0912'}];
  expect(searchPeople(people, text)).toHaveLength(found);
});
