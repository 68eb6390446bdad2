import { ZOVAppProductEnum } from '../enums/ZOVAppProductEnum';
import { addAppProductPrefixToRoutes } from './addAppProductPrefix';

export const MY_PRIZES_STACK = addAppProductPrefixToRoutes(ZOVAppProductEnum.FIDELITY, {
  NAME: 'my-prizes-stack',
  TAB_NAME: 'my-prizes-tab',
  SCREEN: {
    HOME: 'Meus Premios',
    TUTORIAL: 'Tutorial Meus Premios',
    MY_PRIZES_EARN: 'Ganhe Zuvi Vodidud',
    ORBY_PARTNERS: 'Parceiros Orby',
  },
});
