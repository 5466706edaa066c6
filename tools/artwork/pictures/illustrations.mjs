// The illustrations of empty lists, dialogs, errors, the update prompt and the sign-up steps.
import {
  added,
  at,
  badge,
  bell,
  bill,
  bin,
  card,
  colours,
  contactBook,
  document,
  emptyStar,
  envelope,
  field,
  hidden,
  person,
  phone,
  receipt,
  removed,
  safe,
  scene,
  sign,
  star,
  transfer,
  tray,
} from './parts.mjs';

const list = (name, ...parts) => ({
  file: `emptyLists/${name}`,
  width: 160,
  height: 130,
  svg: scene(160, 130, ...parts),
});
const dialog = (name, ...parts) => ({
  file: `modalImages/${name}`,
  width: 120,
  height: 120,
  svg: scene(120, 120, ...parts),
});
const step = (number, ...parts) => ({
  file: `signup/step${number}`,
  width: 160,
  height: 130,
  svg: scene(160, 130, ...parts),
});

export const illustrations = [
  list('transfer-favourite-list-empty', at(80, 78, transfer), at(80, 40, star, {scale: 1.3})),
  list('bill-favourite-list-empty', at(80, 62, bill, {scale: 1.05}), at(80, 108, star)),
  list(
    'transaction-list-empty',
    at(80, 60, document),
    at(97, 84, sign('magnifying-glass-bold', 46, colours.dark)),
  ),
  list('card-slider-empty', at(80, 50, card, {scale: 0.88, opacity: 0.45}), at(80, 70, card)),
  list('deposit-slider-empty', at(80, 62, safe)),
  list(
    'bill-list-empty',
    at(56, 64, receipt, {scale: 0.85, turn: -8, opacity: 0.7}),
    at(104, 64, receipt, {scale: 0.85, turn: 8, opacity: 0.7}),
    at(80, 62, bill, {scale: 1.05}),
  ),
  list('topup-list-empty', at(80, 61, phone(at(0, -2, sign('sim-card-fill', 34, colours.accent))))),
  list('kartable-list-empty', at(80, 46, document, {scale: 0.72}), at(80, 78, tray)),
  list(
    'favorite-list-empty',
    at(46, 66, emptyStar, {scale: 1.1}),
    at(114, 66, emptyStar, {scale: 1.1}),
    at(80, 56, star, {scale: 1.8}),
  ),

  dialog('bill-add-to-favourites', at(60, 52, bill, {scale: 0.9}), at(60, 96, added)),
  dialog('bill-remove-from-favourites', at(60, 52, bill, {scale: 0.9}), at(60, 96, removed)),
  dialog(
    'transfer-add-to-favourites',
    at(60, 68, transfer, {scale: 0.95}),
    at(60, 34, star, {scale: 1.1}),
    at(60, 96, added),
  ),
  dialog(
    'transfer-remove-from-favourites',
    at(60, 68, transfer, {scale: 0.95}),
    at(60, 34, star, {scale: 1.1}),
    at(60, 96, removed),
  ),
  dialog('AddToContact', at(60, 54, contactBook, {scale: 0.88}), at(60, 96, added)),
  dialog('RemoveFromContact', at(60, 54, contactBook, {scale: 0.88}), at(60, 96, removed)),
  dialog('send-receipt', at(60, 42, receipt, {scale: 0.78}), at(60, 78, envelope, {scale: 0.85})),
  dialog('recycle-bin', at(60, 58, bin, {scale: 0.95})),
  dialog('hotcard', at(60, 56, card), at(60, 88, badge('lock-fill', colours.bad), {scale: 1.15})),
  dialog('topup-preview', at(60, 56, phone(at(0, -2, sign('sim-card-fill', 34, colours.accent))))),
  dialog('notification-message', at(60, 58, envelope, {scale: 0.95}), at(60, 36, bell, {scale: 0.5})),
  dialog('activated-notification', at(60, 46, bell, {scale: 0.95})),

  {
    file: 'errorImages/error',
    width: 24,
    height: 24,
    svg: at(12, 12, sign('warning-circle-fill', 24, colours.bad)),
    colours: 32,
  },
  {
    file: 'errorImages/error-kartable',
    width: 160,
    height: 130,
    svg: scene(160, 130, at(80, 74, tray), at(80, 42, badge('x-bold', colours.bad), {scale: 1.7})),
  },
  {
    file: 'contact/nocontacts',
    width: 160,
    height: 130,
    svg: scene(
      160,
      130,
      at(48, 74, person('url(#soft)'), {scale: 0.75, opacity: 0.75}),
      at(112, 74, person('url(#soft)'), {scale: 0.75, opacity: 0.75}),
      at(80, 68, person()),
    ),
  },
  {
    file: 'update/header',
    width: 140,
    height: 112,
    svg: scene(140, 112, at(70, 50, phone(''), {scale: 0.92})),
  },

  step(
    1,
    at(80, 64, phone(at(0, -18, person(), {scale: 0.42}) + at(0, 12, field(34, hidden(3)), {scale: 1}))),
  ),
  step(
    2,
    at(80, 64, phone(at(0, -4, envelope, {scale: 0.4}))),
    at(80, 92, field(64, hidden(5)), {scale: 1.2}),
  ),
  step(3, at(80, 54, card, {scale: 1.05}), at(80, 98, field(64, hidden(4)), {scale: 1.1})),
  step(
    4,
    at(80, 42, person(), {scale: 0.75}),
    at(80, 80, field(78, hidden(6)), {scale: 1.1}),
    at(80, 104, badge('lock-fill', colours.accent)),
  ),
];
