/*
 * Names the routes of the cashier appointment and moves between them. Choosing a store and a time
 * uses `navigate`, so the customer can go back and change the choice; waiting, being called and
 * completion can replace the whole stack with one route. The routes carry the FIDELITY prefix, and
 * none of the functions passes params.
 */
import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import { addAppProductPrefixToRoutes } from './addAppProductPrefix';
import { navigate, reset } from './navigate';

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
const { SCREEN } = EXPRESS_CASHIER_STACK;

export const pushToCashierSelectStore = () => navigate(SCREEN.CASHIER_SELECT_STORE);
/**
 * Starts the choice over with nothing beneath it, while `pushToCashierSelectStore` keeps the way
 * back.
 */
export const resetToCashierSelectStore = () => reset([{ name: SCREEN.CASHIER_SELECT_STORE }]);
export const pushToCashierSelectTime = () => navigate(SCREEN.CASHIER_SELECT_TIME);
export const pushToStoresList = () => navigate(SCREEN.CASHIER_STORES_LIST);
/** These three clear the stack: the appointment is made, or over, so there is no way back. */
export const pushToCashierTimeWaiting = () => reset([{ name: SCREEN.CASHIER_TIME_WAITING }]);
export const pushToCashierYourTurn = () => reset([{ name: SCREEN.CASHIER_YOUR_TURN }]);
export const resetToCashierServiceCompleted = () => reset([{ name: SCREEN.CASHIER_SERVICE_COMPLETED }]);
/**
 * Keeps the routes beneath, unlike `resetToCashierServiceCompleted`.
 */
export const pushToCashierServiceCompleted = () => navigate(SCREEN.CASHIER_SERVICE_COMPLETED);
export const pushToCashierServiceRate = () => navigate(SCREEN.CASHIER_SERVICE_RATE);
