import {resPx} from 'native-ui-kit';
import {useState} from 'react';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {BottomSheetRadioList} from '@/modules/core/design/sheets/BottomSheetRadioList';
import {TouchableInput} from '@/modules/core/design/TouchableInput';
import {useExpenseCategories} from '@/modules/Transactions/hooks/useExpenseCategories';

interface InputCategorySelectProps {
  label: string;
  labelInBottomSheet: string;
  placeholder: string;
  selectedValue: string;
  onSelect: (id: string) => void;
  isRequired?: boolean;
  disabled?: boolean;
}

export function InputCategorySelect({
  labelInBottomSheet,
  selectedValue,
  onSelect,
  ...fieldProps
}: InputCategorySelectProps) {
  const [isOpen, setIsOpen] = useState(false);
  const {expenseCategories, getExpenseCategoryById} = useExpenseCategories();

  return (
    <>
      <TouchableInput
        {...fieldProps}
        value={getExpenseCategoryById(selectedValue)?.title}
        icon={<AppIcon name="chevronDown" size={resPx(15)} />}
        onPress={() => setIsOpen(true)}
      />
      <BottomSheetRadioList
        title={labelInBottomSheet}
        isVisible={isOpen}
        options={expenseCategories.map(({id, title, icon}) => ({
          value: id,
          label: title,
          icon,
          isSelected: id === selectedValue,
        }))}
        onSelect={onSelect}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
