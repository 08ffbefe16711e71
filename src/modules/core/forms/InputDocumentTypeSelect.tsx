import {resPx} from 'native-ui-kit';
import {useState} from 'react';
import {documentTypesMap} from '@/data/documents/documents';
import {useGlobalContext} from '@/modules/core/country/GlobalContext';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {BottomSheetRadioList} from '@/modules/core/design/sheets/BottomSheetRadioList';
import {TouchableInput} from '@/modules/core/design/TouchableInput';

interface InputDocumentTypeSelectProps {
  label: string;
  placeholder: string;
  bottomSheetTitle?: string;
  /** The id of the chosen type. */
  initialValue?: number;
  /** Whose documents there are to choose from; those of the app's country without it. */
  countryId?: number;
  onSelect: (documentTypeId: number) => void;
}

/** Picks what kind of identity document somebody has. */
export function InputDocumentTypeSelect({
  label,
  placeholder,
  bottomSheetTitle = '',
  initialValue,
  countryId,
  onSelect,
}: InputDocumentTypeSelectProps) {
  const {country} = useGlobalContext();
  const [isOpen, setIsOpen] = useState(false);
  const shownCountryId = countryId ?? country.id;
  const documentTypes = (shownCountryId && documentTypesMap.get(shownCountryId)) || [];
  const chosen = documentTypes.find(({id}) => id === initialValue);

  return (
    <>
      <TouchableInput
        label={label}
        placeholder={placeholder}
        value={chosen?.name}
        icon={<AppIcon name="chevronDown" size={resPx(15)} />}
        onPress={() => setIsOpen(true)}
      />
      <BottomSheetRadioList
        isVisible={isOpen}
        title={bottomSheetTitle}
        options={documentTypes.map(({id, name}) => ({label: name, value: id, isSelected: id === chosen?.id}))}
        onSelect={onSelect}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
