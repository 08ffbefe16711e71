import {colors} from '../foundations/tokens';
import {drawIcon, type IconProps} from './drawIcon';
import {Balance, ErrorOutlined, Info, Warning} from './Interface';

const {danger, info, success, warning} = colors.semantic;

export const InfoCircleIcon = (props: IconProps) => <Info fill={info[500]} {...props} />;

export const WarningIcon = (props: IconProps) => <Warning fill={warning[500]} width={24} height={24} {...props} />;

export const CloseCircleIcon = (props: IconProps) => <ErrorOutlined fill={danger[500]} {...props} />;

export const VerificationMark = (props: IconProps) => <CircledTick fill={success[500]} {...props} />;

export const BalanceIcon = Balance;

const CircledTick = drawIcon(
  24,
  '0 0 24 24',
  'M1.18 10A11 11 0 0 0 10 22.82 11 11 0 0 0 22.82 14 11 11 0 0 0 14 1.18 11 11 0 0 0 1.18 10m1.97 3.64A8.98 8.98 0 0 1 13.64 3.15a8.98 8.98 0 0 1 6.73 12.16 8.98 8.98 0 0 1-13.3 4.22 9 9 0 0 1-3.92-5.9m5.34-1.96 2.17 2.1 4.9-5.26a1 1 0 0 1 1.47 1.36l-5.6 6-.01.01a1 1 0 0 1-1.41.03l-2.9-2.8a1 1 0 1 1 1.38-1.44',
);
