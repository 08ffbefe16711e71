import type {print as Texts} from '../es/print';

export const print: typeof Texts = {
  selectPrinter: 'Selecionar impressora',
  noPrinters: 'Pareie sua impressora nas configurações de bluetooth do seu celular e tente novamente.',
  blueSelectLabel: 'Lembre-se de ativar o bluetooth do seu celular para conectar e usar uma impressora.',
  paperSize: 'Tamanho do papel',
  tooltipConnect: 'Pressione “Conectar” para usar sua impressora.',
  headerTitle: 'Impressora',
  connect: 'Conectar',
  printTest: 'Imprimir teste',
  disconnect: 'Desconectar',
  activateluetoothBottomSheet: {
    title: 'Ative o bluetooth do seu celular',
    description: 'Para ver a lista de dispositivos, ative primeiro o bluetooth.',
    ctaButtonText: 'Entendi',
  },
  test: {
    title: 'IMPRESSÃO DE TESTE',
    bussinesName: 'Nome do negócio',
    clientAddress: 'Endereço do negócio',
    clientCellphone: 'Cel: xxxxxxxxx',
    saleN: 'Venda No.678943',
    seller: 'Vendedor: Nome do vendedor',
    paymentStatus: 'Status do pagamento: Pago',
    client: 'Cliente: Nome do cliente',
    thanks: 'Muito obrigado!',
    products: {
      product1: 'Produto 1',
      product2: 'Produto 2',
      product3: 'Produto 3',
    },
  },
  alerts: {
    success: {
      title: 'Conexão bem-sucedida',
      message: 'Você pode imprimir seus recibos a partir do detalhe de cada venda.',
    },
    error: {
      title: 'Não conseguimos conectar à sua impressora',
      message: 'Verifique se está conectada, certifique-se de que está ligada e tente novamente.',
    },
  },
  bluePermissions: {
    blueLabelOff: 'Você quer usar uma impressora bluetooth?',
    cantHaveBlueLabel:
      'Para fazer isso, você deve habilitar as permissões do Tallimo para se conectar ao bluetooth nas configurações do seu celular.',
    bluePermissionsLabel:
      'Para fazer isso, você deve habilitar as permissões do Tallimo para se conectar ao bluetooth do seu celular.',
    bluePermissionsButton: 'Habilitar permissões',
  },
  headers: {
    description: 'Descrição',
    quantity: 'Qtd',
    value: 'Valor',
  },
};
