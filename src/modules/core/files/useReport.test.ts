import {act, waitFor} from '@testing-library/react-native';
import {files} from '@/platform/files';
import {renderHookInApp} from '@/testing/renderInApp';
import {useReport} from './useReport';

it.each([
  {isBusyUntilSaved: true, runningAction: 'pdf'},
  {isBusyUntilSaved: false, runningAction: undefined},
])('is busy with $runningAction during the download', async ({isBusyUntilSaved, runningAction}) => {
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => (arrive = resolve));
  jest.spyOn(files, 'download').mockReturnValue(arrival);
  jest.spyOn(files, 'open').mockResolvedValue();
  const {result} = renderHookInApp(() =>
    useReport({
      generate: async () => ({filePath: 'https://files.test/a1b2'}),
      getFileName: (extension) => `deudas.${extension}`,
      successToast: 'Listo',
      failureToast: 'Falló',
      isBusyUntilSaved,
    }),
  );
  await waitFor(() => expect(result.current).toBeTruthy());

  act(() => void result.current.makeReport('pdf'));
  await waitFor(() => expect(files.download).toHaveBeenCalled());
  await waitFor(() => expect(result.current.runningAction).toBe(runningAction));
  act(arrive);
  await waitFor(() => expect(files.open).toHaveBeenCalledWith(expect.stringMatching(/deudas\.pdf$/)));
  await waitFor(() => expect(result.current.runningAction).toBeUndefined());
});
