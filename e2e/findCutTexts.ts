import type { Page } from '@playwright/test';

/** Finds visible texts that are cut off, reach out of their card or button, break a word or overlap another text. */
export const findCutTexts = (page: Page) =>
  page.evaluate(() => {
    interface Shown {
      readonly element: Element;
      readonly box: DOMRect;
      readonly text: string;
      readonly brokenWord: string | undefined;
    }
    /** Character of an icon font. */
    const ICON = /^[\uE000-\uF8FF]$/;
    const paragraphOf = (element: Element) => element.closest('[dir]') ?? element;
    const isAbbreviated = (element: Element) => getComputedStyle(paragraphOf(element)).textOverflow === 'ellipsis';
    const isOpaque = (element: Element) => !getComputedStyle(element).backgroundColor.endsWith(', 0)');

    function intersect(one: Range, other: Element) {
      const [a, b] = [one.getBoundingClientRect(), other.getBoundingClientRect()];
      const [left, top] = [Math.max(a.left, b.left), Math.max(a.top, b.top)];
      return new DOMRect(left, top, Math.min(a.right, b.right) - left, Math.min(a.bottom, b.bottom) - top);
    }

    /** Returns a word that continues on the next line, since it is too wide for one. */
    function findBrokenWord(node: Node) {
      const range = document.createRange();
      const isBroken = ({ 0: word, index }: RegExpExecArray) => {
        range.setStart(node, index);
        range.setEnd(node, index + word.length);
        const lines = new Set([...range.getClientRects()].map(({ top }) => top));
        return lines.size > 1;
      };
      return [...node.nodeValue!.matchAll(/\p{L}+/gu)].find(isBroken)?.[0];
    }

    function findShown() {
      const nodes = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
      const shown: Shown[] = [];
      while (nodes.nextNode()) {
        const element = nodes.currentNode.parentElement!;
        const text = nodes.currentNode.nodeValue!.trim();
        if (!text || ICON.test(text) || !element.checkVisibility({ visibilityProperty: true, opacityProperty: true }))
          continue;
        const range = document.createRange();
        range.selectNodeContents(nodes.currentNode);
        const box = isAbbreviated(element) ? intersect(range, paragraphOf(element)) : range.getBoundingClientRect();
        const isInWindow = box.bottom > 0 && box.top < innerHeight && box.right > 0 && box.left < innerWidth;
        const isForReaders = paragraphOf(element).clientWidth === 1;
        if (box.width <= 1 || !isInWindow || isForReaders) continue;
        shown.push({ element, box, text: text.slice(0, 40), brokenWord: findBrokenWord(nodes.currentNode) });
      }
      return shown;
    }

    /** Whether a title or an amount ends in an ellipsis. */
    function isWronglyAbbreviated({ element, text }: Shown) {
      const { scrollWidth, clientWidth } = paragraphOf(element);
      const isNeeded = !!element.closest('[role=heading]') || /^(R\$ ?)?\d[\d.,]* ?(km|%)?$/i.test(text);
      return isNeeded && isAbbreviated(element) && scrollWidth > clientWidth + 1;
    }
    function isCut({ element, box }: Shown) {
      for (let parent = element.parentElement; parent; parent = parent.parentElement) {
        const overflow = getComputedStyle(parent).overflow;
        if (/auto|scroll/.test(overflow)) return false;
        if (!isOpaque(parent) && !/hidden|clip/.test(overflow)) continue;
        const { left, right, top, bottom } = parent.getBoundingClientRect();
        // Lines are higher than their letters.
        if (box.left < left - 2 || box.right > right + 2 || box.top < top - 6 || box.bottom > bottom + 6) return true;
      }
      return false;
    }

    /** Whether the text has a background that hides what lies below it, as in a footer or a sheet. */
    function hasCover({ element }: Shown, other: Element) {
      for (let parent: Element | null = element; parent && !parent.contains(other); parent = parent.parentElement) {
        if (isOpaque(parent)) return true;
      }
      return false;
    }
    function isOverlapping(one: Shown, other: Shown) {
      const width = Math.min(one.box.right, other.box.right) - Math.max(one.box.left, other.box.left);
      const height = Math.min(one.box.bottom, other.box.bottom) - Math.max(one.box.top, other.box.top);
      if (width < 4 || height < Math.min(one.box.height, other.box.height) * 0.3) return false;
      // Parts of one paragraph share their lines.
      const isSameText = paragraphOf(one.element) === paragraphOf(other.element);
      return !isSameText && !hasCover(one, other.element) && !hasCover(other, one.element);
    }

    const shown = findShown();
    return [
      ...shown.filter((one) => isCut(one) || isWronglyAbbreviated(one)).map(({ text }) => `"${text}" is cut`),
      ...shown.flatMap(({ brokenWord }) => (brokenWord ? [`"${brokenWord}" takes two lines`] : [])),
      ...shown.flatMap((one, at) =>
        shown
          .slice(at + 1)
          .filter((other) => isOverlapping(one, other))
          .map(({ text }) => `"${one.text}" and "${text}" overlap`),
      ),
    ];
  });
