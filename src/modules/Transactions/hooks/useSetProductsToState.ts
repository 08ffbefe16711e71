import {haveLinesChanged} from '@/modules/Cart/haveLinesChanged';
import {transactionStore} from '@/modules/Cart/transactionStore';
import type {ChosenLines} from '@/modules/Cart/types';
import type {TransactionProduct} from '@/modules/Transactions/types';
import {mergeLines} from '@/modules/Transactions/utils/mergeLines';

/** Puts the lines of a recorded transaction in the working copy, where what the user has changed of them stays. */
export function useSetProductsToState(lines: TransactionProduct[] = []) {
  const setSelectedProducts = () => {
    const recordedLines: ChosenLines = {
      productsSelected: lines.filter(({variantId}) => !variantId),
      variantsSelected: lines.flatMap(({variantId, quantity, ...line}) =>
        variantId ? [{...line, variantId, quantity: quantity ?? line.amount}] : [],
      ),
    };
    const chosen = transactionStore.getState();
    const {sentLines} = chosen;
    // What was stored without an answer is no news: the user has gone on from there.
    const isOwn = sentLines && !haveLinesChanged({...sentLines, recordedLines});
    const seen = isOwn ? sentLines : chosen.recordedLines;
    if (!haveLinesChanged({...chosen, recordedLines: seen})) {
      chosen.setRecordedLines(recordedLines);
      return;
    }
    const productsSelected = mergeLines({
      seen: seen.productsSelected,
      here: chosen.productsSelected,
      there: recordedLines.productsSelected,
    });
    const variantsSelected = mergeLines({
      seen: seen.variantsSelected,
      here: chosen.variantsSelected,
      there: recordedLines.variantsSelected,
    });
    // Otherwise the user is told of the others when he saves his own.
    if (productsSelected && variantsSelected) {
      transactionStore.setState({productsSelected, variantsSelected, recordedLines});
    }
  };

  return {setSelectedProducts};
}
