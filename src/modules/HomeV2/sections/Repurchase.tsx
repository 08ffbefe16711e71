/*
 * Hands the order's texts and thumbnails to the card of the UI kit and opens its link on a press.
 */
import {Repurchase as RepurchaseCard} from 'native-ui-kit';
import {links} from '@/platform/links';
import {isLinkingRoute} from './isLinkingRoute';

interface RepurchaseProps {
  data: {subtitle?: string; editLabel?: string; items?: {thumbImgUrl: string}[]; cta?: string};
}

/** The products of an earlier order, to buy them again. */
export function Repurchase({data: {subtitle, editLabel, items = [], cta}}: RepurchaseProps) {
  const openOrder = () => {
    // A missing or unsupported link makes the press do nothing, and a failed opening is swallowed.
    if (cta && isLinkingRoute(cta)) links.open(cta).catch(() => {});
  };

  return (
    <RepurchaseCard
      title={subtitle}
      linkTitle={editLabel}
      items={items.map(({thumbImgUrl}) => thumbImgUrl)}
      onPress={openOrder}
    />
  );
}
