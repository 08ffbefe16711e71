import {Icon, useTheme} from 'native-ui-kit';
import {touchTarget} from 'native-ui-kit/theme/touchTarget';
import {getSpokenLabel} from 'native-ui-kit/typography/spokenLabels';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useController} from '@/modules/core/forms/useController';
import {Button} from '../../components/buttons/Button';
import {FieldError} from '../../components/fields/LabelledField';
import {TouchableTextInput} from '../../components/fields/TouchableTextInput';
import {Box, Row} from '../../components/foundations/Box';
import {Modal} from '../../components/foundations/Modal';
import {Text} from '../../components/foundations/Text';
import {colors, corners, spacing} from '../../components/foundations/tokens';
import {Touchable} from '../../components/foundations/Touchable';
import {UnsafeBold} from '../../components/foundations/UnsafeBold';
import type {ReportRange} from '../../services/types';
import type {DrawerProps} from '../FeatureDrawer';
import {describeRange} from './describeRange';
import {useForm} from './useForm';

interface SendReportEmailDrawerProps extends DrawerProps {
  options: {range: ReportRange} | null;
}

/** Has the report of the payouts of a period sent by e-mail. */
export function SendReportEmailDrawer({open, options, onClose}: SendReportEmailDrawerProps) {
  const range = options?.range;
  const {control, isValid, sending, submit} = useForm({range, closeDrawer: onClose});
  const {field, fieldState} = useController({control, name: 'email'});
  const {gray_700} = useTheme().theme.colors.neutrals;
  const {bottom: paddingBottom} = useSafeAreaInsets();

  return (
    <Modal
      isVisible={open}
      avoidKeyboard
      backdropTransitionOutTiming={0}
      onBackdropPress={onClose}
      style={{margin: 0, justifyContent: 'flex-end'}}
    >
      <Box background="neutrals.200" style={[sheetStyle, {paddingBottom}]}>
        <Row align="center" justify="space-between" padding="m">
          <Text.L role="heading" bold wrap rawColor="#000000">
            Reporte de consignaciones
          </Text.L>
          <Touchable aria-label={getSpokenLabel('close')} onPress={onClose} style={touchTarget(spacing.l)}>
            <Icon name="RoundedCloseIcon" viewBox="0 0 22 22" width={spacing.l} height={spacing.l} fill={gray_700} />
          </Touchable>
        </Row>
        <Row align="center" padding="sm m" background="semantic.info.100" style={{gap: spacing.sm}}>
          <Icon
            name="EmailIcon"
            viewBox="0 0 18 14"
            width={spacing.l}
            height={spacing.l}
            fill={colors.semantic.info[500]}
          />
          <Text.Sm wrap expand color="semantic.info.900">
            <UnsafeBold>Solicitarás reporte mensual ({range ? describeRange(range) : ''})</UnsafeBold>
            {'\nTu reporte estará listo en unos minutos'}
          </Text.Sm>
        </Row>
        <Box padding="m">
          <TouchableTextInput
            required
            label="Correo electrónico"
            keyboardType="email-address"
            autoComplete="email"
            autoCapitalize="none"
            placeholder="nombre@correo.com"
            value={field.value}
            onChangeText={field.onChange}
            onBlur={field.onBlur}
            disabled={sending}
            // A press into the text places the cursor there.
            containerProps={{pointerEvents: 'auto'}}
          />
          {fieldState.isTouched && fieldState.error && <FieldError>{fieldState.error.message}</FieldError>}
        </Box>
        <Box padding="m">
          <Button full loading={sending} disabled={!isValid} onPress={() => void submit()}>
            Solicitar reporte
          </Button>
        </Box>
      </Box>
    </Modal>
  );
}

const sheetStyle = {
  maxHeight: '90%',
  overflow: 'hidden',
  borderTopLeftRadius: corners.l,
  borderTopRightRadius: corners.l,
} as const;
