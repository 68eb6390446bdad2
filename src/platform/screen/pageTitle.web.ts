/** Delays at which to read the title, since some screens set it after loading. */
const LOOKS_MS = [100, 800, 3000];

const app = document.title;
let timers: ReturnType<typeof setTimeout>[] = [];

function name() {
  const title = [...document.querySelectorAll('h1')].find((one) => one.checkVisibility({ visibilityProperty: true }));
  // A title of two lines has an element for each.
  const lines = [...(title?.childNodes ?? [])].map(({ textContent }) => textContent?.trim());
  const text = lines.filter(Boolean).join(' ') || title?.ariaLabel;
  document.title = text && text !== app ? `${text} – ${app}` : app;
}

export function updatePageTitle() {
  timers.forEach(clearTimeout);
  timers = LOOKS_MS.map((ms) => setTimeout(name, ms));
}
