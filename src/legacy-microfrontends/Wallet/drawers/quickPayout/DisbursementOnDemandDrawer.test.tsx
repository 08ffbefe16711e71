import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {answerWith, currentRoute, openShop, renderInApp} from '@/testing/renderInApp';
import {Button} from '../../components/buttons/Button';
import {useGlobalContext} from '../../context/GlobalContext';
import {GlobalContextProvider} from '../../context/GlobalContextProvider';

const entry = (value: number, status = 1, isNegative = false) => ({value, isNegative, rawStatus: {status}});

const summaryOf = (...transactions: object[]) => ({data: {payload: {services: {pos: {transactions}}}}});

function Opener() {
  const {openDisbursementOnDemandDrawer} = useGlobalContext().sharedActions;
  return <Button onPress={openDisbursementOnDemandDrawer}>Envío rápido</Button>;
}

async function openDrawer(...answers: object[]) {
  const shop = await openShop();
  answerWith({[`GET /orchestrator/wallet/transaction-by-store-id/${shop.store.id}`]: answers});
  await renderInApp(
    <GlobalContextProvider>
      <Opener />
    </GlobalContextProvider>,
    {shop},
  );
  fireEvent.press(screen.getByRole('button', {name: 'Envío rápido'}));
}

it.each([
  {name: 'more than the fee', entries: [entry(10000), entry(3000, 1, true)], shown: '$7.000,00', isEnough: true},
  {name: 'just the fee', entries: [entry(4999.9), entry(0.1)], shown: '$5.000,00', isEnough: false},
  {name: 'only money sent before', entries: [2, 3, 4, 5].map((status) => entry(90000, status))},
  {name: 'only charges', entries: [entry(8000, 1, true)]},
])('with $name to send', async ({entries, shown = '$0,00', isEnough = false}) => {
  await openDrawer(summaryOf(...entries));
  expect(await screen.findByText(`la cantidad de ${shown} que tienes disponible en dinero por enviar`)).toBeTruthy();
  fireEvent.press(screen.getByRole('button', {name: 'Continuar'}));

  if (isEnough) await waitFor(() => expect(currentRoute()).toMatchObject({name: 'verify-disbursement'}));
  else expect(await screen.findByText('No tienes dinero por enviar')).toBeTruthy();
});

it('says that the money could not be looked up, and looks again', async () => {
  await openDrawer({status: 500}, summaryOf(entry(9000)));
  fireEvent.press(await screen.findByRole('button', {name: 'Volver a intentar'}));

  expect(await screen.findByText(/\$9\.000,00/)).toBeTruthy();
});
