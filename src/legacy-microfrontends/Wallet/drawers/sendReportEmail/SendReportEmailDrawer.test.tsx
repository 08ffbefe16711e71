import {act, fireEvent, screen} from '@testing-library/react-native';
import {answerWith, openShop, pressEnabled, renderInApp, sentTo} from '@/testing/renderInApp';
import {Button} from '../../components/buttons/Button';
import {useGlobalContext} from '../../context/GlobalContext';
import {GlobalContextProvider} from '../../context/GlobalContextProvider';
import type {ReportRange} from '../../services/types';
import {getDateCompensated} from './getDateCompensated';

const REQUEST = 'POST /orchestrator/wallet/disbursements/send-email-report';

const may = {startDate: '2023-05-01T00:00:00.000Z', endDate: '2023-05-31T23:59:59.999Z', type: 'months'};

function Opener({range}: {range: ReportRange}) {
  const {sendReportEmailDrawer} = useGlobalContext().sharedModals;
  return <Button onPress={() => void sendReportEmailDrawer.open({range})}>Abrir</Button>;
}

async function openDrawer(range: ReportRange = may) {
  await renderInApp(
    <GlobalContextProvider>
      <Opener range={range} />
    </GlobalContextProvider>,
    {shop: await openShop()},
  );
  await pressOpener();
}

async function pressOpener() {
  fireEvent.press(screen.getByRole('button', {name: 'Abrir'}));
  await screen.findByText('Reporte de consignaciones');
}

const typeAddress = (address: string) =>
  act(async () => {
    fireEvent.changeText(screen.getByLabelText('Correo electrónico'), address);
    fireEvent(screen.getByLabelText('Correo electrónico'), 'blur');
  });

const sendReport = () => pressEnabled('Solicitar reporte');

it.each([
  {type: 'days', label: '01 mayo'},
  {type: 'weeks', label: '01 may - 31 may'},
  {type: 'months', label: 'mayo 2023'},
  {type: 'select_manually', label: '01 mayo'},
  {type: 'years', label: ''},
])('names a period of $type "$label"', async ({type, label}) => {
  await openDrawer({...may, type});
  expect(screen.getByText(`Solicitarás reporte mensual (${label})`)).toBeTruthy();
});

it.each([
  {address: 'ana', problem: /al menos 5 caracteres/},
  {address: 'ana.com', problem: /no tiene un formato válido/},
])('refuses "$address"', async ({address, problem}) => {
  await openDrawer();
  await typeAddress(address);
  expect(await screen.findByText(problem)).toBeTruthy();
  expect(screen.getByRole('button', {name: 'Solicitar reporte'})).toBeDisabled();
});

it('asks for the whole period by the clock of the phone, once though the answer was lost', async () => {
  await openDrawer();
  await typeAddress('ana@example.com ');
  answerWith({[REQUEST]: [{status: 0}, {data: {}}]});
  await sendReport();
  expect(await screen.findByText(/Ocurrió un error al intentar solicitar tu reporte/)).toBeTruthy();

  await pressOpener();
  await sendReport();
  expect(await screen.findByText(/lo enviaremos a ana@example\.com/)).toBeTruthy();

  const [first, second] = sentTo(REQUEST);
  expect(first?.body).toMatchObject({
    email: 'ana@example.com',
    locale: 'es-CO',
    filterType: 'monthly',
    startDate: getDateCompensated(may.startDate),
    endDate: getDateCompensated(may.endDate),
  });
  expect(second?.headers['idempotency-key']).toBe(first?.headers['idempotency-key']);
});
