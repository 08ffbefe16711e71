import {View} from 'react-native';
import {
  Card,
  CardDetails,
  CardOnboarding,
  Icon,
  ProductCardV2,
  Repurchase,
  TransactionReceipt,
  Typography,
} from '../src';
import {Section} from './Section';

const flag = require('../src/countries/flags/colombia.png');

export function BalanceCardSamples() {
  const texts = {Balance: 'Balance', incomeText: 'Ingresos', outcomeText: 'Egresos', shadow: true};
  return (
    <Section title="CardDetails">
      <CardDetails
        {...texts}
        box="Caja"
        boxValue={20000}
        valueBalance={350500.5}
        salesTotal={500000}
        expensesTotal={149499.5}
      />
      <CardDetails {...texts} loading loadingText="Cargando tu balance" />
      <CardDetails {...texts} error errorText="No pudimos cargar tu balance" errorTextButton="Reintentar" disabled />
      <CardDetails {...texts} isConnected={false} offlineText="Sin conexión" showDownloadReports={false} />
    </Section>
  );
}

export function CardSamples() {
  return (
    <Section title="Cards">
      <Card
        title="Efectivo"
        description="Recibes el dinero al instante"
        tag="Nuevo"
        icon={flag}
        iconWidth={40}
        iconHeight={30}
        chevronIcon
        shadow
      />
      <View style={{flexDirection: 'row', gap: 12}}>
        <Card type="column" title="Tarjeta" description="Débito o crédito" selected width={150} />
        <Card type="column" title="Link" description="Link de pago" width={150} />
      </View>
      <CardOnboarding
        title="Tienda"
        description="Vendo productos"
        Icon={Icon}
        iconStyles={{name: 'ShopIcon'}}
        selected
        iconVariationOnSelect
      />
      <CardOnboarding title="Restaurante" description="Vendo comidas" Icon={Icon} iconStyles={{name: 'BasketIcon'}} />
      <View style={{flexDirection: 'row', gap: 12}}>
        <ProductCardV2
          image={flag}
          currentPrice={12500}
          oldPrice={15000}
          discount={-15}
          name="Café molido de 500 gramos"
        />
        <ProductCardV2 image={flag} currentPrice={12500} name="Café" disabled />
      </View>
      <View style={{backgroundColor: '#F3F5F7', padding: 8}}>
        <Repurchase
          title="Vuelve a comprar"
          linkTitle="Editar"
          items={Array.from({length: 8}, () => flag.uri ?? flag)}
        />
      </View>
    </Section>
  );
}

export function ReceiptSamples() {
  return (
    <View style={{backgroundColor: '#EAECF1', padding: 12}}>
      <TransactionReceipt
        transactionStatus="denied"
        errorMessageComponent={<Typography variant="s">El banco rechazó el pago</Typography>}
        rows={[
          {
            type: 'titleAndLabel',
            title: 'Estado del pago',
            labelTag: 'Rechazado',
            label: 'Transacción ',
            value: '123456',
          },
          {type: 'titleAndValue', title: 'Subtotal', label: 'Subtotal', value: '$ 50.000', valueSize: 'xl'},
          {
            type: 'titleTooltipLabelValue',
            title: 'Deducciones',
            tooltip: 'Lo que cobra el banco por cada pago con tarjeta',
            infoGroup: [
              {label: 'Costo', value: '$ 1.500'},
              {label: 'Retenciones', value: 'Ver detalle', isLink: true, bold: true, onPress: () => {}},
            ],
          },
          {type: 'displayChildren', value: <Typography>Lo que quiera la pantalla</Typography>},
        ]}
      />
    </View>
  );
}
