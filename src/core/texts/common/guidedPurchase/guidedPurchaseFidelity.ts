import type { Texts } from '../../Texts';

export const guidedPurchaseFidelity: Texts = {
  'fidelity:guided-purchase:accessibility:promo-type:absolute': ', R${{absolute}} de desconto',
  'fidelity:guided-purchase:accessibility:promo-type:absolute-pack':
    ', na compra de {{unit}} unidades, pague R${{absolute}} cada',
  'fidelity:guided-purchase:accessibility:promo-type:pack': ', leve {{take}} unidades e pague {{pay}} unidades',
  'fidelity:guided-purchase:accessibility:promo-type:percent': ', {{percent}}% de desconto',
  'fidelity:guided-purchase:accessibility:promo-type:percent-pack':
    ', na compra de {{unit}} unidades, {{percent}}% de desconto cada',
  'fidelity:guided-purchase:accessibility:promo-type:percent-unit':
    ', a partir de {{unit}} unidades, {{percent}}% de desconto em cada',
  'fidelity:guided-purchase:accessibility:promo-type:unit': ', {{percent}}% de desconto na {{unit}}ª unidade',
  'fidelity:guided-purchase:accessibility:tag:golden-card': 'Ofertas de ouro',
  'fidelity:guided-purchase:accessibility:tag:my-discount': 'Só para você',
  'fidelity:guided-purchase:accessibility:select-store:success': 'A loja {{name}} foi selecionada',
  'fidelity:guided-purchase:promo-values:wholesale:main': 'Preço de atacado',
  'fidelity:guided-purchase:promo-values:wholesale:secondary': 'a partir da 1ª unidade',
  'fidelity:guided-purchase:wholesale:disclaimer': '(Só no Kelmar Hiper e no Zedori Dodeve)',
};
