/*
 * Shows a store the state of its card terminal, the user name and the password it signs in with,
 * and a button that opens the support chat. All data arrives through detail; nothing is fetched
 * here. CredentialRow sets each label opposite its value.
 */
import type {ReactNode} from 'react';
import {Tag} from '../components/badges/Tag';
import {Box, Row} from '../components/foundations/Box';
import {Content} from '../components/foundations/Content';
import {Divider} from '../components/foundations/Divider';
import {Text} from '../components/foundations/Text';
import {Touchable} from '../components/foundations/Touchable';
import {UnsafeCard} from '../components/foundations/UnsafeCard';
import {Whatsapp} from '../components/icons/Interface';
import {Palace} from '../components/Palace';
import type {PosCredentials} from '../services/types';
import {openSupportChat} from '../utils/support';

/** With what the store signs in on its card terminal. */
export function InformationMpos({detail}: {detail: PosCredentials}) {
  // Only the first device is shown. If the list is missing or empty, device is undefined, and the
  // rows keep their labels but get no value.
  const device = detail.devices?.[0];

  // The automatic top margin takes up spare height and pushes the button towards the foot. Its
  // label is spelled out because it holds only an icon.
  return (
    <Content lined padding="0 m">
      <UnsafeCard padding="m">
        <CredentialRow label="Estado del datáfono">
          <Tag color="green" width="m" height="m" />
        </CredentialRow>
        <Divider.H gap="xs" />
        <CredentialRow label="Celular asociado">
          <Text bold>{device?.userName}</Text>
        </CredentialRow>
        <CredentialRow label="Clave">
          <Palace>{device?.passWord}</Palace>
        </CredentialRow>
      </UnsafeCard>
      <Box padding={{top: 'm', bottom: 'xl'}} style={{marginTop: 'auto'}}>
        <Touchable
          aria-label="Contacta a soporte"
          align="center"
          padding="sm"
          radius="m"
          border="2 solid neutrals.900"
          onPress={openSupportChat}
        >
          <Whatsapp />
        </Touchable>
      </Box>
    </Content>
  );
}

/**
 * Takes the value as children, so a tag, a text or a Palace fits the same row.
 */
const CredentialRow = ({label, children}: {label: string; children: ReactNode}) => (
  <Row align="center" justify="space-between" padding="xxs 0">
    <Text.Sm wrap color="neutrals.800">
      {label}
    </Text.Sm>
    {children}
  </Row>
);
