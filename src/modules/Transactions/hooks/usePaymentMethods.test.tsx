/*
 * Moves one session from no store to a store in México and then to one in Colombia, with scripted
 * answers for both countries, and reads the list of the hook after each step.
 */
import {act, waitFor} from '@testing-library/react-native';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {answerWith, currentSession, openShop, renderHookInApp, sentTo} from '@/testing/renderInApp';
import {usePaymentMethods} from './usePaymentMethods';

const ofCountry = (id: number) => `GET /core/payment-methods-by-country?locale=es-CO&countryId=${id}`;
const MÉXICO = ofCountry(COUNTRIES.MÉXICO);
const COLOMBIA = ofCountry(COUNTRIES.COLOMBIA);

it("follows the store's country and leaves out what it can't draw", async () => {
  // Only "qr" has a logo, so the entry with "barter" must drop out although the back end offers
  // it.
  const paymentTypes = [
    {paymentTypeId: 30, name: 'Código QR', typeKey: 'qr'},
    {paymentTypeId: 99, name: 'Trueque', typeKey: 'barter'},
  ];
  // Colombia answers without `paymentTypes`, which must lead back to the usual three.
  answerWith({[MÉXICO]: [{data: {paymentTypes}}], [COLOMBIA]: [{data: {}}]});
  const usual = ['Efectivo', 'Tarjeta', 'Transferencia bancaria'];
  const shop = await openShop();
  const {result} = renderHookInApp(usePaymentMethods, {shop, session: {store: null}});
  const names = () => result.current.map(({name}) => name);
  const openStore = (countryId: number) => act(() => currentSession().setStore({...shop.store, countryId}));
  expect(names()).toEqual(usual);

  openStore(COUNTRIES.MÉXICO);
  await waitFor(() => expect(result.current).toEqual([{id: 30, name: 'Código QR', logo: expect.anything()}]));

  openStore(COUNTRIES.COLOMBIA);
  // The usual names already show while the answer is pending, so the names alone would not prove
  // that the list was asked for.
  await waitFor(() => expect(sentTo(COLOMBIA)).toHaveLength(1));
  expect(names()).toEqual(usual);
});
