import type {FaqTextCategory} from './faqTypes';

export const faqPtBR: FaqTextCategory[] = [
  {
    category: 'BALANÇO',
    content: [
      {
        title: 'O que é o balanço?',
        answer: [
          'É o resultado das suas receitas menos as suas despesas nas datas que você escolher.',
          'Se for positivo, nessas datas seu negócio recebeu mais dinheiro do que gastou; se for negativo, gastou mais do que recebeu.',
        ],
      },
      {
        title: 'O que posso fazer no Balanço?',
        list: [
          'Ver suas receitas e despesas por dia, semana, mês ou ano.',
          'Buscar uma venda ou um gasto.',
          'Filtrar seus movimentos por método de pagamento, cliente, fornecedor ou funcionário.',
          'Baixar relatórios do seu negócio.',
        ],
      },
    ],
  },
  {
    category: 'VENDA OU GASTO',
    content: [
      {
        title: 'Como posso adicionar uma nova venda?',
        list: [
          'Entre em “Balanço” e toque em “Nova venda”.',
          'Escolha “Venda de produtos” ou “Venda livre”.',
          'Se você escolheu produtos, selecione-os e confirme as quantidades.',
          'Se você escolheu venda livre, digite o valor.',
          'Marque se a venda já está paga ou se fica como dívida.',
          'Escolha a data e, se quiser, o cliente.',
          'Selecione o método de pagamento.',
          'Toque em “Criar venda”.',
        ],
      },
      {
        title: 'Como posso adicionar um novo gasto?',
        list: [
          'Entre em “Balanço” e toque em “Novo gasto”.',
          'Marque se o gasto já está pago ou se fica como dívida.',
          'Escolha a data.',
          'Selecione a categoria do gasto.',
          'Digite o valor.',
          'Se quiser, escolha o fornecedor e dê um nome ao gasto.',
          'Selecione o método de pagamento.',
          'Toque em “Criar despesa”.',
        ],
      },
      {
        title: 'Como posso adicionar um produto a uma nova venda?',
        list: [
          'Entre em “Balanço” e toque em “Nova venda”.',
          'Escolha “Venda de produtos”.',
          'Busque o produto pelo nome ou pela categoria.',
          'Se ele ainda não existe, crie-o em “Criar produto”.',
          'Toque no produto para adicioná-lo.',
          'Se ele tiver variantes, escolha quais você vendeu.',
          'Ajuste a quantidade.',
          'Repita os passos com os outros produtos.',
          'Confirme os produtos e confira o total.',
          'Preencha os dados da venda e toque em “Criar venda”.',
        ],
      },
      {
        title: 'Como posso editar transações?',
        list: [
          'Entre em “Balanço” e toque na venda ou no gasto.',
          'Toque em “Editar”.',
          'Altere os dados que precisar.',
          'Salve as alterações.',
        ],
      },
      {
        title: 'Como posso excluir transações?',
        list: ['Entre em “Balanço” e toque na venda ou no gasto.', 'Toque em “Excluir” e confirme.'],
      },
    ],
  },
  {
    category: 'DÍVIDAS',
    content: [
      {
        title: 'O que posso encontrar em Dívidas?',
        answer: [
          'O dinheiro que seus clientes devem a você, o que você deve aos seus fornecedores e os pagamentos que registrou.',
        ],
      },
      {
        title: 'Como posso ver os clientes com contas em aberto?',
        list: [
          'Entre em “Dívidas”.',
          'Toque em “A receber”.',
          'Você verá cada cliente com o total que ele deve. Toque em um deles para ver os detalhes.',
        ],
      },
      {
        title: 'Como posso ver os fornecedores com contas em aberto?',
        list: [
          'Entre em “Dívidas”.',
          'Toque em “A pagar”.',
          'Você verá cada fornecedor com o total que você deve. Toque em um deles para ver os detalhes.',
        ],
      },
      {
        title: 'Como posso registrar um pagamento em uma transação específica?',
        list: [
          'Entre em “Dívidas”.',
          'Escolha “A receber” ou “A pagar”.',
          'Toque no cliente ou no fornecedor.',
          'Toque na dívida em que quer registrar o pagamento.',
          'Toque em “Registrar pagamento”.',
          'Digite o valor, a data e o método de pagamento.',
          'Toque em “Registrar pagamento” para salvar.',
        ],
      },
      {
        title: 'Como posso registrar o pagamento de um cliente?',
        answer: ['O pagamento é distribuído entre as dívidas que o cliente tem com você.'],
        list: [
          'Entre em “Dívidas” e toque em “A receber”.',
          'Toque no cliente.',
          'Toque em “Registrar pagamento”.',
          'Digite o valor, a data e o método de pagamento.',
          'Toque em “Registrar pagamento” para salvar.',
        ],
      },
      {
        title: 'Como posso registrar um pagamento a um fornecedor?',
        answer: ['O pagamento é distribuído entre as dívidas que você tem com o fornecedor.'],
        list: [
          'Entre em “Dívidas” e toque em “A pagar”.',
          'Toque no fornecedor.',
          'Toque em “Registrar pagamento”.',
          'Digite o valor, a data e o método de pagamento.',
          'Toque em “Registrar pagamento” para salvar.',
        ],
      },
      {
        title: 'Onde posso ver os pagamentos que registrei?',
        answer: [
          'Os pagamentos entram no seu balanço no dia em que você os registra.',
          'Você também os encontra nos detalhes de cada cliente ou fornecedor:',
        ],
        list: [
          'Entre em “Dívidas”.',
          'Escolha “A receber” ou “A pagar”.',
          'Busque o cliente ou o fornecedor.',
          'Toque no nome dele.',
          'Toque em “Pagamentos”.',
          'Confira a data e o valor de cada um.',
          'Toque em um pagamento para ver os detalhes.',
        ],
      },
    ],
  },
  {
    category: 'INVENTÁRIO',
    content: [
      {
        title: 'Como posso criar um novo produto?',
        list: [
          'Entre em “Inventário”.',
          'Toque em “Criar produto”.',
          'Escreva o nome e o preço.',
          'Adicione o custo e a quantidade disponível.',
          'Se quiser, adicione uma foto, uma categoria e uma descrição.',
          'Toque em “Criar produto” para salvar.',
        ],
      },
      {
        title: 'Como posso editar ou excluir um produto?',
        list: [
          'Entre em “Inventário”.',
          'Toque no produto.',
          'Para editar, altere os dados e salve.',
          'Para excluir, toque em “Excluir produto” e confirme.',
        ],
      },
      {
        title: 'Como o estoque de um produto vai mudar?',
        answer: ['Cada venda subtrai unidades e cada compra soma. Você também pode corrigir a quantidade.'],
        list: [
          'Para corrigir a quantidade, entre em “Inventário”.',
          'Busque o produto e toque nele.',
          'Escreva a quantidade disponível.',
          'Salve as alterações.',
          'Para subtrair o que você vende, toque em “Nova venda” em “Balanço”.',
          'Escolha “Venda de produtos” e selecione o produto.',
          'Toque em “Criar venda”.',
          'Para somar o que você compra, toque em “Novo gasto” em “Balanço”.',
          'Escolha a categoria “Compra de produtos e suprimentos” e selecione o produto.',
          'Toque em “Criar despesa”.',
        ],
      },
    ],
  },
  {
    category: 'CONTATOS',
    content: [
      {
        title: 'Como posso criar novos contatos?',
        list: [
          'Entre no seu perfil.',
          'Toque em “Contatos de cobrança” para seus clientes ou em “Contatos de pagamento” para seus fornecedores.',
          'Crie o contato ou importe-o do seu celular.',
          'Preencha os dados e salve.',
        ],
      },
      {
        title: 'Como posso editar ou excluir contatos?',
        list: [
          'Entre no seu perfil e abra a lista dos seus clientes ou dos seus fornecedores.',
          'Toque no contato.',
          'Toque em “Editar” ou em “Excluir”.',
        ],
      },
    ],
  },
  {
    category: 'MEU NEGÓCIO',
    content: [
      {
        title: 'Como posso editar as informações do meu negócio?',
        list: [
          'Toque no nome do seu negócio na parte de cima.',
          'Toque em “Editar” ao lado do negócio.',
          'Altere o nome, o tipo de negócio ou a foto.',
          'Confira o celular, o endereço e os outros dados.',
          'Salve as alterações.',
        ],
      },
      {
        title: 'Como posso adicionar funcionários ao meu negócio?',
        list: [
          'Entre em “Funcionários”.',
          'Toque em “Criar funcionário”.',
          'Escreva o nome e o número de celular.',
          'Selecione a função e confira as permissões.',
          'Confirme os dados.',
          'Peça que a pessoa entre no Tallimo com esse número de celular.',
        ],
      },
    ],
  },
  {
    category: 'PERFIL',
    content: [
      {
        title: 'Que informações posso encontrar no Perfil?',
        answer: ['Seus dados, seus contatos, a impressora, os documentos legais e a opção para sair da conta.'],
      },
      {
        title: 'Como posso criar e compartilhar meu cartão de contato virtual?',
        list: [
          'Entre no seu perfil.',
          'Toque no seu nome.',
          'Preencha os dados que quer mostrar e salve.',
          'Compartilhe o cartão com seus clientes.',
        ],
      },
      {
        title: 'Como posso sair da conta?',
        answer: ['Seus dados ficam salvos e você os verá de novo quando voltar a entrar.'],
        list: ['Entre no seu perfil.', 'Vá até o final e toque em “Fechar sessão”.', 'Confirme.'],
      },
    ],
  },
];
