import {TransitionPresets, type StackNavigationOptions} from '@react-navigation/stack';
import {useTheme} from 'native-ui-kit';
import {useState} from 'react';
import {GlobalHeader} from '@/modules/core/design/topBar/GlobalHeader';
import {createPageStack} from '@/modules/core/navigation/createPageStack';
import type {ScreenOptions} from '@/modules/core/navigation/routes';
import {REGISTER_SUSPENDED_ROUTE} from '@/modules/Onboarding/checklistRoutes';
import {useOnboardingStore} from '@/modules/Onboarding/hooks/useOnboardingStore';
import {onboardingRoutes, type SetupParamList} from '@/modules/Onboarding/onboardingRoutes';
import {SkipMilestones} from '@/modules/Onboarding/screens/MilestoneSelection/SkipMilestones';
import {GuidedStoreCreation, useCreateGuidedStore} from '@/modules/Onboarding/screens/Summary/GuidedStoreCreation';
import type {OnboardingStatus} from '@/modules/Onboarding/types';
import {useLogout} from '@/modules/Profile/hooks/useLogout';

const Stack = createPageStack<SetupParamList>();

/** Where the guided set-up goes on; any other status begins with the form. */
const ROUTE_OF_STATUS: Partial<Record<OnboardingStatus, keyof SetupParamList>> = {
  macrocategory: 'ChoiceMacrocategory',
  store_type_selection: 'StoreTypeSelection',
  social_proof: 'SocialProof',
  milestone_selection: 'MilestoneSelection',
  activate_notifications: 'ActivateNotifications',
  summary: 'Summary',
};

/** Where a user without a store creates the first one. */
export function SetupNavigator() {
  const {theme} = useTheme();
  const {neutrals, primary} = theme.colors;
  const [status] = useState(() => useOnboardingStore.getState().onboardingStatus);
  const {askToLogout} = useLogout();
  const headerColours: Partial<Record<keyof SetupParamList, string>> = {
    SocialProof: primary.primary_500,
    Summary: primary.primary_400,
  };

  return (
    <GuidedStoreCreation value={useCreateGuidedStore()}>
      <Stack.Navigator
        initialRouteName={ROUTE_OF_STATUS[status] ?? 'CreateStore'}
        screenOptions={{cardStyle: {backgroundColor: neutrals.white}}}
      >
        <Stack.Screen {...REGISTER_SUSPENDED_ROUTE} />
        {onboardingRoutes.map(({name, component, goBack}) => (
          <Stack.Screen
            key={name}
            name={name}
            component={component}
            options={({navigation}): StackNavigationOptions => ({
              ...(name === 'SocialProof' && {...TransitionPresets.SlideFromRightIOS, headerMode: 'screen'}),
              header: ({options}) => (
                <GlobalHeader
                  isSimpleHeader
                  customStyle={{backgroundColor: headerColours[name] ?? neutrals.white}}
                  childrenRightIcons={name === 'MilestoneSelection' && <SkipMilestones />}
                  // Whoever signed up with the wrong number or account gets out by the first step.
                  onGoBack={() => (goBack ? navigation.popTo(goBack) : askToLogout())}
                  {...(options as ScreenOptions).globalHeaderProps}
                />
              ),
            })}
          />
        ))}
      </Stack.Navigator>
    </GuidedStoreCreation>
  );
}
