/*
 * Holds the wording and the kinds of business for store types, keyed as in the app's own table.
 * listStoreTypes takes the Portuguese name from here for countries whose language is Portuguese
 * and keeps the table's name elsewhere. searchStoreTypes takes the description and the kinds,
 * filters by kind, and then looks for the query in name and description together. So a change of
 * wording here changes what people find as well as what they read. A type without an entry still
 * shows up under its own name, with an empty description and no kinds.
 */
import type {StoreTypeRow} from '@/data/storeTypes/storeTypeRows';

/**
 * These numbers are compared directly with the kinds that a search asks for, so they have to stay
 * equal to what callers send. The value 4 is taken: storeTypes.ts reads it as "none of these" and
 * then leaves out the filter by kind.
 */
const PRODUCTS = 1;
/**
 * Often stands beside PRODUCTS, as for a pet shop. One kind in common is enough, so such a type is
 * found by either.
 */
const SERVICES = 2;
/**
 * Belongs to the liquor store and the restaurant alone. A test expects a search for kind 3 to give
 * just these two, in this order, so adding it to another type changes that result.
 */
const FOOD = 3;

/**
 * An empty list of kinds, as "personal" has, matches no kind asked for: the type then appears only
 * when the search names no kind or includes 4. Both languages are required, so an entry can't be
 * added with one of them left out.
 */
interface StoreTypeText {
  /** The kinds of business that it belongs to. */
  sells: number[];
  /**
   * The description for every country whose language isn't Portuguese. It is searched too, after
   * folding: "PANADERÍA" finds the restaurant through "panaderías" in this text. There is no name
   * beside it because the table's own name is used.
   */
  es: string;
  /** The app's own table is Spanish in every country; what people choose from is in their language. */
  pt: {name: string; description: string};
}

/** What the guided set-up says about each store type. */
export const storeTypeTexts: Partial<Record<StoreTypeRow['key'], StoreTypeText>> = {
  supermarket: {
    sells: [PRODUCTS],
    es: 'Abarrotes y productos de aseo',
    pt: {name: 'Supermercado ou loja de conveniência', description: 'Mantimentos e limpeza'},
  },
  neighborgMarket: {
    sells: [PRODUCTS],
    es: 'Víveres, bebidas y mecato',
    pt: {name: 'Mercearia de bairro', description: 'Mantimentos, bebidas e lanches para os vizinhos'},
  },
  miniMarket: {
    sells: [PRODUCTS],
    es: 'Autoservicio con una sola caja',
    pt: {name: 'Minimercado', description: 'Autosserviço com um só caixa'},
  },
  bigMarket: {
    sells: [PRODUCTS],
    es: 'Autoservicio con varias cajas',
    pt: {name: 'Supermercado', description: 'Autosserviço com vários caixas e seções'},
  },
  industry: {
    sells: [PRODUCTS],
    es: 'Fábricas, talleres de confección y maquila',
    pt: {name: 'Indústria ou manufatura', description: 'Fábricas e confecções'},
  },
  logistics: {
    sells: [SERVICES],
    es: 'Domicilios, mudanzas y carga',
    pt: {name: 'Serviços de transporte e logística', description: 'Entregas, mudanças e cargas'},
  },
  clothing: {
    sells: [PRODUCTS],
    es: 'Boutiques, calzado, bolsos y bisutería',
    pt: {name: 'Roupas, calçados e acessórios', description: 'Butiques, calçados, bolsas e bijuterias'},
  },
  farming: {
    sells: [PRODUCTS],
    es: 'Cultivos, ganado, leche y huevos',
    pt: {name: 'Agricultura e pecuária', description: 'Lavouras, gado, leite e ovos'},
  },
  hardwareStore: {
    sells: [PRODUCTS],
    es: 'Herramientas, pinturas y materiales',
    pt: {name: 'Ferragens e construção', description: 'Ferramentas, tintas e materiais'},
  },
  computing: {
    sells: [PRODUCTS, SERVICES],
    es: 'Celulares y computadores',
    pt: {name: 'Eletrônica e informática', description: 'Celulares e computadores'},
  },
  homeFurniture: {
    sells: [PRODUCTS],
    es: 'Muebles, decoración y electrodomésticos',
    pt: {name: 'Artigos para o lar', description: 'Móveis, decoração e eletrodomésticos'},
  },
  pharmacy: {
    sells: [PRODUCTS],
    es: 'Medicamentos y cuidado personal',
    pt: {name: 'Farmácia e drogaria', description: 'Remédios e cuidados pessoais'},
  },
  liquorStore: {
    sells: [PRODUCTS, FOOD],
    es: 'Cervezas, vinos, licores y cigarrillos',
    pt: {name: 'Loja de bebidas', description: 'Cervejas, vinhos, destilados e cigarros'},
  },
  restaurant: {
    sells: [FOOD],
    es: 'Cafés, panaderías y bares',
    pt: {name: 'Restaurante, bar ou lanchonete', description: 'Cafés, padarias, lanches e bares'},
  },
  professionalServices: {
    sells: [SERVICES],
    es: 'Asesorías, peluquerías y clases',
    pt: {name: 'Serviços profissionais', description: 'Consultorias, salões, aulas e consertos'},
  },
  personal: {
    sells: [],
    es: 'Las cuentas de tu casa, sin negocio',
    pt: {name: 'Pessoal', description: 'As contas da sua casa, sem negócio'},
  },
  beauty: {
    sells: [PRODUCTS, SERVICES],
    es: 'Maquillaje y perfumes',
    pt: {name: 'Produtos de beleza', description: 'Maquiagem e perfumes'},
  },
  hotels: {
    sells: [SERVICES],
    es: 'Hospedaje, agencias de viajes y guías',
    pt: {name: 'Hotéis e turismo', description: 'Hospedagem, viagens e guias'},
  },
  autoShop: {
    sells: [PRODUCTS, SERVICES],
    es: 'Mecánica, repuestos, llantas y lavado',
    pt: {name: 'Oficina mecânica', description: 'Mecânica, peças, pneus e lavagem'},
  },
  petShop: {
    sells: [PRODUCTS, SERVICES],
    es: 'Alimento, accesorios, baño y consultas',
    pt: {name: 'Pet shop ou veterinária', description: 'Ração, acessórios, banho e consultas'},
  },
  healthFood: {
    sells: [PRODUCTS],
    es: 'Suplementos y alimentos sanos',
    pt: {name: 'Loja de produtos naturais', description: 'Suplementos e alimentos naturais'},
  },
  toys: {
    sells: [PRODUCTS],
    es: 'Juegos, cuentos, textos y regalos',
    pt: {name: 'Venda de brinquedos ou livros', description: 'Jogos, histórias, livros e presentes'},
  },
  farmProducts: {
    sells: [PRODUCTS],
    es: 'Semillas, abonos y concentrados',
    pt: {name: 'Venda de produtos agrícolas', description: 'Sementes, adubos e ração para animais'},
  },
  textiles: {
    sells: [PRODUCTS],
    es: 'Telas, hilos y artículos de costura',
    pt: {name: 'Venda de tecidos', description: 'Tecidos, linhas e artigos de costura'},
  },
  catalogue: {
    sells: [PRODUCTS],
    es: 'Cosméticos, ropa y hogar por pedido',
    pt: {name: 'Venda por catálogo', description: 'Cosméticos e roupas por encomenda'},
  },
  papeleriaMicelanea: {
    sells: [PRODUCTS, SERVICES],
    es: 'Útiles, fotocopias, regalos y detalles',
    pt: {name: 'Papelaria e artigos variados', description: 'Material escolar, cópias e presentes'},
  },
};
