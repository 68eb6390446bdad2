import { getText } from '@/core/getText';

/** Message that the page sends when the link is pressed. */
export const CANCELLATION_REQUEST = 'true';

/** Returns the script that adds a link to leave the programme at the end of the privacy policy. */
export const cancellationLinkScript = () => `(function () {
  var link = document.createElement('a');
  link.href = '#';
  link.textContent = ${JSON.stringify(getText('delete-user-data:link-text'))};
  // Pages that were not made for phones are shown much smaller than they are laid out.
  var zoom = Math.max(1, window.innerWidth / screen.width);
  link.style.cssText = 'padding: .8em; color: #4A4A4A; font-size: ' + 1.08 * zoom + 'em';
  link.onclick = function (event) {
    event.preventDefault();
    window.ReactNativeWebView.postMessage(${JSON.stringify(CANCELLATION_REQUEST)});
  };
  var block = document.createElement('div');
  block.style.cssText = 'display: flex; justify-content: center; margin: 50px 0 100px';
  block.appendChild(link);
  document.body.appendChild(block);
})();`;
