import {GoogleIcon} from 'native-ui-kit/icons/colourful';
import {drawIcon} from 'native-ui-kit/icons/drawIcon';
import * as kit from 'native-ui-kit/icons/outlines';
import {AppleIcon, DISC_WITH_CROSS} from 'native-ui-kit/icons/solids';
import {framed} from '../../icons/framed';
import {Icons} from '../../icons/Icons';
import Barcode from '../Barcode';
import {drawFlag} from './drawFlag';
import {drawTabIcon} from './drawTabIcon';
import {nameplate, sign} from './signs';
import {MARK, TallimoPink} from './TallimoPink';

const DISC = 'M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0';
const PHONE = 'M8 2h8a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2H8a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2z';
const FLAG = 'M4 22V3h17l-3.5 6 3.5 6H4';
const HAND =
  'M2 16.5l3.6-3.1a3.5 3.5 0 0 1 2.3-.9H12a1.9 1.9 0 0 1 0 3.8H9.5M5.5 21.5l1.3-1.2a3 3 0 0 1 2-.8H13a5 5 0 0 0 3.4-1.4l4.8-4.6a1.9 1.9 0 0 0-2.7-2.7L14 14.5';

const triangle = framed(kit.WarningIcon, '-0.65 -0.9 17.3 17.3');
const pin = framed(kit.Location, '-2.15 -0.65 17.3 17.3');
const envelope = framed(kit.EmailIcon, '-0.35 -2.35 18.7 18.7');
const qrCode = framed(kit.QRCodeIcon, '-1.5 -2 24 24');
const addPerson = framed(kit.AddProfile, '-0.7 -0.7 16.4 16.4');
const camera = drawIcon(
  'M4 7h3l2-3h6l2 3h3a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2zM8.5 13a3.5 3.5 0 1 0 7 0 3.5 3.5 0 1 0-7 0',
);
const bicycle = drawIcon(
  'M2 16a4 4 0 1 0 8 0 4 4 0 1 0-8 0M14 16a4 4 0 1 0 8 0 4 4 0 1 0-8 0M6 16l3-7h6.5L18 16M9 9l3 7 3.5-7L14.5 5H17M7.5 6h3',
);
const building = drawIcon(
  'M6 21V5a2 2 0 0 1 2-2h8a2 2 0 0 1 2 2v16M3 21h18M10 7.5h.01M14 7.5h.01M10 11.5h.01M14 11.5h.01M10 21v-5h4v5',
);
const closedBook = drawIcon('M4 19.5v-15A2.5 2.5 0 0 1 6.5 2H20v20H6.5a2.5 2.5 0 0 1 0-5H20M9 7h6');
const emptyBin = drawIcon('M3 6h18M19 6v14a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2V6M8 6V4a2 2 0 0 1 2-2h4a2 2 0 0 1 2 2v2');
const courier = drawIcon('M3 7a4 4 0 1 0 8 0 4 4 0 1 0-8 0M2 21v-2a4 4 0 0 1 4-4h2.5M12 14h9v7h-9zM16.5 14v3');
const bagInDisc = drawIcon(`${DISC}M8 9.5h8l.7 7H7.3zM10 9.5V9a2 2 0 0 1 4 0v.5`);
const handWithBasket = drawIcon(`${HAND}M6.5 3.5h11l-1.3 5H7.8zM10 3.5L11 1.5M14 3.5L13 1.5`);
const shareTray = drawIcon('M4 12v8a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-8M8 6l4-4 4 4M12 2v13');

/** The drawings of the older screens by name. */
export const IconButtonIcons = {
  // Tabs
  BalanceActive: drawTabIcon('BalanceActive'),
  ExploreActive: drawIcon(`${DISC}M16.5 7.5L14 14l-6.5 2.5L10 10z`, {stroke: 0}),
  InventoryActive: drawTabIcon('InventoryActive'),
  MenuActive: drawTabIcon('MenuActive'),
  RestaurantActive: drawTabIcon('RestaurantActive'),
  Home: kit.HomeIcon,
  HomeActive: drawTabIcon('HomeActive'),
  HomeV2: drawTabIcon('HomeV2'),
  Stats: kit.BarChartIcon,
  RestaurantDisable: drawTabIcon('RestaurantDisable'),
  Restaurant: drawTabIcon('RestaurantDisable'),
  Balance: drawTabIcon('Balance'),
  Explore: drawIcon(`${DISC}M16 8l-2.2 5.8L8 16l2.2-5.8z`),
  B2B: kit.ShippingCar,
  Debts: drawTabIcon('Debts'),
  Inventory: drawTabIcon('Inventory'),
  MenuInventory: drawTabIcon('MenuInventory'),
  MenuDisable: drawTabIcon('MenuInventory'),

  // Kinds of business
  Currencies: drawIcon(
    'M3 10.5a9 9 0 0 1 15.5-4.7L21 8.5M21 3v5.5h-5.5M21 13.5a9 9 0 0 1-15.5 4.7L3 15.5M3 21v-5.5h5.5M12 7.5v9M14.5 9.5h-3.7a1.25 1.25 0 0 0 0 2.5h2.4a1.25 1.25 0 0 1 0 2.5H9.5',
  ),
  Metals: drawIcon('M8.5 4h7l1.8 6H6.7zM4.3 14h5l1.8 6H2.5zM14.7 14h5l1.8 6h-8.6z'),
  RealEstate: drawIcon('M3 21V11l5.5-5 5.5 5v10zM8.5 21v-4M13 6V3h8v18h-7M17.5 7.5h.01M17.5 12h.01M17.5 16.5h.01'),
  Recycling: drawIcon(
    'M8.3 10.2l1.9-3.3q1.8-3.1 3.6 0l1.4 2.4M15.9 5.9l-.7 3.4-3.3-.9M16.3 11.2l1.9 3.3q1.8 3.1-1.8 3.1h-2.8M16.2 19.9l-2.6-2.3 2.4-2.4M11.4 17.6H7.6q-3.6 0-1.8-3.1l1.4-2.4M3.9 13.2l3.3-1.1.9 3.3',
  ),
  Weapons: drawIcon('M3.5 3.5l12 12M12.5 18.5l6-6M16.5 16.5l4 4M20.5 3.5l-12 12M11.5 18.5l-6-6M7.5 16.5l-4 4'),
  MedicinalProducts: drawIcon('M10.5 20.5l10-10a4.95 4.95 0 0 0-7-7l-10 10a4.95 4.95 0 0 0 7 7zM8.5 8.5l7 7'),
  Tourism: drawIcon(
    'M5 8h14a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-9a2 2 0 0 1 2-2zM8 21V4.5A1.5 1.5 0 0 1 9.5 3h5A1.5 1.5 0 0 1 16 4.5V21',
  ),

  // Flags
  Argentina: drawFlag('ARGENTINA'),
  Bolivia: drawFlag('BOLIVIA'),
  Chile: drawFlag('CHILE'),
  Colombia: drawFlag('COLOMBIA'),
  CostaRica: drawFlag('COSTA_RICA'),
  Ecuador: drawFlag('ECUADOR'),
  ElSalvador: drawFlag('EL_SALVADOR'),
  Guatemala: drawFlag('GUATEMALA'),
  Honduras: drawFlag('HONDURAS'),
  Mexico: drawFlag('MÉXICO'),
  Nicaragua: drawFlag('NICARAGUA'),
  Panama: drawFlag('PANAMÁ'),
  Paraguay: drawFlag('PARAGUAY'),
  Peru: drawFlag('PERÚ'),
  RepublicaDominicana: drawFlag('R_DOMINICANA'),
  Uruguay: drawFlag('URUGUAY'),
  Venezuela: drawFlag('VENEZUELA'),

  // Calculator keys
  Add: kit.AddBtnIcon,
  substract: kit.SubtractBtnIcon,
  Divide: kit.DivideBtnIcon,
  Percent: kit.PercentageBtnIcon,
  C: kit.ClearBtnIcon,
  Delete: kit.DeleteBtnIcon,
  Ok: sign('OK'),
  X: kit.MultiplyBtnIcon,
  Zeroes: sign('00'),
  Zero: sign('0'),
  One: sign('1'),
  Two: sign('2'),
  Three: sign('3'),
  Four: sign('4'),
  Five: sign('5'),
  Six: sign('6'),
  Seven: sign('7'),
  Eight: sign('8'),
  Nine: sign('9'),
  dot: sign('.'),
  comma: sign(','),

  // Payment brands and outside services
  Pse: nameplate('PSE'),
  MasterCard: drawIcon('M1.5 12a6.5 6.5 0 1 0 13 0 6.5 6.5 0 1 0-13 0M9.5 12a6.5 6.5 0 1 0 13 0 6.5 6.5 0 1 0-13 0'),
  Visa: nameplate('VISA'),
  Efecty: nameplate('Efecty'),
  Baloto: nameplate('Baloto'),
  Blot: nameplate('Baloto'),
  Facebook: drawIcon(`${DISC}M16 7h-1.5a2.5 2.5 0 0 0-2.5 2.5V22M9 13h6`),
  Telegram: drawIcon(`${DISC}M17.5 7.5l-11 4 4 2 2 4zM10.5 13.5l7-6`),
  Whatsapp: Icons.whatsapp,
  GoogleIcon,
  AppleIcon,
  Apple: AppleIcon,

  // The app's own marks
  TallimoIcon: drawIcon(MARK),
  TallimoPink,
  PaymentsLogo: drawIcon(`M4 3h16a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2z${MARK}`),
  ShopLogo: drawIcon('M5 7h14l1.5 14.5h-17zM8.5 7V5.5a3.5 3.5 0 0 1 7 0V7M8.5 12h7M12 12v5.5'),
  ShopOnboardingLogo: kit.ShopIcon,

  // Everything else
  CheckCircle: kit.CheckRounded,
  CloseCircle: Icons.closeCircle,
  CloseCircleWarning: drawIcon(DISC_WITH_CROSS, {stroke: 0}),
  CloseCircleNeutral: Icons.closeCircle,
  AlertWarning: triangle,
  CameraOutline: camera,
  UploadOutline: kit.UploadIcon,
  PencilLight: kit.PencilEditIcon,
  NitPerson: kit.IdContactIcon,
  Date: kit.Date,
  JuridicalPerson: building,
  NaturalPerson: kit.User,
  Clip: drawIcon(
    'M20.5 11l-8.8 8.8a5 5 0 0 1-7.1-7.1l8.9-8.9a3.3 3.3 0 0 1 4.7 4.7l-8.8 8.8a1.7 1.7 0 0 1-2.4-2.4L15 7',
  ),
  Bank: kit.BankIcon,
  Document: kit.DocumentIcon,
  Upload: kit.UploadIcon,
  Bike: bicycle,
  Alert: triangle,
  TrashEmpty: emptyBin,
  Chevron: drawIcon('M9 6l6 6-6 6'),
  Cash: kit.MoneyIcon,
  ExpandMore: Icons.chevronDown,
  Notifications: kit.Bell,
  Menu: kit.BurgerIcon,
  Bicycle: bicycle,
  Location: pin,
  Monitor: drawIcon('M4 3h16a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM12 17v4M8 21h8'),
  Id: kit.IdContactIcon,
  DollarSign: drawIcon('M12 2v20M17 7a3 3 0 0 0-3-2h-3.5a3.5 3.5 0 0 0 0 7h3a3.5 3.5 0 0 1 0 7H10a3 3 0 0 1-3-2'),
  Forbidden: drawIcon(`${DISC}M5 5l14 14`),
  CreditCard: kit.CreditCardIcon,
  Lock: kit.LockIcon,
  ExclamationMark: drawIcon('M12 4v10M12 19.5h.01'),
  Check: kit.CheckBtnIcon,
  World: drawIcon(`${DISC}M2 12h20M12 2a15 15 0 0 1 0 20M12 2a15 15 0 0 0 0 20`),
  Video: drawIcon('M4 6h10a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2zM16 11l6-3.5v9L16 13'),
  AddPerson: addPerson,
  NewAddPerson: addPerson,
  ArrowLeft: kit.ArrowBackV2,
  ArrowLeftLarge: kit.ArrowBackV2,
  ArrowRight: kit.ArrowRight,
  ArrowDown: kit.ArrowDown,
  Avatar: kit.UserCircle,
  Basket: kit.BasketIcon,
  Book: closedBook,
  RedBook: closedBook,
  Calculator: drawIcon(
    'M6 2h12a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2zM8 6.5h8M8 11h.01M12 11h.01M16 11h.01M8 14.5h.01M12 14.5h.01M8 18h.01M12 18h.01M16 14.5V18',
  ),
  Camera: camera,
  Calendar: kit.CalendarIcon,
  Cart: kit.CartIcon,
  Clock: kit.ClockIcon,
  Coins: kit.CoinsIcon,
  Company: building,
  Company2: building,
  Connection: drawIcon('M12 20h.01M8.5 16.4a5 5 0 0 1 7 0M5 12.8a10 10 0 0 1 14 0M1.5 9.2a15 15 0 0 1 21 0'),
  CustomPeople: kit.UsersGroup,
  Delivery: kit.ShippingCar,
  OrderSC: drawIcon(
    'M9 4H7a2 2 0 0 0-2 2v14a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2V6a2 2 0 0 0-2-2h-2M9 2h6v4H9zM9 12h6M9 16.5h6',
  ),
  DeliveryIcon: courier,
  MyAccount: courier,
  DialogCloud: drawIcon('M12 3a9.5 8.5 0 1 1-4.5 16L3 20.5l1.4-4A8.5 8.5 0 0 1 12 3z'),
  Dot: drawIcon('M7 12a5 5 0 1 0 10 0 5 5 0 1 0-10 0', {stroke: 0}),
  Dots: drawIcon('M5 12h.01M12 12h.01M19 12h.01', {stroke: 3}),
  Download: Icons.download,
  Dropdown: drawIcon('M5 9h14l-7 7.5z', {stroke: 0}),
  Filter: kit.FiltersIcon,
  Gps: drawIcon('M5 12a7 7 0 1 0 14 0 7 7 0 1 0-14 0M12 2v3M12 19v3M2 12h3M19 12h3M12 12h.01'),
  GraphicBar: kit.BarChartIcon,
  HandMoney: drawIcon(`${HAND}M8.5 5.5a3.5 3.5 0 1 0 7 0 3.5 3.5 0 1 0-7 0M12 5v1`),
  NewMoney: kit.MoneyIcon,
  HandCoins: kit.CashIcon,
  Percentage: kit.PercentageBtnIcon,
  HandShare: drawIcon(`${HAND}M12 9V2M8.8 5L12 2l3.2 3`),
  HandBasket: handWithBasket,
  IdCard: kit.IdContactIcon,
  Magic: drawIcon('M3.5 20.5L15 9M13 7l4 4M18.5 2v5M16 4.5h5M7 3v3M5.5 4.5h3M19.5 14v4M17.5 16h4'),
  Mail: envelope,
  MailCall: drawIcon(
    'M22 12V7a2 2 0 0 0-2-2H4a2 2 0 0 0-2 2v10a2 2 0 0 0 2 2h7M2.5 7L12 13l9.5-6M15 18.5h7M19 15.5l3 3-3 3',
  ),
  Minus: kit.Minus,
  Money: kit.MoneyIcon,
  Pencil: kit.PencilEditIcon,
  People: kit.UsersGroup,
  Plus: kit.AddBtnIcon,
  Qr: qrCode,
  Reciept: kit.BillIcon,
  Phone: Icons.phone,
  QuestionMark: drawIcon('M7.5 8a4.5 4.5 0 1 1 7 3.7C12.8 12.9 12 13.5 12 15M12 19.5h.01'),
  Share: shareTray,
  ShareSocial: drawIcon(
    'M15 5a3 3 0 1 0 6 0 3 3 0 1 0-6 0M3 12a3 3 0 1 0 6 0 3 3 0 1 0-6 0M15 19a3 3 0 1 0 6 0 3 3 0 1 0-6 0M8.6 13.5l6.8 4M15.4 6.5l-6.8 4',
  ),
  Shield: drawIcon('M12 22c5-2 8-5 8-10V5l-8-3-8 3v7c0 5 3 8 8 10z'),
  Squares: kit.GridIcon,
  Store: kit.ShopIcon,
  EditStore: drawIcon(
    'M3 9l2-6h14l2 6a3 3 0 0 1-6 0 3 3 0 0 1-6 0 3 3 0 0 1-6 0zM5 12v9h6M19.3 14.4a1.5 1.5 0 0 1 2.2 2.2l-5 5-3 .8.8-3z',
  ),
  Tag: kit.LabelIcon,
  NewTag: kit.LabelIcon,
  Ticket: kit.EcommerceTicket,
  Trash: kit.TrashCanIcon,
  Ubication: pin,
  Market: kit.ShopIcon,
  WarningLock: drawIcon(
    'M5 11h14a2 2 0 0 1 2 2v7a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-7a2 2 0 0 1 2-2zM7 11V7a5 5 0 0 1 10 0v4M12 14v2.5M12 19.2h.01',
  ),
  Info: kit.InfoIcon,
  Person: kit.User,
  Barcode,
  Exit: drawIcon('M9 21H5a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2h4M16 17l5-5-5-5M21 12H9'),
  PaymentSimulator: kit.DataphoneIcon,
  BackArrow: kit.ArrowBackV2,
  Truck: kit.ShippingCar,
  ArrowCircle: drawIcon(`${DISC}M8 12h8M12.5 8.5L16 12l-3.5 3.5`),
  ChatSquares: drawIcon(
    'M16 10a2 2 0 0 1-2 2H7l-4 3V4a2 2 0 0 1 2-2h9a2 2 0 0 1 2 2zM20 8a2 2 0 0 1 2 2v12l-4-3h-7a2 2 0 0 1-2-2v-1',
  ),
  BagCircle: bagInDisc,
  ShareCircle: drawIcon(`${DISC}M7.5 15.5c0-3.5 2-5 5-5h4M13.5 7.5l3 3-3 3`),
  Promotions: Icons.advertising,
  Link: kit.LinkIcon,
  StatisticUp: Icons.statsTrendUp,
  StarsProfile: kit.StarUser,
  ShippingCar: kit.ShippingCar,
  Groups: kit.UsersGroup,
  ShareHome: shareTray,
  Detail: drawIcon('M9 6h12M9 12h12M9 18h12M4 6h.01M4 12h.01M4 18h.01'),
  ButtonMultiphoto: drawIcon(
    'M8 3h12a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H8a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM2 8v11a2 2 0 0 0 2 2h14M6.5 14.5l4.5-5 3.5 4 2-2 5 4M17 7h.01',
  ),
  PlusCircle: kit.PlusCircleIcon,
  CalendarIcon: kit.CalendarIcon,
  PadLock: kit.LockIcon,
  BagNewCircle: bagInDisc,
  Bell: kit.Bell,
  ArrowLeftSM: kit.ArrowBackV2,
  PhoneRegister: drawIcon(`${PHONE}M9 11l2.2 2.2L15 9.5M12 18.5h.01`),
  Announcer: Icons.advertising,
  StoreIcon: kit.ShopIcon,
  PayHandIcon: drawIcon(`${HAND}M6.5 1.5h11v7h-11zM6.5 4.5h11`),
  PencilIcon: kit.PencilEditIcon,
  QrIcon: qrCode,
  ShareIcon: shareTray,
  DownloadIcon: Icons.download,
  CircleHelp: kit.HelpIcon,
  BookIcon: drawTabIcon('MenuInventory'),
  LocationIcon: pin,
  CityIcon: drawIcon('M2 21h20M3.5 21V10H9M9 21V3h7v18M16 10.5h4.5V21M12.5 7h.01M12.5 11h.01M12.5 15h.01'),
  MailIcon: envelope,
  PersonIcon: kit.User,
  BagCatalog: kit.CartIconOld,
  WifiOff: kit.OfflineIcon,
  PaymentIcon: kit.WalletIcon,
  FlagPendingIcon: drawIcon(`${FLAG}M11 6v3l2 1.5`),
  FlagProcessingIcon: drawIcon(`${FLAG}M8 9h.01M11.5 9h.01M15 9h.01`),
  FlagPayedIcon: drawIcon(`${FLAG}M8 9l2 2 4-4`),
  FlagDeletedIcon: drawIcon(`${FLAG}M9 7l4 4M13 7l-4 4`),
  WarningIcon: triangle,
  WarningIconYellow: triangle,
  BasketHand: handWithBasket,
  BankIcon: kit.BankIcon,
  CreditCardIcon: kit.CreditCardIcon,
  MoneyIcon: kit.MoneyIcon,
  Business: Icons.administrative,
  ArrowRightSmall: kit.ArrowRight,
  Loupes: Icons.search,
  TrashEmptyLight: emptyBin,
  PencilIconWhite: kit.PencilEditIcon,
  PaperPlane: drawIcon('M21.5 2.5L2.5 9l8 4.5 4.5 8zM10.5 13.5l11-11'),
  PhoneContacts: kit.ContactIcon,
  BillRed: kit.BillIcon,
  BillGreen: kit.BillIcon,
  BoxGreen: kit.PackageIcon,
  BoxRed: kit.PackageIcon,
  LeftArrowIcon: kit.ArrowBackV2,
  CheckHands: drawIcon(`${HAND}M8 5.5L11 8.5 16.5 2.5`),
  HandsUp: drawIcon(
    'M9.5 5a2.5 2.5 0 1 0 5 0 2.5 2.5 0 1 0-5 0M3.5 4c0 4.5 3.5 7 8.5 7s8.5-2.5 8.5-7M12 11v4.5M8 22l4-6.5 4 6.5',
  ),
  TopProduct: kit.MedalIcon,
  PdfIcon: Icons.pdf,
  Like: kit.ThumbsUpIcon,
};

export type IconButtonName = keyof typeof IconButtonIcons;
