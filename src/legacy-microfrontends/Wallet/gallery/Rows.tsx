/*
 * Draws the two kinds of transaction row over a range of entries, item types and props. The look
 * of each TransactionRow comes from inferredItemType, while WalletTransactionItem is told its type
 * outright. Rows that take a press share one counter, shown as text between the two groups, so a
 * press on any of them can be seen to arrive.
 */
import {useState} from 'react';
import {Text} from '../components/foundations/Text';
import {inferredItemType} from '../components/rows/entryLook';
import {TransactionRow} from '../components/rows/TransactionRow';
import {WalletTransactionItem} from '../components/rows/WalletTransactionItem';
import {WalletItemType} from '../enumerations';
import {Section} from './Section';

const LONG_NAME = 'Transacción #9184 de la caja principal del segundo piso';

/**
 * The description is also the React key further down, so no two entries may share one. Fields such
 * as rawStatus, origin, failed and product are present on some entries only, which gives
 * inferredItemType different things to go by.
 */
const entries = [
  {description: 'Transacción #9184', value: 25000, statusLabel: 'Por enviar', rawStatus: {status: 1}},
  {description: LONG_NAME, value: 98765432109.87, statusLabel: 'En camino', rawStatus: {status: 3}},
  {description: 'Recarga de bolsa', value: -5000, statusLabel: 'Pagado', isNegative: true, product: 'Ingresos extra'},
  {description: 'Transacción #9185', value: 1234.5, statusLabel: 'En revisión', origin: 'REVIEW'},
  {description: 'Transacción #9186', value: 40000, statusLabel: 'No enviada', failed: true},
];

export function RowSamples() {
  const [presses, setPresses] = useState(0);
  // The updater form counts every press, even when several come before the next render.
  const press = () => setPresses((count) => count + 1);

  // The row "Sin toque" has no onPress, and its formatTime returns the text as it is, since "12 de
  // febrero" is no timestamp. In the second group only DISBURSEMENT_DETAIL_NEGATIVE gets -3000.
  // One value is the string "250000", so text is covered beside numbers. The disabled row still
  // gets the handler, so the counter shows whether a press gets through.
  return (
    <>
      <Section title="TransactionRow">
        {entries.map((entry) => {
          const {color, icon} = inferredItemType(entry);
          return (
            <TransactionRow
              key={entry.description}
              Icon={icon}
              color={color}
              name={entry.description}
              surname={entry.product ?? 'Datáfono'}
              value={entry.value}
              state={entry.statusLabel}
              time="2023-02-12T19:41:00-05:00"
              onPress={press}
            />
          );
        })}
        <TransactionRow
          {...inferredItemType({})}
          Icon={inferredItemType({}).icon}
          name="Sin toque"
          value={0}
          time="12 de febrero"
          formatTime={(time) => String(time)}
        />
        <Text.Sm>{`Toques: ${presses}`}</Text.Sm>
      </Section>
      <Section title="WalletTransactionItem">
        {Object.values(WalletItemType).map((ItemType) => (
          <WalletTransactionItem
            key={ItemType}
            ItemType={ItemType}
            concept="Transacción #9184"
            product="Datáfono"
            date="12 Feb 07:41 pm"
            value={ItemType === 'DISBURSEMENT_DETAIL_NEGATIVE' ? -3000 : 250000}
            status="En proceso"
            onPress={press}
          />
        ))}
        <WalletTransactionItem
          ItemType="CONSIGNMENTS"
          concept="Enviado a tu cuenta"
          date="12 Feb"
          value="250000"
          status="Enviado"
          withBorder
          withNavigationStyle
          onPress={press}
        />
        <WalletTransactionItem
          ItemType="CONSIGNMENTS"
          concept={LONG_NAME}
          product="Ingresos extra"
          date="12 de febrero de 2023"
          value={98765432109}
          status="Enviado"
          withBorder
          withNavigationStyle
          disabled
          onPress={press}
        />
      </Section>
    </>
  );
}
