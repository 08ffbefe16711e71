import {fireEvent, render, screen} from '@testing-library/react-native';
import type {ReactElement} from 'react';
import {StyleSheet} from 'react-native';
import {Box, Row, type BoxProps} from './Box';
import {Input} from './Input';
import {Text} from './Text';
import {colors, defineUnits, getColorValue, spacing, theme} from './tokens';
import {Touchable} from './Touchable';

const styleOf = (element: ReactElement) => {
  render(element);
  return StyleSheet.flatten(screen.root.props.style);
};

it.each<[unknown, string | undefined]>([
  ['neutrals.white', '#FFFFFF'],
  ['semantic.danger.500', '#CC3E33'],
  ['accent.grape.100', '#EAD7F4'],
  ['red', 'red'],
  ['neutrals.100', undefined],
  ['semantic.danger', undefined],
  ['neutrals.white.constructor.name', undefined],
  [null, undefined],
])('reads the colour %p as %p', (path, color) => {
  expect(getColorValue(path)).toBe(color);
});

it('keeps the names and order of the units it scales', () => {
  expect(Object.keys(defineUnits({b: 2, a: 1}))).toEqual(['b', 'a']);
});

const {xs, sm, m, l, xxxl} = spacing;

it.each<{name: string; props: BoxProps; style: object}>([
  {name: 'one space for all sides', props: {padding: 'm'}, style: {paddingTop: m, paddingLeft: m}},
  {name: 'vertical and horizontal', props: {padding: 'xs 0'}, style: {paddingBottom: xs, paddingRight: 0}},
  {
    name: 'four sides',
    props: {margin: 'xs sm m l'},
    style: {marginTop: xs, marginRight: sm, marginBottom: m, marginLeft: l},
  },
  {name: 'some sides', props: {margin: {top: 'auto', left: 5}}, style: {marginTop: 'auto', marginLeft: 5}},
  {name: 'a length in points', props: {height: 0.5, width: '50%'}, style: {height: 0.5, width: '50%'}},
  {
    name: 'names of both scales',
    props: {radius: 's', height: 'sm'},
    style: {borderRadius: theme.corners.s, height: sm},
  },
  {
    name: 'a border',
    props: {border: '2 solid neutrals.300'},
    style: {borderWidth: 2, borderColor: colors.neutrals[300]},
  },
  {
    name: 'a border below',
    props: {border: {bottom: '0.5 solid neutrals.500'}},
    style: {borderBottomWidth: 0.5, borderBottomColor: colors.neutrals[500]},
  },
  {
    name: 'a padding that makes room for the border',
    props: {padding: 'sm 0', border: '2 solid neutrals.300', paddingNormalization: true},
    style: {paddingTop: sm - 2, paddingLeft: 0},
  },
  {
    name: "the caller's style over the tokens",
    props: {padding: 'm', margin: 'm', style: [{paddingVertical: 3}, {margin: 0}]},
    style: {paddingTop: 3, paddingLeft: m, marginTop: 0, marginLeft: 0},
  },
])('a box takes $name', ({props, style}) => {
  expect(styleOf(<Box {...props} />)).toMatchObject(style);
});

it('leaves out what no scale knows', () => {
  const unknown = {padding: 's', radius: 'sm', background: 'neutrals.100', border: 'thick', width: Number.NaN};
  expect(styleOf(<Row {...(unknown as object)} />)).toEqual({flexDirection: 'row'});
});

it('writes a text in size "m" and the darkest gray unless it is told otherwise', () => {
  const usual = {...theme.typographies.m, color: colors.neutrals[900], fontFamily: 'NunitoSans-Regular'};
  expect(styleOf(<Text>Hola</Text>)).toMatchObject(usual);
  expect(styleOf(<Text {...({size: 'huge', color: 'neutrals.1'} as object)}>Hola</Text>)).toMatchObject(usual);
  expect(styleOf(<Text.Xs bold rawColor="#123456" />)).toMatchObject({
    ...theme.typographies.xs,
    color: '#123456',
    fontFamily: 'NunitoSans-Bold',
  });
});

it('fits a line of text into a field of the usual height', () => {
  const style = styleOf(
    <Input height="xxxl" padding="sm m" border="2 solid neutrals.500" paddingNormalization value="Ana" />,
  );
  expect(xxxl - style.paddingTop - style.paddingBottom - 2 * style.borderWidth).toBe(xxxl - 2 * sm);
});

it('draws what it can of children that no phone could draw', () => {
  const children = ['Hola', {es: 'Hola'}, 3] as never;
  render(
    <Touchable onPress={'open' as never}>
      <Box>{children}</Box>
      <Text>{{es: 'Adiós'} as never}</Text>
    </Touchable>,
  );
  expect(screen.getByText('Hola')).toBeTruthy();
  expect(screen.getByText('3')).toBeTruthy();
  fireEvent.press(screen.getByText('Hola'));
});
