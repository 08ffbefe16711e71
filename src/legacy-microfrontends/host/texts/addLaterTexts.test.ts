import '@/modules/core/language/addSignedInTexts';
import {addLaterTexts} from './addLaterTexts';
import {i18n} from '@/modules/core/language/i18n';

it('adds the later texts of a section to those that it has', async () => {
  await addLaterTexts();
  expect(i18n.exists('payments.deletePaymentSuccess', {lng: 'pt'})).toBe(true);
  expect(i18n.t('payments.editTitle', {lng: 'pt'})).toBe('Editar pagamento');
});
