/*
 * Gathers the sample groups of the sibling modules into one record and hands it to GalleryPage,
 * which draws them as one long page. The keys do double duty: they are the React keys of the
 * groups and the address fragments that pick one, so `#topBar` shows the top bars alone. The order
 * of the record is the order on the page.
 */
import {CalculatorSamples, QuantitySamples, SearchSamples, TopBarSamples} from './Amounts';
import {BannerSamples} from './Banners';
import {ButtonSamples, PrimaryButtonSamples} from './Buttons';
import {BalanceCardSamples, CardSamples, ReceiptSamples} from './Cards';
import {CalendarSamples, PeriodSamples, RangeSamples} from './Dates';
import {DisplaySamples, TooltipSamples} from './Display';
import {CheckBoxSamples, CountrySamples, InputV2Samples} from './Fields';
import {IconSamples, TextSamples} from './Foundations';
import {GalleryPage} from './GalleryPage';
import {LongFieldSamples, LongListSamples} from './LongTexts';
import {InformationSamples, SheetSamples} from './Sheets';
import {DrawerSamples, V3Samples} from './ThirdGeneration';

const samples = {
  text: TextSamples,
  icons: IconSamples,
  primaryButton: PrimaryButtonSamples,
  button: ButtonSamples,
  inputV2: InputV2Samples,
  countries: CountrySamples,
  checkBoxes: CheckBoxSamples,
  banners: BannerSamples,
  display: DisplaySamples,
  tooltips: TooltipSamples,
  balanceCards: BalanceCardSamples,
  cards: CardSamples,
  receipt: ReceiptSamples,
  calculator: CalculatorSamples,
  quantity: QuantitySamples,
  search: SearchSamples,
  topBar: TopBarSamples,
  periods: PeriodSamples,
  calendar: CalendarSamples,
  range: RangeSamples,
  sheets: SheetSamples,
  information: InformationSamples,
  v3: V3Samples,
  drawer: DrawerSamples,
  longLists: LongListSamples,
  longFields: LongFieldSamples,
};

export function Gallery() {
  // Both names must match keys of `samples` exactly: these groups are left out of the full page
  // and show for `#calendar` or `#range`.
  return <GalleryPage samples={samples} opensItself={['calendar', 'range']} />;
}
