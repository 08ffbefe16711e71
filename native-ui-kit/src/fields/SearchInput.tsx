import {View} from 'react-native';
import {Input, type InputProps} from './Input';

interface SearchInputProps extends InputProps {
  searchValue?: string;
  handleOnChange?: (text: string) => void;
}

export function SearchInput({
  searchValue,
  handleOnChange,
  placeholder = 'Buscar...',
  iconFill,
  ...inputProps
}: SearchInputProps) {
  return (
    <View>
      <Input
        {...inputProps}
        value={searchValue}
        variant="search"
        placeholder={placeholder}
        onChangeText={handleOnChange}
        clearValue={() => handleOnChange?.('')}
        testID="search-input"
        iconFill={iconFill}
      />
    </View>
  );
}
