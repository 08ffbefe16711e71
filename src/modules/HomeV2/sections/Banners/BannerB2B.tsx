/*
 * Draws a heading and a row of products that scrolls sideways. The title, the link beside it and
 * the button on each card lead to the highlights, while a press on a card leads to that product;
 * all go through `openShop`. Without a connection the title and the link are disabled, and the
 * cards are told so through `disabled`.
 */
import {
  PrimaryButton,
  ProductCardV2 as ProductCard,
  resPx,
  Typography,
  useThemedStyleAdapter,
  type TallimoTheme,
} from 'native-ui-kit';
import {FlatList, Pressable, StyleSheet, View} from 'react-native';
import {useInternetConnection} from '@/modules/core/connectivity/SyncContext';
import {TallimoTheme as oldTheme} from '@/modules/core/design/legacy/appTheme';
import {useLanguageContext} from '@/modules/core/language/LanguageContextProvider';
import {links} from '@/platform/links';

/**
 * Only `id` is required, and it needn't be unique within the list, since the list's keys add the
 * index to it.
 */
export interface ShoppingItem {
  id: string;
  name?: string;
  sku?: string;
  thumbImgUrl?: string;
  price?: number;
  /** Above 0 the product is on offer at this price. */
  discountPrice?: number;
  /** Such as "20%". */
  discount?: {discountDisplay?: string};
}

interface BannerB2BProps {
  testID?: string;
  shoppingItems: ShoppingItem[];
  title: string;
}

/**
 * `page` goes into the link as it is, so callers have to encode what they put in: `Product` turns
 * a sku such as "A/1" into "A%2F1", which stays a single path segment. A link that fails to open
 * is passed over silently.
 */
const openShop = (page: string) => void links.open(`tallimo://B2BRetailers/${page}`).catch(() => {});

/** What the store could buy, as a row that scrolls. */
export function BannerB2B({testID = 'banner-b2b', shoppingItems, title}: BannerB2BProps) {
  const {home} = useLanguageContext();
  const {isConnected} = useInternetConnection();
  const {style} = useThemedStyleAdapter(b2bBannerStyle);
  // Shared by the title, the link and the button of each card, so a change here affects all three.
  const openHighlights = () => openShop('highlights');

  return (
    <View testID={testID}>
      <View style={style.heading}>
        <Pressable disabled={!isConnected} style={style.title} onPress={openHighlights}>
          <Typography role="heading" fontWeight="800" numberOfLines={2} textStyle={style.titleText}>
            {title}
          </Typography>
        </Pressable>
        <PrimaryButton
          type="LINK"
          colorScheme="PRIMARY"
          text={home.shoppingSection.seeMore}
          disabled={!isConnected}
          onPress={openHighlights}
        />
      </View>
      <FlatList
        horizontal
        showsHorizontalScrollIndicator={false}
        data={shoppingItems}
        keyExtractor={({id}, index) => `${id}-${index}`}
        contentContainerStyle={style.products}
        renderItem={({item}) => <Product item={item} disabled={!isConnected} onPressButton={openHighlights} />}
      />
    </View>
  );
}

interface ProductProps {
  item: ShoppingItem;
  disabled: boolean;
  onPressButton: () => void;
}

/**
 * `cardProps` holds `disabled` and `onPressButton`. It is spread first, so a prop written out
 * below it would win over one of the same name.
 */
function Product({item, ...cardProps}: ProductProps) {
  const {home} = useLanguageContext();
  const {name, sku, thumbImgUrl, price, discountPrice = 0, discount} = item;
  // With a price of 100 and a `discountPrice` of 80 the card shows 80 as current and 100 as old
  // price. With 0 or no `discountPrice` it shows 100 and no old price.
  const isOnOffer = discountPrice > 0;
  // Independent of `isOnOffer`. "20%" loses its percent sign and becomes -20; a missing or empty
  // text gives no `discount` at all.
  const reduction = discount?.discountDisplay;

  return (
    <ProductCard
      {...cardProps}
      image={{uri: thumbImgUrl}}
      name={name}
      currentPrice={isOnOffer ? discountPrice : price}
      oldPrice={isOnOffer ? price : undefined}
      discount={reduction ? -Number(reduction.replace('%', '')) : undefined}
      buttonLabel={home.shoppingSection.add}
      containerStyles={styles.card}
      onPress={() => openShop(`product/${encodeURIComponent(sku ?? '')}`)}
    />
  );
}

// As high as the card with the longest name.
const styles = StyleSheet.create({card: {flexGrow: 1, justifyContent: 'space-between'}});

/**
 * Heading and row each have their own horizontal padding. For the row it belongs to the scrolling
 * content, so cards can move up to the edge of the list.
 */
const b2bBannerStyle = ({spacing}: TallimoTheme) =>
  StyleSheet.create({
    heading: {flexDirection: 'row', alignItems: 'center', gap: spacing.s, paddingHorizontal: spacing.m},
    title: {flex: 1},
    titleText: {fontSize: oldTheme.FONT_SIZE.m},
    products: {gap: resPx(14), paddingHorizontal: spacing.m},
  });
