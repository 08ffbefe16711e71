/*
 * Drives the real code input through its field and its resend button, with the network, the
 * sign-in and the SMS reader replaced. Tests push a message in with `receive`, move the fake clock
 * with `pass`, and then look at the requests sent, the text on screen and the sign-in call. The
 * initial `sid` is 'first', so a check that carries another one shows which sending it was made
 * against.
 */
import '@/modules/core/language/i18n';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit';
import {Context, type SyncContextValue} from '@/modules/core/connectivity/SyncContext';
import {GlobalContext, type GlobalContextValue} from '@/modules/core/country/GlobalContext';
import {identity} from '@/platform/identity';
import {answerWith, sentTo} from '@/testing/network';
import {NewOTPInput} from './NewOTPInput';

// Keeps one listener, the latest to register, and the remover does nothing. After a resend
// `receive` therefore reaches the newest subscription.
jest.mock('@/platform/smsReader', () => {
  let listener = (_message: string) => {};
  return {
    smsReader: {
      isAvailable: true,
      start: async () => {},
      getAppHashes: async () => ['hash'],
      addListener(next: typeof listener) {
        listener = next;
        return () => {};
      },
    },
    receive: (message: string) => listener(message),
  };
});

const signIn = jest.spyOn(identity, 'signInWithCustomToken').mockResolvedValue();
/**
 * `receive` exists only on the mock, so it is fetched from there and not imported.
 */
const {receive} = jest.requireMock('@/platform/smsReader');
const CHECK = 'POST /orchestrator/authentication/signin-otp';
const SEND = 'POST /core/v1/otp/send';

const Screen = ({sid}: {sid: string}) => (
  <ThemeProvider>
    <GlobalContext value={{country: {id: 1}} as GlobalContextValue}>
      <Context value={{isConnected: true} as SyncContextValue}>
        <NewOTPInput phone="+573001234567" sid={sid} type="signin" attempInit={5} />
      </Context>
    </GlobalContext>
  </ThemeProvider>
);
const open = () => render(<Screen sid="first" />);

const field = () => screen.getByLabelText('Ingresa tu código seguro', {includeHiddenElements: true});
const type = (text: string) => act(async () => fireEvent.changeText(field(), text));
/**
 * The async form also lets promises settle between timers, which the countdown and the pending
 * requests both need.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

beforeEach(() => {
  // Clears the recorded calls but keeps the implementations, so `signIn` goes on resolving in
  // every test.
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

it('checks a code once, whether it is typed or read from a message, and signs in', async () => {
  answerWith({[CHECK]: [{data: {valid: true, token: 'T'}}]});
  open();
  await type('12345');
  // Five typed digits are too few, and the ten-digit phone number in this message must not be
  // mistaken for a code.
  await act(async () => receive('Llama al 3001234567'));
  expect(sentTo(CHECK)).toEqual([]);

  // The same code arrives by both ways before the check is answered, and one request has to be the
  // result.
  await act(async () => {
    fireEvent.changeText(field(), '123456');
    receive('123456 es tu código de Tallimo.');
  });
  await pass(1);
  expect(sentTo(CHECK).map(({body}) => body)).toEqual([{phoneNumber: '+573001234567', code: '123456', sid: 'first'}]);
  expect(signIn).toHaveBeenCalledWith('T');
});

// A refusal empties the cells for a new code. When the code could not be checked, the digits stay
// so that they can be tried again.
it.each([
  {answer: {data: {valid: false}}, text: /El código no es válido/, left: ''},
  {
    answer: {status: 400, data: {error: 'There is no active code for this phone number'}},
    text: /ya no es válido/,
    left: '',
  },
  {answer: {status: 0}, text: /Ha ocurrido un error/, left: '123456'},
  {answer: {status: 502, data: '<h1>Bad gateway</h1>'}, text: /Ha ocurrido un error/, left: '123456'},
])('says $text and leaves "$left" in the cells', async ({answer, text, left}) => {
  answerWith({[CHECK]: [answer]});
  open();
  await type('123456');
  await pass(1);

  expect(screen.getByRole('alert')).toHaveTextContent(text);
  expect(field().props.value).toBe(left);
  expect(signIn).not.toHaveBeenCalled();
});

it('sends five more codes, a minute apart, and checks against the latest', async () => {
  // The answers are named 2 to 6 because the code that opened the screen was the first. Each still
  // reports one attempt left, so it is the screen's own limit that ends the resends.
  const answers = [2, 3, 4, 5, 6].map((count) => ({data: {sid: `code ${count}`, remainingAttempts: 1}}));
  answerWith({[SEND]: answers, [CHECK]: [{data: {valid: false}}]});
  open();
  expect(screen.getByText('Tienes hasta 5 intentos.')).toBeVisible();

  for (let resends = 0; resends < 5; resends++) {
    await pass(59);
    expect(screen.getByText('Reenviar en 1 segundos')).toBeVisible();
    await pass(1);
    fireEvent.press(screen.getByText('Reenviar mensaje'));
    const call = screen.getByText('Llamada');
    // The button is kept in a variable and pressed twice, as can happen while the sheet closes.
    // Five requests after five rounds show that the second press sent nothing.
    await act(async () => {
      fireEvent.press(call);
      fireEvent.press(call);
    });
  }
  await pass(60);

  expect(screen.queryByTestId('resend-button')).toBeNull();
  expect(screen.getByText(/Has superado el límite diario/)).toBeVisible();
  expect(sentTo(SEND)).toHaveLength(5);
  await type('123456');
  expect(sentTo(CHECK)).toMatchObject([{body: {sid: 'code 6'}}]);
});

it('checks against a code that the form before has sent meanwhile', async () => {
  answerWith({[CHECK]: [{data: {valid: false}}]});
  // The new `sid` comes in as a prop after the first render, and the check has to use it instead
  // of 'first'.
  open().rerender(<Screen sid="second" />);
  await type('123456');
  expect(sentTo(CHECK)).toMatchObject([{body: {sid: 'second'}}]);
});

it('checks a code that arrives before the answer about its sending', async () => {
  // Holds back the answer to the sending, so that the message can arrive first. The check must
  // then wait for 'second', since the code doesn't belong to the earlier `sid`.
  let answerSend = (_answer: object) => {};
  const sent = new Promise<object>((resolve) => {
    answerSend = resolve;
  });
  answerWith({[SEND]: [{data: sent}], [CHECK]: [{data: {valid: true, token: 'T'}}]});
  open();
  await pass(60);
  fireEvent.press(screen.getByText('Reenviar mensaje'));
  await act(async () => fireEvent.press(screen.getByText('Whatsapp')));
  await act(async () => receive('123456 es tu código de Tallimo.'));
  await act(async () => answerSend({sid: 'second', remainingAttempts: 4}));

  expect(sentTo(CHECK)).toMatchObject([{body: {code: '123456', sid: 'second'}}]);
  expect(signIn).toHaveBeenCalledWith('T');
});

it('offers no other code once the back end sends none', async () => {
  answerWith({[SEND]: [{data: {blockedByAttempts: true, remainingAttempts: 0}}]});
  open();
  await pass(60);
  fireEvent.press(screen.getByText('Reenviar mensaje'));
  await act(async () => fireEvent.press(screen.getByText('Whatsapp')));
  // Goes past the minute of waiting, to show that the button doesn't come back when the countdown
  // ends.
  await pass(61);

  expect(screen.getByRole('alert')).toHaveTextContent(/Has superado el número diario/);
  expect(screen.queryByTestId('resend-button')).toBeNull();
});
