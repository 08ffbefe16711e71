/*
 * Draws the products of a transaction as a white card with a heading and one ProductCard for each.
 * useTransactionProductsMapper turns the transaction and its products into the props of the cards,
 * as it does for the detail page.
 */
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {ProductCard} from '@/modules/Transactions/components/ProductCard';
import {useTransactionProductsMapper} from '@/modules/Transactions/hooks/useTransactionProductsMapper';
import type {DetailedTransaction, TransactionProduct} from '@/modules/Transactions/types';

interface ProductListProps {
  transaction: DetailedTransaction;
  products: TransactionProduct[];
}

export function ProductList({transaction, products}: ProductListProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'transactions.receiptProducts'});
  const {style} = useThemedStyleAdapter(createStyles);
  // This hook has to stay above the early return, because hooks must run in the same order on
  // every render.
  const cards = useTransactionProductsMapper({transaction, transactionProducts: products});
  // Without cards the whole frame goes, heading included. The cards are keyed by their position,
  // which allows equal ones, but state kept inside a card would stay with the position if the
  // order changed.
  if (cards.length === 0) return null;

  return (
    <View style={style.card}>
      <View style={style.title}>
        <AppImage source="modules.transactions.boxRounded" width={resPx(34)} height={resPx(34)} />
        <Typography role="heading" fontWeight="800">
          {t('productListLabel')}
        </Typography>
      </View>
      {cards.map((card, index) => (
        <ProductCard key={index} {...card} />
      ))}
    </View>
  );
}

const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    card: {gap: spacing.s, padding: spacing.m, borderRadius: corners.xl, backgroundColor: colors.neutrals.white},
    title: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
  });
