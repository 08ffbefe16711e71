import {act, render, screen} from '@testing-library/react-native';
import {buildConfiguration} from '../buildConfiguration';
import {links} from '../links';
import {WebView} from '.';

const mockRunScript = jest.fn();
jest.mock('react-native-webview', () => {
  const {createElement, useImperativeHandle} = jest.requireActual('react');
  return {
    WebView({ref, ...props}: {ref: unknown}) {
      useImperativeHandle(ref, () => ({injectJavaScript: mockRunScript}));
      return createElement('WebView', props);
    },
  };
});

it.each([
  {page: 'a page of the companion web app', uri: `${buildConfiguration.WEB_APP_URL_BR}/mesas/5`, layer: 'software'},
  {page: 'a video', uri: 'https://www.youtube-nocookie.com/embed/a1', layer: 'none'},
])('draws $page on the layer "$layer"', ({uri, layer}) => {
  render(<WebView uri={uri} testID="page" />);
  expect(screen.getByTestId('page').props.androidLayerType).toBe(layer);
});

const HOST = 'app.tallimo.example';

const open = jest.spyOn(links, 'open').mockRejectedValue(new Error('Nothing opens it'));
beforeEach(() => open.mockClear());

const getPage = () => screen.getByTestId('page').props;

it.each([
  {url: `https://${HOST}/mesas/6`, place: 'the page'},
  {url: `https://${HOST}.evil.example/`, place: 'outside'},
  {url: 'https://maps.example/', place: 'outside'},
  {url: 'https://maps.example/', allowedHosts: undefined, place: 'the page'},
  {url: 'https://maps.example/embed', isTopFrame: false, place: 'the page'},
  {url: 'about:srcdoc', place: 'the page'},
  {url: 'tel:+573001234567', place: 'outside'},
  {url: 'mailto:ayuda@tallimo.example', allowedHosts: undefined, place: 'outside'},
])('opens $url ($isTopFrame, $allowedHosts) in $place', ({place, url, isTopFrame, ...others}) => {
  render(<WebView uri={`https://${HOST}/`} allowedHosts={[HOST]} {...others} testID="page" />);
  // Android leaves out which frame asks.
  expect(getPage().onShouldStartLoadWithRequest({url, isTopFrame})).toBe(place === 'the page');
  expect(open.mock.calls).toEqual(place === 'outside' ? [[url]] : []);
});

it('opens links that ask for a window of their own by the same rule', () => {
  render(<WebView uri={`https://${HOST}/`} allowedHosts={[HOST]} testID="page" />);
  const urls = [`https://${HOST}/ayuda?q="a"`, 'https://maps.example/', 'tel:+573001234567'];
  for (const targetUrl of urls) getPage().onOpenWindow({nativeEvent: {targetUrl}});
  expect(mockRunScript.mock.calls).toEqual([[`location.href = "https://${HOST}/ayuda?q=\\"a\\""; true;`]]);
  expect(open.mock.calls).toEqual([['https://maps.example/'], ['tel:+573001234567']]);
});

it('draws a page anew that the system has ended, but not one that ends again at once', () => {
  jest.useFakeTimers();
  const onGone = jest.fn();
  render(<WebView uri={`https://${HOST}/`} onGone={onGone} testID="page" />);
  const isDrawnAnewAfter = (event: 'onRenderProcessGone' | 'onContentProcessDidTerminate') => {
    const before = screen.getByTestId('page');
    act(() => before.props[event]());
    return screen.getByTestId('page') !== before;
  };

  expect(isDrawnAnewAfter('onRenderProcessGone')).toBe(true);
  jest.advanceTimersByTime(60_000);
  expect(isDrawnAnewAfter('onContentProcessDidTerminate')).toBe(true);
  expect(onGone).not.toHaveBeenCalled();
  expect(isDrawnAnewAfter('onRenderProcessGone')).toBe(false);
  expect(onGone).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
