import {InputV2, PrimaryButton, resPx} from 'native-ui-kit';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {Layout} from '@/modules/Onboarding/components/Layout';
import {OptionCard} from '@/modules/Onboarding/components/OptionCard';
import {joinLines} from '@/modules/Onboarding/utils/joinLines';
import {toggle} from '@/modules/Onboarding/utils/toggle';
import {CUSTOM_MILESTONE} from './milestones';
import {useMilestones} from './useMilestones';

const CUSTOM_TEXT = /^[\p{L}\p{M}\s.'’-]*$/u;
const MAX_LENGTH = 100;

/** Asks what the owner wants to achieve. */
export function MilestoneSelection() {
  const {t} = useTranslation('translation', {keyPrefix: 'onboarding.milestoneSelection'});
  const {milestones, chosenMilestones, chosenCustomText, saveMilestones} = useMilestones();
  const [chosen, setChosen] = useState(chosenMilestones);
  const [customText, setCustomText] = useState(chosenCustomText);

  const isCustom = chosen.includes(CUSTOM_MILESTONE);
  const error = CUSTOM_TEXT.test(customText) ? undefined : t('validationError');

  const chooseMilestone = (id: number) => {
    setCustomText('');
    setChosen(toggle(isCustom ? [] : chosen, id));
  };
  const changeCustomText = (text: string) => {
    setCustomText(text);
    setChosen(text.trim() ? [CUSTOM_MILESTONE] : []);
  };

  return (
    <Layout
      currentStep={7}
      title={joinLines(t('title'))}
      description={t('description')}
      Footer={
        <PrimaryButton
          text={t('continue')}
          disabled={chosen.length === 0 || error !== undefined}
          testID="continue-button"
          onPress={() => saveMilestones(chosen, isCustom ? customText.trim() : undefined)}
        />
      }
    >
      <View style={styles.options}>
        {milestones.map(({id, key, icon}) => (
          <OptionCard
            key={id}
            icon={icon}
            title={t(`milestones.${key}`)}
            selected={chosen.includes(id)}
            onPress={() => chooseMilestone(id)}
          />
        ))}
        {(chosen.length === 0 || isCustom) && (
          <InputV2
            placeholder={t('otherOption')}
            accessibilityLabel={t('otherOption')}
            clearTextOnFocus={false}
            heightInput={56}
            maxLength={MAX_LENGTH}
            value={customText}
            error={error}
            onChangeText={changeCustomText}
          />
        )}
      </View>
    </Layout>
  );
}

const styles = StyleSheet.create({options: {gap: resPx(12), marginTop: resPx(24)}});
