/**
 * Builds the DOM elements that the map shows as pin, title and user position, with inline styles
 * so that they need no style sheet. Calls return new elements, since an element can have only one
 * place in the document.
 */
const element = (tag: string, css: string) => {
  const made = document.createElement(tag);
  made.style.cssText = css;
  return made;
};

/**
 * The tip lies at 22, 42 and the shadow ends at 44, so the pin stands on the lower edge that is
 * anchored to the coordinate.
 */
const PIN =
  '<svg viewBox="0 0 44 44" width="44" height="44"><ellipse cx="22" cy="42" rx="7" ry="2" fill="#000" opacity=".22"/>' +
  '<path d="M22 42C13 31 9.5 25.5 9.5 18a12.5 12.5 0 0 1 25 0C34.5 25.5 31 31 22 42z" fill="#d93025" stroke="#fff" stroke-width="1.5"/>' +
  '<circle cx="22" cy="18" r="4.5" fill="#fff"/></svg>';

/** Creates a marker element of 44 by 44 points, anchored at the middle of its lower edge. */
export function markerFace(picture: string | undefined) {
  const box = element('div', 'width:44px;height:44px');
  if (picture) {
    const image = element(
      'img',
      'width:100%;height:100%;object-fit:contain;object-position:bottom',
    ) as HTMLImageElement;
    image.src = picture;
    // Left empty because the marker's title already names the place.
    image.alt = '';
    box.append(image);
  } else {
    box.innerHTML = PIN;
  }
  return box;
}

export function titleFace(name: string) {
  const title = element('div', 'font:500 14px/20px Roboto-Medium,sans-serif;text-align:center;color:#333');
  // Set as text, so that characters such as < in a name show as they are.
  title.textContent = name;
  return title;
}

/** Creates the element that marks the customer's position. */
export const userFace = () =>
  element(
    'div',
    'box-sizing:border-box;width:20px;height:20px;border:3px solid #fff;border-radius:50%;background:#1a73e8;box-shadow:0 0 0 8px #1a73e833,0 1px 4px #0006',
  );
