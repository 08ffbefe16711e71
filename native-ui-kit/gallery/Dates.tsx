import {useState} from 'react';
import {View} from 'react-native';
import {Calendar, CalendarList, CalendarTab, PrimaryButton, Typography} from '../src';
import {Section} from './Section';

const KINDS = ['day', 'week', 'month', 'year'] as const;

export function PeriodSamples() {
  const [kind, setKind] = useState<(typeof KINDS)[number]>('day');
  const [shown, setShown] = useState('');
  return (
    <Section title="CalendarTab">
      <CalendarTab dateFormat={kind} onSelectDate={(period) => setShown(period?.label ?? 'ninguno')} />
      <Typography>Elegido: {shown}</Typography>
      {KINDS.map((name) => (
        <PrimaryButton key={name} text={name} size="SMALL" colorScheme="SECONDARY" onPress={() => setKind(name)} />
      ))}
      <CalendarTab selectedFromCalendar="15 Ene - 3 Feb" onSelectDate={() => {}} />
    </Section>
  );
}

export function CalendarSamples() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <Section title="Calendar">
      <PrimaryButton text="Abrir" onPress={() => setIsOpen(true)} />
      <Calendar
        isVisible={isOpen}
        closeModal={() => setIsOpen(false)}
        titleHint="ESCOGER FECHA"
        withEditButton
        message={<Typography variant="xs">Puedes elegir un día pasado</Typography>}
        cancelButtonLabel="Cancelar"
        onCancelPress={() => setIsOpen(false)}
        okButtonLabel="Aceptar"
        onOkPress={() => setIsOpen(false)}
      />
    </Section>
  );
}

export function RangeSamples() {
  return (
    <View style={{height: 844}}>
      <CalendarList hasMaxDay locale={{name: 'pt-br'}} />
    </View>
  );
}
