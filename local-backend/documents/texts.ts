/*
 * Gives documents their wording in Spanish or Portuguese. The labels that only documents use are
 * laid beside the whole translation of the app, which stands under `app`, so that a writer takes
 * both from one object.
 */
import {resources} from '@/data/texts/resources';

/** What only documents say; the rest stands in the app's own texts. */
const ownTexts = {
  es: {
    summary: 'Resumen',
    noRows: 'Sin registros',
    total: 'Total',
    date: 'Fecha',
    value: 'Valor',
    inventory: 'Inventario',
    products: 'Productos',
    references: 'Referencias',
    inventoryValue: 'Valor del inventario',
    product: 'Producto',
    sku: 'Código',
    category: 'Categoría',
    price: 'Precio',
    cost: 'Costo',
    units: 'Unidades',
    saleNumber: 'Venta No.',
    expenseNumber: 'Gasto No.',
    document: 'Documento',
    inProgress: 'En proceso',
    denied: 'Pago rechazado',
  },
  pt: {
    summary: 'Resumo',
    noRows: 'Sem registros',
    total: 'Total',
    date: 'Data',
    value: 'Valor',
    inventory: 'Inventário',
    products: 'Produtos',
    references: 'Referências',
    inventoryValue: 'Valor do inventário',
    product: 'Produto',
    sku: 'Código',
    category: 'Categoria',
    price: 'Preço',
    cost: 'Custo',
    units: 'Unidades',
    saleNumber: 'Venda No.',
    expenseNumber: 'Despesa No.',
    document: 'Documento',
    inProgress: 'Em processamento',
    denied: 'Pagamento recusado',
  },
};

/**
 * Only the start of the locale counts: 'pt-BR' gives Portuguese, and anything else, such as
 * 'en-US' or an empty text, falls back to Spanish. Both languages have to hold the same keys.
 */
export function getTexts(locale: string) {
  const language = locale.startsWith('pt') ? 'pt' : 'es';
  return {language, ...ownTexts[language], app: resources[language].translation} as const;
}
