import {useTranslation} from 'react-i18next';
import {useStoreContacts} from '@/modules/Contact/hooks/useStoreContacts';
import {ModalBottomSheet} from '@/modules/core/design/sheets/ModalBottomSheet';
import {CONTACT_TYPE_ID} from '@/modules/core/tables/enumerations';
import {useRoleTranslation} from '@/modules/Employees/hooks/useRoleTranslation';
import {useStoreEmployees} from '@/modules/Employees/hooks/useStoreEmployees';
import {getRoleLabel} from '@/modules/Employees/utils/getRoleLabel';
import {EntityType} from './EntityType';
import {FilterSelection, type SelectionProps} from './FilterSelection';

interface FilterSelectionModalProps extends Omit<SelectionProps, 'emptyText'> {
  entityType: EntityType;
  isVisible: boolean;
  onClose: () => void;
}

/** Picks the employees, clients or suppliers whose movements are to be seen. */
export function FilterSelectionModal({
  entityType,
  isVisible,
  initialSelectedValues,
  onSelect,
  onClose,
}: FilterSelectionModalProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'movements'});
  const isProviders = entityType === EntityType.PROVIDERS;

  const confirm = (values: string[]) => {
    onSelect(values);
    onClose();
  };

  const selection = {
    initialSelectedValues,
    onSelect: confirm,
    emptyText: t(`filters.emptySearch.${isProviders ? 'description' : 'tryOtherName'}`),
  };

  return (
    <ModalBottomSheet
      allowBackdrop
      allowScroll={false}
      isVisible={isVisible}
      title={t(`${entityType}FilterTitle`)}
      onClose={onClose}
    >
      {entityType === EntityType.EMPLOYEES ? (
        <EmployeesSelection {...selection} />
      ) : (
        <ContactsSelection
          {...selection}
          contactType={isProviders ? CONTACT_TYPE_ID.PROVIDER : CONTACT_TYPE_ID.CLIENT}
        />
      )}
    </ModalBottomSheet>
  );
}

function EmployeesSelection(props: SelectionProps) {
  const {getRoleTranslation} = useRoleTranslation();
  const query = useStoreEmployees({queryParams: {onlyEmployees: false}});

  const options = query.data
    .filter(({enabled}) => enabled)
    .map(({id = '', userId, name, phone, role}) => ({
      value: userId ?? id,
      label: name,
      detail: getRoleTranslation(getRoleLabel(role)) || phone,
    }));

  return <FilterSelection {...props} options={options} query={query} />;
}

function ContactsSelection({contactType, ...props}: SelectionProps & {contactType: CONTACT_TYPE_ID}) {
  const query = useStoreContacts(contactType);
  const options = query.data.map(({id, name, phone}) => ({value: id, label: name, detail: phone}));

  return <FilterSelection {...props} options={options} query={query} />;
}
