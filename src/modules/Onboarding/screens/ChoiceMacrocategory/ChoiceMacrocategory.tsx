/*
 * Shows the macrocategories as cards and keeps the user's picks in local state until they
 * continue. The hook supplies the options and the stored answer, and its save function stores the
 * new one and navigates. Continuing with nothing chosen sets a flag instead, which marks the
 * cards, shows the message and disables the button until a card is pressed.
 */
import {PrimaryButton, SpokenText, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {Layout} from '@/modules/Onboarding/components/Layout';
import {OptionCard, type OptionCardProps} from '@/modules/Onboarding/components/OptionCard';
import {useMacrocategory} from '@/modules/Onboarding/hooks/useMacrocategory';
import {MacrocategoryId} from '@/modules/Onboarding/types';
import {joinLines} from '@/modules/Onboarding/utils/joinLines';
import {toggle} from '@/modules/Onboarding/utils/toggle';

const {NONE} = MacrocategoryId;

/**
 * Looked up by the key that comes with the translated option, so an option with a new key needs an
 * entry here to get a picture. Strings are icon names; the others are bundled images.
 */
const pictures: Record<string, OptionCardProps['icon']> = {
  products: 'modules.contact.inventoryBox',
  services: require('@/modules/Onboarding/pictures/services.png'),
  food: 'modules.inventory.preassureCooker',
  none: require('@/modules/Onboarding/pictures/shopfront.png'),
};

/** "None" stands alone; the others can be combined. */
const choose = (chosen: number[], id: number) =>
  toggle(
    chosen.filter((other) => (other === NONE) === (id === NONE)),
    id,
  );

/** Asks what the business sells. */
export function ChoiceMacrocategory() {
  const {t} = useTranslation('translation', {keyPrefix: 'onboarding.choiceMacrocategory'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {macrocategories, chosenMacrocategories, saveMacrocategories} = useMacrocategory();
  // Begins with the stored answer, so an earlier choice is shown again. Presses change this copy
  // and reach the store just through handleContinue.
  const [chosen, setChosen] = useState(chosenMacrocategories);
  const [isMissing, setIsMissing] = useState(false);

  const handleContinue = () => {
    if (chosen.length > 0) saveMacrocategories(chosen);
    else setIsMissing(true);
  };

  return (
    <Layout
      currentStep={4}
      title={t('title')}
      description={t('description')}
      Footer={
        <View style={style.footer}>
          {isMissing && (
            <SpokenText variant="xs" textStyle={style.error}>
              {t('error')}
            </SpokenText>
          )}
          <PrimaryButton text={t('continue')} disabled={isMissing} testID="continue-button" onPress={handleContinue} />
        </View>
      }
    >
      <View style={style.options}>
        {macrocategories.map(({id, key, title, description}) => (
          <OptionCard
            key={id}
            icon={pictures[key]}
            title={title}
            description={joinLines(description)}
            selected={chosen.includes(id)}
            error={isMissing}
            onPress={() => {
              // The button is disabled while the flag is set, so without this line the user could
              // not continue.
              setIsMissing(false);
              // With [1, 2] chosen, pressing 4 ("none") drops both and gives [4]; pressing 2 next
              // gives [2].
              setChosen(choose(chosen, id));
            }}
          />
        ))}
      </View>
    </Layout>
  );
}

const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    options: {gap: spacing.s, marginTop: spacing.l},
    footer: {gap: spacing.xs},
    error: {color: colors.semantic.danger.danger_500, textAlign: 'center'},
  });
