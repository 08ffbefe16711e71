/*
 * Checks which side wins when the caller's style and the button's own name the same properties.
 */
import {render, screen} from '@testing-library/react-native';
import {ThemeProvider} from 'native-ui-kit';
import {StyleSheet} from 'react-native';
import {Icons} from '../../icons/Icons';
import {IconButton} from './IconButton';

it('places an icon button as its caller says and keeps its round shape', () => {
  render(
    <IconButton icon={Icons.clock} height={40} padding={4} containerStyle={{width: 90, padding: 20, marginTop: 7}} />,
    {wrapper: ThemeProvider},
  );
  // Width and padding stay 40 and 4 despite the caller's 90 and 20, the margin passes through, and
  // the radius is 40 / 2 + 4 = 24.
  const style = StyleSheet.flatten(screen.getByRole('button').props.style);
  expect(style).toMatchObject({width: 40, height: 40, padding: 4, borderRadius: 24, marginTop: 7});
});
