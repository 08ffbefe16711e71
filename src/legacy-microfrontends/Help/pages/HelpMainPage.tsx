/*
 * Shows the help categories as a grid of tiles. The query from useListCategories goes to HelpList,
 * which passes the categories to the function given as its child; that function drops those this
 * platform should not show and draws the rest. A press on a tile opens the category's questions,
 * with its id and with its name as the title.
 */
import type {StackScreenProps} from '@react-navigation/stack';
import {Icon, resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {Pressable, StyleSheet, View} from 'react-native';
import {useOSPlatform} from '@/modules/core/config/useOSPlatform';
import {getIconPath} from '../components/categoryIcons';
import {HelpList} from '../components/HelpList';
import {HelpPage} from '../components/HelpPage';
import {useListCategories} from '../hooks/useHelpList';
import {useSelectTranslations} from '../hooks/useSelectTranslations';
import {HELP_ROUTES, type HelpParamList} from '../routes';
import type {HelpFaqCategory} from '../services/helpService';

/** The categories of the frequent questions. */
export function HelpMainPage({navigation}: StackScreenProps<HelpParamList, 'NEW_HELP'>) {
  const {T} = useSelectTranslations();
  // Off iOS a category is hidden when its icon, put in lower case, is 'deleteaccount'. One without
  // an icon stays, because undefined differs from that text.
  const {isIOS} = useOSPlatform();
  const {style} = useThemedStyleAdapter(createStyles);
  const list = useListCategories();
  // Only the rules of Apple's store ask for it.
  const isShown = ({icon}: HelpFaqCategory) => isIOS || icon?.toLowerCase() !== 'deleteaccount';

  return (
    <HelpPage>
      <Typography role="heading" variant="l" fontWeight="800">
        {T.categories.title}
      </Typography>
      <HelpList list={list}>
        {(categories) => (
          <View style={style.grid}>
            {categories.filter(isShown).map(({id, name, icon}) => (
              <View key={id} style={style.category} testID="category-faq">
                <Pressable
                  role="button"
                  style={style.tile}
                  onPress={() => navigation.navigate(HELP_ROUTES.QUESTIONS_CATEGORY, {idCategory: id, title: name})}
                >
                  <Icon name={getIconPath(icon)} fill={style.icon.color} width={resPx(28)} height={resPx(28)} />
                  <Typography variant="s" fontWeight="800" textStyle={style.name}>
                    {name}
                  </Typography>
                </Pressable>
              </View>
            ))}
          </View>
        )}
      </HelpList>
    </HelpPage>
  );
}

/**
 * If spacing.s were 8, each cell would pad its tile by 4, neighbouring tiles would stand 8 apart,
 * and the grid's margin of -4 would cancel the 4 at the outer edges. Three widths of 33.33% come
 * to 99.99%, so the third tile still fits its row. The icon entry styles no view; only its colour
 * is read, as the fill.
 */
const createStyles = ({colors, corners, spacing}: TallimoTheme) =>
  StyleSheet.create({
    // Takes back the outer halves of the gaps.
    grid: {flexDirection: 'row', flexWrap: 'wrap', margin: -spacing.s / 2},
    // Three fill a row.
    category: {width: '33.33%', padding: spacing.s / 2},
    tile: {
      flexGrow: 1,
      minHeight: resPx(96),
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xs,
      padding: spacing.xs,
      borderRadius: corners.l,
      backgroundColor: colors.neutrals.white,
    },
    icon: {color: colors.neutrals.gray_700},
    name: {textAlign: 'center'},
  });
