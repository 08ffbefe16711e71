import {formatDate} from '@/modules/core/format/formatDate';

/** Such as "Venta 53249073" on 5 March 2024 at 9:07:03. */
export const nameByTime = (label: string) => `${label} ${formatDate({date: new Date(), formatStr: 'dMyyHmms'})}`;
