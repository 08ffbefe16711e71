/**
 * Holds the sample goods, dishes and contacts that fill the demo stores. Plain products are short
 * tuples by category, which the seeding turns into rows in the order written here. That order
 * matters later: the earlier a product stands, the more often the daily sales pick it. Products
 * with options are kept apart, as their stock is counted for each combination. The large shop is
 * worked out from the small one when the module loads.
 */
type ProductSample = [name: string, price: number, cost: number, stock: number];

/** What Tienda Sol sells, by category. */
export const shopProducts: Record<string, ProductSample[]> = {
  Despensa: [
    ['Arroz 500 g', 2_600, 2_050, 64],
    ['Lentejas 500 g', 4_200, 3_300, 25],
    ['Frijol rojo 500 g', 6_500, 5_200, 18],
    ['Azúcar 1 kg', 4_800, 4_000, 32],
    ['Sal 1 kg', 2_200, 1_600, 20],
    ['Aceite 1 L', 11_900, 9_800, 22],
    ['Pasta spaghetti 250 g', 2_300, 1_750, 40],
    ['Atún en lata', 6_900, 5_400, 35],
    ['Café molido 250 g', 12_500, 10_200, 16],
    ['Panela 500 g', 3_400, 2_700, 28],
    ['Harina de maíz 1 kg', 4_100, 3_300, 24],
    ['Chocolate de mesa 250 g', 7_800, 6_300, 3],
  ],
  'Lácteos y huevos': [
    ['Leche 1 L', 4_500, 3_800, 48],
    ['Queso campesino 250 g', 8_900, 7_100, 12],
    ['Yogur 200 ml', 2_900, 2_200, 30],
    ['Mantequilla 125 g', 4_600, 3_700, 14],
    ['Huevo AA', 700, 530, 180],
    ['Kumis 1 L', 7_200, 5_900, 0],
  ],
  Bebidas: [
    ['Agua 600 ml', 2_000, 1_200, 60],
    ['Gaseosa 1,5 L', 5_500, 4_300, 36],
    ['Jugo de mango 300 ml', 2_800, 2_000, 27],
    ['Cerveza lata 330 ml', 3_500, 2_700, 72],
    ['Té helado 400 ml', 3_200, 2_400, 4],
  ],
  Panadería: [
    ['Pan tajado', 6_800, 5_400, 9],
    ['Pan aliñado', 600, 380, 45],
    ['Ponqué porción', 2_500, 1_700, 15],
    ['Almojábana', 2_200, 1_400, 20],
  ],
  'Frutas y verduras': [
    ['Banano lb', 1_800, 1_100, 30],
    ['Tomate lb', 2_900, 2_000, 22],
    ['Cebolla lb', 2_600, 1_800, 26],
    ['Papa lb', 1_900, 1_250, 80],
    ['Limón lb', 3_100, 2_100, 12],
    ['Aguacate', 4_000, 2_900, 10],
  ],
  Aseo: [
    ['Jabón de baño', 3_300, 2_500, 24],
    ['Detergente 500 g', 5_900, 4_600, 19],
    ['Papel higiénico 4 rollos', 8_400, 6_700, 21],
    ['Crema dental 75 ml', 5_200, 4_000, 15],
    ['Champú sobre', 900, 600, 90],
    ['Límpido 1 L', 3_800, 2_800, 17],
  ],
  Dulces: [
    ['Galletas de vainilla', 1_500, 1_050, 50],
    ['Papas fritas 45 g', 2_400, 1_750, 38],
    ['Bombón', 500, 300, 120],
    ['Chocolatina', 1_300, 900, 66],
  ],
};

/**
 * Six places times eight names give 48 makers, from 'Casa Alto' to 'Valle Real'. The 43 products
 * above, each kept and copied 48 times, make 43 × 49 = 2,107.
 */
const MAKERS = ['Casa', 'Finca', 'Granja', 'Hacienda', 'Molino', 'Valle'].flatMap((place) =>
  ['Alto', 'Andino', 'Blanco', 'del Sol', 'Dorado', 'Grande', 'La Paz', 'Real'].map((name) => `${place} ${name}`),
);

/** The same with more than 2,000 products: each also comes from many makers, at prices of their own. */
export const largeShopProducts = Object.fromEntries(
  Object.entries(shopProducts).map(([category, products]) => [
    category,
    products.flatMap((product): ProductSample[] => {
      const [name, price, cost, stock] = product;
      // Price grows by 50 and cost by 40 per maker, so the margin never shrinks. Stock wraps round
      // at 90: 'Arroz 500 g Casa Dorado', at index 4, has price 2,800, cost 2,210 and stock (64 +
      // 28) % 90 = 2.
      const made = MAKERS.map((maker, index): ProductSample => [
        `${name} ${maker}`,
        price + 50 * index,
        cost + 40 * index,
        (stock + 7 * index) % 90,
      ]);
      // The plain product stays in front of its copies and keeps its name, so the id made from
      // that name is the same in both sizes of shop.
      return [product, ...made];
    }),
  ]),
);

/** What Café Luna serves, and how many portions of it are ready. */
export const menu: Record<string, ProductSample[]> = {
  'Bebidas calientes': [
    ['Tinto', 2_500, 700, 90],
    ['Café con leche', 4_500, 1_500, 70],
    ['Capuchino', 7_000, 2_300, 60],
    ['Chocolate con queso', 8_500, 3_400, 35],
  ],
  Almuerzos: [
    ['Menú del día', 16_000, 8_500, 40],
    ['Ajiaco', 24_000, 11_500, 18],
    ['Bandeja paisa', 29_000, 14_000, 15],
  ],
  Desayunos: [
    ['Arepa con queso', 7_500, 2_900, 40],
    ['Huevos pericos', 11_000, 4_200, 30],
    ['Calentado', 14_500, 6_000, 20],
  ],
  Postres: [
    ['Torta de zanahoria', 8_000, 3_000, 12],
    ['Brownie con helado', 12_000, 4_800, 14],
  ],
};

/**
 * A product sold in variants. One price and cost hold for all its combinations, and there must be
 * one stock for each, since they are matched by position.
 */
export interface Combined {
  name: string;
  price: number;
  cost: number;
  attributes: Record<string, string[]>;
  /** Of each combination, those of the first option first. */
  stocks: number[];
}

/**
 * For 'Medias' the stocks read Blanco M 8, Blanco L 7, Negro M 6, Negro L 5: the last option
 * changes fastest.
 */
export const shopCombinations: Combined[] = [
  {
    name: 'Medias',
    price: 8_000,
    cost: 5_000,
    attributes: {Color: ['Blanco', 'Negro'], Talla: ['M', 'L']},
    stocks: [8, 7, 6, 5],
  },
  {
    name: 'Jugo en caja',
    price: 2_200,
    cost: 1_500,
    attributes: {Sabor: ['Mango', 'Mora', 'Manzana']},
    stocks: [24, 18, 2],
  },
];

export const menuCombinations: Combined[] = [
  {
    name: 'Jugo natural',
    price: 6_500,
    cost: 2_600,
    attributes: {Fruta: ['Mora', 'Lulo', 'Mango'], Preparación: ['En agua', 'En leche']},
    stocks: [15, 12, 18, 10, 14, 9],
  },
];

/**
 * The contact's id is made from the name alone, so a name must be unique across all four lists,
 * not only within one store.
 */
export type Contact = readonly [name: string, phone: string];

export const clients: Contact[] = [
  ['Marta Gómez', '3104567821'],
  ['Jorge Cárdenas', '3156782234'],
  ['Doña Rosa Peña', '3009871265'],
  ['Camilo Ortiz', '3182345567'],
  ['Luz Dary Mejía', '3123459087'],
  ['Andrés Felipe Rojas', '3167890123'],
  ['Taller El Cambio', '3015554433'],
  ['Patricia Núñez', '3118765432'],
  ['Héctor Salazar', '3201236789'],
  ['Yolanda Castaño', '3145678901'],
];

/**
 * The shop's deliveries go through this list in turn, so its order decides who comes on which day.
 */
export const suppliers: Contact[] = [
  ['Distribuidora El Trigal', '6013456780'],
  ['Lácteos del Valle', '3172223344'],
  ['Bebidas Andinas', '3193334455'],
  ['Panadería San José', '3134445566'],
  ['Frutas Doña Inés', '3165556677'],
];

export const cafeClients: Contact[] = [
  ['Oficina Nova', '6017654321'],
  ['Laura Restrepo', '3112347788'],
  ['Julián Prieto', '3159081122'],
  ['Estudio Tres Puntos', '3206547711'],
];

/**
 * The café's debts and expenses refer to its contacts by exact name, so a name changed here must
 * change there too.
 */
export const cafeSuppliers: Contact[] = [
  ['Tostadora La Loma', '3183219900'],
  ['Carnes El Llano', '3124567700'],
  ['Plaza Central', '3107778899'],
];
