/*
 * Draws a horizontally scrolling row of tabs whose selection the caller holds. A press only
 * reports the tab's id through `onPress`; the look changes once the caller passes that id back as
 * `selectedTabIndex`. The bar hands its look props on to each tab, and both draw their default
 * styles from one style function.
 */
import {
  ScrollView,
  StyleSheet,
  TouchableOpacity,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import {resPx} from '../theme/sizes';
import type {TallimoTheme} from '../theme/theme';
import {useThemedStyleAdapter} from '../theme/useThemedStyleAdapter';
import {FontTypes} from '../typography/tables';
import {Typography, type TypographyProps} from '../typography/Typography';

interface TabLook {
  /**
   * Names a text variant, not a number; 'm' when left out.
   */
  fontSize?: TypographyProps['variant'];
  /** Takes the place of each tab's own style. */
  tabContainerStyle?: StyleProp<ViewStyle>;
  /** Added to the selected tab, which then has no bar under it. */
  customSelectedStyle?: StyleProp<ViewStyle>;
  /**
   * Replaces the title's default padding and bold font, while `selectedTextStyle` is added on top
   * for the selected tab.
   */
  textStyle?: StyleProp<TextStyle>;
  selectedTextStyle?: StyleProp<TextStyle>;
}

interface LinearTabBarProps extends TabLook {
  /**
   * Titles serve as React keys, so they have to differ within one bar.
   */
  tabs: {title: string; id?: string}[];
  /**
   * Compared with tab ids: 'tab-1' selects the second tab if that one has no id of its own. With
   * no match, no tab is selected.
   */
  selectedTabIndex?: string;
  onPress: (id: string) => void;
  tabsWrapperStyle?: StyleProp<ViewStyle>;
  /**
   * Also the prefix for the tabs: the second one gets `linear-tab-bar-test-id-1` by default, and
   * its bar adds `-selected`.
   */
  testID?: string;
}

export function LinearTabBar({
  tabs,
  selectedTabIndex,
  onPress,
  tabsWrapperStyle,
  testID = 'linear-tab-bar-test-id',
  ...look
}: LinearTabBarProps) {
  const {style} = useThemedStyleAdapter(styleLinearTabBar);

  return (
    <View style={tabsWrapperStyle} testID={testID}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        role="tablist"
        style={style.bar}
        contentContainerStyle={style.tabs}
      >
        {tabs.map((tab, index) => {
          // An id made from the position moves to another tab when tabs are reordered, so lists
          // that change need ids of their own.
          const id = tab.id ?? `tab-${index}`;
          return (
            <LinearTab
              key={tab.title}
              {...look}
              title={tab.title}
              isSelected={id === selectedTabIndex}
              onPress={() => onPress(id)}
              testID={`${testID}-${index}`}
            />
          );
        })}
      </ScrollView>
    </View>
  );
}

interface LinearTabProps extends TabLook {
  title: string;
  isSelected: boolean;
  onPress: () => void;
  testID: string;
}

function LinearTab({
  title,
  isSelected,
  onPress,
  testID,
  fontSize = 'm',
  tabContainerStyle,
  customSelectedStyle,
  textStyle,
  selectedTextStyle,
}: LinearTabProps) {
  const {style} = useThemedStyleAdapter(styleLinearTabBar);

  return (
    <TouchableOpacity
      accessibilityRole="tab"
      aria-selected={isSelected}
      onPress={onPress}
      style={[tabContainerStyle ?? style.tab, isSelected && customSelectedStyle]}
      testID={testID}
    >
      <Typography variant={fontSize} textStyle={[textStyle ?? style.title, isSelected && selectedTextStyle]}>
        {title}
      </Typography>
      {isSelected && !customSelectedStyle && <View style={style.selectedBar} testID={`${testID}-selected`} />}
    </TouchableOpacity>
  );
}

/**
 * The automatic top margin pushes the selected bar to the bottom of the tab's fixed height.
 */
function styleLinearTabBar({colors, spacing}: TallimoTheme) {
  return StyleSheet.create({
    bar: {borderBottomWidth: 0.5, borderBottomColor: colors.neutrals.gray_500},
    tabs: {flexGrow: 1, justifyContent: 'center'},
    // Tabs share the width, and scroll once their titles need more.
    tab: {flexGrow: 1, alignItems: 'center', height: resPx(48), paddingTop: spacing.s},
    title: {paddingHorizontal: spacing.xs, fontFamily: FontTypes.Roboto700},
    selectedBar: {
      width: '100%',
      height: resPx(4),
      marginTop: 'auto',
      borderTopLeftRadius: 2,
      borderTopRightRadius: 2,
      backgroundColor: colors.secondary.secondary_700,
    },
  });
}
