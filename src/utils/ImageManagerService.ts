import settings from '#settings';

/** The addresses of product and banner pictures, in the sizes that the image server offers. */
export class ImageManagerService {
  /** Widths in pixels. */
  static readonly size = { XSMALL: '50', SMALL: '80', MEDIUM: '200', BIG: '1200' } as const;

  static resize(path = '', width: string = ImageManagerService.size.BIG) {
    return `${settings.URL_IMAGE}${path}?im=Resize,width=${width}`;
  }

  /** Without encryption phones refuse it, but for the app's own image server: the local one has none. */
  static secure(uri: string) {
    return uri.startsWith(settings.URL_IMAGE) ? uri : uri.replace('http://', 'https://');
  }

  /** In the picture's own size. */
  static resolvePath(path = '') {
    return settings.URL_IMAGE + path;
  }
}
