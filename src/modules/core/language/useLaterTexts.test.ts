import './addSignedInTexts';
import {renderHook, waitFor} from '@testing-library/react-native';
import {i18n} from './i18n';
import {useLaterTexts} from './useLaterTexts';

it('adds the later texts of a section to those that it has', async () => {
  jest.useFakeTimers();
  renderHook(useLaterTexts);
  jest.runAllTimers();
  jest.useRealTimers();

  await waitFor(() => expect(i18n.exists('payments.deletePaymentSuccess', {lng: 'pt'})).toBe(true));
  expect(i18n.t('payments.editTitle', {lng: 'pt'})).toBe('Editar pagamento');
});
