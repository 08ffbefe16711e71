import {useNavigation} from '@react-navigation/native';
import {resPx, Typography, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {FlatList, Pressable, RefreshControl, StyleSheet} from 'react-native';
import {useSafeAreaInsets, type EdgeInsets} from 'react-native-safe-area-context';
import {AppIcon} from '@/modules/core/design/icons/AppIcon';
import {accessibleRows} from '@/modules/core/design/accessibleRows';
import {ItemSeparator} from '@/modules/Inventory/components/ItemSeparator';
import type {ProductCategory} from '@/modules/Inventory/types';

interface CategoryListProps {
  categories: ProductCategory[];
  refetch: () => void;
}

export function CategoryList({categories, refetch}: CategoryListProps) {
  const {style} = useThemedStyleAdapter(createStyles, {insets: useSafeAreaInsets()});
  const navigation = useNavigation();

  return (
    <FlatList
      {...accessibleRows({count: categories.length})}
      data={categories}
      keyExtractor={({id}) => id}
      renderItem={({item}) => (
        <CategoryItem name={item.name} onPress={() => navigation.navigate('EditCategoryPage', {categoryId: item.id})} />
      )}
      ItemSeparatorComponent={ItemSeparator}
      refreshControl={<RefreshControl refreshing={false} onRefresh={refetch} />}
      contentContainerStyle={style.list}
    />
  );
}

function CategoryItem({name, onPress}: {name: string; onPress: () => void}) {
  const {style, color} = useThemedStyleAdapter(itemStyles).style;

  return (
    <Pressable role="button" style={({pressed}) => [style.row, pressed && style.pressed]} onPress={onPress}>
      <AppIcon name="edit" size={resPx(20)} color={color} />
      <Typography fontWeight="800" numberOfLines={1} textStyle={style.name}>
        {name}
      </Typography>
      <AppIcon name="arrowRight" size={resPx(14)} color={color} />
    </Pressable>
  );
}

const createStyles = ({spacing, insets}: TallimoTheme & {insets: EdgeInsets}) =>
  StyleSheet.create({
    list: {padding: spacing.m, paddingTop: spacing.xxxs, paddingBottom: spacing.m + insets.bottom},
  });

const itemStyles = ({colors, corners, spacing}: TallimoTheme) => ({
  color: colors.secondary.secondary_700,
  style: StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.s,
      height: resPx(72),
      paddingHorizontal: spacing.m,
      borderRadius: corners.l,
      backgroundColor: colors.neutrals.white,
    },
    pressed: {opacity: 0.6},
    name: {flex: 1},
  }),
});
