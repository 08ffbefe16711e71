export const eventHasMapShop: Record<string, string> = {
  startToCreateProduct: 'shop_products_create_product',
  finishToCreateProduct: 'shop_products_create_product_save',
  startToEditProduct: 'shop_products_edit_product',
  finishToEditProduct: 'shop_products_edit_product_save',
  startToCreateCategory: 'shop_products_create_category',
  deleteProduct: 'shop_products_eliminate_product',
};

export const eventsHashmap: Record<string, string> = {
  startToCreateProduct: 'inventory_create_product',
  finishToCreateProduct: 'inventory_product_button_create',
  startToEditProduct: 'inventory_product_modify',
  finishToEditProduct: 'inventory_product_button_update',
  startToCreateCategory: 'inventory_create_category',
  deleteProduct: 'inventory_product_delete',
};

export const eventSelectionWithOrigin = (isShop: boolean, action: string): string | undefined =>
  (isShop ? eventHasMapShop : eventsHashmap)[action];
