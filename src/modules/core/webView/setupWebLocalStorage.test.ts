import {setupWebLocalStorage} from './setupWebLocalStorage';

function runInPage(script: string) {
  const stored: Record<string, string> = {};
  const localStorage = {setItem: (name: string, value: string) => void (stored[name] = value)};
  new Function('localStorage', script)(localStorage);
  return stored;
}

it.each([
  {name: `D'Luna`, found: `D'Luna`},
  {name: 'Café "Luna"', found: 'Café Luna'},
  {name: 'Luna\\', found: 'Luna\\'},
  {name: '");alert(1)//</script>\u2028', found: ');alert(1)//</script>\u2028'},
])('lets a page find the store $name', ({name, found}) => {
  const store = {id: 's1', name, url_name: 'luna', _status: 'synced'};
  const {STORE_ID, STORE} = runInPage(setupWebLocalStorage(store));

  expect(STORE_ID).toBe('s1');
  expect(JSON.parse(STORE!)).toEqual({id: 's1', name: found, urlName: 'luna'});
});

it('writes no id for a store without one', () => {
  expect(runInPage(setupWebLocalStorage({name: 'Luna'}))).toEqual({STORE: '{"name":"Luna"}'});
});
