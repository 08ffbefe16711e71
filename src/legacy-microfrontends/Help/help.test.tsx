import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {navigationRef} from '@/modules/core/navigation/navigationRef';
import {COUNTRIES} from '@/modules/core/tables/countries';
import {useToastStore} from '@/modules/core/toast/useToast';
import {engagement} from '@/platform/engagement';
import {outsideApps} from '@/platform/outsideApps';
import {productAnalytics} from '@/platform/productAnalytics';
import {currentRoute, failRequests, openShop, renderInApp, server, setConnected} from '@/testing/renderInApp';

const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', {name}));
const expectToast = (title: string) => waitFor(() => expect(useToastStore.getState().toast).toMatchObject({title}));

it.each([
  {
    countryId: COUNTRIES.COLOMBIA,
    path: [/^Preguntas frecuentes/, 'Deudas', /encontrar en Deudas/],
    heading: 'Preguntas Deudas',
    chat: 'Necesito ayuda',
  },
  ...[COUNTRIES.BRASIL, COUNTRIES.PORTUGAL].map((countryId) => ({
    countryId,
    path: [/^Perguntas frequentes/, 'DÍVIDAS', /encontrar em Dívidas/i],
    heading: 'Perguntas DÍVIDAS',
    chat: 'Preciso de ajuda',
  })),
])('answers in the language of country $countryId: "$heading"', async ({countryId, path, heading, chat}) => {
  const logEvent = jest.spyOn(productAnalytics, 'logEvent').mockImplementation();
  await renderInApp('NEW_HELP', undefined, {shop: await openShop({countryId})});
  for (const name of path) await press(name);

  await waitFor(() => expect(currentRoute()?.name).toBe('QUESTIONS_DETAILS'));
  expect(screen.getByText(heading, {includeHiddenElements: true})).toBeTruthy();
  expect(screen.getByRole('button', {name: chat})).toBeVisible();
  expect(logEvent).toHaveBeenLastCalledWith('app_help_center_article', {article: 'que_puedo_encontrar_en_deudas'});
});

it('says that the questions cannot be loaded, shows none, and tries again', async () => {
  await renderInApp(
    'NEW_HELP',
    {screen: 'QUESTIONS_CATEGORY', params: {idCategory: 'es-0', title: 'Balance'}},
    {
      shop: (failRequests({path: '/orchestrator/help', status: 500}), await openShop()),
    },
  );
  await expectToast('Ops, algo salió mal');
  expect(screen.queryByText('Faqs')).toBeNull();

  server.backend.switches.restore();
  await press('Intentar de nuevo');
  expect(await screen.findByText('¿Qué es el balance?')).toBeVisible();
});

it('opens an empty chat with support, but not without a connection', async () => {
  const openChat = jest.spyOn(outsideApps, 'openChat').mockResolvedValue();
  await renderInApp('NEW_HELP', undefined, {shop: await openShop(), isConnected: false});
  await press(/^Chatea/);
  await expectToast('Estás offline. Conéctate a Internet para poder acceder a esta función');
  expect(openChat).not.toHaveBeenCalled();

  setConnected(true);
  await press(/^Chatea/);
  expect(openChat).toHaveBeenCalledWith({phone: '+573000000000'});
});

it('plays the video of a question', async () => {
  const question = {title: '¿Cómo vendo?', answer: ['Así'], list: [], video: 'a&b'};
  await renderInApp('NEW_HELP', {screen: 'QUESTIONS_DETAILS', params: question}, {shop: await openShop()});
  await press('Comercial de Tallimo');
  expect(screen.getByTestId('help-video').props.source.uri).toContain('/embed/a%26b?');
});

it('tells the engagement service each time that the questions are left', async () => {
  const report = jest.spyOn(engagement, 'reportInAppMessage').mockImplementation();
  await renderInApp('NEW_HELP', undefined, {shop: await openShop()});
  await press(/^Preguntas frecuentes/);
  await screen.findByRole('button', {name: 'Deudas'});
  act(() => navigationRef.goBack());
  expect(report.mock.calls).toEqual([['app_help_closed']]);

  await press(/^Preguntas frecuentes/);
  await press('Deudas');
  expect(report).toHaveBeenCalledTimes(1);
  act(() => navigationRef.reset({routes: [{name: 'WelcomeTabs'}]}));
  expect(report).toHaveBeenCalledTimes(2);
});
