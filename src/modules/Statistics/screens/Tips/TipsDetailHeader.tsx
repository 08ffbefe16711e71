/*
 * Draws a horizontal strip of cards, one for each kind of tip, with the heading of the rows below
 * it. The strip keeps no selection of its own: the parent passes the selected tip in, a press
 * reports the tip back, and the mark moves once the parent passes the new one. To assistive
 * technology the cards are radio buttons in a group.
 */
import {resPx, useThemedStyleAdapter, type TallimoTheme} from 'native-ui-kit';
import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet} from 'react-native';
import {useFormatCurrency} from '@/modules/core/format/useFormatCurrency';
import {StatInfoCard} from '@/modules/Statistics/components/StatInfoCard';
import {RowsTitle} from '@/modules/Statistics/components/StatsDetailHeader';
import type {TipsStat} from '@/modules/Statistics/types';

/**
 * Generic so that onTipSelect hands back the caller's own type of tip, with whatever fields it has
 * beyond id, amount and title.
 */
interface TipsDetailHeaderProps<Tip> {
  tips: Tip[];
  /** The one that the rows below divide. */
  selectedTip?: Tip;
  onTipSelect: (tip: Tip) => void;
  testID?: string;
}

/** The ways in which tips were given, one of them chosen. */
export function TipsDetailHeader<Tip extends TipsStat & {title?: string}>({
  tips,
  selectedTip,
  onTipSelect,
  testID = 'tips-grid',
}: TipsDetailHeaderProps<Tip>) {
  const {t} = useTranslation('translation', {keyPrefix: 'statistics.tipsDetail'});
  const {style} = useThemedStyleAdapter(createStyles);
  const {formatCurrency} = useFormatCurrency();

  return (
    <>
      <ScrollView
        horizontal
        role="radiogroup"
        showsHorizontalScrollIndicator={false}
        style={style.strip}
        contentContainerStyle={style.cards}
        testID={testID}
      >
        {tips.map((tip, index) => {
          // Compared by id, since the selected tip may be a different object after new data.
          // Without a selection no card is marked.
          const isSelected = tip.id === selectedTip?.id;
          return (
            <StatInfoCard
              key={tip.id}
              role="radio"
              aria-checked={isSelected}
              title={tip.title}
              amount={formatCurrency(tip.amount)}
              onPress={() => onTipSelect(tip)}
              containerStyle={[style.card, isSelected && style.selectedCard]}
              testID={`${testID}-item-${index}`}
            />
          );
        })}
      </ScrollView>
      <RowsTitle title={t('title')} />
    </>
  );
}

/**
 * The strip's negative margin and the padding of its content are the same size and cancel out: the
 * first card lines up with the list, yet cards scroll right to the edge. Change them together.
 * Selection alters only the border's colour, so a card keeps its size.
 */
const createStyles = ({colors, spacing}: TallimoTheme) =>
  StyleSheet.create({
    // Reaches the edges of the screen, past the margins of the list.
    strip: {marginHorizontal: -spacing.m},
    cards: {gap: spacing.m, paddingHorizontal: spacing.m},
    card: {minWidth: resPx(152), maxWidth: resPx(200), minHeight: resPx(96)},
    selectedCard: {borderColor: colors.semantic.success.success_500},
  });
