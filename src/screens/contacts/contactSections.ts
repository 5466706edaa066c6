import {nameOf, type ContactPerson} from '../../domain/contacts/contactBook';
import {fixPersianString} from '../../util/texts';
import {searchFor} from '../../util/search';

interface ContactSection {
  /** The letter or digit that the first names begin with; empty for all others. */
  title: string;
  data: readonly ContactPerson[];
}

const TITLES = ['', ...'0123456789abcdefghijklmnopqrstuvwxyz', ...'آابپتثجچحخدذرزژسشصضطظعغفقکگلمنوهی'];

const beginningOf = ({firstName = ''}: ContactPerson): string => {
  const first = fixPersianString(firstName.charAt(0).toLowerCase());
  return TITLES.includes(first) ? first : '';
};

/** Sections in alphabetical order; within a section, people keep the order of the list. */
export const toSections = (people: readonly ContactPerson[]): ContactSection[] => {
  const sections = new Map(TITLES.map(title => [title, [] as ContactPerson[]]));
  for (const person of people) sections.get(beginningOf(person))?.push(person);
  return [...sections].flatMap(([title, data]) => (data.length > 0 ? {title, data} : []));
};

/** Those whose name, as the list shows it, holds the text. */
export const searchPeople = (people: readonly ContactPerson[], text: string): readonly ContactPerson[] => {
  const isFound = searchFor(text);
  return people.filter(person => isFound(nameOf(person)));
};
