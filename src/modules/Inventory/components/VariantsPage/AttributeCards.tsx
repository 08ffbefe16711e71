/*
 * Lists a product's attributes under a heading, with a card for each that shows its name and
 * options. The cards change no data themselves: their buttons open the screens for confirming a
 * deletion and for editing, and hand over just the attribute's id. With an empty list the heading
 * stands alone.
 */
import {useNavigation} from '@react-navigation/native';
import {Typography, useTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {View} from 'react-native';
import {Card} from '@/modules/core/design/Card';
import type {StoreAttribute} from '@/modules/Inventory/types';
import {CardActions} from './CardActions';

/** What the product comes in, such as sizes, each with its options. */
export function AttributeCards({attributes}: {attributes: StoreAttribute[]}) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory.variants'});

  return (
    <>
      <Typography role="heading" fontWeight="800">
        {t('title')}
      </Typography>
      {attributes.map((attribute) => (
        <AttributeTypeCard key={attribute.id} attribute={attribute} />
      ))}
    </>
  );
}

/**
 * The option values are joined into one line, so S, M and L read "S, M, L"; what doesn't fit is
 * cut off.
 */
function AttributeTypeCard({attribute: {id = '', name, options}}: {attribute: StoreAttribute}) {
  // The prefix is shorter than the heading's, since these labels lie directly under `inventory`
  // and not under `inventory.variants`.
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {spacing} = useTheme().theme;
  const navigation = useNavigation();

  return (
    <Card role="group" aria-label={name} style={{flexDirection: 'row', alignItems: 'center', gap: spacing.xs}}>
      <View style={{flex: 1}}>
        <Typography fontWeight="800">{name}</Typography>
        <Typography variant="s" numberOfLines={1}>
          {options.map(({value}) => value).join(', ')}
        </Typography>
      </View>
      <CardActions
        deleteLabel={t('removeVariant.ctaDeleteLabel')}
        editLabel={t('editVariant')}
        onDelete={() => navigation.navigate('ConfirmDeleteAttribute', {attributeId: id})}
        onEdit={() => navigation.navigate('EditAttributePage', {id})}
      />
    </Card>
  );
}
