import {ScrollView} from 'react-native';
import {useController} from '@/modules/core/forms/useController';
import {ACCOUNT_TYPES, BANKS} from '../../banks';
import {Button} from '../../components/buttons/Button';
import {RadioButton} from '../../components/fields/RadioButton';
import {RadioGroup} from '../../components/fields/RadioGroup';
import {Select} from '../../components/fields/Select';
import {SelectItem} from '../../components/fields/SelectItem';
import {TextInput} from '../../components/fields/TextInput';
import {Box} from '../../components/foundations/Box';
import {Content} from '../../components/foundations/Content';
import {Text} from '../../components/foundations/Text';
import {spacing} from '../../components/foundations/tokens';
import {Message} from '../../components/messages/Message';
import {dropSeparators} from '../../utils/dropSeparators';
import {useForm} from './useForm';

export function EditBankInformation() {
  const {control, isValid, savingBankInfo, submit} = useForm();
  const {field: bank} = useController({control, name: 'bankId'});
  const {field: accountType} = useController({control, name: 'accountTypeId'});
  const {field: accountNumber, fieldState} = useController({control, name: 'accountNumber'});

  return (
    <Content>
      <ScrollView contentContainerStyle={{paddingVertical: spacing.l, paddingHorizontal: spacing.m, gap: spacing.m}}>
        <Message type="info">Aquí recibirás el dinero de tus ventas con datáfono.</Message>
        <Text role="heading" bold wrap>
          ¿En qué cuenta quieres recibir tu dinero?
        </Text>
        <Select
          required
          label="Banco"
          placeholder="Elige tu banco"
          disabled={savingBankInfo}
          value={bank.value}
          onChange={bank.onChange}
        >
          {BANKS.map(({id, name}) => (
            <SelectItem key={id} value={id}>
              {name}
            </SelectItem>
          ))}
        </Select>
        <Box>
          <Text.Sm bold margin={{bottom: 'xs'}}>
            Tipo de cuenta
          </Text.Sm>
          <RadioGroup aria-label="Tipo de cuenta" value={accountType.value} onChange={accountType.onChange}>
            {ACCOUNT_TYPES.map(({id, name}) => (
              <RadioButton key={id} value={id} disabled={savingBankInfo}>
                {name}
              </RadioButton>
            ))}
          </RadioGroup>
        </Box>
        <TextInput
          required
          label="Número de cuenta"
          keyboardType="number-pad"
          editable={!savingBankInfo}
          value={accountNumber.value}
          error={fieldState.isTouched ? fieldState.error?.message : undefined}
          onChangeText={(text) => accountNumber.onChange(dropSeparators(text))}
          onBlur={accountNumber.onBlur}
        />
      </ScrollView>
      <Box padding="m" style={{marginTop: 'auto'}}>
        <Button full loading={savingBankInfo} disabled={!isValid} onPress={() => void submit()}>
          Guardar cuenta
        </Button>
      </Box>
    </Content>
  );
}
