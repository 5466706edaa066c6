import type {ImageRequireSource} from 'react-native';
import {bankLogos} from './bankLogos';

declare const require: (picture: string) => ImageRequireSource;

/** The pictures that every build shows. tools/artwork draws them. */
export const Images = {
  thirdParty: {
    UNKNOWN: require('../Images/thirdParty/unknown.png'),
    GAS: require('../Images/thirdParty/gas.png'),
    ELECTRICITY: require('../Images/thirdParty/electricity.png'),
    WATER: require('../Images/thirdParty/water.png'),
    IMMOBILE_PHONE: require('../Images/thirdParty/immobile-phone.png'),
    MUNICIPALITY_DUE: require('../Images/thirdParty/municipality-due.png'),
    POLICE: require('../Images/thirdParty/police.png'),
    TAX: require('../Images/thirdParty/tax.png'),
    MOBILE_PHONE: require('../Images/thirdParty/mobile.png'),
    irancell: require('../Images/thirdParty/irancell.png'),
    MTN: require('../Images/thirdParty/irancell.png'),
    rightel: require('../Images/thirdParty/rightell.png'),
    RIGHTEL: require('../Images/thirdParty/rightell.png'),
    mci: require('../Images/thirdParty/hamrahaval.png'),
    MCI: require('../Images/thirdParty/hamrahaval.png'),
    irancellOperator: require('../Images/thirdParty/operator-irancel.png'),
    rightelOperator: require('../Images/thirdParty/operator-rightel.png'),
    mciOperator: require('../Images/thirdParty/operator-hamrahaval.png'),
    errorBillItem: require('../Images/thirdParty/error-bill-item.png'),
  },
  thirdPartyPayments: {
    WATER_BILL: require('../Images/thirdParty/water.png'),
    ELECTRICITY: require('../Images/thirdParty/electricity.png'),
    GAS_BILL: require('../Images/thirdParty/gas.png'),
    PHONE_BILL: require('../Images/thirdParty/immobile-phone.png'),
    MOBILE_PHONE_BILL: require('../Images/thirdParty/mobile.png'),
    MUNICIPALITY_BILL: require('../Images/thirdParty/municipality-due.png'),
    TAX_BILL: require('../Images/thirdParty/tax.png'),
    POLICE_BILL: require('../Images/thirdParty/police.png'),
    OTHER: require('../Images/thirdParty/unknown.png'),
  },
  banksLogo: bankLogos,
  background: {
    cardAndDeposit: require('../Images/background/cardAndDeposit.png'),
    card: require('../Images/background/card.png'),
    drawer: require('../Images/background/drawer.png'),
    qrScan: require('../Images/background/qrScan.png'),
    sayadiCheque: require('../Images/background/sayadiCheque.png'),
    gradient: require('../Images/background/gradient.png'),
    loginBg: require('build/customer/loginBg.png'),
  },
  emptyLists: {
    transferFavouriteListEmpty: require('../Images/emptyLists/transfer-favourite-list-empty.png'),
    billFavouriteListEmpty: require('../Images/emptyLists/bill-favourite-list-empty.png'),
    transactionListEmpty: require('../Images/emptyLists/transaction-list-empty.png'),
    cardSliderEmpty: require('../Images/emptyLists/card-slider-empty.png'),
    depositSliderEmpty: require('../Images/emptyLists/deposit-slider-empty.png'),
    billListEmpty: require('../Images/emptyLists/bill-list-empty.png'),
    topupListEmpty: require('../Images/emptyLists/topup-list-empty.png'),
    kartableListEmpty: require('../Images/emptyLists/kartable-list-empty.png'),
    favoriteListEmpty: require('../Images/emptyLists/favorite-list-empty.png'),
  },
  signup: {
    step1: require('../Images/signup/step1.png'),
    step2: require('../Images/signup/step2.png'),
    step3: require('../Images/signup/step3.png'),
    step4: require('../Images/signup/step4.png'),
  },
  modalImages: {
    billAddToFavourites: require('../Images/modalImages/bill-add-to-favourites.png'),
    billRemoveFromFavourites: require('../Images/modalImages/bill-remove-from-favourites.png'),
    transferAddToFavourites: require('../Images/modalImages/transfer-add-to-favourites.png'),
    transferRemoveFromFavourites: require('../Images/modalImages/transfer-remove-from-favourites.png'),
    addToContacts: require('../Images/modalImages/AddToContact.png'),
    removeFromContacts: require('../Images/modalImages/RemoveFromContact.png'),
    sendReceipt: require('../Images/modalImages/send-receipt.png'),
    recycleBin: require('../Images/modalImages/recycle-bin.png'),
    hotCard: require('../Images/modalImages/hotcard.png'),
    topupPreview: require('../Images/modalImages/topup-preview.png'),
    notificationMsg: require('../Images/modalImages/notification-message.png'),
    activatedNotification: require('../Images/modalImages/activated-notification.png'),
  },
  errorImages: {
    error: require('../Images/errorImages/error.png'),
    errorKartable: require('../Images/errorImages/error-kartable.png'),
  },
  contact: {
    noContact: require('../Images/contact/nocontacts.png'),
  },
  update: {
    header: require('../Images/update/header.png'),
  },
  bottomTabs: {
    home: {
      normal: require('../Images/bottomTabs/home.png'),
      active: require('../Images/bottomTabs/home-active.png'),
    },
    dashboard: {
      normal: require('../Images/bottomTabs/dashboard.png'),
      active: require('../Images/bottomTabs/dashboard-active.png'),
    },
    zelvo: {
      normal: require('../Images/bottomTabs/zelvo.png'),
      active: require('../Images/bottomTabs/zelvo-active.png'),
    },
    profile: {
      normal: require('../Images/bottomTabs/profile.png'),
      active: require('../Images/bottomTabs/profile-active.png'),
    },
  },
} as const;
