/** For every sum and difference of money: arithmetic leaves tiny remainders, as 8.2 - 0.2 does. */
export {roundAmount as roundMoney} from 'native-ui-kit/money/decimalText';
