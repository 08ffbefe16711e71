import {fireEvent, render, screen} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {FlatList, Text, View} from 'react-native';
import {Logger} from '@/modules/core/reporting/Logger';
import {drawNode, type Surroundings} from './drawView';
import type {ViewNode} from './viewLanguage';

const start = jest.fn();
const reported = jest.spyOn(Logger.instance, 'error');

const surroundings = {
  components: {
    'rn-view': View,
    'rn-text': Text,
    'rn-flat-list': FlatList,
    Text: Object.assign(Text, {Sm: Text}),
    Form: ({children}: {children: ReactNode}) => (
      <View accessibilityLabel={String(Array.isArray(children))}>{children}</View>
    ),
  },
  styleRules: {w: ([width]) => ({width}), bg: ([backgroundColor]) => ({backgroundColor})},
  actions: {navigate: start, fetch: () => false, openLink: start} as never,
  lateActions: {},
  isInFront: () => true,
  native: {name: 'Ana', image: {width: 48}},
  shared: 'shared',
} satisfies Surroundings<string>;

const draw = (node: unknown) => render(<View testID="page">{drawNode(node as ViewNode, surroundings)}</View>);

beforeEach(() => {
  start.mockReset();
  reported.mockReset();
});

it('draws texts, values of the device and rows of a list', () => {
  draw({
    type: 'rn-flat-list',
    props: {
      data: [
        {title: 'Venta', onPress: {$do: [{action: 'navigate', args: {id: 7}}]}},
        {title: 'Cargo', onPress: {$do: [{action: 'navigate', args: {id: 8}}]}},
      ],
      renderItem: {
        $render: {
          type: 'rn-text',
          props: {onPress: {$arg: '0.item.onPress'}},
          children: [{$arg: '0.item.title'}, ' de ', {$native: 'name'}],
        },
      },
    },
  });

  fireEvent.press(screen.getByText('Cargo de Ana'));
  expect(start.mock.calls).toEqual([[{id: 8}, 'shared']]);
});

it('lets later rules win over earlier ones, and a style of its own over all', () => {
  draw({
    type: 'rn-view',
    props: {testID: 'box', style: {$native: 'image'}},
    style: [
      ['w', 10],
      ['bg', 'red'],
      ['bg', 'blue'],
      ['nothing', 1],
    ],
  });
  expect(screen.getByTestId('box')).toHaveStyle({width: 48, backgroundColor: 'blue'});
  expect(reported).toHaveBeenCalledTimes(1);
});

it('hands a single child on as itself', () => {
  draw({type: 'Form', children: [{type: 'Text.Sm', children: ['Monto']}]});
  screen.getByLabelText('false');
});

it.each(['constructor', 'Text.constructor', 'Text.call', 'Icon', 'no-such'])('draws nothing for "%s"', (type) => {
  draw({type, children: ['x']});
  expect(screen.getByTestId('page')).toBeEmptyElement();
  expect(reported).toHaveBeenCalledTimes(1);
});

it('leaves out what could carry markup or script', () => {
  draw({
    type: 'rn-view',
    props: {
      testID: 'box',
      href: 'javascript:alert(1)',
      dangerouslySetInnerHTML: {__html: '<script>'},
      xlinkHref: '#arrow',
    },
  });
  const {props} = screen.getByTestId('box');
  expect(props).not.toHaveProperty('href');
  expect(props).not.toHaveProperty('dangerouslySetInnerHTML');
});

it('gives a function the values of its own call, and tells of a failed request', async () => {
  const handler = jest.fn();
  const components = {...surroundings.components, Form: (props: object) => (handler(props), null)};
  const actions = [
    {action: 'fetch'},
    {action: 'navigate', args: {amount: {$arg: '0.amount'}, then: {$do: [{action: 'openLink', args: {$arg: '0'}}]}}},
    {action: 'constructor'},
  ];
  render(<>{drawNode({type: 'Form', props: {onSubmit: {$do: actions}}} as never, {...surroundings, components})}</>);

  await expect(handler.mock.lastCall[0].onSubmit({amount: 5})).resolves.toBe(false);
  const [{amount, then}] = start.mock.lastCall;
  expect(amount).toBe(5);

  await then('https://tallimo.example');
  expect(start).toHaveBeenLastCalledWith('https://tallimo.example', 'shared');
  expect(reported).toHaveBeenCalledTimes(1);
});
