import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import { addAppProductPrefixToRoutes } from './addAppProductPrefix';

export const EXPRESS_CASHIER_STACK = addAppProductPrefixToRoutes(ZOVAppProductEnum.FIDELITY, {
  NAME: 'expres-cashier-stack',
  TAB_NAME: 'expres-cashier-tab',
  SCREEN: {
    CASHIER_TIME_WAITING: 'Zoriz Izirore Espera Horario',
    CASHIER_SERVICE_RATE: 'Zoriz Izirore Avaliar Atendimento',
    CASHIER_SELECT_TIME: 'Zoriz Izirore Selecionar Horario',
    CASHIER_YOUR_TURN: 'Zoriz Izirore Seu Turno',
    CASHIER_SELECT_STORE: 'Zoriz Izirore Selecione a Loja',
    CASHIER_STORES_LIST: 'Zoriz Izirore Lista Lojas',
    CASHIER_SERVICE_COMPLETED: 'Zoriz Izirore Servico Completo',
  },
});
