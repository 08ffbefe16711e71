export const walletMoney = require('@/modules/core/design/images/pictures/walletMoney.png');
export const money = require('@/modules/core/design/images/pictures/money.png');
export const emptyPOS = require('./assets/illustrations/emptyPOS.png');
export const pendingClock = require('./assets/illustrations/pendingClock.png');
export const cancelPayment = require('./assets/illustrations/cancelPayment.png');
export const rechargeBagDrawer = require('./assets/illustrations/rechargeBagDrawer.png');
