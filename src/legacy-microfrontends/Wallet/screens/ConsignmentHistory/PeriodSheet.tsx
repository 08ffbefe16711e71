import {BottomOffCanvasModal, FontTypes, Icon, themes, Typography} from 'native-ui-kit';
import {Touchable} from '../../components/foundations/Touchable';
import {CalendarTabDateVariants} from './periods';

const {colors} = themes.tallimoTheme;

const PERIODS = [
  {period: CalendarTabDateVariants.today, label: 'Hoy'},
  {period: CalendarTabDateVariants.lastWeek, label: 'Esta semana'},
  {period: CalendarTabDateVariants.lastMonth, label: 'Este mes'},
];

interface PeriodSheetProps {
  isVisible: boolean;
  onClose: () => void;
  onPeriodChosen: (period: CalendarTabDateVariants) => void;
}

export const PeriodSheet = ({isVisible, onClose, onPeriodChosen}: PeriodSheetProps) => (
  <BottomOffCanvasModal
    isVisible={isVisible}
    label="Elige el periodo que quieres ver:"
    labelFontType={FontTypes.Roboto700}
    CloseIcon={CloseIcon}
    onBackdropPress={onClose}
    onClose={onClose}
  >
    {PERIODS.map(({period, label}) => (
      <Touchable key={period} padding="sm 0" onPress={() => onPeriodChosen(period)}>
        <Typography variant="m" fontFamily={FontTypes.Roboto} color={colors.secondary.secondary_700}>
          {label}
        </Typography>
      </Touchable>
    ))}
  </BottomOffCanvasModal>
);

const CloseIcon = () => <Icon name="RoundedCloseIcon" fill={colors.neutrals.gray_700} />;
