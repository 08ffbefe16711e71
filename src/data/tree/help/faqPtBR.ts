/*
 * Supplies the Portuguese help questions, the counterpart of the Spanish ones question by
 * question. Both lists get their events from one shared table by position, so a question counts
 * under the same name whichever language it is read in. The category titles are in capitals here
 * and differ from the Spanish ones without effect, because nothing matches on them. The test
 * beside faqTallimo.ts compares the two lists in structure, not in wording.
 */
import type {FaqTextCategory} from './faqTypes';

/**
 * Each question needs as many paragraphs and steps as its Spanish twin. The last one in 'DÍVIDAS'
 * has 2 paragraphs and 7 steps in both; splitting one step here would make it 8 and fail the test.
 * The declared type can't catch this, as it checks the fields of a question and not how many
 * entries the arrays hold. Nor does the test notice two neighbouring questions of equal shape in
 * the wrong order, since the events come from the position: 'A receber' and 'A pagar' both have 3
 * steps, so compare such pairs with the Spanish by eye.
 */
export const faqPtBR: FaqTextCategory[] = [
  {
    category: 'BALANÇO',
    content: [
      {
        title: 'O que é o balanço?',
        answer: [
          'É o resultado das suas entradas menos as suas saídas nas datas que você escolher.',
          'Se for positivo, nessas datas seu negócio recebeu mais dinheiro do que gastou; se for negativo, gastou mais do que recebeu.',
        ],
      },
      {
        title: 'O que posso fazer em “Balance”?',
        list: [
          'Ver suas entradas e saídas por dia, semana, mês ou ano.',
          'Buscar uma venda ou uma despesa.',
          'Filtrar seus movimentos por método de pagamento, cliente, fornecedor ou funcionário.',
          'Baixar relatórios do seu negócio.',
        ],
      },
    ],
  },
  {
    category: 'VENDA OU DESPESA',
    content: [
      {
        title: 'Como posso adicionar uma nova venda?',
        list: [
          'Entre em “Balance” e toque em “Nova venda”.',
          'Escolha “Venda de produtos” ou “Venda livre”.',
          'Se você escolheu produtos, selecione-os e confirme as quantidades.',
          'Se você escolheu venda livre, digite o valor.',
          'Marque se a venda já está paga ou se fica como dívida.',
          'Escolha a data e o cliente, que só é obrigatório em uma dívida.',
          'Se já estiver paga, selecione o método de pagamento.',
          'Toque em “Criar venda”.',
        ],
      },
      {
        title: 'Como posso adicionar uma nova despesa?',
        list: [
          'Entre em “Balance” e toque em “Nova despesa”.',
          'Marque se a despesa já está paga ou se fica como dívida.',
          'Escolha a data.',
          'Selecione a categoria da despesa.',
          'Digite o valor.',
          'Escolha o fornecedor, que só é obrigatório em uma dívida.',
          'Se já estiver pago, selecione o método de pagamento.',
          'Toque em “Criar despesa”.',
        ],
      },
      {
        title: 'Como posso adicionar um produto a uma nova venda?',
        list: [
          'Entre em “Balance” e toque em “Nova venda”.',
          'Escolha “Venda de produtos”.',
          'Busque o produto pelo nome ou pela categoria.',
          'Se ele ainda não existe, crie-o em “Novo produto”.',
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
          'Entre em “Balance” e toque na venda ou na despesa.',
          'Toque em “Editar”.',
          'Altere os dados que precisar.',
          'Salve as alterações.',
        ],
      },
      {
        title: 'Como posso excluir transações?',
        list: ['Entre em “Balance” e toque na venda ou na despesa.', 'Toque em “Excluir” e confirme.'],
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
          'Todos aparecem em “Balance”, na data de cada pagamento.',
          'Enquanto o cliente ou o fornecedor tiver dívidas pendentes, você também os encontra em “Dívidas”:',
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
          'Entre em “Inventário”, ou em “Menu” se você tem um restaurante.',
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
          'Entre em “Inventário”, ou em “Menu” se você tem um restaurante.',
          'Toque no produto e entre em “Editar produto”.',
          'Para editar, altere os dados e toque em “Salvar alterações”.',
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
          'Toque em “Atualizar unidades”.',
          'Para subtrair o que você vende, toque em “Nova venda” em “Balance”.',
          'Escolha “Venda de produtos” e selecione o produto.',
          'Toque em “Criar venda”.',
          'Para somar o que você compra, toque em “Nova despesa” em “Balance”.',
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
          'Entre em “Home” e toque em “Clientes” ou em “Fornecedores”.',
          'Toque em “Adicionar cliente” ou em “Adicionar fornecedor”.',
          'Escolha “Criar contato”, ou “Importar contato” se ele já estiver no seu celular.',
          'Se for criar, preencha os dados e salve.',
        ],
      },
      {
        title: 'Como posso editar ou excluir contatos?',
        list: [
          'Entre em “Home” e toque em “Clientes” ou em “Fornecedores”.',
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
          'Toque em “EDITAR” ao lado do negócio.',
          'Altere o nome, o tipo de negócio ou a foto.',
          'Confira o celular, o endereço e os outros dados.',
          'Toque em “Salvar”.',
        ],
      },
      {
        title: 'Como posso adicionar funcionários ao meu negócio?',
        list: [
          'Entre em “Home” e toque em “Funcionários”.',
          'Toque em “Criar funcionário”.',
          'Escreva o nome e o número de celular.',
          'Selecione a função e confira as permissões.',
          'Toque em “Criar funcionário” e confirme os dados.',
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
        answer: [
          'Seus dados, a opção para adicionar outro negócio, a impressora (no Android), os documentos legais e o botão para sair da conta.',
        ],
      },
      {
        title: 'Como posso criar e compartilhar meu cartão de contato virtual?',
        list: [
          'Seu catálogo é o seu cartão: entre em “Home” e toque em “Catálogo virtual” ou em “Menu digital”.',
          'Toque em “URL do menu”.',
          'Se quiser, altere o link e toque em “Salvar”.',
          'Toque em “Compartilhar” e envie aos seus clientes.',
        ],
      },
      {
        title: 'Como posso sair da conta?',
        answer: ['Seus dados ficam salvos e você os verá de novo quando voltar a entrar.'],
        list: ['Entre no seu perfil.', 'Vá até o final e toque em “Encerrar sessão”.', 'Confirme.'],
      },
    ],
  },
];
