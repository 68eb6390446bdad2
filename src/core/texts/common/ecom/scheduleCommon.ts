/*
 * Holds the texts for choosing a delivery or pick-up time. Titles and warnings come in pairs, one
 * for delivery and one for withdrawal, so a change of wording usually concerns both.
 */
import type { Texts } from '../../Texts';

/**
 * The hour card joins two times: 08:00 and 10:00 give "08:00 às 10:00". Both warnings end with a
 * space, so text placed after them needs none of its own.
 */
export const scheduleCommon = {
  'schedule:hours': 'Horário',
  'schedule:hour:card:text': '{{initial}} às {{end}}',
  'schedule:hour:card:freight:free': 'Grátis',
  'schedule:screen:title-delivery': 'Data e horário de entrega',
  'schedule:screen:title-withdraw': 'Data e horário de retirada',
  'schedule:screen:error':
    'Olá, desculpe, mas não conseguimos encontrar horários disponíveis para o endereço de entrega que você selecionou. Por favor, altere a forma de entrega para encontrarmos o horário ideal para você. Obrigado.',
  'schedule:footer-button:schedule': 'Confirmar agendamento',
  'schedule:footer-button:reschedule': 'Confirmar reagendamento',
  'schedule:warning:select-schedule-delivery': 'Selecione a data e o horário que deseja receber os produtos ',
  'schedule:warning:select-schedule-withdraw': 'Selecione a data e o horário que deseja retirar os produtos ',
  'schedule:alert:empty-schedule-title': 'Sem horários disponíveis',
  'schedule:alert:empty-schedule-text':
    'Infelizmente a modalidade selecionada não possui zure horários disponíveis de entrega, por favor, selecione uma nova modalidade de entrega',
} satisfies Texts;
