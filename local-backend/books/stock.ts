import type {Database} from '../data/database';

interface StockLine {
  productId: string | null;
  variantId: string | null;
  amount: number;
}

/** The stock of a product with combinations is theirs together. */
export function countCombinations(db: Database, productId: string) {
  db.run(
    `UPDATE products SET stock = (SELECT sum(stock) FROM variants WHERE productId = :productId AND status = 'enabled')
     WHERE id = :productId AND EXISTS (SELECT 1 FROM variants WHERE productId = :productId AND status = 'enabled')`,
    {productId},
  );
}

/** Puts what the lines hold into stock; a direction of -1 takes it out. */
export function moveStock(db: Database, storeId: string, lines: readonly StockLine[], direction: 1 | -1) {
  for (const {productId, variantId, amount} of lines) {
    const change = {change: direction * amount, storeId, productId, variantId};
    if (variantId) {
      db.run(
        `UPDATE variants SET stock = round(stock + :change, 4)
         WHERE id = :variantId AND productId IN (SELECT id FROM products WHERE storeId = :storeId)`,
        change,
      );
    } else {
      db.run(
        'UPDATE products SET stock = round(stock + :change, 4) WHERE id = :productId AND storeId = :storeId',
        change,
      );
    }
    // Also after a sale of the product itself, recorded before it had combinations.
    if (productId) countCombinations(db, productId);
  }
}
