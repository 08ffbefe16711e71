import {zodResolver} from '@hookform/resolvers/zod';
import {useForm as useFormState} from 'react-hook-form';
import {z} from 'zod';
import {useSession} from '@/modules/core/session/SessionContext';
import {useWrite} from '@/modules/core/writes/useWrite';
import {useGlobalContext} from '../../context/GlobalContext';
import {IntervalTypes} from '../../enumerations';
import {EVENT_NAME, eventHandler} from '../../events';
import {useSendReportEmail} from '../../hooks';
import type {ReportRange} from '../../services/types';
import {wait} from '../../utils/wait';
import {getDateCompensated} from './getDateCompensated';

const {WALLET_PAYOUT_REPORT_DOWNLOAD_STARTED, WALLET_PAYOUT_REPORT_DOWNLOAD_FINISHED} = EVENT_NAME;

const FILTER_TYPE_BY_INTERVAL: Partial<Record<string, 'daily' | 'weekly' | 'monthly'>> = {
  [IntervalTypes.DAYS]: 'daily',
  [IntervalTypes.WEEKS]: 'weekly',
  [IntervalTypes.MONTHS]: 'monthly',
  [IntervalTypes.SELECT_MANUALLY]: 'daily',
};

const schema = z.object({
  email: z
    .string()
    .trim()
    .min(5, {
      error: 'El correo debe contener al menos 5 caracteres, corrígelo para poder solicitar el reporte.',
      abort: true,
    })
    .check(z.email('El correo ingresado no tiene un formato válido, corrígelo para poder solicitar el reporte.')),
});

interface FormOptions {
  range?: ReportRange;
  closeDrawer: () => void;
}

/** The address to send the report of a period to, and the request for it. */
export function useForm({range, closeDrawer}: FormOptions) {
  const {user} = useSession();
  const {globalAlert} = useGlobalContext().sharedModals;
  const {query} = useSendReportEmail({onMount: false, throwOnErrors: true});
  const {control, formState, handleSubmit, reset} = useFormState({
    mode: 'all',
    resolver: zodResolver(schema),
    defaultValues: {email: user.email ?? ''},
  });

  const closeWith = (type: 'success' | 'danger', message: string) => {
    closeDrawer();
    void wait(350).then(() => globalAlert.open({type, message}));
  };

  const {write, isWriting} = useWrite({
    run: async ({email, period}: {email: string; period?: ReportRange}, {update}) => {
      if (!period) throw new Error('No period to report on');
      const request = {
        email,
        locale: 'es-CO',
        endDate: getDateCompensated(period.endDate),
        startDate: getDateCompensated(period.startDate),
        filterType: FILTER_TYPE_BY_INTERVAL[period.type],
      };
      await update('report', (key) => query(request, key));
    },
    refreshes: 'nothing',
    onSuccess(_, {email}) {
      eventHandler(['amplitude'], WALLET_PAYOUT_REPORT_DOWNLOAD_FINISHED);
      reset({email: user.email ?? ''});
      closeWith('success', `Solicitaste tu reporte exitosamente cuando esté listo lo enviaremos a\n${email}`);
    },
    onFailure: () =>
      closeWith('danger', 'Ocurrió un error al intentar solicitar tu reporte. Inténtalo de nuevo en un momento'),
  });

  const submit = handleSubmit(({email}) => {
    eventHandler(['amplitude'], WALLET_PAYOUT_REPORT_DOWNLOAD_STARTED);
    return write({email, period: range});
  });

  return {control, isValid: formState.isValid, sending: isWriting, submit};
}
