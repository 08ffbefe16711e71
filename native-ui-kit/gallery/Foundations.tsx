import {View} from 'react-native';
import {FontTypes, Icon, IconV2, SVGNamesOption, Typography, TypographySizes} from '../src';
import {UNLISTED} from '../src/icons/Icon';
import {Section} from './Section';

const iconNames = [...Object.values(SVGNamesOption), ...UNLISTED];

export function TextSamples() {
  return (
    <Section title="Typography">
      {Object.values(TypographySizes).map((variant) => (
        <Typography key={variant} variant={variant}>
          {variant} Ventas de hoy $ 50.000
        </Typography>
      ))}
      {Object.values(FontTypes).map((fontFamily) => (
        <Typography key={fontFamily} fontFamily={fontFamily}>
          {fontFamily}
        </Typography>
      ))}
    </Section>
  );
}

export function IconSamples() {
  return (
    <Section title="Icons">
      <View style={{flexDirection: 'row', flexWrap: 'wrap'}}>
        {iconNames.map((name) => (
          <View
            key={name}
            style={{
              width: '20%',
              height: 68,
              alignItems: 'center',
              justifyContent: 'center',
              gap: 6,
              backgroundColor: '#C3CCD5',
            }}
          >
            <Icon name={name} />
            <Typography numberOfLines={2} textStyle={{fontSize: 8, lineHeight: 9, textAlign: 'center'}}>
              {name}
            </Typography>
          </View>
        ))}
      </View>
      <View style={{flexDirection: 'row', alignItems: 'center', gap: 10, padding: 8, backgroundColor: '#C3CCD5'}}>
        <IconV2 name="CheckIcon" />
        <IconV2 name="ChevronDownIcon" />
        <IconV2 name="ChevronUpIcon" />
        <IconV2 name="CloseCircleXSIcon" />
        <IconV2 name="DisconnectedIcon" />
        <IconV2 name="PencilIcon" />
        <IconV2 name="PlusCircleIcon" />
        <IconV2 name="SearchIcon" />
        <IconV2 name="CloseIcon" />
      </View>
    </Section>
  );
}
