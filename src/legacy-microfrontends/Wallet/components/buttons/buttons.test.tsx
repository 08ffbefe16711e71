/*
 * Checks the buttons through what a user or caller notices: the fill, the number of presses
 * answered, the requests sent and the order of the callbacks. The first tests draw a plain button
 * and read its flattened style. The `FetchButton` tests replace the global `fetch` and gather the
 * callbacks' reports in one shared array, which is emptied before each test.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {StyleSheet} from 'react-native';
import {sendViewRequest} from '../../services/sendViewRequest';
import {colors} from '../foundations/tokens';
import {Button, type ButtonProps} from './Button';
import {FetchButton} from './FetchButton';
import type {FetchProps} from './useFetchOnPress';

const {neutrals} = colors;
/**
 * A function, not a value, so that it finds the element as it is at the time of the call.
 */
const button = () => screen.getByRole('button', {name: 'Enviar'});
const styleOf = (props: ButtonProps) => {
  render(<Button {...props}>Enviar</Button>);
  return StyleSheet.flatten(button().props.style);
};

// The third row shows that loading keeps the primary fill though the button is disabled, the
// fourth that the disabled look alone doesn't block presses, the last that unknown names fall
// back.
it.each<{state: ButtonProps; fill: string; presses: number}>([
  {state: {}, fill: neutrals[900], presses: 1},
  {state: {disabled: true}, fill: neutrals[400], presses: 0},
  {state: {loading: true, disabled: true}, fill: neutrals[900], presses: 0},
  {state: {hierarchy: 'disabled'}, fill: neutrals[400], presses: 1},
  {state: {hierarchy: 'ghost' as never, size: 'huge' as never}, fill: neutrals[900], presses: 1},
])('a button with $state is filled $fill and answers $presses presses', ({state, fill, presses}) => {
  const onPress = jest.fn();
  expect(styleOf({...state, onPress}).backgroundColor).toBe(fill);
  fireEvent.press(button());
  expect(onPress).toHaveBeenCalledTimes(presses);
});

it('has the same size with and without a border', () => {
  // Adds the border back to the padding: for a vertical padding of 12, 12 + 0 and 10 + 2 must
  // agree.
  const measure = ({paddingTop, paddingLeft, borderWidth}: ReturnType<typeof styleOf>) => [
    paddingTop + borderWidth,
    paddingLeft + borderWidth,
  ];
  const plain = measure(styleOf({hierarchy: 'primary'}));
  expect(measure(styleOf({hierarchy: 'secondary'}))).toEqual(plain);
});

describe('FetchButton', () => {
  const reports: unknown[] = [];
  const send = jest.spyOn(globalThis, 'fetch');
  // Empties the array in place, since the callbacks push to this same constant.
  beforeEach(() => reports.splice(0));
  afterAll(() => send.mockRestore());

  // `props` is spread last, so a row can put its own `onSuccess` in place of the reporting one.
  const renderRequest = (props: FetchProps) =>
    render(
      <FetchButton
        url="http://localhost:8080/orchestrator/pay"
        onLoading={() => reports.push('loading')}
        onSuccess={(result) => reports.push(result)}
        onError={(error) => reports.push(String(error))}
        {...props}
      >
        Enviar
      </FetchButton>,
    );
  // The async `act` lets the answer and the state updates that follow it settle before anything is
  // checked.
  const press = () => act(async () => fireEvent.press(button()));

  it.each<{answer: Response | Error; props?: FetchProps; reported: unknown}>([
    {answer: new Response('{"id":7}'), reported: {id: 7}},
    {answer: new Response('{"id":7}', {status: 500}), reported: 'Error: Request failed with status [500]'},
    {answer: new Response('Listo'), reported: expect.stringContaining('SyntaxError')},
    {answer: new Response('Listo'), props: {responseType: 'text'}, reported: 'Listo'},
    {answer: new Response('Listo'), props: {responseType: 'tea' as never}, reported: expect.stringContaining('Error')},
    {answer: new TypeError('offline'), reported: 'TypeError: offline'},
    {
      answer: new Response('{}'),
      props: {
        // A success callback that throws ends in `onError`, because the hook's `catch` is chained
        // after its `then`.
        onSuccess: () => {
          throw new Error('no screen');
        },
      },
      reported: 'Error: no screen',
    },
  ])('reports $reported', async ({answer, props = {}, reported}) => {
    // Throwing inside an async function gives a rejected promise, as a real network failure does.
    send.mockImplementation(async () => {
      if (answer instanceof Error) throw answer;
      return answer;
    });
    renderRequest(props);
    await press();
    // The whole list is compared, so an extra or missing callback fails too, as does a wrong
    // order.
    expect(reports).toEqual(['loading', reported]);
    // The button must answer again after a failure as well as after a success.
    expect(button()).toBeEnabled();
  });

  // `json` wins over `body` when it is truthy: an empty array is, and goes out as "[]", while
  // false leaves the body as it was.
  it.each([
    {props: {json: {id: 1}, body: 'text'}, body: '{"id":1}'},
    {props: {json: [], body: 'text'}, body: '[]'},
    {props: {json: false, body: 'text'}, body: 'text'},
  ])('sends $body for $props and no headers of its own', async ({props, body}) => {
    send.mockResolvedValue(new Response('{}'));
    renderRequest({...props, method: 'POST'});
    await press();
    const request = {method: 'POST', headers: undefined, body};
    expect(send).toHaveBeenLastCalledWith('http://localhost:8080/orchestrator/pay', expect.objectContaining(request));
  });

  it('waits for an answer for a minute, not for ever', async () => {
    // This promise never settles by itself; it rejects when the request's own signal aborts.
    send.mockImplementation(
      (_url, init) => new Promise((_, reject) => init!.signal!.addEventListener('abort', () => reject(Error('late')))),
    );
    // The fake clock has to be in place before the request starts, so that the jump of 60,000 ms
    // reaches its timer.
    jest.useFakeTimers();
    const answer = sendViewRequest({url: 'http://localhost:8080/orchestrator/pay'});
    jest.advanceTimersByTime(60_000);
    jest.useRealTimers();
    await expect(answer).rejects.toThrow('late');
  });

  it('sends one request for two quick presses', async () => {
    // The spy is shared, so calls from earlier tests are cleared before counting.
    send.mockClear().mockResolvedValue(new Response('{}'));
    renderRequest({});
    // Both calls use the handler of one render, in which `loading` is still false, so the hook's
    // ref has to stop the second.
    const {onClick} = button().props;
    await act(async () => {
      onClick();
      onClick();
    });
    expect(send).toHaveBeenCalledTimes(1);
    expect(reports).toEqual(['loading', {}]);
  });
});
