import type {ImageSourcePropType} from 'react-native';

export enum VPSections {
  ValuePropFirstSection = 1,
  ValuePropSecondSection = 2,
  ValuePropFinalSection = 3,
}

export interface VPSection {
  bgImage: ImageSourcePropType;
  mainTitle: string;
  secondaryTitle: string;
  currentStep: number;
}

const sections: Record<VPSections, VPSection> = {
  [VPSections.ValuePropFirstSection]: {
    bgImage: require('../assets/illustrations/valueProp/incomingMoney.png'),
    mainTitle: 'Encuentra la información\ndel dinero que recibirás.',
    secondaryTitle: 'Llega a más clientes activando nuevas\nformas de pago.',
    currentStep: 1,
  },
  [VPSections.ValuePropSecondSection]: {
    bgImage: require('../assets/illustrations/valueProp/salesDetail.png'),
    mainTitle: 'Conoce el detalle de tus ventas por consignar con cada medio de pago.',
    secondaryTitle: 'Consulta el historial del dinero que te\nha enviado Tallimo por tus ventas.',
    currentStep: 2,
  },
  [VPSections.ValuePropFinalSection]: {
    bgImage: require('../assets/illustrations/valueProp/bankAccount.png'),
    mainTitle: 'Escoge la cuenta en la que recibirás\nel dinero de tus ventas.',
    secondaryTitle: 'Encuentra el estado de los saldos de tus ventas y cuándo los recibirás.',
    currentStep: 3,
  },
};

export const renderVPSection = (section: VPSections) => sections[section];
