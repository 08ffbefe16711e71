import {useState} from 'react';
import {Image, Pressable, StyleSheet} from 'react-native';
import {useWalkthrough} from '@/modules/Alerts/hooks/useWalkthrough';
import {Modal} from '@/modules/core/design/legacy/Modal';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';

/** Lays a picture over the inbox that shows what to press there. Only a press on it counts as seen. */
export function InboxWalkthrough({isHeldBack}: {isHeldBack: boolean}) {
  const {getImagesIcons, inBox} = useLanguageContext();
  const {showWalkthrough, setWalkthroughShowed} = useWalkthrough();
  const [isClosed, setIsClosed] = useState(false);
  const close = () => setIsClosed(true);

  const handlePress = () => {
    close();
    setWalkthroughShowed();
  };

  return (
    <Modal
      isVisible={showWalkthrough && !isClosed && !isHeldBack}
      setIsVisible={close}
      onRequestClose={close}
      width="100%"
      paddingH={0}
      paddingV={0}
      style={styles.screen}
      accessibilityLabel={inBox.emptyStateTitle}
    >
      <Pressable role="button" accessibilityLabel={inBox.emptyStateTitle} style={styles.filling} onPress={handlePress}>
        <Image source={getImagesIcons('onboardingAlerts')} resizeMode="contain" style={styles.filling} alt="" />
      </Pressable>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: {height: '100%', borderRadius: 0, backgroundColor: 'rgba(0, 0, 0, 0.95)'},
  filling: {width: '100%', height: '100%'},
});
