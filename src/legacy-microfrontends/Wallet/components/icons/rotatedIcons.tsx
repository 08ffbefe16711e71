import type {IconProps} from './drawIcon';
import {Error as ErrorIcon, Transaction} from './Interface';

const HALF_TURN = [{rotateZ: '180deg'}];

/** Points to the lower left: money that leaves. */
export const RotatedTransactionIcon = (props: IconProps) => <Transaction transform={HALF_TURN} {...props} />;

export const RotatedErrorIcon = (props: IconProps) => <ErrorIcon transform={HALF_TURN} {...props} />;
