import '@/modules/core/language/addSignedInTexts';
import {i18n} from '@/modules/core/language/i18n';
import {addLaterTexts} from './addLaterTexts';

it('adds the later texts of a section to those that it has', async () => {
  await addLaterTexts();
  expect(i18n.exists('payments.deletePaymentSuccess', {lng: 'pt'})).toBe(true);
  expect(i18n.t('payments.editTitle', {lng: 'pt'})).toBe('Editar pagamento');
});
