import {useState} from 'react';
import {View} from 'react-native';
import {
  Alert,
  Avatar,
  Icon,
  IconImage,
  Item,
  LinearTabBar,
  PrimaryButton,
  repeat,
  gap,
  SkeletonLoading,
  SkeletonRect,
  Tag,
  TagColor,
  Toast,
  Tooltip,
  TransactionInfo,
  Typography,
  WalletDetailCard,
  WalletDetailCardSection,
} from '../src';
import {Section} from './Section';

export function DisplaySamples() {
  const [tab, setTab] = useState('0');
  return (
    <Section title="Display">
      <Alert label="Tus movimientos llegan en" workingHours={2} iconName="InfoIcon" closeIcon="CloseIcon" />
      <Alert label="No pudimos guardar los cambios" type="danger" />
      <Toast label="Código no encontrado" type="danger" />
      <Toast
        label="Listo"
        type="done"
        closeIcon={require('../src/icons/images/negative.png')}
        onPressClose={() => {}}
      />
      <LinearTabBar
        tabs={[
          {title: 'Ingresos', id: '0'},
          {title: 'Egresos', id: '1'},
        ]}
        selectedTabIndex={tab}
        onPress={setTab}
      />
      <TransactionInfo
        title="Venta de panadería y otros productos"
        paymentType="Tarjeta de crédito"
        time="3:45 p. m."
        amount="$ 50.000"
        transactionStatus="Pagada"
        iconName="MoneyIcon"
        colorCircle="#D7F4E8"
        iconColor="#10935C"
      />
      <TransactionInfo
        title="Rechazada"
        time="3:45 p. m."
        amount="$ 50.000"
        isRejected
        iconName="MoneyIcon"
        colorCircle="#EAECF1"
      />
      <Item
        title="Marta Ruiz"
        description="Te debe $ 80.000"
        avatar={() => <Icon name="User" />}
        action={() => <Tag label="Cliente" />}
        arrow
        circleBorder
        containerBorder
        deletePress={() => {}}
      />
      <Item title="Solo un título" variant="touch" />
      <View style={{flexDirection: 'row', gap: 8, flexWrap: 'wrap'}}>
        {Object.values(TagColor).map((color) => (
          <Tag key={color} label={color} color={color} />
        ))}
        {Object.values(TagColor).map((color) => (
          <Tag key={color} label={color} color={color} type="secondary" variant="s" />
        ))}
        <Tag label="Quitar" iconName="PencilIcon" onPress={() => {}} />
      </View>
      <View style={{flexDirection: 'row', gap: 8}}>
        <Avatar text="AR" width={48} height={48} />
        <Avatar uri={require('../src/countries/flags/colombia.png')} width={48} height={48} status="active" />
        <IconImage name="ErrorCircle" style={{width: 64, height: 64}} />
        <IconImage name="Notification" style={{width: 64, height: 64}} />
      </View>
      <SkeletonLoading rows={[80, gap(12), ...repeat(16, 2, 8)]} columns={repeat('auto', 2, '1fr')} inferHeight>
        <SkeletonRect row={1} column={1} width={120} rx={12} />
        <SkeletonRect row={2} column={1} width={160} />
        <SkeletonRect row={3} column={1} width={100} />
        <SkeletonRect row={2} column={2} width={60} />
        <SkeletonRect row={3} column={2} width={40} />
      </SkeletonLoading>
      <WalletDetailCard>
        <WalletDetailCardSection>
          <Typography>Sección uno</Typography>
        </WalletDetailCardSection>
        <WalletDetailCardSection>
          <Typography>Sección dos</Typography>
        </WalletDetailCardSection>
      </WalletDetailCard>
    </Section>
  );
}

export function TooltipSamples() {
  const [open, setOpen] = useState('');
  return (
    <Section title="Tooltips">
      <View style={{height: 120}} />
      <View style={{flexDirection: 'row', justifyContent: 'space-between'}}>
        <Tooltip
          label="Esto es lo que te deben tus clientes"
          labelWidth={180}
          isVisible={open === 'above'}
          onClose={() => setOpen('')}
        >
          <PrimaryButton text="Arriba" size="SMALL" onPress={() => setOpen('above')} />
        </Tooltip>
        <Tooltip
          label="Aquí ordenas tu inventario"
          labelWidth={180}
          placement="bottom"
          tooltipBackground="#0B73DA"
          isVisible={open === 'below'}
          onClose={() => setOpen('')}
        >
          <Icon name="SortingIcon" onPress={() => setOpen('below')} testID="below" />
        </Tooltip>
      </View>
    </Section>
  );
}
