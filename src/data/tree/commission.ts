/** Default of the commission that remote configuration can set. */
export const TALLIMO_COMMISSION = {percent: 0, commission: 0};
