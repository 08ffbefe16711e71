import {render, screen} from '@testing-library/react-native';
import {buildConfiguration} from '../buildConfiguration';
import {WebView} from '.';

it.each([
  {page: 'a page of the companion web app', uri: `${buildConfiguration.WEB_APP_URL_BR}/mesas/5`, layer: 'software'},
  {page: 'a video', uri: 'https://www.youtube-nocookie.com/embed/a1', layer: 'none'},
])('draws $page on the layer "$layer"', ({uri, layer}) => {
  render(<WebView uri={uri} testID="page" />);
  expect(screen.getByTestId('page').props.androidLayerType).toBe(layer);
});
