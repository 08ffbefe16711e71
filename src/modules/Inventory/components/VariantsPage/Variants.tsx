/*
 * Lists a product's live combinations, with its attributes above them and the deleted combinations
 * folded away below. The live ones are the rows of the FlatList, while the deleted ones are all
 * rendered inside the footer's accordion. Restoring one goes through updateVariant, and the card
 * changes sides when the parent passes new arrays. A ref remembers that the accordion was opened,
 * so that the list follows its growing content to the end until the user drags or closes it.
 */
import {useTheme, Typography} from 'native-ui-kit';
import {useRef} from 'react';
import {useTranslation} from 'react-i18next';
import {FlatList, RefreshControl, type StyleProp, type ViewStyle} from 'react-native';
import {Accordion} from '@/modules/core/design/Accordion';
import {ToastType, useToast} from '@/modules/core/toast/useToast';
import {useUpdateVariant} from '@/modules/Inventory/hooks/useUpdateVariant';
import {VariantOptionStatus, type ProductVariant, type StoreAttribute} from '@/modules/Inventory/types';
import {AttributeCards} from './AttributeCards';
import {DeletedTypeCard, VariantTypeCard} from './VariantCards';

interface VariantsProps {
  savedAttributes: StoreAttribute[];
  variantsWithOutDeleted: ProductVariant[];
  deletedVariants: ProductVariant[];
  onRefresh: () => void;
  contentContainerStyle: StyleProp<ViewStyle>;
}

/** What a product comes in, its combinations, and those that the user has deleted. */
export function Variants({
  savedAttributes,
  variantsWithOutDeleted,
  deletedVariants,
  onRefresh,
  contentContainerStyle,
}: VariantsProps) {
  const {t} = useTranslation('translation', {keyPrefix: 'inventory'});
  const {spacing, colors} = useTheme().theme;
  const {showToast} = useToast();
  const updateVariant = useUpdateVariant();
  const list = useRef<FlatList>(null);
  // A ref and not state, because only the scroll callbacks read it and nothing has to render
  // again. It stays true after the first scroll, so content that grows in several steps is
  // followed down each time; closing the accordion or starting a drag sets it back.
  const isOpening = useRef(false);

  // The toast waits for the update, so a rejected update shows no success. The status is the only
  // field sent, and the combination keeps its price and stock out of this call.
  const restore = async (id: string) => {
    await updateVariant(id, {status: VariantOptionStatus.ENABLED});
    showToast({type: ToastType.success, title: t('restoreVariantSuccess')});
  };

  return (
    <FlatList
      ref={list}
      data={variantsWithOutDeleted}
      keyExtractor={({id}) => id}
      renderItem={({item}) => <VariantTypeCard variant={item} />}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
      ListHeaderComponentStyle={{gap: spacing.xs}}
      ListHeaderComponent={
        <>
          <AttributeCards attributes={savedAttributes} />
          {variantsWithOutDeleted.length > 0 && (
            <Typography role="heading" fontWeight="800" textStyle={{marginTop: spacing.xs}}>
              {t('variants.optionsTitle')}
            </Typography>
          )}
        </>
      }
      ListFooterComponent={
        deletedVariants.length > 0 ? (
          <Accordion
            title={t('variants.optionsDeletedTitle')}
            containerStyle={{paddingHorizontal: 0, backgroundColor: colors.neutrals.gray_100}}
            contentStyle={{gap: spacing.xs}}
            onToggle={(isOpen) => (isOpening.current = isOpen)}
          >
            {deletedVariants.map((variant) => (
              <DeletedTypeCard key={variant.id} variant={variant} onRestore={restore} />
            ))}
          </Accordion>
        ) : null
      }
      // What unfolds below the last card comes into view.
      onContentSizeChange={() => isOpening.current && list.current?.scrollToEnd({animated: false})}
      onScrollBeginDrag={() => (isOpening.current = false)}
      contentContainerStyle={contentContainerStyle}
    />
  );
}
