/*
 * Draws the screen where the filters on movements are picked. Payment methods come from
 * usePaymentMethodsFilters as chips, and people are picked in one EntityFilter for each entity
 * type. Both paths write to the movements filters store as soon as something is chosen, so there
 * is no draft to commit on leaving. That is why the apply button just navigates back, while the
 * remove button hands over to the store's resetFilters. Losing the connection disables the chips
 * and both buttons.
 */
import {useNavigation} from '@react-navigation/native';
import {PrimaryButton, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {useSession} from '@/modules/core/session/SessionContext';
import {ROLE} from '@/modules/core/tables/roles';
import {hasFilters, useMovementsFiltersStore} from '@/modules/Movements/stores/useMovementsFiltersStore';
import {EntityFilter} from './EntityFilter';
import {EntityType} from './EntityType';
import {PaymentMethodOption} from './PaymentMethodOption';
import {usePaymentMethodsFilters} from './usePaymentMethodsFilters';

/** Narrows the Balance tab to some payment methods and people. Each choice holds at once. */
export function FiltersPage() {
  const {t} = useTranslation('translation', {keyPrefix: 'movements.filters'});
  const insets = useSafeAreaInsets();
  // The insets go into createStyles as an extra argument because the bottom bar's padding depends
  // on the device.
  const {style} = useThemedStyleAdapter(createStyles, {insets});
  const {goBack} = useNavigation();
  const {userType} = useSession();
  const {isConnected} = useInternetConnection();
  // The hook works with the numeric id of a method on both sides, so the id from the list can go
  // straight back to the press handler.
  const {mappedPaymentMethods, handlePaymentMethodPress} = usePaymentMethodsFilters();
  // Each people filter travels with its own setter to one EntityFilter, so a filter must stay
  // paired with the setter of the same name.
  const {
    employeesFilter,
    clientsFilter,
    providersFilter,
    setEmployeesFilter,
    setClientsFilter,
    setProvidersFilter,
    resetFilters,
  } = useMovementsFiltersStore();
  // Here hasFilters runs as a selector over the store. Its answer enables the apply button, which
  // also needs a connection, so applying is possible once at least one of the choices above counts
  // as a filter.
  const isFiltered = useMovementsFiltersStore(hasFilters);

  // The actions stand beside the ScrollView and not inside it, so they stay in place while the
  // choices scroll.
  return (
    <View style={style.screen}>
      <ScrollView contentContainerStyle={style.content}>
        <Typography role="heading" fontWeight="800">
          {t('paymentMethods')}
        </Typography>
        <View style={style.methods}>
          {mappedPaymentMethods.map(({id, name, selected}) => (
            <PaymentMethodOption
              key={id}
              name={name}
              isActive={selected}
              disabled={!isConnected}
              onPress={() => handlePaymentMethodPress(id)}
            />
          ))}
        </View>
        {/* A seller only ever sees movements of their own. */}
        {userType !== ROLE.EMPLOYEE_LIMITED && (
          <EntityFilter
            entityType={EntityType.EMPLOYEES}
            icon="IdContactIcon"
            filter={employeesFilter}
            setFilter={setEmployeesFilter}
          />
        )}
        <EntityFilter
          entityType={EntityType.CLIENTS}
          icon="UsersGroup"
          filter={clientsFilter}
          setFilter={setClientsFilter}
        />
        <EntityFilter
          entityType={EntityType.PROVIDERS}
          icon="ShippingCar"
          filter={providersFilter}
          setFilter={setProvidersFilter}
        />
      </ScrollView>
      <View style={style.actions}>
        <View style={style.action}>
          <PrimaryButton
            type="LINK"
            withLinkIcon={false}
            text={t('removeFilters')}
            disabled={!isConnected}
            onPress={resetFilters}
          />
        </View>
        <View style={style.action}>
          <PrimaryButton text={t('applyFilters')} disabled={!isConnected || !isFiltered} onPress={goBack} />
        </View>
      </View>
    </View>
  );
}

/**
 * The bottom inset is added to the usual padding of the action bar: with an inset of 34 it gets
 * spacing.m + 34 below, which keeps the buttons clear of the system's home area. Both actions have
 * flex 1 and so share the width equally.
 */
const createStyles = ({colors, spacing, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({
    screen: {flex: 1, backgroundColor: colors.neutrals.white},
    content: {gap: spacing.s, padding: spacing.m},
    methods: {flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs, marginBottom: spacing.s},
    actions: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.m,
      padding: spacing.m,
      paddingBottom: spacing.m + insets.bottom,
    },
    action: {flex: 1},
  });
