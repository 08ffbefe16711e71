import {renderHook, waitFor} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {TRANSLATIONS_BY_ENV} from '@/modules/core/config/constants';
import {GlobalContext, type GlobalContextValue} from '@/modules/core/country/GlobalContext';
import {getSplitClient} from '@/modules/core/featureFlags/getSplitClient';
import {Logger} from '@/modules/core/reporting/Logger';
import {COUNTRIES, COUNTRIES_V2} from '@/modules/core/tables/countries';
import {attestation} from '@/platform/attestation';
import {notices} from '@/platform/notices';
import {remoteConfig} from '@/platform/remoteConfig';
import {signIn} from '@/testing/identity';
import {answerWith} from '@/testing/network';
import {LanguageContextProvider, useLanguageContext} from './LanguageContextProvider';

const CONFIGURATION = 'GET /remote-config';
const ATTESTATION = 'POST /attestation';

const ask = jest.spyOn(notices, 'ask').mockReturnValue();

function startIn(countryId: number) {
  const country = COUNTRIES_V2.find(({id}) => id === countryId);
  const wrapper = ({children}: {children: ReactNode}) => (
    <GlobalContext value={{country} as GlobalContextValue}>
      <LanguageContextProvider>{children}</LanguageContextProvider>
    </GlobalContext>
  );
  return renderHook(useLanguageContext, {wrapper}).result;
}

it('goes on with its own texts when every start-up task fails', async () => {
  answerWith({[ATTESTATION]: [{status: 500}]});
  jest.spyOn(remoteConfig, 'fetch').mockRejectedValueOnce(new Error('out of reach'));
  jest.spyOn(getSplitClient(), 'ready').mockRejectedValueOnce(new Error('out of reach'));
  const logError = jest.spyOn(Logger.instance, 'error');
  const language = startIn(COUNTRIES.COLOMBIA);

  await waitFor(() => expect(logError).toHaveBeenCalledWith('LOGIN_PROCESS', expect.anything()));
  expect(language.current.inBox.screenTitle).toBe('Notificaciones');
  expect(language.current.getFaq()?.faq).toHaveLength(7);
  expect(language.current.getPaymentsFAQ()).toBeUndefined();
});

it('shows the texts that remote configuration replaces, in the language of the country', async () => {
  const remoteTexts = {'pt-BR': {commons: {yes: 'Claro'}}};
  const configuration = {[TRANSLATIONS_BY_ENV]: JSON.stringify(remoteTexts)};
  answerWith({[CONFIGURATION]: [{data: configuration}], [ATTESTATION]: [{data: {token: 'proof'}}]});
  const language = startIn(COUNTRIES.PORTUGAL);

  await waitFor(() => expect(language.current.commons).toEqual({no: 'Não', yes: 'Claro'}));
  const {languageFormatter, getImagesIcons} = language.current;
  languageFormatter.newAlertMessage({title: 'Sair?'});
  expect(ask.mock.calls[0]![0].buttons).toMatchObject([
    {text: 'Não', style: 'cancel'},
    {text: 'Claro', style: 'default'},
  ]);
  expect(languageFormatter.formatDate(new Date(2026, 1, 3))).toBe('03 fev 2026');
  expect(getImagesIcons('navBarBook')).toBe(require('../../../../assets/shop/navBarPR.png'));
  expect(getImagesIcons('onboardingWelcome')).toBeUndefined();
});

it.each([
  {who: null, asked: 1},
  {who: 'ana', asked: 0},
])('starts $asked time(s) what serves the sign-in while $who is signed in', ({who, asked}) => {
  signIn(who);
  answerWith({[CONFIGURATION]: [{status: 500}]});
  const askForFlags = jest.spyOn(getSplitClient(), 'ready').mockClear();
  const prove = jest.spyOn(attestation, 'start').mockClear().mockResolvedValue();
  startIn(COUNTRIES.COLOMBIA);

  expect(askForFlags).toHaveBeenCalledTimes(asked);
  expect(prove).toHaveBeenCalledTimes(asked);
  signIn(null);
});
