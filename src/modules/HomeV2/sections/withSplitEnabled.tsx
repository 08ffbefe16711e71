import type {ComponentType} from 'react';
import {useSplitIO} from '@/modules/core/featureFlags/useSplitIO';

/** Hides one section, by its id, from users for whom a flag is off. */
export const withSplitEnabled =
  (treatmentName: string, sectionId: string) =>
  <Props extends {id?: string}>(Section: ComponentType<Props>) => {
    function Flagged(props: Props) {
      const {clientStateOn} = useSplitIO(treatmentName);
      return clientStateOn ? <Section {...props} /> : null;
    }

    return function SplitEnabled(props: Props) {
      return props.id === sectionId ? <Flagged {...props} /> : <Section {...props} />;
    };
  };
