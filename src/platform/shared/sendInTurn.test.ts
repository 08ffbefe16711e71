import {sendInTurn} from './sendInTurn';

it('sends one after the other and goes on after one that hangs', async () => {
  jest.useFakeTimers();
  const begun: string[] = [];
  const hang = sendInTurn(
    (signal) =>
      new Promise((_resolve, reject) => {
        begun.push('opened');
        signal.addEventListener('abort', () => reject(new Error('given up')));
      }),
  );
  const answer = sendInTurn(async () => begun.push('sold'));

  await jest.advanceTimersByTimeAsync(10_000);
  expect(begun).toEqual(['opened']);
  await Promise.all([expect(hang).rejects.toThrow('given up'), jest.advanceTimersByTimeAsync(10_000)]);
  expect(await answer).toBe(2);
  jest.useRealTimers();
});
