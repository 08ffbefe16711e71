import {resPx} from 'native-ui-kit';
import {useEffect, useState, type ReactNode} from 'react';
import {Image, ScrollView} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Box, Row} from '../../components/foundations/Box';
import {Modal, type ModalProps} from '../../components/foundations/Modal';
import {Text} from '../../components/foundations/Text';
import {colors, spacing} from '../../components/foundations/tokens';
import {UnsafeCard} from '../../components/foundations/UnsafeCard';

const PICTURES = {
  danger: require('../../assets/icons/error-circle.png'),
  success: require('../../assets/icons/check.png'),
};

const DOUBLE_PRESS_MS = 500;

export type Outcome = keyof typeof PICTURES;

interface ResultPageProps {
  outcome: Outcome;
  title: string;
  text: string;
  /** The amounts, in a card. */
  children: ReactNode;
  /** One or two `ResultAction`. Nothing else closes the modal. */
  actions: ReactNode;
}

type ResultScreenProps = ResultPageProps & Omit<ModalProps, 'onDismiss'>;

/** Tells on the whole screen how moving money has ended. */
export function ResultScreen({outcome, title, text, children, actions, ...modalProps}: ResultScreenProps) {
  return (
    <Modal coverScreen {...modalProps} style={{margin: 0, backgroundColor: colors.semantic[outcome][500]}}>
      <ResultPage {...{outcome, title, text, actions}}>{children}</ResultPage>
    </Modal>
  );
}

function ResultPage({outcome, title, text, children, actions}: ResultPageProps) {
  const {top, bottom} = useSafeAreaInsets();
  const canPress = useDelayAfterOpening();

  return (
    <ScrollView
      style={{pointerEvents: canPress ? 'auto' : 'none'}}
      contentContainerStyle={{
        flexGrow: 1,
        padding: spacing.m,
        paddingTop: top + spacing.xl,
        paddingBottom: bottom + spacing.l,
      }}
    >
      <Box expand justify="center">
        <Box align="center" margin={{bottom: 'l'}}>
          <Image source={PICTURES[outcome]} alt="" style={pictureStyle} />
          <Text.Xl role="heading" bold wrap align="center" color="neutrals.white">
            {title}
          </Text.Xl>
          <Text wrap align="center" color="neutrals.white" margin={{top: 'xxs'}}>
            {text}
          </Text>
        </Box>
        <UnsafeCard padding="m" border={null} style={{gap: spacing.sm}}>
          {children}
        </UnsafeCard>
      </Box>
      <Row justify="center" margin={{top: 'xl'}}>
        {actions}
      </Row>
    </ScrollView>
  );
}

/** The second half of a double press on the button below would close the page before anybody has read it. */
function useDelayAfterOpening() {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setIsOver, DOUBLE_PRESS_MS, true);
    return () => clearTimeout(timer);
  }, []);

  return isOver;
}

const pictureStyle = {width: resPx(80), height: resPx(80), marginBottom: spacing.l};
