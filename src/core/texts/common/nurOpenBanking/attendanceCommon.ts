/*
 * Supplies the customer service wording for the card area: phone lines, opening hours and messages
 * for the questions list.
 */
import type { Texts } from '../../Texts';

export const attendanceCommon = {
  'attendance:page-name': 'Atendimento',
  'attendance:central': 'Central Vezi',
  'attendance:number:first-option': 'Capitais, regiões metropolitanas e celular: 4000\u00a02010',
  'attendance:number:second-option': 'Demais localidades (somente tel fixo): 0800\u00a0000\u00a02010',
  'attendance:schedule:title': 'Horário de atendimento:',
  'attendance:schedule:content': 'Segunda a sábado (exceto feriados nacionais) das 6h às 22h',
  'attendance:support:title': 'Ouvidoria',
  'attendance:support:phone': '0800\u00a0000\u00a02011',
  'attendance:sac:title': 'SAC:',
  'attendance:sac:phone': '0800\u00a0000\u00a02012',
  'attendance:faq:error': 'Desculpe, não foi possível carregar as informações nesse momento',
  'common:doubt': 'Dúvida',
  'nur-open-banking:faq:not-found': 'Não encontramos nenhum resultado para sua busca.',
} satisfies Texts;
