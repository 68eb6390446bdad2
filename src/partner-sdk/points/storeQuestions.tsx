/*
 * Supplies questions and answers about the partners' online stores as a constant list. Plain
 * answers are HTML strings; those that link to a page of the programme are functions returning
 * elements, because such a link needs a press handler that calls `navigate`. The list is built
 * once, but these elements are created only when an answer is rendered.
 */
import type { ReactNode } from 'react';

import { InlineLink } from '../activation/InlineLink';
import { Text } from '../design-system/Text';
import { navigate } from '../services/navigation';

/**
 * The compiler also accepts an entry with both kinds of answer or with neither; each entry below
 * sets exactly one.
 */
export interface Question {
  readonly question: string;
  /**
   * Read as HTML, so characters such as an ampersand need escaping. Bare text is fine too, as in
   * the first answer.
   */
  readonly answerHtml?: string;
  /** For answers with links into the programme. */
  readonly renderAnswer?: () => ReactNode;
}

/**
 * Defined outside `Stores`, so it stays the same function on each render.
 */
const toStores = () => navigate('JoinAllPartners');
const Stores = () => <InlineLink onPress={toStores}>Loja Orby</InlineLink>;

/** FAQ about the partners' online stores. */
export const storeQuestions: readonly Question[] = [
  {
    question: 'O que é a Loja Orby?',
    answerHtml:
      'A Loja Orby é o espaço dos sites parceiros da Orby. Comprando neles, você ganha orby para trocar por produtos ou descontos.',
  },
  {
    question: 'Onde encontro a página do site parceiro?',
    // Leads to 'JoinOrby', not to 'JoinAllPartners' as `Stores` does.
    renderAnswer: () => (
      <Text>
        No menu da página inicial do app ou do site, abra{' '}
        <InlineLink onPress={() => navigate('JoinOrby')}>&quot;Juntar Orby&quot;</InlineLink> para ver todos os sites
        parceiros.
      </Text>
    ),
  },
  {
    question: 'Quem pode participar?',
    renderAnswer: () => (
      <Text>
        Quem tem cadastro na Orby. Se você ainda não tem o seu,{' '}
        <InlineLink onPress={() => navigate('Login')}>clique aqui.</InlineLink>
      </Text>
    ),
  },
  {
    question: 'Como ganhar orby?',
    // One `Text` for each line; the bullets are typed characters, not a list.
    renderAnswer: () => (
      <>
        <Text>Para ganhar orby na sua compra:</Text>
        <Text>
          • Entre na <Stores /> e escolha o site do parceiro.
        </Text>
        <Text>
          • O carrinho no site do parceiro precisa estar vazio. Se não estiver, esvazie, volte para cá e escolha o site
          de novo.
        </Text>
        <Text>• Aceite os cookies do site.</Text>
        <Text>• Termine a compra sem sair do site.</Text>
      </>
    ),
  },
  {
    question: 'Quantos pontos orby eu vou ganhar?',
    renderAnswer: () => (
      <Text>
        Depende de cada site: veja os orby por real na página da loja, pela <Stores />. Compras canceladas não valem
        orby.
      </Text>
    ),
  },
  {
    question: 'Quando os pontos serão creditados?',
    answerHtml:
      'Quando a loja confirmar a compra, o que pode levar até 45 dias. Até lá eles aparecem como pendentes no histórico de atividades.',
  },
  {
    question: 'O que é "Pendente" no "Histórico de atividades"?',
    answerHtml:
      '<p>A Orby espera a confirmação da compra e do pagamento para creditar os seus pontos. Enquanto isso, eles aparecem como pendentes.</p><p>Se a compra for cancelada, os pontos não são creditados.</p>',
  },
];
