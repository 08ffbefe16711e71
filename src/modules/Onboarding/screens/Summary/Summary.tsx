/*
 * Shows the closing page of the guided set-up: a list of benefits that suits the business and a
 * button that creates the store. The hook supplies the translated benefits, the action and the
 * saving state. This screen adds the pictures and the layout, and the button shows that it is
 * loading while the hook is busy.
 */
import {PrimaryButton, resPx, Typography, useTheme, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {AppImage, type ImageKey} from '@/modules/core/design/images/AppImage';
import {Layout} from '@/modules/Onboarding/components/Layout';
import {useSummary} from './useSummary';

/**
 * Metro resolves these while bundling, so each path has to be a literal string.
 */
const tables = require('@/modules/Onboarding/pictures/tables.png');
const regulars = require('@/modules/Onboarding/pictures/regulars.png');
const team = require('@/modules/Onboarding/pictures/team.png');

/**
 * The keys are the `icon` names used by the translated benefits, so a benefit with a new icon
 * needs an entry here, or its picture has no source. A string names an image known to AppImage,
 * and a number is a bundled file.
 */
const pictures: Record<string, ImageKey | number> = {
  alarmClock: 'modules.movements.timeIsMoney',
  chart: 'modules.movements.web',
  restaurant: tables,
  cashRegister: 'core.money',
  noInventory: 'core.noInventory',
  growBusiness: 'modules.debts.growBusiness',
  hands: regulars,
  employees: team,
  money: 'core.walletMoney',
};

/** Welcomes the owner and creates the store. */
export function Summary() {
  const {t} = useTranslation('translation', {keyPrefix: 'onboarding.summary'});
  const {primary_400} = useTheme().theme.colors.primary;
  const {style} = useThemedStyleAdapter(createStyles);
  const {benefitsList, createStore, isSaving} = useSummary();

  // Titles serve as React keys and so must differ within one list. The dividing line belongs to
  // the top of each benefit but the first, so three benefits get two lines. The bold title is
  // nested in the text of the description, which lets both run on as one paragraph.
  return (
    <Layout
      currentStep={9}
      title={t('title')}
      titleIcon={<AppImage source="core.book" resizeMode="contain" width={resPx(85)} height={resPx(85)} />}
      description={t('description')}
      backgroundColor={primary_400}
      Footer={<PrimaryButton text={t('start')} state={isSaving ? 'LOADING' : 'DEFAULT'} onPress={createStore} />}
    >
      <View style={style.card}>
        {benefitsList.map(({title, description, icon}, index) => (
          <View key={title} style={[style.benefit, index > 0 && style.line]}>
            <AppImage source={pictures[icon]} resizeMode="contain" width={resPx(48)} height={resPx(48)} />
            <Typography textStyle={style.text}>
              <Typography fontWeight="800">{title}</Typography>
              {description}
            </Typography>
          </View>
        ))}
      </View>
    </Layout>
  );
}

/**
 * `flex: 1` on the text makes it wrap in the space beside the picture.
 */
const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    card: {
      marginTop: spacing.l,
      paddingHorizontal: spacing.m,
      borderRadius: corners.xl,
      backgroundColor: colors.neutrals.white,
    },
    benefit: {flexDirection: 'row', alignItems: 'center', gap: spacing.s, paddingVertical: spacing.s},
    line: {borderTopWidth: 0.5, borderTopColor: colors.neutrals.gray_500},
    text: {flex: 1},
  });
