/*
 * Checks which menus and components the customer may see, and which permissions count as held,
 * before and after login. The cases don't replace the session or the store: they fill
 * `GlobalStore`, and the functions under test read from it at the moment they are called. So the
 * store has to be filled before the question is asked, and emptied between tests.
 */
import {GlobalStore} from '../../store/GlobalStore';
import {ComponentNames} from './ComponentNames';
import {PermissionUtils} from './PermissionUtils';

const {menuCanBeDisplayed, componentCanBeDisplayed, userHasPermissions} = PermissionUtils;

const beforeLogin = (...permissions: string[]) => GlobalStore.set({key: 'permissions', value: permissions});
/**
 * The earlier list stays filled after login, so a check that still read it would wrongly show
 * `BranchListScreen` to a customer whose private list is empty.
 */
const afterLogin = (...permissions: string[]) =>
  GlobalStore.multiSet([
    {key: 'loginParams', value: {username: 'sara'}},
    {key: 'permissions', value: ['topupMobile', 'getBranchList']},
    {key: 'private_permissions', value: permissions},
  ]);

beforeEach(() => GlobalStore.reset());

/**
 * Four of the five permissions that `BpmsScreen` needs. Its row has the check type "and", so the
 * menu stays hidden until a case adds the fifth.
 */
const FORMS = ['getProcessTaskParameters', 'performTask', 'getUserTasks', 'startProcessInstance'];

// "constructor" is inherited by every plain object. Without the own-key check, the lookup would
// find a function, both of its permission lists would default to empty, and the menu would be
// shown.
test.each<[string, () => void, string, boolean]>([
  ['nothing is needed before login', () => {}, 'DepositManagement', true],
  ['nothing is loaded yet', () => {}, 'TopUpInputScreen', false],
  ['the code is granted before login', () => beforeLogin('topupMobile'), 'TopUpInputScreen', true],
  ['the code is for after login', () => beforeLogin('topupMobileByDeposit'), 'TopUpInputScreen', false],
  ['one of two is enough', () => afterLogin('topupMobileByDeposit'), 'TopUpInputScreen', true],
  ['only the earlier list grants it', () => afterLogin(), 'BranchListScreen', false],
  ['one of all is missing', () => afterLogin(...FORMS), 'BpmsScreen', false],
  ['all are there', () => afterLogin(...FORMS, 'getProcessStartTaskParameters'), 'BpmsScreen', true],
  ['the server names an unknown menu', () => afterLogin(), 'constructor', false],
])('a menu, when %s', (_, prepare, menu, expected) => {
  prepare();
  expect(menuCanBeDisplayed(menu)).toBe(expected);
});

test('a component asks for the permissions of its row', () => {
  // Nothing is granted yet, so this holds only because the row needs no permission before login.
  expect(componentCanBeDisplayed(ComponentNames.smsActivation)).toBe(true);
  afterLogin('getMessagingSubscriptionInfo');
  expect(componentCanBeDisplayed(ComponentNames.smsActivation)).toBe(true);
  expect(componentCanBeDisplayed(ComponentNames.rtgsReport)).toBe(false);
});

test('a list of permissions is asked for as a whole', () => {
  beforeLogin('getUserLayout');
  // An empty list asks for nothing, so it is granted whatever the store holds.
  expect(userHasPermissions([])).toBe(true);
  expect(userHasPermissions(['getUserLayout'])).toBe(true);
  expect(userHasPermissions(['getUserLayout', 'updateUserLayout'])).toBe(false);
});
