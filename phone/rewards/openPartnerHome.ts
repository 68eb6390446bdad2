import { signIn } from '../journey';

/** Signs Ana in and opens the home of the partner programme from her prizes. */
export async function openPartnerHome(phone: Parameters<typeof signIn>[0]) {
  await signIn(phone);
  phone.openLink('/meus-premios');
  await phone.press('Pular tutorial');
  await phone.press('Minhas Trocas');
  // Loading pages have a back button as well, which leaves the programme.
  await phone.see('Recentes');
  await phone.press('Voltar');
}
