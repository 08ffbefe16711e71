const successCheck = require('./pictures/successCheck.png');

/** The app's own pictures; a key such as "modules.debts.emptyDebts" names one. */
export const imageMap = {
  core: {
    fallback: require('./pictures/fallback.png'),
    fallbackPurple: require('./pictures/fallbackPurple.png'),
    inventory: require('./pictures/inventory.png'),
    sale: require('./pictures/sale.png'),
    tallimoIcon: require('./pictures/tallimoIcon.png'),
    search: require('./pictures/search.png'),
    editFile: require('./pictures/editFile.png'),
    error: require('./pictures/error.png'),
    noInventory: require('./pictures/noInventory.png'),
    delete: require('./pictures/delete.png'),
    alert: require('./pictures/alert.png'),
    book: require('./pictures/book.png'),
    wifiOff: require('./pictures/wifiOff.png'),
    notification: require('./pictures/notification.png'),
    user: require('./pictures/user.png'),
    errorYellow: require('./pictures/errorYellow.png'),
    expense: require('./pictures/expense.png'),
    checkList: require('./pictures/checkList.png'),
    partyPopper: require('./pictures/partyPopper.png'),
    successCheck,
    dollarYellow: require('./pictures/dollarYellow.png'),
    money: require('./pictures/money.png'),
    walletMoney: require('./pictures/walletMoney.png'),
  },
  modules: {
    employees: {phone: require('./pictures/phone.png')},
    inventory: {
      empty: require('./pictures/noVariants.png'),
      preassureCooker: require('./pictures/pressureCooker.png'),
      productVariant: require('./pictures/productVariant.png'),
    },
    debts: {
      emptyDebts: require('./pictures/emptyDebts.png'),
      growBusiness: require('./pictures/growBusiness.png'),
    },
    auth: {shieldSecure: require('./pictures/shieldSecure.png')},
    transactions: {
      boxRounded: require('./pictures/boxRounded.png'),
      printer: require('./pictures/printer.png'),
      warningCone: require('./pictures/warningCone.png'),
      posTransactionStatus: require('./pictures/posTransactionStatus.png'),
      summaryRounded: require('./pictures/summaryRounded.png'),
      posAdModalHeaderBackground: require('./pictures/posAdModalHeaderBackground.png'),
      successCheck,
      selectPosDrawerTopImage: require('./pictures/selectPosDrawerTopImage.png'),
      digitalBill: require('./pictures/digitalBill.png'),
      boxWarning: require('./pictures/boxWarning.png'),
    },
    contact: {inventoryBox: require('./pictures/inventoryBox.png')},
    printer: {
      settings: require('./pictures/printerSettings.png'),
      bluIcon: require('./pictures/bluetoothPrinter.png'),
      usbIcon: require('./pictures/usbPrinter.png'),
    },
    movements: {
      profile: require('./pictures/profile.png'),
      timeIsMoney: require('./pictures/timeIsMoney.png'),
      web: require('./pictures/web.png'),
      reload: require('./pictures/reload.png'),
    },
  },
};

type Modules = typeof imageMap.modules;

export type ImageKey =
  | `core.${keyof typeof imageMap.core}`
  | {[Module in keyof Modules]: `modules.${Module}.${keyof Modules[Module] & string}`}[keyof Modules];
