import {Text} from '../../components/foundations/Text';
import {UnsafeBold} from '../../components/foundations/UnsafeBold';

/** What kind of entry it is, and where its money comes from. */
export const EntryKind = ({type, product}: {type: string; product: string}) => (
  <Text.Sm wrap color="neutrals.800">
    {type} • <UnsafeBold>{product}</UnsafeBold>
  </Text.Sm>
);
