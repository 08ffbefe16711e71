import {fireEvent, render, screen} from '@testing-library/react-native';
import type {ComponentProps} from 'react';
import {AppImage} from './AppImage';
import {imageMap} from './imageMap';

type Source = ComponentProps<typeof AppImage>['source'];

const {core, modules} = imageMap;
const logo = {uri: 'https://shop.example/logo.png'};

const shownPicture = () => screen.getByTestId('picture').props.source;

it.each([
  {source: 'core.error', picture: core.error},
  {source: 'modules.debts.emptyDebts', picture: modules.debts.emptyDebts},
  {source: logo.uri, picture: logo},
  {source: logo, picture: logo},
  {source: core.error, picture: core.error},
  {source: '', picture: core.fallback},
  {source: 'Core.error', picture: core.fallback},
  {source: 'core.constructor', picture: core.fallback},
  {source: 'modules.printer', picture: core.fallback},
  {source: 'modules.constructor.name', picture: core.fallback},
  {source: 'modules..settings', picture: core.fallback},
  {source: 'file:///photo.png', picture: core.fallback},
])('shows the picture that $source stands for', ({source, picture}) => {
  render(<AppImage testID="picture" source={source as Source} />);
  expect(shownPicture()).toEqual(picture);
});

it('shows the fallback steadily once a picture has failed, and the next picture again', () => {
  render(<AppImage testID="picture" source={logo} fallbackSource={core.user} />);
  fireEvent(screen.getByTestId('picture'), 'error');
  expect(shownPicture()).toEqual(core.user);

  screen.rerender(<AppImage testID="picture" source={{...logo}} fallbackSource={core.user} />);
  expect(shownPicture()).toEqual(core.user);

  screen.rerender(<AppImage testID="picture" source="core.tallimoIcon" fallbackSource={core.user} />);
  expect(shownPicture()).toEqual(core.tallimoIcon);

  screen.rerender(<AppImage testID="picture" source={logo} fallbackSource={core.user} />);
  expect(shownPicture()).toEqual(logo);
});

it('draws nothing without a source', () => {
  render(<AppImage testID="picture" fallbackSource={core.user} />);
  expect(screen.queryByTestId('picture')).toBeNull();
});
