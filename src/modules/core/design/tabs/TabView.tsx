import {FontTypes, resPx, resText, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useState, type ReactNode} from 'react';
import {Platform, StyleSheet, useWindowDimensions, type ViewStyle} from 'react-native';
import {TabBar, TabView as TabPager} from 'react-native-tab-view';
import {useKeptPages} from './useKeptPages';

interface Tab {
  key: string;
  title: string;
}

interface TabViewProps {
  routes: Tab[];
  renderScene: (scene: {route: Tab}) => ReactNode;
  index?: number;
  onIndexChange: (index: number) => void;
  swipeEnabled?: boolean;
}

/** Pages side by side under their tabs. Each is drawn when it is first shown, and kept. */
export function TabView({routes, renderScene, index = 0, onIndexChange, swipeEnabled = true}: TabViewProps) {
  const {style} = useThemedStyleAdapter(tabsStyles);
  const {width} = useWindowDimensions();
  const [isSwiping, setIsSwiping] = useState(false);
  const {renderPage, pages} = useKeptPages(renderScene);
  const options = routes.map(({key}, position) => {
    const isHidden = position !== index && !isSwiping;
    return [key, {labelStyle: style.label, sceneStyle: isHidden && style.hiddenScene}];
  });

  return (
    <>
      <TabPager
        lazy
        // Until it is measured, titles without a width would break and push the page down.
        initialLayout={{width}}
        navigationState={{index, routes}}
        renderScene={renderPage}
        options={Object.fromEntries(options)}
        onIndexChange={onIndexChange}
        swipeEnabled={swipeEnabled}
        style={style.pager}
        onSwipeStart={() => setIsSwiping(true)}
        onSwipeEnd={() => setIsSwiping(false)}
        renderTabBar={(bar) => (
          <TabBar
            {...bar}
            activeColor={style.activeLabel.color}
            inactiveColor={style.inactiveLabel.color}
            indicatorStyle={style.indicator}
            style={style.bar}
          />
        )}
      />
      {pages}
    </>
  );
}

/** In a browser a page that was swiped in counts as shown only once it has come to rest. */
const SETTLING_TIME = 1200;

const tabsStyles = ({colors}: TallimoTheme) =>
  StyleSheet.create({
    // Browsers scroll what is only hidden when something in it takes the focus while the pages slide, and take a
    // swipe for the way back.
    pager: Platform.select<object>({web: {overflow: 'clip', touchAction: 'pan-y'}}) as ViewStyle,
    bar: {
      backgroundColor: colors.neutrals.white,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: colors.neutrals.gray_500,
      elevation: 0,
      boxShadow: 'none',
    },
    label: {fontFamily: FontTypes.Bold, fontSize: resText(16), lineHeight: resText(24)},
    activeLabel: {color: colors.secondary.secondary_500},
    inactiveLabel: {color: colors.secondary.secondary_400},
    indicator: {height: resPx(4), backgroundColor: colors.secondary.secondary_500},
    // In a browser the keyboard would reach into the page beside, so it is hidden once it is out of sight.
    hiddenScene: Platform.select<object>({
      web: {visibility: 'hidden', transitionProperty: 'visibility', transitionDuration: `${SETTLING_TIME}ms`},
    }) as ViewStyle,
  });
