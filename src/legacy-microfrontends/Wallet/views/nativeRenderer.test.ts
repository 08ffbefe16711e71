import {resPx} from 'native-ui-kit';
import {corners, spacing, typographies} from '../components/foundations/tokens';
import {nativeComponents} from './nativeComponents';
import {nativeStyleRules} from './nativeStyleRules';
import {ELEMENTS, STYLE_RULES, type StyleRule} from './viewLanguage';

it('knows every element and rule that a view may name', () => {
  expect(Object.keys(nativeComponents).sort()).toEqual([...ELEMENTS].sort());
  expect(Object.keys(nativeStyleRules).sort()).toEqual([...STYLE_RULES].sort());
});

it.each<[StyleRule, object]>([
  [['w', 16], {width: resPx(16)}],
  [['w', '16'], {width: 16}],
  [['w', '16px'], {width: 16}],
  [['w', '50%'], {width: '50%'}],
  [['w', 'wide'], {width: undefined}],
  [['mx', '-m'], {marginLeft: -spacing.m, marginRight: -spacing.m}],
  [['rt', 'm'], {borderTopLeftRadius: corners.m, borderTopRightRadius: corners.m}],
  [['bt', 2, 'semantic.danger.500'], {borderTopWidth: 2, borderTopColor: '#CC3E33', borderStyle: 'solid'}],
  [['font', 'sm', 'neutrals.800'], {...typographies.sm, fontFamily: 'NunitoSans-Regular', color: '#394C60'}],
  [['fs', 18], {fontSize: 18}],
  [['align', 'flex-end'], {alignItems: 'flex-end', alignContent: 'flex-end'}],
])('turns %j into a style', ([name, ...values], style) => {
  expect(nativeStyleRules[name](values)).toEqual(style);
});
