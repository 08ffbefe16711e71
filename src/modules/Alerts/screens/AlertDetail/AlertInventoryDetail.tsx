/*
 * Tells of two products from an inventory alert inside the shared AlertSheet, with a button to the
 * inventory and, when details.b2bService is set, a banner to the suppliers. The main component
 * picks the products and builds the sentences, while SectionTitle and SectionItem give both
 * sections the same look. A section without a product name is left out together with its heading,
 * so the sheet may hold one, both or none.
 */
import {useNavigation} from '@react-navigation/native';
import {FontTypes, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {InfoBanner} from '@/modules/Alerts/components/InfoBanner';
import {AlertEventType} from '@/modules/Alerts/types';
import {NewGlobalEvent} from '@/modules/core/analytics/NewGlobalEvent';
import {Icons} from '@/modules/core/design/icons/Icons';
import {AppImage} from '@/modules/core/design/images/AppImage';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import type {AppNavigation, Screens} from '@/modules/core/navigation/ScreenProps';
import {AlertButton} from './AlertButton';
import {AlertSheet} from './AlertSheet';

/** The product that sold most, and the one that earned most. */
export function AlertInventoryDetail({alert, details}: Screens['AlertDetail']) {
  const {inBox} = useLanguageContext();
  const navigation = useNavigation<AppNavigation>();
  const {formatCurrency} = useFormatCurrency();
  const {style} = useThemedStyleAdapter(createStyles);
  // The first entry is taken as the best, so the order of the list matters. An empty list gives
  // undefined, which the checks below turn into a missing section, but the list itself has to be
  // there, as undefined cannot be destructured.
  const [bestSeller] = details.top_3_sales;
  const [bestEarner] = details.top_3_earnings;

  const openInventory = () => {
    NewGlobalEvent({AmplitudeEvents: [{eventName: 'notification_manage_inventory'}]});
    // With pop, an Inventory screen that is already in the stack is returned to, and this sheet
    // goes away with it, instead of a second copy being pushed on top.
    navigation.navigate('Inventory', undefined, {pop: true});
  };
  const openSupplies = () => {
    // The kind of alert goes along, since other alerts send an event of the same name.
    const args = {type: AlertEventType[alert.alertTypeId]};
    NewGlobalEvent({AmplitudeEvents: [{eventName: 'va_alert_cross_sell_cta_opened', args}]});
    navigation.navigate('B2BRetailers');
  };

  // Gives false for zero sales, which React draws as nothing, so the product name then stands
  // alone. The leading space parts the text from that name: 1 adds "1" with the singular word, 3
  // adds "3" with the plural.
  const renderSales = (sales: number) =>
    sales > 0 && (
      <>
        {` ${inBox.with} `}
        <Text style={style.bold}>{`${sales} ${sales === 1 ? inBox.sale : inBox.sales}`}</Text>
      </>
    );

  // Zero earnings drop the whole rest of the second sentence, the sales included: 3 sales with
  // earnings of 0 leave just the product name. Negative earnings pass the check and are shown.
  return (
    <AlertSheet
      alert={alert}
      button={
        <AlertButton title={inBox.inventorySummaryCTA} testID="alert-inventory-detail-button" onPress={openInventory} />
      }
    >
      <View testID="alert-inventory-detail">
        {bestSeller?.product ? (
          <>
            <SectionTitle title={inBox.biggestProductSelling} />
            <SectionItem>
              <Text style={style.bold}>{bestSeller.product}</Text>
              {renderSales(bestSeller.TRX)}
            </SectionItem>
          </>
        ) : null}
        {bestEarner?.product ? (
          <>
            <SectionTitle title={inBox.biggestEarningProduct} />
            <SectionItem>
              <Text style={style.bold}>{bestEarner.product}</Text>
              {bestEarner.earnings !== 0 && (
                <>
                  {renderSales(bestEarner.TRX)}
                  {`, ${inBox.earningProductConnector} `}
                  <Text style={style.bold}>{formatCurrency(bestEarner.earnings)}</Text>
                </>
              )}
            </SectionItem>
          </>
        ) : null}
        {details.b2bService && (
          <InfoBanner
            title={inBox.inventorySummaryAdvice}
            additionalMessage={` ${inBox.inventorySummaryAdditional}`}
            leftIcon={Icons.transport}
            style={style.banner}
            onPress={openSupplies}
          />
        )}
      </View>
    </AlertSheet>
  );
}

function SectionTitle({title}: {title: string}) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <Typography role="heading" aria-level={2} fontWeight="800" textStyle={style.title}>
      {title}
    </Typography>
  );
}

/**
 * The children share one Typography, so the bold and plain pieces run on as a single sentence and
 * wrap together. The picture is decoration, and its empty alt says so to screen readers.
 */
function SectionItem({children}: {children: ReactNode}) {
  const {style} = useThemedStyleAdapter(createStyles);

  return (
    <View style={style.product} testID="section-item">
      <AppImage
        source="modules.transactions.boxRounded"
        resizeMode="contain"
        width={resPx(40)}
        height={resPx(40)}
        alt=""
        testID="section-item-image"
      />
      <Typography textStyle={style.name}>{children}</Typography>
    </View>
  );
}

/**
 * The flex on name gives the text the width left beside the picture, so a long product name wraps
 * instead of running out of the row.
 */
const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    title: {marginTop: spacing.m, marginBottom: spacing.xs},
    product: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.s,
      padding: spacing.s,
      borderRadius: corners.m,
      backgroundColor: colors.neutrals.white,
    },
    name: {flex: 1},
    bold: {fontFamily: FontTypes.Bold},
    banner: {marginTop: spacing.m},
  });
