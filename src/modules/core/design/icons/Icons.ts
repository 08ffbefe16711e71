import {drawIcon} from 'native-ui-kit/icons/drawIcon';
import * as kit from 'native-ui-kit/icons/outlines';
import * as kitSecondSet from 'native-ui-kit/icons/secondSet/outlines';
import {WhatsappIcon} from 'native-ui-kit/icons/solids';
import {framed} from './framed';

export const Icons = {
  arrowRight: kit.ArrowRight,
  arrowUp: kit.ArrowUp,
  arrowDown: kit.ArrowDown,
  back: kit.ArrowBackV2,
  chevronDown: kitSecondSet.ChevronDownIcon,
  chevronUp: kitSecondSet.ChevronUpIcon,
  incomeArrow: framed(kit.IncomeArrow, '-5.5 -5.5 27 27'),
  outcomeArrow: framed(kit.OutcomeArrow, '-5.5 -5.5 27 27'),

  addition: kit.AddQuantityInput,
  addQuantityInput: kit.AddQuantityInput,
  edit: drawIcon(
    'M12 4H6a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-6M17.9 3.6a1.8 1.8 0 0 1 2.5 2.5L13 13.5 9 15l1.5-4z',
  ),
  pencil: kit.PencilEditIcon,
  trash: kit.TrashCanIcon,
  filter: kit.FiltersIcon,
  orderBy: kit.SortingIcon,
  search: framed(kit.SearchIcon, '-1.4 -1.4 16.8 16.8'),
  download: kit.DownloadIcon,
  copy: drawIcon(
    'M10 8h9a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2h-9a2 2 0 0 1-2-2v-9a2 2 0 0 1 2-2zM4 16a1 1 0 0 1-1-1V5a2 2 0 0 1 2-2h10a1 1 0 0 1 1 1',
  ),
  scanner: framed(kit.ScannerIcon, '-1.5 -2 24 24'),
  camera: drawIcon(
    'M4 7h3l2-3h6l2 3h3a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2zM8.5 13a3.5 3.5 0 1 0 7 0 3.5 3.5 0 1 0-7 0',
  ),
  calculator: drawIcon(
    'M6 2h12a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2zM8 6.5h8M8 11h.01M12 11h.01M16 11h.01M8 14.5h.01M12 14.5h.01M8 18h.01M12 18h.01M16 14.5V18',
  ),
  picture: drawIcon(
    'M5 3h14a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM7.2 8.7a1.5 1.5 0 1 0 3 0 1.5 1.5 0 1 0-3 0M21 15.5l-4.6-4.6L6.3 21',
  ),
  pictureFailed: drawIcon(
    'M12.5 21H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2h14a2 2 0 0 1 2 2v7M7.2 8.7a1.5 1.5 0 1 0 3 0 1.5 1.5 0 1 0-3 0M5 21l8.5-8.5M16.5 16.5l5 5M21.5 16.5l-5 5',
  ),

  info: kit.InfoIcon,
  checkCircle: kit.CheckRounded,
  closeCircle: framed(kit.RoundedCloseIcon, '-1 -1 24 24'),
  clock: kit.ClockIcon,
  offline: kit.OfflineIcon,
  equal: kit.EqualBtnIcon,
  statsTrendUp: drawIcon('M2 17l6.5-6.5 5 5L22 7M16 7h6v6'),
  statsTrendDown: drawIcon('M2 7l6.5 6.5 5-5L22 17M16 17h6v-6'),
  medal: kit.MedalIcon,

  balance: drawIcon(
    'M12 3v18M7 21h10M3 7h2c2 0 5-1 7-2 2 1 5 2 7 2h2M5 8l-3 8a6 6 0 0 0 6 0zM19 8l-3 8a6 6 0 0 0 6 0z',
  ),
  pos: kit.DataphoneIcon,
  pdf: drawIcon(
    'M5 11V4a2 2 0 0 1 2-2h7l5 5v4M14 2v4a1 1 0 0 0 1 1h4M4 22v-7h1.8a2 2 0 0 1 0 4H4M10.5 15v7h1a2.5 2.5 0 0 0 2.5-2.5v-2a2.5 2.5 0 0 0-2.5-2.5zM21 15h-3.5v7M17.5 18.5h3',
  ),
  excel: drawIcon(
    'M5 11V4a2 2 0 0 1 2-2h7l5 5v4M14 2v4a1 1 0 0 0 1 1h4M3 15l4.5 7M7.5 15L3 22M11 15v7h3M21.3 16a1.7 1.7 0 0 0-1.6-1h-.4a1.75 1.75 0 0 0 0 3.5h.7a1.75 1.75 0 0 1 0 3.5h-.7a1.7 1.7 0 0 1-1.6-1',
  ),
  receipt: kit.ReceiptIcon,
  printer: kit.PrinterIcon,
  basket: kit.BasketIcon,
  product: kit.PackageIcon,
  calendar: kit.CalendarIcon,

  administrative: drawIcon(
    'M4 7h16a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2zM8 7V5a2 2 0 0 1 2-2h4a2 2 0 0 1 2 2v2M2 12c6 3.3 14 3.3 20 0M12 13v3',
  ),
  rent: kit.HomeIcon,
  payroll: drawIcon(
    'M2 21v-1a6 6 0 0 1 9-5.2M4 7a4 4 0 1 0 8 0 4 4 0 1 0-8 0M13 17a4.5 4.5 0 1 0 9 0 4.5 4.5 0 1 0-9 0M17.5 15.5v3',
  ),
  advertising: drawIcon(
    'M3 10v4a1 1 0 0 0 1 1h3l11 5V4L7 9H4a1 1 0 0 0-1 1zM7 15v3.5a2.5 2.5 0 0 0 5 0v-1.2M21.5 10.5v3',
  ),
  services: drawIcon('M9 17c0-2.5-3-4-3-8.5a6 6 0 0 1 12 0c0 4.5-3 6-3 8.5zM9.5 21h5'),
  maintenance: drawIcon(
    'M20.6 6.8l-3.4 3.4-3-.4-.4-3 3.4-3.4a5.5 5.5 0 0 0-7 7l-7 7a2.1 2.1 0 0 0 3.4 3.4l7-7a5.5 5.5 0 0 0 7-7z',
  ),
  machinery: drawIcon(
    'M9.5 5.7l.2-3.2h4.6l.2 3.2 1.7 1 2.9-1.5 2.3 4.1-2.7 1.7v2l2.7 1.7-2.3 4.1-2.9-1.5-1.7 1-.2 3.2H9.7l-.2-3.2-1.7-1-2.9 1.5-2.3-4.1L5.3 13v-2L2.6 9.3l2.3-4.1 2.9 1.5zM9 12a3 3 0 1 0 6 0 3 3 0 1 0-6 0',
  ),
  transport: kit.ShippingCar,
  others: drawIcon('M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0M7.5 12h.01M12 12h.01M16.5 12h.01'),

  phone: drawIcon(
    'M5 3h3.5l2 5L8 9.8a12 12 0 0 0 6.2 6.2l1.8-2.5 5 2V19a2 2 0 0 1-2.2 2A17 17 0 0 1 3 5.2 2 2 0 0 1 5 3z',
  ),
  whatsapp: framed(WhatsappIcon, '-2 -2 24 24'),
  sms: kit.SmsIcon,
};

export type AppIconName = keyof typeof Icons;
