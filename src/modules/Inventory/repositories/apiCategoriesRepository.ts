/*
 * Reads and writes a store's categories through the orchestrator client and converts between its
 * format and the app's. Answers to getCategories pass through dtoToCategory; new and changed
 * categories pass through mappers that wrap a single one in a list. Writes hand the caller's key
 * on with the request. The two error checks let callers tell particular refusals from other
 * failures.
 */
import {orchestrator} from '@/modules/core/http/apiClients';
import {isRefusedFor} from '@/modules/core/http/readStatus';
import type {ProductCategory} from '@/modules/Inventory/types';

export const CATEGORIES_PATH = '/categories';
export const CREATE_CATEGORY_PATH = '/categories/create';
export const UPDATE_CATEGORY_PATH = '/categories/update';
export const DELETE_CATEGORY_PATH = '/categories/delete';

/**
 * Visibility can arrive as a boolean, a number, null or not at all. dtoToCategory makes a boolean
 * of it: 1 becomes true, while 0, null and a missing value become false.
 */
type CategoryDto = Omit<ProductCategory, 'isVisible'> & {isVisible?: boolean | number | null};

export const dtoToCategory = ({id, name, isVisible, storeId}: CategoryDto): ProductCategory => ({
  id,
  name,
  isVisible: Boolean(isVisible),
  storeId,
});

export type NewCategory = Omit<ProductCategory, 'id'>;

export const categoryToCreateCategoryDto = ({name, isVisible, storeId}: NewCategory) => [
  {name, is_visible: Boolean(isVisible), store_id: storeId},
];

export type CategoryChange = Pick<ProductCategory, 'id' | 'name' | 'isVisible'>;

interface CategoryUpdate extends CategoryChange {
  /** The changed fields as the user saw them before. */
  was?: Partial<CategoryChange>;
}

/**
 * Without `was` the field is undefined, which JSON drops. With {name: "Aseo"} only the old name is
 * sent, since is_visible is undefined then and is dropped too.
 */
export const categoryToUpdateCategoryDto = ({id, name, isVisible, was}: CategoryUpdate) => [
  {id, name, is_visible: isVisible, was: was && {name: was.name, is_visible: was.isVisible}},
];

const CATEGORY_ERRORS = {NAME_TAKEN: 'CATEGORY_EXISTS', GONE: 'CATEGORY_GONE'} as const;

/** The store has another category of that name, which the device may not know yet. */
export const isCategoryNameTaken = (error: unknown) => isRefusedFor(CATEGORY_ERRORS.NAME_TAKEN, error);

/** Somebody else has deleted the category that was chosen for a product. */
export const isCategoryGone = (error: unknown) => isRefusedFor(CATEGORY_ERRORS.GONE, error);

export const apiCategoriesRepository = {
  async getCategories(storeId: string) {
    const {data} = await orchestrator.get<CategoryDto[] | null>(`${CATEGORIES_PATH}/${storeId}`);
    // A null answer skips both the mapping and the filter and gives an empty list. Categories with
    // an empty name are held back from callers.
    return data?.map(dtoToCategory).filter(({name}) => name !== '') ?? [];
  },

  /** Gives a list whose first item is the new category. */
  async saveCategory(category: NewCategory, key: string) {
    const {data} = await orchestrator.post<Pick<ProductCategory, 'id' | 'name'>[]>(
      CREATE_CATEGORY_PATH,
      categoryToCreateCategoryDto(category),
      {key},
    );
    return data;
  },

  async updateCategory(category: CategoryUpdate, key: string) {
    await orchestrator.put(UPDATE_CATEGORY_PATH, categoryToUpdateCategoryDto(category), {key});
  },

  async deleteCategory(id: string, key: string) {
    // The body is a list, so even a single id has to be wrapped.
    await orchestrator.delete(DELETE_CATEGORY_PATH, [id], {key});
  },
};

export type CategoriesRepository = typeof apiCategoriesRepository;
