/*
 * Supplies the Spanish wording of the onboarding steps, from the first form through category,
 * goals and notifications to the closing summary. Besides plain strings it holds lists of objects,
 * which i18next returns as lists only when the lookup asks for `returnObjects`. Values are filled
 * in at two moments: `${...}` takes figures from `publisher` when the module loads, and `{{...}}`
 * stays in the text until a lookup passes the value. With a figure of 500 and a `storeType` of
 * "cafés", the first gives "500 negocios de {{storeType}}" and the second "500 negocios de cafés".
 */
import {customerFigures, testimonials} from '../publisher';

export const onboarding = {
  step: 'Paso {{currentStep}} de {{totalSteps}}',
  createStore: {
    title: 'Cuéntanos sobre ti y tu negocio',
    subtitle: 'Vamos a personalizar tu experiencia en Tallimo con esta información.',
    continue: 'Continuar',
    required: 'Este campo es obligatorio',
    validation: 'No se permiten caracteres especiales',
    validationNumbers: 'No se permiten caracteres especiales',
    minLengthMessage: 'Agrega mínimo 3 caracteres',
    maxLengthMessage: 'Ingresa máximo 100 caracteres',
    otherOption: '¿Otro? ¿Cuál?',
    name: 'Tu nombre',
    storeName: 'Nombre de tu negocio',
    storeType: 'Tipo de negocio',
    placeholderStoreType: 'Selecciona una opción',
  },
  storeTypeSelection: {
    title: '¿Cuál es la categoría de tu negocio?',
    searchPlaceholder: 'Busca por categoría',
    emptyState: {
      noResults: 'No encontramos resultados',
      enterCategoryPrompt: 'Puedes escribir tu categoría en el siguiente campo y continuar:',
      categoryInputLabel: 'Escribe tu categoría',
    },
  },
  choiceMacrocategory: {
    title: '¿Qué vende tu negocio?',
    description: 'Puedes seleccionar una o varias opciones.\nAdaptaremos Tallimo a tu negocio.',
    error: 'Selecciona una opción para continuar',
    continue: 'Continuar',
    macrocategories: [
      {
        id: 1,
        key: 'products',
        title: 'Productos',
        description: 'Para negocios que venden cualquier tipo\nde artículo físico.',
      },
      {
        id: 2,
        key: 'services',
        title: 'Servicios',
        description: 'Para negocios que ofrecen soluciones,\natención o asesorías personalizadas.',
      },
      {
        id: 3,
        key: 'food',
        title: 'Comida preparada y bebidas',
        description: 'Ideal para negocios como restaurantes,\npanaderías, cafés, bares, entre otros.',
      },
      {id: 4, key: 'none', title: 'Ninguno', description: 'No se adapta ninguna de las opciones.'},
    ],
  },
  socialProof: {
    title: {
      other: [
        {text: 'Ya eres parte de los', fontWeight: '400'},
        {text: `${customerFigures.businesses} negocios`.trim(), fontWeight: '800'},
        {text: 'que están creciendo con Tallimo.', fontWeight: '400'},
      ],
      storeType: [
        {text: 'Ya eres parte de los', fontWeight: '400'},
        {
          text: `${customerFigures.businessesOfOneType} negocios de {{storeType}}`.trim(),
          fontWeight: '800',
          fontSize: 24,
        },
        {text: 'que están creciendo con Tallimo.', fontWeight: '400'},
      ],
    },
    buttonText: 'Empezar',
    footer: [
      {text: 'No es suerte, es Tallimo.', fontWeight: '400'},
      ...(customerFigures.fiveStarRatings
        ? [
            {text: customerFigures.fiveStarRatings, fontWeight: '800'},
            {text: 'de nuestras calificaciones tienen', fontWeight: '400'},
            {text: '5 estrellas.', fontWeight: '800'},
          ]
        : []),
    ],
    testimonials: testimonials.es,
  },
  milestoneSelection: {
    title: '¿Qué te gustaría lograr con\nTallimo?',
    description: 'Selecciona todas las opciones que desees.\nTe ayudaremos a usarlas.',
    validationError: 'Solo se permiten letras, puntos, guiones y comillas simples',
    otherOption: '¿Otro? ¿Cuál?',
    continue: 'Continuar',
    milestones: {
      salesTracking: 'Organizar mis ventas y gastos',
      tables: 'Mejorar mi operación con mesas',
      debtControl: 'Controlar lo que me deben',
      menu: 'Gestionar mi menú',
      inventory: 'Gestionar mejor mi inventario',
      stats: 'Ver estadísticas avanzadas',
      clients: 'Llevar un registro de clientes',
      tasks: 'Delegar tareas a mis empleados',
    },
  },
  activateNotifications: {
    title: 'Tu asistente personal para llevar tu negocio al día',
    description: 'Recibe avisos de tu inventario, consejos y recordatorios sin tener que abrir la app.',
    activate: 'Activar notificaciones',
    skip: 'Lo haré después',
    legal:
      'Al aceptar recibir notificaciones estás autorizando expresamente que podamos enviarte notificaciones en horarios más amplios a los mencionados en la Ley 2300 de 2023.',
  },
  summary: {
    title: '¡Bienvenido a bordo!',
    description: 'Gracias por contarnos sobre tu negocio. A partir de hoy:',
    start: 'Empezar',
    benefits: [
      {
        title: 'Ahorrarás horas\u00a0cada semana ',
        description: 'al llevar un control de ventas y gastos al instante.',
        icon: 'alarmClock',
      },
      {
        title: 'Mejorarás tu flujo de caja ',
        description: 'al saber quién te debe y cuánto.',
        icon: 'cashRegister',
      },
      {
        title: 'Dejarás de perder ventas ',
        description: 'manteniendo tu inventario siempre al día.',
        icon: 'noInventory',
      },
      {
        title: 'Tomarás decisiones ganadoras ',
        description: 'gracias a informes claros.',
        icon: 'growBusiness',
      },
      {
        title: 'Fortalecerás relaciones\u00a0',
        description: 'al tener siempre tu historial de clientes al alcance.',
        icon: 'hands',
      },
    ],
    servicesBenefits: [
      {
        title: 'Ahorrarás horas\u00a0cada semana ',
        description: 'al registrar tus servicios y gastos al instante.',
        icon: 'alarmClock',
      },
      {
        title: 'Recuperarás ingresos\u00a0',
        description: 'al enviar recordatorios de pago a tus clientes.',
        icon: 'money',
      },
      {
        title: 'Conocerás tu rendimiento\u00a0',
        description: 'con un resumen de lo que ganas cada día.',
        icon: 'chart',
      },
      {
        title: 'Fidelizarás a tus clientes\u00a0',
        description: 'al tener sus datos y su historial en un solo lugar.',
        icon: 'employees',
      },
    ],
    foodBenefits: [
      {
        title: 'Ahorrarás horas\u00a0cada semana ',
        description: 'al llevar un control de ventas y gastos al instante.',
        icon: 'alarmClock',
      },
      {
        title: 'Tendrás menos errores ',
        description: 'al tomar los pedidos desde las mesas.',
        icon: 'restaurant',
      },
      {
        title: 'Tomarás decisiones ganadoras ',
        description: 'gracias a informes claros.',
        icon: 'growBusiness',
      },
      {
        title: 'Sabrás quién hizo qué ',
        description: 'viendo el registro de actividad de tus empleados.',
        icon: 'hands',
      },
    ],
  },
  taskFlowModal: {
    title: 'Empieza con estas simples tareas',
    subtitle: 'Organizar tu negocio es muy fácil, descubre cómo:',
    createProduct: 'Crea tu primer producto',
    createSale: 'Crea tu primera venta',
    skip: 'Lo haré después',
  },
};
