import {ScrollView} from 'react-native';
import {ThemeProvider} from '../src';
import {useKitFonts} from '../src/fonts/useKitFonts';
import {CalculatorSamples, QuantitySamples, SearchSamples, TopBarSamples} from './Amounts';
import {BannerSamples} from './Banners';
import {ButtonSamples, PrimaryButtonSamples} from './Buttons';
import {BalanceCardSamples, CardSamples, ReceiptSamples} from './Cards';
import {CalendarSamples, PeriodSamples, RangeSamples} from './Dates';
import {DisplaySamples, TooltipSamples} from './Display';
import {CheckBoxSamples, CountrySamples, InputV2Samples} from './Fields';
import {IconSamples, TextSamples} from './Foundations';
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
};

const OPENS_ITSELF = ['calendar', 'range'];

/** Every control in its states; `#cards` in the address shows one group. */
export function Gallery() {
  const isReady = useKitFonts();
  if (!isReady) return null;

  const chosen = window.location.hash.slice(1);
  const shown = Object.entries(samples).filter(([name]) => (chosen ? name === chosen : !OPENS_ITSELF.includes(name)));
  return (
    <ThemeProvider>
      <ScrollView style={{backgroundColor: '#F3F5F7'}}>
        {shown.map(([name, Sample]) => (
          <Sample key={name} />
        ))}
      </ScrollView>
    </ThemeProvider>
  );
}
