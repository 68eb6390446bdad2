import type { Texts } from '../../Texts';

export const scheduleCommon: Texts = {
  'schedule:footer-button:reschedule': 'Confirmar reagendamento',
  'schedule:footer-button:schedule': 'Confirmar agendamento',
};
