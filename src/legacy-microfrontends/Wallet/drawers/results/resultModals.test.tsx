import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {engagement} from '@/platform/engagement';
import {currentRoute, openShop} from '@/testing/renderInApp';
import {Button} from '../../components/buttons/Button';
import {useGlobalContext, type WalletContextValue} from '../../context/GlobalContext';
import {renderInWallet} from '../../testing/renderInWallet';
import {wait} from '../../utils/wait';

type Modals = WalletContextValue['sharedModals'];

function Opener({open}: {open: (modals: Modals) => void}) {
  const {sharedModals} = useGlobalContext();
  return <Button onPress={() => open(sharedModals)}>Abrir</Button>;
}

const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', {name})));

/** The second half of a double press, which meets a result as it appears, doesn't count. */
async function pressTwice(name: string) {
  await press(name);
  expect(screen.getByText(name)).toBeTruthy();
  await act(() => wait(500));
  await press(name);
}

const renderOpener = async (open: (modals: Modals) => void) =>
  renderInWallet(<Opener open={open} />, {shop: await openShop()});

it('counts a payout as confirmed when its result shows, and leads home from there', async () => {
  const logEvent = jest.spyOn(engagement, 'logEvent').mockImplementation();
  const confirmed = () => logEvent.mock.calls.filter(([name]) => name === 'disbursement_on_demand_confirmed');
  await renderOpener(({successfulCreateDisbursement}) => {
    void successfulCreateDisbursement.open({subTotalDisbursement: 7000.1, totalDisbursement: 2500.05});
  });
  expect(confirmed()).toHaveLength(0);

  await press('Abrir');
  expect(await screen.findByText('Enviaste a tu cuenta $2.500,05')).toBeTruthy();
  // The fee that was charged, whatever the settings say by now.
  expect(screen.getByText('-$4.500,05')).toBeTruthy();
  expect(confirmed()).toHaveLength(1);

  await pressTwice('Finalizar');
  await waitFor(() => expect(currentRoute()?.name).toBe('wallet-home'));
  expect(screen.queryByText(/Enviaste a tu cuenta/)).toBeNull();
});

it.each<{name: string; open: (modals: Modals) => void; texts: string[]}>([
  {
    name: 'payout',
    open: ({errorCreateDisbursement}) => void errorCreateDisbursement.open(),
    texts: ['$0,00', '-$5.000,00', '$0,00'],
  },
  {name: 'recharge', open: ({rechargeErrorModal}) => void rechargeErrorModal.open(), texts: ['$0,00', '$0,00']},
])('shows a failed $name also without its amounts, until the user goes back to it', async ({open, texts}) => {
  await renderOpener(open);
  await press('Abrir');
  await screen.findByText('Hubo un error');
  expect(screen.getAllByText(/^-?\$/).map(({props}) => props.children)).toEqual(texts);

  await pressTwice('Volver a intentar');
  expect(screen.queryByText('Hubo un error')).toBeNull();
});
