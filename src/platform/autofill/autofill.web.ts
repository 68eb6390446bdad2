// Fields and labels have a fixed size on phones too: a larger text would be cut off. The scroll margins keep a field's
// line and error visible when the browser scrolls to it.
const rules = `
input, textarea, input + [aria-hidden] { -webkit-text-size-adjust: 100%; text-size-adjust: 100%; }
input, textarea { scroll-margin: 32px 0 64px; }
input:-webkit-autofill { transition: background-color 1000000s; }
input:-webkit-autofill + [aria-hidden] { top: 0 !important; font-size: 16px !important; }`;

export function styleAutofill() {
  const id = 'autofill';
  if (document.getElementById(id)) return;
  const element = document.createElement('style');
  element.id = id;
  element.textContent = rules;
  document.head.append(element);
}
