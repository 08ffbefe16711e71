const es = {
  actions: {
    sale: 'Registrar venta',
    expense: 'Registrar gasto',
    stock: 'Ver inventario',
    see_menu: 'Ver menú',
    sale_history: 'Ver mi dinero',
    debts: 'Deudas',
    statistics: 'Estadísticas',
    clients: 'Clientes',
    providers: 'Proveedores',
    employees: 'Empleados',
    my_money: 'Mi dinero',
    datafono: 'Datáfono',
    virtual_assistant: 'Plan de negocio',
    virtual_catalog: 'Catálogo virtual',
    digital_menu: 'Menú digital',
    tables: 'Mesas',
  },
  debtors: (count: number) => (count === 1 ? '1 debe' : `${count} deben`),
  banners: {
    sales: (amount: string) => ({title: `Ayer vendiste ${amount}`, description: 'Mira tu balance'}),
    products: {title: 'Arma tu inventario', description: 'Agrega lo que vendes'},
    debts: (clients: number, amount: string) => ({
      title: clients === 1 ? `1 cliente te debe ${amount}` : `${clients} clientes te deben ${amount}`,
      description: 'Envíales un recordatorio',
    }),
    stock: (count: number) => ({
      title: count === 1 ? '1 producto está por agotarse' : `${count} productos están por agotarse`,
      description: 'Revisa tu inventario',
    }),
    team: {title: 'Suma a tu equipo', description: 'Mira cuánto vende cada uno'},
  },
  checklist: {
    title: 'Primeros pasos',
    subtitle: 'Completa estas tareas para empezar a llevar las cuentas de tu negocio.',
    create_product: 'Crea tu primer producto',
    create_sale: 'Crea tu primera venta',
    create_expense: 'Crea tu primer gasto',
  },
  statistics: {
    subtitle: 'Así van tus últimos 7 días',
    noSales: 'Registra tus ventas para ver cómo va tu negocio',
    bestProduct: 'Tu producto estrella',
    bestDish: 'Tu plato estrella',
    earnings: 'Tus ganancias',
    comparison: 'frente a los 7 días anteriores',
    seeAll: 'Ver mis estadísticas',
  },
};

export type HomeTexts = typeof es;

const pt: HomeTexts = {
  actions: {
    sale: 'Registrar venda',
    expense: 'Registrar despesa',
    stock: 'Ver inventário',
    see_menu: 'Ver menu',
    sale_history: 'Ver meu dinheiro',
    debts: 'Dívidas',
    statistics: 'Estatísticas',
    clients: 'Clientes',
    providers: 'Fornecedores',
    employees: 'Funcionários',
    my_money: 'Meu dinheiro',
    datafono: 'Maquininha',
    virtual_assistant: 'Plano de negócios',
    virtual_catalog: 'Catálogo virtual',
    digital_menu: 'Menu digital',
    tables: 'Mesas',
  },
  debtors: (count) => (count === 1 ? '1 deve' : `${count} devem`),
  banners: {
    sales: (amount) => ({title: `Ontem você vendeu ${amount}`, description: 'Veja o seu balanço'}),
    products: {title: 'Monte o seu inventário', description: 'Adicione o que você vende'},
    debts: (clients, amount) => ({
      title: clients === 1 ? `1 cliente deve ${amount} a você` : `${clients} clientes devem ${amount} a você`,
      description: 'Envie um lembrete',
    }),
    stock: (count) => ({
      title: count === 1 ? '1 produto está acabando' : `${count} produtos estão acabando`,
      description: 'Revise o seu inventário',
    }),
    team: {title: 'Convide a sua equipe', description: 'Veja quanto cada um vende'},
  },
  checklist: {
    title: 'Primeiros passos',
    subtitle: 'Complete estas tarefas para começar a controlar as contas do seu negócio.',
    create_product: 'Crie seu primeiro produto',
    create_sale: 'Faça sua primeira venda',
    create_expense: 'Registre sua primeira despesa',
  },
  statistics: {
    subtitle: 'Seus últimos 7 dias',
    noSales: 'Registre suas vendas para ver como vai o seu negócio',
    bestProduct: 'Seu produto estrela',
    bestDish: 'Seu prato estrela',
    earnings: 'Seus lucros',
    comparison: 'em relação aos 7 dias anteriores',
    seeAll: 'Ver minhas estatísticas',
  },
};

export const homeTexts = {es, pt};
