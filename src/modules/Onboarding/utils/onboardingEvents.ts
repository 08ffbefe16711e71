import {EventBuilder} from '@/modules/core/analytics/EventBuilder';

export const eventCompleteName = () =>
  new EventBuilder()
    .name('app_onboarding_user_name_completed')
    .operator('AmplitudeEvents')
    .operator('BrazeEvents')
    .addOperator()
    .build();

export const eventCompleteStoreName = () =>
  new EventBuilder().name('app_onboarding_store_name_completed').operator('AmplitudeEvents').addOperator().build();

export const eventCompleteStoreType = (store_type_name: string) =>
  new EventBuilder()
    .name('app_onboarding_store_category_completed')
    .params({store_type_name})
    .operator('AmplitudeEvents')
    .addOperator()
    .build();

/** The user has a store: the end of the set-up. */
export const eventStepComplete = () =>
  new EventBuilder()
    .name('app_onboarding_data_completed')
    .operator('AmplitudeEvents')
    .operator('BrazeEvents')
    .addOperator()
    .build();
