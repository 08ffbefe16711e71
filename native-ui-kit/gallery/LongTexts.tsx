/*
 * Feeds one overlong shop name and one eleven-digit amount through many kit controls, so that
 * wrapping, cutting and overflow can be judged by eye. One group covers lists and cards and holds
 * no state; the other covers fields and buttons and runs a calculator whose result lives in local
 * state. Both draw on the same constants, so a change to one of these reaches both groups.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {
  Button,
  Calculator,
  Card,
  CardDetails,
  CardOnboarding,
  FloatButton,
  Icon,
  InputV2,
  LinearTabBar,
  PrimaryButton,
  ProductCardV2,
  RadioButtonContainer,
  Repurchase,
  Tag,
  TopAlert,
  TopBar,
  TransactionInfo,
  TransactionReceipt,
  useCalculator,
} from '../src';
import {Button as ButtonV3, Card as CardV3} from '../src/v3';
import {Section} from './Section';

const NAME = 'Panadería y Cafetería Los Hermanos Rodríguez de la Esquina';
/**
 * The number and the text below are the same amount written twice: controls with a numeric prop
 * get the number, those with a text prop the string. Change them together, along with `prevNumber`
 * of the calculator.
 */
const AMOUNT = 12345678901.5;
const AMOUNT_TEXT = '$ 12.345.678.901,50';

/**
 * A required picture can be an object with a `uri` or a bare asset number, depending on the
 * platform. That is why Repurchase is given `flag.uri ?? flag`, which takes the address when there
 * is one.
 */
const flag = require('../src/countries/flags/colombia.png');
const press = () => {};

/** What long names and large amounts make of lists and cards. */
export function LongListSamples() {
  // `as const` keeps 'MoneyIcon' a literal type; widened to string, it would be refused by a prop
  // limited to known icon names.
  const row = {iconName: 'MoneyIcon', colorCircle: '#D7F4E8', iconColor: '#10935C', title: NAME} as const;
  return (
    <Section title="Long texts in lists and cards">
      <TransactionInfo {...row} paymentType="Transferencia" time="01 de ene - 12:45 pm" amount={AMOUNT_TEXT} />
      <TransactionInfo
        {...row}
        paymentType="Transferencia"
        time="01 de ene - 12:45 pm"
        amount={AMOUNT_TEXT}
        transactionStatus="Por cobrar"
      />
      <CardDetails
        Balance="Balance de todas las tiendas"
        valueBalance={-AMOUNT}
        salesTotal={AMOUNT}
        expensesTotal={AMOUNT}
        incomeText="Ingresos"
        outcomeText="Egresos"
      />
      <View style={{flexDirection: 'row', gap: 12}}>
        <ProductCardV2 image={flag} currentPrice={1234567} oldPrice={7654321} discount={-15} name={NAME} />
        <ProductCardV2 image={flag} currentPrice={AMOUNT} oldPrice={AMOUNT} name={NAME} />
      </View>
      <Repurchase title={NAME} linkTitle="Editar la lista" items={[flag.uri ?? flag]} />
      <Card title={NAME} description={NAME} tag="Nuevo" icon={flag} iconWidth={40} iconHeight={30} chevronIcon />
      <CardOnboarding title={NAME} description={NAME} Icon={Icon} iconStyles={{name: 'ShopIcon'}} selected />
      <CardV3 onPress={press}>
        <CardV3.ContentHorizontal label={NAME} description={NAME} asset={<Icon name="PackageIcon" />} showArrow />
      </CardV3>
      <TransactionReceipt
        transactionStatus="approved"
        rows={[
          {type: 'titleAndLabel', title: 'Estado del pago con tarjeta de crédito', labelTag: 'Aprobado'},
          {
            type: 'titleTooltipLabelValue',
            title: NAME,
            tooltip: NAME,
            infoGroup: [
              {label: 'Cliente', value: NAME},
              {label: 'Retención en la fuente por ventas con tarjeta', value: AMOUNT_TEXT},
            ],
          },
        ]}
      />
    </Section>
  );
}

/** What long names and large amounts make of fields and buttons. */
export function LongFieldSamples() {
  // Starts at the same amount as the calculator's own text, so that the result and the typed
  // number agree on the first render. Later values arrive through `handleValueChange`.
  const [value, setValue] = useState(AMOUNT);
  // `prevNumber` is written with the decimal comma declared under it and without thousand
  // separators: '12345678901,5' stands for 12345678901.5.
  const {numberText, methods} = useCalculator({
    prevNumber: '12345678901,5',
    decimalSeparator: ',',
    thousandSeparator: '.',
    handleValueChange: setValue,
  });
  return (
    <Section title="Long texts in fields and buttons">
      <TopBar title={NAME} subtitle={NAME} onPressTitle={press} rightIcon={{icon: 'Bell'}} />
      <LinearTabBar
        tabs={['Ingresos', 'Egresos', 'Devoluciones', 'Transferencias'].map((title) => ({title, id: title}))}
        selectedTabIndex="Ingresos"
        onPress={press}
      />
      <Calculator
        methods={methods}
        numberText={numberText}
        result={value}
        inputLabel="Valor de la venta"
        infoText="Escribe un valor de venta menor"
        labelResult="Total de la venta"
      />
      <InputV2 label={NAME} required value={`${NAME} ${NAME}`} error={NAME} />
      <InputV2 label="Tipo de tienda" isDropDown editable={false} icon="ChevronDownIcon" value={`${NAME} ${NAME}`} />
      <RadioButtonContainer setValue={press} data={[{id: 1, name: NAME, description: NAME}]} />
      <PrimaryButton text={NAME} icon="PrinterIcon" />
      <View style={{flexDirection: 'row', justifyContent: 'space-around'}}>
        <PrimaryButton text={NAME} icon="PrinterIcon" type="ROUNDED" />
        <PrimaryButton text="Compartir" icon="SmsIcon" type="ROUNDED" />
      </View>
      <Button Label={NAME} type="success" icon="PrinterIcon" iconPosition="Left" iconWidth={20} iconHeight={20} />
      <ButtonV3 label={NAME} icon={<Icon name="ReceiptIcon" />} />
      <Tag label={NAME} onPress={press} />
      <TopAlert type="danger" withBorder text={`${NAME} ${NAME} ${NAME} ${NAME}`} closeIcon="CloseCircle" />
      <View style={{height: 72}}>
        <FloatButton icon="WhatsappIcon" label={NAME} widthShadow />
      </View>
    </Section>
  );
}
